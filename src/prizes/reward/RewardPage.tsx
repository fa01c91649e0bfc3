/*
 * Shows one prize campaign and lets the user register for it. The id comes from the route; the
 * answer for it is loaded on mounting and again after each `submitted` event, and is kept in
 * `info`. Until that has data, the page draws what the link brought along, or an outline.
 * Registering goes through `submit`, and the user's figures take the button's place once a load
 * brings `activityUser`.
 */
import { Image } from 'expo-image';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { EMPTY_ANSWER, RequestFailure } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { Remembered } from '@/app/requests/Remembered';
import { submit } from '@/app/requests/submit';
import { succeeds } from '@/app/requests/succeeds';
import { LoginHelper } from '@/app/session/LoginHelper';
import { asNumber, asRecord, asText } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { MainButton } from '@/ui/buttons/MainButton';
import { lookOf } from '@/ui/Look';
import { ScrollOffset } from '@/ui/lists/ScrollOffset';
import { Outline } from '@/ui/loading/Outline';
import { PageFoot } from '@/ui/PageFoot';
import { EmptyPage } from '../notice/EmptyPage';
import { PrizeApi } from '../PrizeApi';
import type { RewardActivity, RewardActivityInfo, RewardSales } from '../records';
import { RewardBar } from './RewardBar';
import { SalesPicture } from './SalesPicture';
import { WidePicture } from './WidePicture';

const refusals: Record<number, TextKey> = {
  910: 'home.reward.campaignUnavailable',
  911: 'home.reward.noStart',
  912: 'home.reward.campaignEnd',
  913: 'home.reward.registEvent',
};

/** How high the picture at the top is, at least. */
const HEAD = 365;

/** A prize for whoever sells enough. The server draws it; the page adds the user's own figures. */
@observer
export class RewardPage extends Component<PageProps<'RewardPage'>, { hasFailed: boolean }> {
  /** Whether the latest load has failed. Then nothing is shown of what was known earlier. */
  state = { hasFailed: false };
  /**
   * Without a usable id this is 0, which stands for no prize: nothing is loaded and the empty page
   * appears.
   */
  private activityId = asNumber(this.props.route.params?.id) ?? 0;
  /**
   * Must stay below `activityId`, since fields are set in order and the key is built from it at
   * once. The id in the key keeps the campaigns apart.
   */
  private info = new Remembered('user', `reward_${this.activityId}`, () => loadActivity(this.activityId));
  private scrolled = new ScrollOffset();
  private stopListening?: () => void;

  componentDidMount() {
    if (!this.activityId) return;
    this._load();
    // The returned `remove` is kept so that unmounting can end the listening; otherwise later
    // events would still load and set state for a page that is gone.
    this.stopListening = AppEventBus.register('submitted', this._load).remove;
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { data, missing } = this.info;
    // This comes before any drawing, so a failed load hides even data that is still in `info`. A
    // later load that succeeds resets `hasFailed` and brings the page back.
    if (!this.activityId || missing || this.state.hasFailed) return <EmptyPage />;
    const { activity, activityUser } = data ?? this._infoOfLink();
    return (
      <View style={styles.page}>
        <Image source={activity?.imgBackground} contentFit="fill" style={StyleSheet.absoluteFill} />
        <this.scrolled.renderScroll showsVerticalScrollIndicator={false}>
          {activity && this._renderActivity(activity, activityUser)}
          {!activity && !data && <Outline width="100%" height={HEAD} />}
          <PageFoot />
        </this.scrolled.renderScroll>
        <RewardBar
          title={asText(activity?.name) || I18n.t('home.reward.vantaroCampaign')}
          scrolled={this.scrolled.value}
        />
      </View>
    );
  }

  /**
   * There are three cases: who has registered sees the figures, who hasn't sees the button while
   * registering is possible, and after the end only the pictures are left.
   */
  _renderActivity(activity: RewardActivity, sales?: RewardSales) {
    return (
      <>
        <WidePicture url={activity.img} minHeight={HEAD}>
          {sales && <SalesPicture activity={activity} sales={sales} />}
          {!sales && !activity.isActivityEnd && (
            <MainButton title={I18n.t('home.reward.joinNow')} style={styles.button} onPress={this._register} />
          )}
        </WidePicture>
        <WidePicture url={activity.imgRule} />
      </>
    );
  }

  /** A link can bring along what is to be shown at first. */
  _infoOfLink(): RewardActivityInfo {
    // No `?.` is needed here, unlike in `activityId`: without params the id is 0, and `render` has
    // returned before it gets here.
    const { activity, activityUser } = this.props.route.params;
    return { activity: asRecord(activity), activityUser: asRecord(activityUser) };
  }

  /**
   * An arrow function, because it is handed to the event bus and needs its `this` there. The
   * outcome becomes state instead of an exception.
   */
  _load = async () => this.setState({ hasFailed: !(await succeeds(this.info.load())) });

  _register = () => {
    if (!LoginHelper.checkLogin()) return;
    const { activityId } = this;
    submit(this.props.navigation, {
      name: `take part in activity ${activityId}`,
      // The id alone is sent.
      send: () => PrizeApi.applyActivity({ activityId }),
      // Asks the server anew instead of reading `info`, which may be older than the request.
      // `activityUser` is missing until the user has registered, so its presence proves that the
      // registration arrived.
      hasArrived: async () => !!(await loadActivity(activityId)).activityUser,
      success: I18n.t('home.reward.registSuccess'),
      // A code outside the table falls back to the general text: 911 gives `home.reward.noStart`,
      // whereas 500 gives `fail`.
      refusal: ({ code }) => I18n.t(refusals[code] ?? 'fail'),
    });
  };
}

async function loadActivity(activityId: number) {
  const info = await PrizeApi.getActivityInfo({ activityId });
  // One of the two parts is enough. An answer with neither counts as a failure, so that it isn't
  // kept as data and the page turns empty.
  if (!info?.activity && !info?.activityUser) throw new RequestFailure(EMPTY_ANSWER, 'No such activity');
  return info;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: lookOf(true).page },
  button: { marginTop: 16, marginHorizontal: 16 },
});
