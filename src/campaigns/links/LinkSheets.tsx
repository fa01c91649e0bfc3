import { Component } from 'react';
import { I18n } from '@/app/I18n';
import { submit } from '@/app/requests/submit';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { CampaignApi } from '../CampaignApi';
import { hasWorks } from '../progress/hasWorks';
import { takesWorks } from '../progress/taskStatus';
import type { SheetsProps, WorksSheets } from '../progress/WorksProps';
import type { NewTaskWork } from '../records';
import { LinkEditor } from './LinkEditor';
import { LinkForm } from './LinkForm';
import { LinkHistory } from './LinkHistory';

/** Takes new links to videos on a drive, and shows those that were handed in. */
export class LinkSheets extends Component<SheetsProps> implements WorksSheets {
  /** The page's own: what is typed is still there after a look at the agreement. */
  private sheet = new Overlay();
  private form = new LinkForm(this.props.works, this.props.taskUser.workCount);

  componentDidUpdate({ works, taskUser }: SheetsProps) {
    if (works !== this.props.works) this.form.take(this.props.works);
    // What can no longer be handed in needs no sheet: the campaign's state says why.
    if (takesWorks(taskUser) && !takesWorks(this.props.taskUser)) this.sheet.hide();
  }

  render() {
    return <OverlayHost overlay={this.sheet} />;
  }

  add = () => this.sheet.show(<LinkEditor form={this.form} onUpload={this._upload} onTryAgain={this._refresh} />);

  showAll = () => this.sheet.show(<LinkHistory works={this.props.works} />);

  _upload = () => {
    const { task, navigation } = this.props;
    const { newLinks, changedWorks, linkOf } = this.form;
    submit(navigation, {
      name: `hand in links for campaign ${task.id}`,
      send: this._send,
      hasArrived: () => hasWorks(task.id, [...newLinks, ...changedWorks.map(linkOf)]),
      renew: (failure) => {
        if (!failure) this._finish();
        this._refresh();
      },
      success: I18n.t('mission.uploadVideoSuccess'),
      refusal: () => I18n.t('error.systemErr'),
    });
  };

  _finish() {
    this.sheet.hide();
    this.form.clear();
  }

  /** Ends with the later of both answers: what is loaded then holds all that has arrived. */
  _send = async () => {
    const { newLinks, changedWorks, linkOf } = this.form;
    const taskWorkList = newLinks.map(asWork);
    const changes = changedWorks.map((work) => ({ ...asWork(linkOf(work)), taskWorkId: work.id }));
    const answers = await Promise.allSettled([
      taskWorkList.length && CampaignApi.saveWorks({ taskId: this.props.task.id, taskWorkList }),
      changes.length && CampaignApi.updateWorks({ taskWorkList: changes }),
    ]);
    const failed = answers.find(({ status }) => status === 'rejected') as PromiseRejectedResult | undefined;
    if (failed) throw failed.reason;
  };

  /** Until it has succeeded nothing more is sent, so that nothing is sent twice. */
  _refresh = async () => {
    const { navigation, onRefresh } = this.props;
    // Who has to sign in again is elsewhere now, and the page loads when they come back.
    const info = navigation.isFocused() && (await LoadingToast.during(onRefresh()));
    this.form.setOutdated(!info);
  };
}

/** A link in the form of a video, of which the server wants every field. */
const asWork = (video: string): NewTaskWork => ({
  description: 'string',
  img: 'string',
  uploadTime: Date.now(),
  length: 0,
  video,
});
