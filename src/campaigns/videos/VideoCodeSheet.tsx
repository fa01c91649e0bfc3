import { Component } from 'react';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { submit } from '@/app/requests/submit';
import { clipboard } from '@/platform/clipboard';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import { CampaignApi } from '../CampaignApi';
import type { WorksProps } from '../progress/WorksProps';
import type { TaskWork } from '../records';
import { VideoCodeRow } from './VideoCodeRow';

type Props = Pick<WorksProps, 'works' | 'onRefresh'> & { page: Page };

/** Takes the code of each video, which creators copy in TikTok. */
export class VideoCodeSheet extends Component<Props, Pick<Props, 'works'>> {
  state = { works: this.props.works };

  render() {
    return (
      <Sheet title={I18n.t('mission.promotion')}>
        {this.state.works.map((work) => (
          <VideoCodeRow key={work.id} work={work} onPaste={() => this._paste(work)} />
        ))}
      </Sheet>
    );
  }

  _paste = oneAtATime(async ({ id }: TaskWork) => {
    const code = await clipboard.read();
    if (!code) return Toast.info(I18n.t('mission.copyVideoCodeFirst'));
    submit(this.props.page, {
      name: `code of video ${id}`,
      content: code,
      send: () => CampaignApi.saveVideoCode({ taskWorkId: id, code }),
      renew: (failure) => {
        if (!failure)
          this.setState(({ works }) => ({ works: works.map((work) => (work.id === id ? { ...work, code } : work)) }));
        this.props.onRefresh();
      },
      refusal: ({ msg }) => msg,
    });
  });
}
