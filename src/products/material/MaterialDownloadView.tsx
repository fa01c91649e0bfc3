import { I18n } from '@/app/I18n';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { type Material, MaterialView } from './MaterialView';

/** A campaign's material, for a page that leaves 16 points free on either side. */
export const MaterialDownloadView = ({ data }: { data: Material }) => (
  <MaterialView
    data={data}
    tabs={[
      { kind: 'videos', title: I18n.t('mission.video') },
      { kind: 'pictures', title: I18n.t('mission.photo') },
    ]}
    width={SCREEN_WIDTH - 32}
    emptyText={I18n.t('mission.noVideo')}
  />
);
