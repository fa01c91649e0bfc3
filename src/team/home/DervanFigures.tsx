/*
 * Draws the tiles in two rows and, under the row that holds the open one, a panel with its parts.
 * A press stores the tile's figure in the state; each render then looks for that figure in both
 * rows, so one state field serves them all.
 */
import { Component, Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { FigureTiles } from '@/income/FigureTiles';
import type { Figure } from '@/income/figures';
import type { IncomeStats } from '@/income/records';
import { Colors } from '@/ui/Colors';
import { FigurePart } from './FigurePart';
import { figureParts } from './figureParts';
import { dervanTiles } from './teamTiles';

type Props = { figures?: IncomeStats };

/**
 * Two tiles go in the first row and the rest in the second; the place of the panel's tip counts on
 * there being two columns.
 */
const rows = [dervanTiles.slice(0, 2), dervanTiles.slice(2)];

/** A Dervan's figures. A press on one shows below it what comes from the Tollans, and what from their Wenlos. */
export class DervanFigures extends Component<Props, { open?: Figure }> {
  /**
   * Holds the figure, not its position, and outlasts a reload: while `figures` is missing the
   * panel is hidden, then it returns for the same figure.
   */
  state: { open?: Figure } = {};

  render() {
    const { figures } = this.props;
    const { open } = this.state;
    return (
      <View style={styles.rows}>
        {rows.map((tiles, row) => {
          // -1 in a row without the open figure, which keeps the panel out of that row.
          const place = tiles.findIndex(({ figure }) => figure === open);
          return (
            <Fragment key={row}>
              <FigureTiles
                stats={figures}
                tiles={tiles.map((tile, index) => ({
                  ...tile,
                  isOpen: index === place,
                  // A press on the open tile closes it; a press on another moves the panel there.
                  onPress: () => this.setState({ open: index === place ? undefined : tile.figure }),
                }))}
              />
              {figures && open && place >= 0 && (
                <View style={styles.parts}>
                  <View style={[styles.tip, place > 0 && styles.right]} />
                  {figureParts(figures, open).map((part) => (
                    <View key={part.title} style={styles.part}>
                      <FigurePart {...part} />
                    </View>
                  ))}
                </View>
              )}
            </Fragment>
          );
        })}
      </View>
    );
  }
}

/**
 * `tip` is a square turned by 45 degrees, half hidden in the panel of the same colour; `right`
 * moves it under the second column.
 */
const styles = StyleSheet.create({
  rows: { gap: 8 },
  parts: { flexDirection: 'row', gap: 12, padding: 12, borderRadius: 8, backgroundColor: Colors.gray_F7F7F7 },
  part: { flex: 1 },
  /** Points up to the figure. */
  tip: {
    position: 'absolute',
    top: -5,
    left: 24,
    width: 12,
    height: 12,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.gray_F7F7F7,
  },
  right: { left: '56%' },
});
