/*
 * Draws the top of a Marbel's home: a dark card with the person and two figures of the team, and
 * the shortcuts below it. It takes no props but reads the user and the earnings of all time from
 * shared state. It loads nothing itself, so the figures depend on the earnings being fetched
 * elsewhere.
 */
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { earnings } from '@/income/earnings';
import { FigureView } from '@/income/FigureView';
import { figureText } from '@/income/figures';
import { Period } from '@/income/periods';
import { rankText } from '@/team/rankText';
import { PersonRow } from '@/ui/display/PersonRow';
import { gradient } from '@/ui/gradient';
import { Look, lookOf } from '@/ui/Look';
import { MarbelShortcuts } from './MarbelShortcuts';

/** The Marbel, how the whole team stands, and the ways on from there. */
export const MarbelHead = observer(function MarbelHead() {
  const { head, name, tiktok } = UserModel.userInfo;
  // Undefined as long as there are no earnings. `team &&` below then hands on undefined instead of
  // formatting what isn't there, while the person and the shortcuts show at once.
  const team = earnings.in[Period.all].data?.stats;
  return (
    <>
      <Look value={lookOf(true)}>
        <View style={styles.card}>
          <PersonRow head={head} name={name} tiktok={tiktok} size={40} />
          <View style={styles.figures}>
            <FigureView
              title={I18n.t('marbel.totalGmvTim')}
              explanation={I18n.t('marbel.totalGmvTimDes')}
              value={team && figureText(team, 'revenue')}
              style={styles.figure}
            />
            <FigureView
              title={I18n.t('marbel.currentRank')}
              value={team && rankText(team)}
              onPress={() => NavigationService.navigate('RankingPage')}
              style={styles.figure}
            />
          </View>
        </View>
      </Look>
      <MarbelShortcuts />
    </>
  );
});

/**
 * Both figures have `flex: 1`, so they share the width equally, however long their texts are.
 */
const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: 12, ...gradient('linear-gradient(100deg, #4A3C28, #202022 70%)') },
  figures: { flexDirection: 'row', gap: 12 },
  figure: { flex: 1 },
});
