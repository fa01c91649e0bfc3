/*
 * Shows one member with their team's figures and a share that is edited in place. The input is
 * open exactly while `typed` is defined: the pencil opens it through `_edit`, and leaving it runs
 * `_save`, which brings the number within the limits and sends it. `saved` then stands in for the
 * member's old share until a new member object comes in. `_noticeTouch` runs ahead of the press
 * handlers and tells them whether the input was open.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { sentContent } from '@/app/requests/submit';
import { shortNumber } from '@/app/tools/counts';
import { moneyText, sumOf } from '@/app/tools/money';
import { ofMembersTeam } from '@/team/contributions';
import type { LowerUserInfo } from '@/team/records';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { CountRow } from '@/ui/display/CountRow';
import { PersonRow } from '@/ui/display/PersonRow';
import { TextInput } from '@/ui/forms/TextInput';
import { CardFace, PressableCard } from '@/ui/PressableCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { changeOf, saveShare } from './saveShare';
import { nearestShare } from './shareLimits';

/** The server wants another share, and the input stays open for it. */
const ANOTHER_SHARE = 502;

/**
 * `page` isn't drawn; it is what `saveShare` submits with.
 */
type Props = { member: LowerUserInfo; page: Page; onPress: () => void };

type State = {
  /** What stands in the input, while that is open. */
  typed?: string;
  /** What was saved last, until the list has loaded again. */
  saved?: { member: LowerUserInfo; share: number };
};

/** A member with their share of the Marbel's commission, which can be changed in place. */
export class ShareCard extends Component<Props, State> {
  state: State = {};
  /** Whether the last touch found the input open. In a browser it has left the input before the press arrives. */
  private touchedInput = false;

  render() {
    const { member } = this.props;
    // The outer View is there for its capture handler. Capturing goes from the outside in, so
    // `_noticeTouch` has run before the card, the pencil or the input can take the touch.
    return (
      <View onStartShouldSetResponderCapture={this._noticeTouch}>
        <PressableCard style={styles.card} onPress={this._open}>
          <CardFace>
            <PersonRow head={member.userHead} name={member.userName} tiktok={member.tiktokUserName} />
          </CardFace>
          {this._renderShare()}
          <View style={styles.figures}>
            <CountRow
              style={styles.counts}
              counts={[
                { name: I18n.t('follower'), value: shortNumber(member.followers) },
                { name: I18n.t('marbel.teamNum'), value: sumOf(member.lowerCount) },
              ]}
            />
            <CountRow
              style={styles.counts}
              counts={[
                {
                  name: I18n.t('marbel.teamSales'),
                  value: shortNumber(sumOf(member.salesQuantityToUpper, member.salesQuantityLowerToUpperUpper)),
                },
                { name: I18n.t('marbel.gmvTeam'), value: moneyText(ofMembersTeam(member).sales) },
              ]}
            />
          </View>
        </PressableCard>
      </View>
    );
  }

  /**
   * An emptied input is still an open one, so `typed` is compared with undefined and not just
   * tested for truth. Text with anything but digits in it empties the input: "45" stays, "4.5"
   * becomes "".
   */
  _renderShare() {
    const { typed } = this.state;
    const label = I18n.t('marbel.settingCommission');
    return (
      <View style={styles.share}>
        <Text style={styles.label}>{label}</Text>
        {typed === undefined ? (
          <Text style={styles.value}>{this._share()}%</Text>
        ) : (
          <>
            <TextInput
              autoFocus
              selectTextOnFocus
              accessibilityLabel={label}
              keyboardType="number-pad"
              maxLength={3}
              value={typed}
              onChangeText={(text) => this.setState({ typed: /^\d+$/.test(text) ? text : '' })}
              onBlur={this._save} // "done" on the keyboard leaves the input too
              style={styles.input}
            />
            <Text>%</Text>
          </>
        )}
        <UIButtonWithImage
          source={require('@/res/home/selection/edit.png')}
          label={label}
          btnStyle={styles.pencil}
          onPress={this._edit}
        />
      </View>
    );
  }

  /**
   * Members are compared by identity: once the list hands over a new object, the saved share no
   * longer counts and the object's own does. A member without a share has 0.
   */
  _share() {
    const { member } = this.props;
    const { saved } = this.state;
    return saved?.member === member ? saved.share : (member.distributionPct ?? 0);
  }

  /** What the server has once all is answered: a share that was just sent may still be on its way. */
  _sentShare = () => sentContent<number>(changeOf(this.props.member)) ?? this._share();

  /**
   * Kept in a field and not in the state, as nothing drawn depends on it and the press handlers
   * need it at once.
   */
  _noticeTouch = () => {
    this.touchedInput = this.state.typed !== undefined;
    return false; // whatever was touched takes it
  };

  /**
   * If the input was open when the touch began, the press doesn't lead to the member, so leaving
   * the input doesn't leave the page as well.
   */
  _open = () => {
    if (!this.touchedInput) this.props.onPress();
  };

  /**
   * The pencil closes an input that was open. Otherwise it starts from `_sentShare`, so that a
   * share still under way isn't offered with its old value.
   */
  _edit = () => this.setState({ typed: this.touchedInput ? undefined : String(this._sentShare()) });

  /**
   * Runs on blur. The member is taken from the props at the start, so that the rest of the method
   * keeps to the same one, even if the props change during the request.
   */
  _save = async () => {
    const { member, page } = this.props;
    if (this.state.typed === undefined) return; // the input leaves
    // An empty input counts as 0 here.
    const typed = Number(this.state.typed);
    // Compared before the limits are applied. Otherwise a member with share 0, whose input was
    // opened and left untouched, would be raised to 30 and sent.
    if (typed === this._sentShare()) return this.setState({ typed: undefined });
    const share = nearestShare(typed);
    // Shows what is really sent, such as 30 for a typed 25, and gives the comparison at the end
    // the same text to match.
    this.setState({ typed: String(share) });
    // Set by the callback below while the request is awaited, and read after it.
    let staysOpen = false;
    const isSaved = await saveShare(page, member, share, ({ code }) => {
      staysOpen = code === ANOTHER_SHARE;
      return staysOpen ? undefined : I18n.t('commitFail');
    });
    if (isSaved) this.setState({ saved: { member, share } });
    // Whoever typed something else during the request keeps the input and their text; it closes
    // only if it still holds the share that was sent.
    if (!staysOpen && this.state.typed === String(share)) this.setState({ typed: undefined });
  };
}

const styles = StyleSheet.create({
  card: { ...Styles.card, gap: 8, marginTop: 8, marginHorizontal: 12 },
  share: { ...Styles.row, gap: 4, minHeight: 32 },
  label: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_666 },
  value: { ...Styles.size_16, fontWeight: '600', color: Colors.red_FA0C43 },
  input: {
    ...Styles.size_16,
    width: 52,
    height: 32,
    borderRadius: 6,
    fontWeight: '600',
    textAlign: 'center',
    backgroundColor: Colors.gray_F5F4F9,
  },
  pencil: { width: 44, height: 44, marginVertical: -6 },
  figures: { borderRadius: 8, overflow: 'hidden' },
  counts: { marginHorizontal: 0 },
});
