import { I18n } from '@/app/I18n';
import { FigureGrid } from './FigureGrid';
import { changeText, figureText } from './figures';
import type { IncomeStats } from './records';
import type { Tile } from './tiles';

type Props = {
  tiles: readonly Tile[];
  /** Nothing while they are on their way. */
  stats?: IncomeStats;
  /** Whether there is a period before, to compare with: not for all time. */
  compared?: boolean;
};

/** Figures of a period, named and explained. */
export const FigureTiles = ({ tiles, stats, compared }: Props) => (
  <FigureGrid
    figures={tiles.map(({ figure, title, heading, text, ...press }) => ({
      title: I18n.t(title).trim(),
      heading: heading && I18n.t(heading),
      explanation: I18n.t(text),
      value: stats && figureText(stats, figure),
      change: compared ? (stats ? changeText(stats, figure) : '') : undefined,
      ...press,
    }))}
  />
);
