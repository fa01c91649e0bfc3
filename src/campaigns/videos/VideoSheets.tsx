/*
 * Leads from the wish to add videos to the result of handing them in. An alert starts TikTok's
 * authorization, its grant is traded for a token, the token opens the picker, and the chosen
 * videos go to the server. The history is the other way in, and leads back to adding or on to
 * deleting. The picker has an overlay of its own here, while the history and the result use the
 * page's.
 */
import { Component } from 'react';
import type { RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { askFirst } from '@/app/requests/askFirst';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { submit } from '@/app/requests/submit';
import { succeeds } from '@/app/requests/succeeds';
import { UserApi } from '@/app/session/UserApi';
import { UserModel } from '@/app/session/UserModel';
import type { TikTokAuthCode, TikTokVideo } from '@/app/tiktok/records';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import type { TextKey } from '@/i18n/Translations';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { CampaignApi } from '../CampaignApi';
import { hasWorks, worksOf } from '../progress/hasWorks';
import { renewCampaign } from '../progress/renewCampaign';
import { takesWorks } from '../progress/taskStatus';
import type { SheetsProps, WorksSheets } from '../progress/WorksProps';
import type { TaskWork } from '../records';
import { HandedInSheet } from './HandedInSheet';
import { type HandedIn, handInVideos } from './handInVideos';
import { NewVideos } from './NewVideos';
import { VideoHistory } from './VideoHistory';
import { VideoPicker } from './VideoPicker';

/** Why the server can't ask TikTok for the creator's videos, by code. */
const refusals: Record<number, TextKey> = { 640: 'mission.authorizingAccountFailed', 641: 'mission.unLogin' };

/** Takes new videos on TikTok, and shows those that were handed in. */
export class VideoSheets extends Component<SheetsProps> implements WorksSheets {
  /** The page's own: what is ticked is still there after a look at the agreement. */
  private sheet = new Overlay();

  /** What can no longer be handed in needs no sheet: the campaign's state says why. */
  componentDidUpdate() {
    // Checked after each update and not just at a press, since the state can change while the
    // picker is open.
    if (!takesWorks(this.props.taskUser)) this.sheet.hide();
  }

  render() {
    return <OverlayHost overlay={this.sheet} />;
  }

  add = () => {
    // Started now and not awaited: the picker, some steps later, compares TikTok's videos with
    // what works holds by then.
    succeeds(this.props.works.load());
    showAlert({
      img: require('@/res/popup/tiktok.png'),
      text: I18n.t('mission.authorizingAccount'),
      buttons: [{ title: I18n.t('mission.authorizeNow'), onPress: this._authorize }],
    });
  };

  showAll = () => {
    const { taskUser, works } = this.props;
    succeeds(works.load());
    PageOverlay.show(<VideoHistory taskUser={taskUser} works={works} onAdd={this.add} onDelete={this._askToDelete} />);
  };

  _authorize = oneAtATime(() => TikTokHelper.getTiktokAuthCode(this.props.route, this._choose));

  _choose = (grant?: TikTokAuthCode) => {
    if (!grant) return Toast.info(I18n.t('mission.authorizingAccountFailed'));
    askFirst(this.props.navigation, UserApi.getTiktokToken(grant), (token, failure) => {
      // When neither a token nor a failure comes, nothing is shown.
      if (token) this._pick(token);
      else if (failure) this._explain(failure);
    });
  };

  _pick(token: { accessToken: string }) {
    const { task, taskUser, works } = this.props;
    // Each token gets a fresh NewVideos, which starts at TikTok's first page. Rejected works are
    // in works.list but not in notRejected: they can't be chosen again, yet their places are free.
    // With 3 handed in, 1 of them rejected, and 5 wanted, the title starts at 2/5.
    this.sheet.show(
      <VideoPicker
        videos={new NewVideos(token, works.list, taskUser.createTime)}
        handedIn={works.notRejected.length}
        wanted={taskUser.workCount}
        onConfirm={(videos) => this._handIn(task.id, videos)}
      />,
    );
  }

  _explain({ code, msg, needsUser }: RequestFailure) {
    // Comes before the messages, because signing in again is what helps here.
    if (needsUser) return this._signInAgain();
    const reason = refusals[code];
    // A code without a text of ours falls back to the failure's own message.
    Toast.info(reason ? I18n.t(reason) : msg);
  }

  /** What couldn't be handed in stays ticked. */
  _handIn = async (taskId: number, videos: TikTokVideo[]) => {
    const { navigation, onRefresh } = this.props;
    const links = videos.map(({ embed_link }) => embed_link);
    const isFinished = await submit(navigation, {
      ...renewCampaign(onRefresh),
      name: `videos of campaign ${taskId}`,
      content: links,
      send: () => handInVideos(taskId, videos),
      // Looks on the server for all the links, which can settle the matter when the answer to send
      // is lost. The success texts below must therefore cope without a result.
      hasArrived: () => hasWorks(taskId, links),
      success: wordOn,
      showSuccess: showHandedIn,
    });
    // Asked whatever came of the submission, as the session may have ended during it.
    if (!UserModel.isLogin) this._signInAgain();
    return isFinished;
  };

  /** The session has ended. The same user finds all as it was. */
  _signInAgain() {
    // A late answer must not pull the user away from another page they have gone to.
    if (this.props.navigation.isFocused()) NavigationService.navigate('TiktokLoginPage');
  }

  _askToDelete = (work: TaskWork) =>
    showAlert({
      text: I18n.t('mission.deleteVideo'),
      buttons: [{ title: I18n.t('cancel') }, { title: I18n.t('delete'), onPress: () => this._delete(work) }],
    });

  _delete = ({ id }: TaskWork) => {
    const { task, navigation, onRefresh } = this.props;
    return submit(navigation, {
      ...renewCampaign(onRefresh),
      name: `delete video ${id}`,
      send: () => CampaignApi.deleteWorks([id]),
      // The deletion has arrived when no work has this id any more. An empty list counts too,
      // since every is true for it.
      hasArrived: async () => (await worksOf(task.id)).every((work) => work.id !== id),
      success: I18n.t('mission.deleteSuccess'),
    });
  };
}

/** Without an answer nothing is known but that all have arrived. */
function wordOn(result?: HandedIn) {
  // Comes before the refusals: with 1 refused and others missing, the word is the system error,
  // not the failed check.
  if (result && !result.isComplete) return I18n.t('error.systemErr');
  return I18n.t(result?.refused.length ? 'mission.verifyFailed' : 'mission.videoUploadSuccess');
}

/** The sheet itself says which videos were refused, but not that some are missing. */
function showHandedIn(result?: HandedIn) {
  // Silent in one case alone: a complete result with refusals. With 2 accepted and none refused,
  // the toast tells of success and the sheet opens as well; without a result there is just the
  // toast.
  if (!result?.refused.length || !result.isComplete) Toast.info(wordOn(result));
  if (result) PageOverlay.show(<HandedInSheet result={result} />);
}
