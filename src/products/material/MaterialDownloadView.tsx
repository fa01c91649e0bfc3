import { I18n } from '@/app/I18n';
import { type Material, MaterialView } from './MaterialView';

/** A campaign's material. */
export const MaterialDownloadView = ({ data }: { data: Material }) => (
  <MaterialView
    data={data}
    tabs={[
      { kind: 'videos', title: I18n.t('mission.video') },
      { kind: 'pictures', title: I18n.t('mission.photo') },
    ]}
    emptyText={I18n.t('mission.noVideo')}
  />
);
