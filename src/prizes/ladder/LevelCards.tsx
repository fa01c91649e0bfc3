/*
 * Draws the levels as a column of cards with rails between them, three outlines while nothing has
 * come yet, or a way to try again. Data and missing are looked at separately, so levels from an
 * earlier answer stay in view below the retry. A press goes to the caller with its entry.
 */
import { observer } from 'mobx-react';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Remembered } from '@/app/requests/Remembered';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { LevelCard } from './LevelCard';
import type { LadderEntry } from './ladder';

type Props = {
  /**
   * Handed over as a whole, not as its data: the component observes what it reads from it and so
   * draws itself again when an answer comes.
   */
  ladder: Remembered<LadderEntry[]>;
  /** A level that has a place of its own on the page: there the user goes on. */
  except?: number;
  onPress: (entry: LadderEntry) => void;
  onTryAgain: () => void;
};

/** The ladder's levels, the lowest first. Between them its rails show, red as far as the user has climbed. */
export const LevelCards = observer(({ ladder: { data, missing }, except, onPress, onTryAgain }: Props) => {
  // The last level without a lock gets the frame. If the first two of four are free, it is the
  // second. With except, no card here is framed, and with an empty ladder there is none to frame.
  const next = except ? undefined : data?.filter(({ locked }) => !locked).at(-1);
  return (
    <View style={styles.cards}>
      {missing && <TryAgain carded onPress={onTryAgain} />}
      {!data &&
        !missing &&
        [1, 2, 3].map((level) => <Outline key={level} width="100%" height={180} style={styles.place} />)}
      {data
        ?.filter(({ level }) => level.id !== except)
        .map((entry, index) => (
          <Fragment key={entry.level.id}>
            {index > 0 && <Rails isClimbed={entry.locked !== 'for now'} />}
            <LevelCard entry={entry} isNext={entry === next} onPress={() => onPress(entry)} />
          </Fragment>
        ))}
    </View>
  );
});

/**
 * Belongs to the card below it, whose lock gives the colour: grey for 'for now', red for no lock
 * and also for 'for good'. The first card that is drawn has no rails above it.
 */
const Rails = ({ isClimbed }: { isClimbed: boolean }) => (
  <View style={styles.rails}>
    <View style={[styles.rail, isClimbed && styles.climbed]} />
    <View style={[styles.rail, isClimbed && styles.climbed]} />
  </View>
);

/**
 * The outlines' bottom margin equals the rails' height of 16, so the gaps stay the same when the
 * cards take over.
 */
const styles = StyleSheet.create({
  cards: { ...Styles.column, paddingHorizontal: 12 },
  place: { marginBottom: 16, borderRadius: 12 },
  rails: { flexDirection: 'row', justifyContent: 'space-between', height: 16, paddingHorizontal: 40 },
  rail: { width: 6, backgroundColor: Colors.gray_D9D9D9 },
  climbed: { backgroundColor: Colors.red_FA0C43 },
});
