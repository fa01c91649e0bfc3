/*
 * Lists the videos that weren't rejected, and saves a code for the row that asks for it. The code
 * goes from the clipboard to the server, and into the shared works once the server has taken it.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { submit } from '@/app/requests/submit';
import { succeeds } from '@/app/requests/succeeds';
import { clipboard } from '@/platform/clipboard';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import { CampaignApi } from '../CampaignApi';
import type { Works } from '../progress/Works';
import type { TaskWork } from '../records';
import { VideoCodeRow } from './VideoCodeRow';

type Props = { works: Works; page: Page };

/** Takes the code of each video, which creators copy in TikTok. */
@observer
export class VideoCodeSheet extends Component<Props> {
  render() {
    return (
      <Sheet title={I18n.t('mission.promotion')}>
        {this.props.works.notRejected.map((work) => (
          <VideoCodeRow key={work.id} work={work} onPaste={() => this._paste(work)} />
        ))}
      </Sheet>
    );
  }

  _paste = oneAtATime(async ({ id }: TaskWork) => {
    const { works, page } = this.props;
    const code = await clipboard.read();
    // Stops here without a text, so that no empty code replaces a saved one.
    if (!code) return Toast.info(I18n.t('mission.copyVideoCodeFirst'));
    submit(page, {
      name: `code of video ${id}`,
      content: code,
      send: () => CampaignApi.saveVideoCode({ taskWorkId: id, code }),
      // After a success the row has its code before the reload answers. The reload follows a
      // failure too, so the rows can catch up with what the server holds.
      renew: (failure) => {
        if (!failure) works.setCode(id, code);
        succeeds(works.load());
      },
      refusal: ({ msg }) => msg,
    });
  });
}
