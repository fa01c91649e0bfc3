import { reaction } from 'mobx';
import { Component, type ReactElement } from 'react';
import { I18n } from '@/app/I18n';
import { submit, whenSettled } from '@/app/requests/submit';
import { succeeds } from '@/app/requests/succeeds';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { CampaignApi } from '../CampaignApi';
import { hasWorks, isHandedIn, worksOf } from '../progress/hasWorks';
import { renewCampaign } from '../progress/renewCampaign';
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
  private form = new LinkForm(this.props.works.list, this.props.taskUser.workCount);
  private wasSent = false;
  private name = `links of campaign ${this.props.task.id}`;
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = reaction(() => this.props.works.list, this.form.take);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  componentDidUpdate({ taskUser }: SheetsProps) {
    // What can no longer be handed in needs no sheet: the campaign's state says why.
    if (takesWorks(taskUser) && !takesWorks(this.props.taskUser)) this.sheet.hide();
  }

  render() {
    return <OverlayHost overlay={this.sheet} />;
  }

  /** Who corrects a link that is still on its way changes it once it has arrived: it would count as one more. */
  add = async () => {
    await LoadingToast.during(whenSettled(this.name));
    if (!this.props.navigation.isFocused()) return;
    this._show(<LinkEditor form={this.form} onUpload={this._upload} onTryAgain={this._refresh} />);
  };

  showAll = () => this._show(<LinkHistory works={this.props.works} />);

  _show(sheet: ReactElement) {
    succeeds(this.props.works.load());
    this.sheet.show(sheet);
  }

  _upload = async () => {
    const { task, navigation } = this.props;
    const { newLinks, changedWorks, linkOf } = this.form;
    const changes = changedWorks.map((work) => ({ ...asWork(linkOf(work)), taskWorkId: work.id }));
    const links = [...newLinks, ...changes.map(({ video }) => video)];
    const isFinished = await submit(navigation, {
      ...renewCampaign(this._refresh),
      name: this.name,
      content: [newLinks, changes.map(({ taskWorkId, video }) => [taskWorkId, video])],
      send: () => this._send(newLinks, changes),
      hasArrived: () => hasWorks(task.id, links),
      success: I18n.t('mission.uploadVideoSuccess'),
    });
    if (isFinished) this.form.forget(links);
    return isFinished;
  };

  /** Ends with the later of both answers: what is loaded then holds all that has arrived. */
  async _send(newLinks: string[], changes: ChangedWork[]) {
    const { task } = this.props;
    const known = this.wasSent ? await worksOf(task.id) : []; // what went out before may have arrived
    const taskWorkList = newLinks.filter((link) => !isHandedIn(known, link)).map(asWork);
    this.wasSent = true;
    const answers = await Promise.allSettled([
      taskWorkList.length && CampaignApi.saveWorks({ taskId: task.id, taskWorkList }),
      changes.length && CampaignApi.updateWorks({ taskWorkList: changes }),
    ]);
    const failed = answers.find(({ status }) => status === 'rejected') as PromiseRejectedResult | undefined;
    if (failed) throw failed.reason;
  }

  /** Until it has succeeded nothing more is sent, so that nothing is sent twice. */
  _refresh = async () => {
    const { navigation, onRefresh } = this.props;
    const loading = onRefresh();
    if (navigation.isFocused()) LoadingToast.during(loading);
    const info = await loading;
    this.form.setOutdated(!info);
    return info;
  };
}

type ChangedWork = NewTaskWork & { taskWorkId: number };

/** A link in the form of a video, of which the server wants every field. */
const asWork = (video: string): NewTaskWork => ({
  description: 'string',
  img: 'string',
  uploadTime: Date.now(),
  length: 0,
  video,
});
