/*
 * Loads one campaign together with the user's part in it, and shows the stage that the user has
 * reached. _load fills the state with the campaign first and then sees to `works`; the foot and
 * the sheets wait until those are known. hasPassed divides the page: before it come steps, terms
 * and the sign-up, after it progress, material and the sheets for videos or links. The foot and
 * the progress card reach those sheets through the shared `actions`. A change of user, a
 * submission from elsewhere, a pull and the children's callbacks all lead back to _load.
 */
import { observer } from 'mobx-react';
import { Component, createRef } from 'react';
import { View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { EMPTY_ANSWER, failureOf, NO_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { onceForEachUser } from '@/app/navigation/whenShown';
import { onlyLatest } from '@/app/requests/onlyLatest';
import { updateUserInfo } from '@/app/session/refreshUser';
import { UserModel } from '@/app/session/UserModel';
import { asNumber } from '@/app/tools/untrusted';
import { EmptyState } from '@/ui/lists/EmptyState';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { NavBar } from '@/ui/NavBar';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { PageFoot } from '@/ui/PageFoot';
import { PullToRefresh } from '@/ui/PullToRefresh';
import { Styles } from '@/ui/Styles';
import { CampaignApi } from '../CampaignApi';
import { LinkProgress } from '../links/LinkProgress';
import { LinkSheets } from '../links/LinkSheets';
import { Works } from '../progress/Works';
import type { WorksSheets } from '../progress/WorksProps';
import { CheckStatus, LINKS, type TaskInfo, type TaskUser } from '../records';
import { SignUp } from '../signUp/SignUp';
import { termsOf, withWorkCount } from '../termsOf';
import { VideoProgress } from '../videos/VideoProgress';
import { VideoSheets } from '../videos/VideoSheets';
import { CampaignBar } from './CampaignBar';
import { CampaignFoot } from './CampaignFoot';
import { CampaignHeader } from './CampaignHeader';
import { CampaignOutline } from './CampaignOutline';
import { CampaignProducts } from './CampaignProducts';
import { CampaignSteps } from './CampaignSteps';
import { MaterialCard } from './MaterialCard';
import { ProgressCard } from './ProgressCard';
import { TermsCard } from './TermsCard';
import { UpcomingSheet } from './UpcomingSheet';

/**
 * With neither info nor failure the outline shows; with a failure alone, the failure page. With
 * both, the campaign stays on screen and the failure reaches the progress card.
 */
type State = {
  info?: TaskInfo;
  /** Why the latest load has not brought both. */
  failure?: RequestFailure;
  /** The server takes no more creators. The page says so until it is left. */
  isClosed: boolean;
};

/** One campaign: what it offers and asks for, how to join it, and how far the user is in it. */
@observer
export class CampaignPage extends Component<PageProps<'CampaignPage'>, State> {
  state: State = { isClosed: false };
  /**
   * Has to stand before `works`, whose initialiser reads the id from it. A parameter that gives no
   * number becomes 0, and the request is made all the same.
   */
  private query = { taskId: asNumber(this.props.route.params?.id) ?? 0 };
  /** Nobody can hand in anything before the account has passed. */
  private works = new Works(this.query.taskId);
  private loadInfo = onlyLatest(CampaignApi.getInfo);
  /**
   * Supplies both the scroll view and the offset that the header follows, so the two belong
   * together.
   */
  private scrolled = new ScrollOffset();
  private signUp = createRef<SignUp>();
  private sheets: WorksSheets | null = null;
  private stopListening: (() => void)[] = [];

  /**
   * Doesn't call _load itself: the first load, too, comes through onceForEachUser.
   */
  componentDidMount() {
    const { navigation } = this.props;
    this.stopListening = [
      onceForEachUser(navigation, this._loadForUser),
      // What was sent from here loads the campaign itself. But who has left may be back in a new page.
      AppEventBus.register('submitted', (sender) => sender !== navigation && this._load()).remove,
    ];
  }

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    const { info, failure, isClosed } = this.state;
    // A failure takes the whole page only while there is no campaign to show.
    if (!info && failure) return this._renderFailure(failure);
    // While nothing is known, pictures are assumed, in line with the outline. With pictures, the
    // bar comes after the scroll view, so that it is drawn over them; without, it stands before it
    // and takes up its own room.
    const hasPictures = !info || !!info.task.showImgList?.length; // most have
    const bar = <CampaignBar scrolled={this.scrolled.value} hasPictures={hasPictures} />;
    return (
      <View style={Styles.container}>
        {!hasPictures && bar}
        <this.scrolled.renderScroll
          showsVerticalScrollIndicator={false}
          refreshControl={<PullToRefresh onRefresh={this._refresh} />}
        >
          {info ? this._renderContent(info) : <CampaignOutline />}
        </this.scrolled.renderScroll>
        {hasPictures && bar}
        {info && this.works.isKnown && (
          <>
            <CampaignFoot info={info} isClosed={isClosed} actions={this.actions} />
            {this._renderRoads(info)}
          </>
        )}
      </View>
    );
  }

  _renderFailure({ code, needsUser }: RequestFailure) {
    // A refusal or an empty answer means that there is no such campaign. When no answer came, or a
    // user is needed, trying again can help, so that button is offered instead.
    const isGone = code !== NO_ANSWER && !needsUser;
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('mission.detalCampaign')} />
        {isGone ? (
          <EmptyState title={I18n.t('mission.campaignNotExist')} />
        ) : (
          <EmptyState kind="load_failed" onButtonPress={this._load} />
        )}
      </View>
    );
  }

  _renderContent(info: TaskInfo) {
    const { task, taskUser, taskDirectUser } = info;
    // Worked out once for the header, the steps and the cards below, so that they can't disagree.
    const terms = termsOf(task, taskUser, taskDirectUser);
    return (
      <>
        <CampaignHeader task={task} taskUser={taskUser} terms={terms} />
        {!hasPassed(taskUser) && <CampaignSteps terms={terms} />}
        {task.goodsShowStatus > 0 && <CampaignProducts task={task} />}
        {hasPassed(taskUser) && this._renderProgress(info, taskUser)}
        {hasPassed(taskUser) ? (
          <MaterialCard info={info} workCount={terms.workCount} />
        ) : (
          <TermsCard task={task} workCount={terms.workCount} />
        )}
        <PageFoot />
      </>
    );
  }

  /**
   * Takes taskUser apart from the info because hasPassed has narrowed it in the caller: here it
   * can't be null. The card itself shows before the works are known, so that a failed load can be
   * told and tried again.
   */
  _renderProgress({ task }: TaskInfo, taskUser: TaskUser) {
    const { works } = this;
    const Progress = task.type === LINKS ? LinkProgress : VideoProgress;
    const { add, showAll } = this.actions;
    return (
      <ProgressCard taskUser={taskUser} failed={!!this.state.failure} onTryAgain={this._load}>
        {works.isKnown && (
          <Progress
            task={task}
            taskUser={taskUser}
            works={works}
            onRefresh={this._load}
            onAdd={add}
            onShowAll={showAll}
          />
        )}
      </ProgressCard>
    );
  }

  /** What the buttons lead to. Each shows its own sheets over the page. */
  _renderRoads({ task, taskUser }: TaskInfo) {
    // Either the sign-up or the sheets are mounted, never both, so one of the two refs is always
    // empty.
    if (!hasPassed(taskUser))
      return (
        <SignUp
          ref={this.signUp}
          task={task}
          navigation={this.props.navigation}
          onRefresh={this._load}
          onClosed={() => this.setState({ isClosed: true })}
        />
      );
    // Has to follow the same test as _renderProgress, or the progress of links would open the
    // sheets for videos.
    const Sheets = task.type === LINKS ? LinkSheets : VideoSheets;
    return (
      <Sheets
        {...this.props}
        ref={(sheets: WorksSheets | null) => {
          // React calls this with null on unmounting, so no press reaches sheets that are gone. As
          // the function is new at each render, it is also called with null and then the sheets
          // again.
          this.sheets = sheets;
        }}
        task={task}
        taskUser={taskUser}
        works={this.works}
        onRefresh={this._load}
      />
    );
  }

  /**
   * Made once, but the state and the refs are read at the press. A press that finds nothing
   * mounted does nothing.
   */
  private actions = {
    seeDates: () => this.state.info && PageOverlay.show(<UpcomingSheet task={this.state.info.task} />),
    signUp: () => this.signUp.current?.begin(),
    add: () => this.sheets?.add(),
    showAll: () => this.sheets?.showAll(),
  };

  /** Who takes part already and only signs in again keeps what they have typed. */
  _loadForUser = () => {
    // Without a taskUser there is no owner, so the page starts afresh. An owner 7 who comes back
    // as 7 keeps it all; if 8 signs in, or nobody, the works and the campaign of 7 are dropped
    // before the new load.
    const owner = this.state.info?.taskUser?.userId;
    if (!owner || owner !== UserModel.userInfo.userId) {
      this.works.forget();
      this.setState({ info: undefined });
    }
    this._load();
    if (UserModel.isLogin) updateUserInfo(); // the sign-up looks at the level and the TikTok name
  };

  /**
   * Gives the info when both steps went well, otherwise undefined: a failure ends in the state and
   * isn't thrown on, so buttons can call this directly.
   */
  _load = async () => {
    // Otherwise the failure page would stay up during a new try, since render puts it first while
    // there is no info.
    this.setState({ failure: undefined });
    try {
      const answered = await this.loadInfo(this.query);
      // An answer without a task takes the same way as a failed request, instead of breaking the
      // render.
      if (!answered?.task) throw new RequestFailure(EMPTY_ANSWER, 'No such campaign');
      const { task, taskUser, taskDirectUser } = answered;
      const info = { ...answered, taskUser: taskUser && withWorkCount(taskUser, taskDirectUser, task) };
      // Set before the works are asked for, so the campaign shows while they load and stays if
      // they fail.
      this.setState({ info });
      // Both branches see to the works, since the sign-up, too, waits for works.isKnown.
      if (hasPassed(info.taskUser)) await this.works.load();
      else this.works.take();
      return info;
    } catch (error) {
      this.setState({ failure: failureOf(error) });
    }
  };

  /** What the page shows stays when that fails. */
  _refresh = async () => {
    const info = await this._load();
    // The failure is in the state already; the toast tells of it where the page itself doesn't
    // change, and not over another page.
    if (!info && this.props.navigation.isFocused()) Toast.info(I18n.t('component.loadFailed'));
  };
}

/**
 * Gives false for null and undefined too. As a type guard, it spares the callers a check of their
 * own for a missing taskUser.
 */
const hasPassed = (taskUser?: TaskUser | null): taskUser is TaskUser =>
  taskUser?.joinCheckStatus === CheckStatus.passed;
