/*
 * Picks the tiles for an earner and a kind of commission and shows them in a `DataCard`. It keeps
 * no state: a choice goes out whole through `onChoose` and comes back as props. Without `onChoose`
 * neither the earner button nor the chips are there, and the card shows just what it was given.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { ChipRow } from '@/ui/buttons/ChipRow';
import { Colors } from '@/ui/Colors';
import { ChoiceButton } from '@/ui/forms/ChoiceButton';
import type { Period } from '../periods';
import { commissionKinds, commissionTiles, totalTiles, type Whose } from '../tiles';
import { DataCard } from './DataCard';

/**
 * 'all' has no kinds to choose from: it shows `totalTiles`, whatever `kind` says.
 */
export type Earner = 'all' | Whose;

/** Whose commission is shown, and what it comes from: a place in `commissionKinds`. */
export type Commission = { earner: Earner; kind: number };

/**
 * Each earner has a list of kinds of its own, so a place in one means nothing in the other:
 * choosing another earner starts again at kind 0.
 */
type Props = Commission & {
  period: Period;
  /** Where the user may choose. */
  onChoose?: (commission: Commission) => void;
};

/** What was earned in a period. */
export const CommissionCard = ({ earner, kind, period, onChoose }: Props) => (
  <DataCard
    title={I18n.t('income.komisiData')}
    color={Colors.red_FA0C43}
    period={period}
    tiles={earner === 'all' ? totalTiles : commissionTiles(earner, kind)}
    right={
      onChoose && (
        <ChoiceButton<Earner>
          title={I18n.t('income.komisiData')}
          choices={[
            { key: 'all', name: I18n.t('all') },
            { key: 'team', name: I18n.t('income.komisiTeam') },
            { key: 'own', name: I18n.t('income.personalKomisi') },
          ]}
          chosen={earner}
          onChoose={(earner) => onChoose({ earner, kind: 0 })}
        />
      )
    }
  >
    {onChoose && earner !== 'all' && (
      <ChipRow
        key={earner}
        texts={commissionKinds[earner].map((name) => I18n.t(name))}
        chosen={kind}
        onPress={(kind) => onChoose({ earner, kind })}
        inset={16}
        style={styles.chips}
      />
    )}
  </DataCard>
);

/**
 * Takes back the card's padding of 16, so that the chips reach from edge to edge.
 */
const styles = StyleSheet.create({
  chips: { marginHorizontal: -16 },
});
