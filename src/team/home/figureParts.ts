import { I18n } from '@/app/I18n';
import { type Figure, figureOf, figureText } from '@/income/figures';
import type { IncomeStats } from '@/income/records';

/** The server has fields of their own for what the members' members bring. */
const isOfWenlos = (field: string) => /^(partner|lowerLower)/.test(field);

/** How much of a Dervan's figure comes from the Tollans, and how much from their Wenlos. */
export function figureParts(figures: IncomeStats, figure: Figure) {
  const partOf = (fromWenlos: boolean): IncomeStats =>
    Object.fromEntries(Object.entries(figures).filter(([field]) => isOfWenlos(field) === fromWenlos));
  const tollans = partOf(false);
  const wenlos = partOf(true);
  const total = figureOf(figures, figure);
  const percentOf = (part: IncomeStats) => `${(total ? (figureOf(part, figure) / total) * 100 : 0).toFixed(2)}%`;
  return [
    { title: I18n.t('team.Tollan'), value: figureText(tollans, figure), percentText: percentOf(tollans) },
    { title: I18n.t('team.Wenlo'), value: figureText(wenlos, figure), percentText: percentOf(wenlos) },
  ];
}
