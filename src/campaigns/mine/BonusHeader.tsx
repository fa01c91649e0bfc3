/*
 * Shows two figures above the user's campaigns: the actual and the estimated bonus together, and
 * the actual one alone. Both come from `UserModel.userInfo`, and the header loads nothing itself.
 * `MyCampaignsPage` calls `updateUserInfo` whenever it has loaded the first page of a list, which
 * is what can bring new figures here.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { moneyText, sumOf } from '@/app/tools/money';
import { FigureView } from '@/income/FigureView';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { gradient } from '@/ui/gradient';
import { NavBar } from '@/ui/NavBar';
import { Text } from '@/ui/Text';

/** What all campaigns have brought, and what of it is paid. */
export const BonusHeader = observer(function BonusHeader() {
  // These are read inside the render because `observer` tracks only what is read there; values
  // taken outside it wouldn't redraw the header. With 30 actual and 20 estimated, the first figure
  // stands for 50 and the second for 30.
  const { taskCoinActual, taskCoinEstimated } = UserModel.userInfo;
  return (
    <PictureCard picture={require('@/res/my/task_bg.png')}>
      <NavBar title={I18n.t('mission.myCampaign')} white style={styles.bar} />
      <PictureCard picture={require('@/res/my/task_data.png')} aspectRatio={343 / 112} style={styles.panel}>
        <Text style={styles.title}>{I18n.t('mission.myBonusCampign')}</Text>
        <View style={styles.amounts}>
          <FigureView
            title={I18n.t('team.estBonus')}
            heading={I18n.t('mission.campaignBonus')}
            explanation={I18n.t('mission.total')}
            value={moneyText(sumOf(taskCoinActual, taskCoinEstimated))}
            style={styles.bonus}
          />
          <FigureView
            title={I18n.t('team.successBonus')}
            heading={I18n.t('mission.campaignBonusSuccess')}
            explanation={I18n.t('mission.makeEarning')}
            value={moneyText(taskCoinActual)}
            style={styles.bonus}
          />
        </View>
      </PictureCard>
    </PictureCard>
  );
});

/**
 * Both figures get `flex: 1`, so they share the row evenly, whatever the length of their amounts.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.clear },
  panel: {
    gap: 10,
    margin: 16,
    marginTop: 8,
    padding: 16,
    borderRadius: 12,
    ...gradient('linear-gradient(180deg, #FFFFFF, #FFF6F8)'),
  },
  title: { fontWeight: '500' },
  amounts: { flexDirection: 'row', gap: 16 },
  bonus: { flex: 1 },
});
