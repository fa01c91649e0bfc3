/*
 * Sets up `ContactEditor` for the `line` field. An id needs at least four characters: "abc" leaves
 * saving disabled, and no mistake text is given to explain it.
 */
import { AccountApi } from '@/account/AccountApi';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { ContactEditor } from './ContactEditor';

export function LineEditPage(page: PageProps<'LineEditPage'>) {
  return (
    <ContactEditor
      page={page}
      field="line"
      title={I18n.t('my.myLine')}
      caption={I18n.t('my.lineId')}
      placeholder="abc123456"
      isValid={(line) => line.length >= 4}
      save={AccountApi.saveLine}
    />
  );
}
