/*
 * Shows the user's campaign bonuses in two columns under the navigation bar. Both amounts come
 * from `UserModel.userInfo`, and `observer` draws them again when the observable values read here
 * change. Each column is a button whose press opens an alert that explains its amount.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { type MoneyAmount, moneyText, sumOf } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { NavBar } from '@/ui/NavBar';
import { showAlert } from '@/ui/overlays/AlertSheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** What all campaigns have brought, and what of it is paid. */
export const BonusHeader = observer(function BonusHeader() {
  // `taskCoinActual` counts in both columns: with 30 actual and 20 estimated, the first shows 50
  // and the second 30. So the columns must not be added up.
  const { taskCoinActual, taskCoinEstimated } = UserModel.userInfo;
  return (
    <PictureCard picture={require('@/res/my/task_bg.png')}>
      <NavBar title={I18n.t('mission.myCampaign')} white style={styles.bar} />
      <PictureCard picture={require('@/res/my/task_data.png')} style={styles.panel}>
        <Text style={styles.title}>{I18n.t('mission.myBonusCampign')}</Text>
        <View style={styles.amounts}>
          <Bonus
            name="team.estBonus"
            amount={sumOf(taskCoinActual, taskCoinEstimated)}
            title="mission.campaignBonus"
            text="mission.total"
          />
          <Bonus
            name="team.successBonus"
            amount={taskCoinActual}
            title="mission.campaignBonusSuccess"
            text="mission.makeEarning"
          />
        </View>
      </PictureCard>
    </PictureCard>
  );
});

type Props = {
  name: TextKey;
  /**
   * May be missing, as the user's record may not have it; `moneyText` gets it as it is.
   */
  amount?: MoneyAmount;
  /** What a press tells. */
  title: TextKey;
  text: TextKey;
};

/**
 * Name, title and text are keys, translated at drawing or at the press. A long amount shrinks to
 * stay on its one line, so both columns keep the same height.
 */
const Bonus = ({ name, amount, title, text }: Props) => (
  <UIButton style={styles.bonus} onPress={() => showAlert({ title: I18n.t(title), text: I18n.t(text) })}>
    <View style={styles.name}>
      <Text style={styles.nameText}>{I18n.t(name)}</Text>
      <Image source={require('@/res/my/tip.png')} />
    </View>
    <Text style={styles.amount} numberOfLines={1} adjustsFontSizeToFit>
      {moneyText(amount)}
    </Text>
  </UIButton>
);

/**
 * In `bonus` the padding of 2 and the margin of -2 cancel out: the area to press grows, and
 * nothing moves.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.clear },
  panel: { gap: 10, margin: 16, marginTop: 8, padding: 16 },
  title: { fontWeight: '500' },
  amounts: { flexDirection: 'row', gap: 16 },
  bonus: { flex: 1, gap: 4, marginVertical: -2, paddingVertical: 2 },
  name: { ...Styles.row, gap: 4 },
  nameText: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_808080 },
  amount: { ...Styles.size_18, fontWeight: '600' },
});
