/*
 * Lists the ways from the income page to orders, campaigns, prizes and the team. The rows for
 * campaigns and prizes depend on all-time figures, so a period without such income doesn't hide
 * them. The menu only reads these figures: the page around it has to load `Period.all`, whatever
 * period its cards show.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { openTeamHome } from '@/app/session/role';
import { Colors } from '@/ui/Colors';
import { MenuRow } from '@/ui/display/MenuRow';
import { earnings } from '../earnings';
import { figureOf, figureText } from '../figures';
import { Period } from '../periods';

/** The ways to where the money comes from. Campaigns and prizes have one once they have brought some. */
export const IncomeMenu = observer(function IncomeMenu() {
  // Missing data becomes an empty object, so that the figures can be asked for before the all-time
  // part has arrived.
  const { stats = {} } = earnings.in[Period.all].data ?? {};
  // Taken out of its object and called alone, so `navigate` must not depend on `this`.
  const { navigate } = NavigationService;
  return (
    <View style={styles.card}>
      <MenuRow
        icon={require('@/res/my/menu_orders.png')}
        title={I18n.t('active.orderStatus.myOrder')}
        onPress={() => navigate('AffiliateOrdersPage')}
      />
      {figureOf(stats, 'ownCampaignsEstimated') > 0 && (
        <MenuRow
          icon={require('@/res/my/menu_campaigns.png')}
          title={I18n.t('home.campaign.viralCampaign')}
          onPress={() => navigate('MyCampaignsPage')}
        />
      )}
      {figureOf(stats, 'ownPrizes') > 0 && (
        <MenuRow
          icon={require('@/res/income/bonus.png')}
          title={I18n.t('income.bonusCampaign')}
          note={`${I18n.t('income.totalBonus')} ${figureText(stats, 'ownPrizes')}`}
          onPress={() => navigate('LedgerPage')}
        />
      )}
      <MenuRow icon={require('@/res/my/menu_team.png')} title={I18n.t('my.myTeamPage')} onPress={openTeamHome} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: { paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.white },
});
