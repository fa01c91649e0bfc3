import { Component } from 'react';
import { I18n } from '@/app/I18n';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { succeeds } from '@/app/requests/succeeds';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { Toast } from '@/ui/overlays/Toast';
import { MissionApi } from '../MissionApi';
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

  componentDidUpdate({ works }: SheetsProps) {
    if (works !== this.props.works) this.form.take(this.props.works);
  }

  render() {
    return <OverlayHost overlay={this.sheet} />;
  }

  add = () => this.sheet.show(<LinkEditor form={this.form} onUpload={this._upload} onTryAgain={this._refresh} />);

  showAll = () => this.sheet.show(<LinkHistory works={this.props.works} />);

  _upload = oneAtATime(async () => {
    const isSaved = await LoadingToast.during(this._send());
    await this._refresh();
    if (!isSaved) return Toast.info(I18n.t('error.systemErr'));
    if (!this.props.navigation.isFocused()) return;
    this.sheet.hide();
    this.form.clear();
    Toast.info(I18n.t('mission.uploadVideoSuccess'));
  });

  /** Ends with the later of both answers: what is loaded then holds all that has arrived. */
  async _send() {
    const { newLinks, changedWorks, linkOf } = this.form;
    const taskWorkList = newLinks.map(asWork);
    const changes = changedWorks.map((work) => ({ ...asWork(linkOf(work)), taskWorkId: work.id }));
    const answers = await Promise.all([
      !taskWorkList.length || succeeds(MissionApi.saveWorks({ taskId: this.props.task.id, taskWorkList })),
      !changes.length || succeeds(MissionApi.updateWorks({ taskWorkList: changes })),
    ]);
    return answers.every(Boolean);
  }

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
