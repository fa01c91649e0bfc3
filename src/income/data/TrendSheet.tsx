/*
 * Shows a sheet with one chip for each tile, and a chart of the chosen tile's figure over the
 * period. The chosen index is the only state kept here; the history belongs to the shared
 * `earnings`. Its rows are not bound to one figure, so a retry after a failure serves all chips
 * alike.
 */
import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { succeeds } from '@/app/requests/succeeds';
import { ChipRow } from '@/ui/buttons/ChipRow';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Sheet } from '@/ui/overlays/Sheet';
import { earnings } from '../earnings';
import { HistoryChart } from '../HistoryChart';
import type { History } from '../history';
import type { Tile } from '../tiles';

type Props = { tiles: readonly Tile[]; period: History['period']; color?: string };

/** How the figures of a card have come about, one at a time. */
export const TrendSheet = observer(function TrendSheet({ tiles, period, color = '#6A4BE8' }: Props) {
  const [shown, setShown] = useState(0);
  // An index without a tile, as with an empty list, falls back to the estimated commission.
  const figure = tiles[shown]?.figure ?? 'estimated';
  // `earnings.history` has no entry for `Period.all`, and the type of `period` rules it out.
  const history = earnings.history[period];
  return (
    <Sheet title={I18n.t('income.trend')}>
      <ChipRow
        texts={tiles.map(({ title }) => I18n.t(title))}
        chosen={shown}
        onPress={setShown}
        inset={16}
        style={styles.chips}
      />
      {history.missing && (
        <View style={styles.failure}>
          <TryAgain onPress={() => succeeds(history.load())} />
        </View>
      )}
      <HistoryChart figure={figure} period={period} color={color} style={styles.chart} />
    </Sheet>
  );
});

const styles = StyleSheet.create({
  chips: { marginHorizontal: -16 },
  failure: { marginTop: 16 },
  chart: { height: 220, marginTop: 16, marginHorizontal: -8 },
});
