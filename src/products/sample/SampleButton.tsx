/*
 * Takes a tap through stock and TikTok name to an EligibilityRun, and from its answer to a sheet
 * with the conditions or to an explanation. Confirming the sheet ends in onChoose: with true for
 * who is eligible, with false for who passes the grade check for points. One run at most is
 * active, because starting another or leaving the page ends it.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { whenLeft } from '@/app/navigation/whenShown';
import { checkTiktokName } from '@/app/session/checkTiktokName';
import { LoginHelper } from '@/app/session/LoginHelper';
import { UserModel } from '@/app/session/UserModel';
import { parseTime } from '@/app/tools/dates';
import { amountText, sumOf } from '@/app/tools/money';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { GoodsInfo } from '../records';
import { ConditionSheet } from './ConditionSheet';
import { conditionsOf } from './conditions';
import { type Decision, EligibilityRun } from './EligibilityRun';
import { explainObstacle } from './explainObstacle';

type Props = {
  product: GoodsInfo;
  disabled: boolean;
  navigation: PageProps<'ProductDetailPage'>['navigation'];
  /** Whether the page shows that the user's account is being looked at. */
  onVerifying: (verifying: boolean) => void;
  /** The user may choose a variant: for free, or for points. */
  onChoose: (isFree: boolean) => void;
  onRefresh: () => void;
};

/** Asks for a free sample: finds out whether the user may have one, and offers one for points otherwise. */
export class SampleButton extends Component<Props> {
  /**
   * Kept after it has finished too, so `_end` may reach a run that is already over.
   */
  private run?: EligibilityRun;
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = whenLeft(this.props.navigation, this._end);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    const { disabled } = this.props;
    return (
      <UIButton style={styles.button} disabled={disabled} onPress={this._ask}>
        <Text style={disabled && styles.disabled}>{I18n.t('goods.freeSample')}</Text>
      </UIButton>
    );
  }

  _ask = () => {
    const { skuList = [] } = this.props.product;
    // The sum over all variants only tells whether any sample is left: stocks of 0 and 3 give 3
    // and pass. Which variant is chosen comes later.
    const stock = sumOf(...skuList.map(({ sampleStock }) => sampleStock));
    if (stock <= 0) return Toast.info(I18n.t('goods.unEnoughStock'));
    if (checkTiktokName()) this._verify();
  };

  _verify = async () => {
    const { product, onVerifying } = this.props;
    // Comes first for two reasons: the run before must not answer any more, and `_end` reports
    // false, which would undo the true below.
    this._end();
    this.run = new EligibilityRun(product.id);
    onVerifying(true);
    // A status updated today counts as known and saves the first poll. If the check answers that
    // it is unknown after all, the run polls nevertheless.
    const knowsToday = parseTime(UserModel.userInfo.tiktokUpdateTime).isSame(new Date(), 'day');
    // If the run is ended meanwhile, this never settles and nothing below happens. `_end` has then
    // already reported false.
    const answer = await this.run.decide(knowsToday);
    onVerifying(false);
    // Obstacles are strings and decisions are objects, so the type tells them apart.
    if (typeof answer !== 'string') return this._showConditions(answer);
    if (!LoginHelper.checkLogin()) return; // the session has ended
    // Passing `_verify` means that another attempt is a new run, with five tries of its own.
    explainObstacle(answer, this._verify);
    // The product on the page is out of date by then, so it is loaded anew.
    if (answer === 'discontinued') this.props.onRefresh();
  };

  /** Leaving the page ends it: nothing opens over another one. */
  _end = () => {
    this.run?.end();
    this.props.onVerifying(false);
  };

  _showConditions({ eligible, tiktokUser }: Decision) {
    const { product, onChoose } = this.props;
    // Read once: the sheet keeps the grade and the points of this moment, even if the user's data
    // change while it is open.
    const { grade, score } = UserModel.userInfo;
    PageOverlay.show(
      <ConditionSheet
        eligible={eligible}
        conditions={conditionsOf(product, tiktokUser, grade)}
        onConfirm={eligible ? () => onChoose(true) : this._chooseForPoints}
      >
        {!eligible && (
          <Text style={styles.points}>
            {I18n.t('goods.pointAvailable')}: {amountText(score, true)}
          </Text>
        )}
      </ConditionSheet>,
    );
  }

  _chooseForPoints = () => {
    const { product, onChoose } = this.props;
    // Without a minimum every grade will do, and a user without a grade counts as 0. With grade 2
    // and a minimum of 3 the alert opens and onChoose isn't called.
    const { minGrade = 0 } = product;
    // Asked again because the sheet may have been open for a while since `_ask` did so.
    if (!checkTiktokName()) return;
    if ((UserModel.userInfo.grade ?? 0) >= minGrade) return onChoose(false);
    showAlert({
      img: require('@/res/popup/level.png'),
      title: I18n.t('error.604'),
      text: I18n.t('goods.applySampleLevel') + minGrade,
      buttons: [{ title: I18n.t('goods.checkRule'), onPress: () => NavigationService.navigate('LevelPage') }],
    });
  };
}

const styles = StyleSheet.create({
  button: { ...Styles.center, flex: 1, height: 44, borderWidth: 1, borderRadius: 4, borderColor: Colors.gray_D9D9D9 },
  disabled: { color: Colors.gray_D9D9D9 },
  points: { paddingTop: 12, borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
});
