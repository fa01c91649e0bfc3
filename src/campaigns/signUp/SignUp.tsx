/*
 * Takes a user through signing up for a campaign, and renders nothing but a loading picture while
 * the account is checked. A press goes through begin to _check, which waits for the server's
 * judgement and the user's sales together; _answer then explains a refusal, signs up at once for a
 * targeted campaign, or shows the figures with a button that signs up. A refusal over products can
 * lead to _promote, whose success alert starts the check again. The field run tells which check
 * still counts.
 */
import { Component } from 'react';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { whenLeft } from '@/app/navigation/whenShown';
import { submit } from '@/app/requests/submit';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UserModel } from '@/app/session/UserModel';
import { sumOf } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { IncomeApi } from '@/income/IncomeApi';
import { ProductApi } from '@/products/ProductApi';
import type { GoodsInfo } from '@/products/records';
import { LoadingGif } from '@/ui/loading/LoadingGif';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Toast } from '@/ui/overlays/Toast';
import { CampaignApi } from '../CampaignApi';
import { TARGETED, type Task, type TaskInfo } from '../records';
import { AccountCheckRun, type Judgement } from './AccountCheckRun';
import { explainRefusal } from './explainRefusal';
import { showFigures } from './FiguresSheet';
import { figuresOf } from './figures';

type Props = {
  task: Task;
  navigation: PageProps<'CampaignPage'>['navigation'];
  /** Loads the campaign again, and gives it: with a `taskUser` the user takes part. */
  onRefresh: () => Promise<TaskInfo | undefined>;
  /** The server says that nobody can sign up any more. */
  onClosed: () => void;
};

/** Leads from the first press to the sign-up: it asks for what is missing, and checks the account. */
export class SignUp extends Component<Props, { checking: boolean }> {
  state = { checking: false };
  /**
   * The check whose answer is still wanted. It is set only between the start of _check and the
   * next _end.
   */
  private run?: AccountCheckRun;
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = whenLeft(this.props.navigation, this._end);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    return this.state.checking && <LoadingGif text={I18n.t('mission.verified')} />;
  }

  /**
   * Stops at the first thing that is missing. Nothing is remembered, so begin has to be called
   * again once the user has logged in or added the name.
   */
  begin = () => {
    if (!LoginHelper.checkLogin()) return;
    if (!UserModel.userInfo.tiktok) return askForTiktokName();
    this._check();
  };

  _check = async () => {
    // A check that is still going is ended first, so two never compete to open a sheet.
    this._end();
    const run = new AccountCheckRun(this.props.task);
    this.run = run;
    this.setState({ checking: true });
    // Both go out together to save time. Sales that can't be loaded come as undefined rather than
    // as an error, so they don't spoil the judgement.
    const [judgement, sales] = await Promise.all([run.judge(), askForSales()]);
    // While this waited, _end may have cleared the field or a newer check replaced it. Either way
    // this answer is out of date and must open nothing.
    if (this.run !== run) return;
    this._end();
    if (!LoginHelper.checkLogin()) return; // the session has ended
    // No judgement means that the server couldn't decide yet, which is different from a refusal.
    if (judgement) this._answer(judgement, sales);
    else Toast.info(I18n.t('mission.searchFailed'));
  };

  /** Leaving the page ends the check: nothing opens over another one. */
  _end = () => {
    this.run?.end();
    this.run = undefined;
    this.setState({ checking: false });
  };

  _answer(judgement: Judgement, sales?: number) {
    const { task, onRefresh, onClosed } = this.props;
    const { code, tiktokUser } = judgement;
    const { grade } = UserModel.userInfo;
    // TikTok's figures come from this very judgement, not from UserModel. Without a tiktokUser
    // they count as 0, whereas missing sales stay unknown.
    const figures = figuresOf(task.accountConditionList, tiktokUser, { grade, sales });
    // Any code but 0 is a refusal, negative ones for a failed request included.
    if (code) explainRefusal(judgement, figures, { onApply: this._promote, onRefresh, onClosed });
    else if (task.kind === TARGETED) this._signUp();
    else showFigures(figures, 'mission.registeNow', this._signUp);
  }

  /** Asks the products' sellers to let the user promote them. */
  _promote = (products: GoodsInfo[]) =>
    submit(this.props.navigation, {
      name: 'products to promote',
      content: products.map(({ id }) => id),
      // Promise.all fails with the first request that fails, so success is reported only when
      // every product went through.
      send: () => Promise.all(products.map(({ id }) => ProductApi.promote({ goodsId: id }))),
      success: I18n.t('mission.submissionSuccess'),
      showSuccess: () => showSuccess('mission.submissionSuccess', 'mission.seeMyData', this._check),
      refusal: () => I18n.t('mission.applyFailed'),
    });

  _signUp = () => {
    const { task, navigation, onRefresh } = this.props;
    return submit(navigation, {
      name: `sign up for campaign ${task.id}`,
      send: () => CampaignApi.signUp({ taskId: task.id }),
      // The reloaded campaign is the proof: a taskUser in it means that the sign-up was recorded.
      // No campaign, or one without a taskUser, counts as not arrived.
      hasArrived: async () => !!(await onRefresh())?.taskUser,
      renew: onRefresh,
      success: I18n.t('mission.registrationSuccess'),
      showSuccess: () => showSuccess('mission.registrationSuccess', 'mission.ok', onRefresh),
      refusal: ({ code }) => I18n.t(refusals[code] ?? 'mission.registrationFail'),
    });
  };
}

/**
 * Refusals of the sign-up itself that have a text of their own; other codes get the general one.
 */
const refusals: Record<number, TextKey> = { 661: 'mission.signUpCampaign', 663: 'mission.registrationFull' };

/** What the user has sold so far. Nothing when that can't be loaded: the next check asks again. */
const askForSales = () =>
  IncomeApi.getSales({ filterType: 0 }).then(
    (sales) => sumOf(sales?.gmvEst),
    () => undefined,
  );

const showSuccess = (text: TextKey, button: TextKey, onPress?: () => void) =>
  showAlert({
    img: require('@/res/popup/cart_success.png'),
    text: I18n.t(text),
    buttons: [{ title: I18n.t(button), onPress }],
  });

const askForTiktokName = () =>
  showAlert({
    img: require('@/res/popup/tiktok.png'),
    title: I18n.t('mission.noUserName'),
    text: I18n.t('mission.addTiktokAccount'),
    buttons: [{ title: I18n.t('add'), onPress: () => NavigationService.navigate('BindTiktokNamePage') }],
  });
