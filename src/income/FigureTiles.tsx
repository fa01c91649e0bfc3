import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { FigureView } from './FigureView';
import { changeText, figureText } from './figures';
import type { IncomeStats } from './records';
import type { Tile } from './tiles';

type Props = {
  tiles: readonly Tile[];
  /** Nothing while they are on their way. */
  stats?: IncomeStats;
  /** Whether there is a period before, to compare with: not for all time. */
  compared: boolean;
};

/** Figures on tiles, two side by side. */
export const FigureTiles = ({ tiles, stats, compared }: Props) => (
  <View style={styles.tiles}>
    {tiles.map((tile) => (
      <FigureView
        key={tile.title}
        style={styles.tile}
        title={I18n.t(tile.title)}
        explanation={I18n.t(tile.text)}
        value={stats && figureText(stats, tile.figure)}
        change={compared ? (stats ? changeText(stats, tile.figure) : '') : undefined}
        onPress={tile.onPress}
      />
    ))}
    {tiles.length % 2 === 1 && <View style={styles.gap} />}
  </View>
);

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: { flexGrow: 1, flexBasis: '40%', padding: 10, borderRadius: 8, backgroundColor: Colors.gray_F7F7F7 },
  gap: { flexGrow: 1, flexBasis: '40%', paddingHorizontal: 10 },
});
