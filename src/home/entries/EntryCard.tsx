/*
 * Draws a card with a title, a text and any content below them, on a gradient from the given
 * colour to white. Pressing it anywhere navigates to the named page, without parameters.
 * EntryCards fills it with product pictures or creators' heads.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Routes } from '@/app/navigation/Routes';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { places } from '../places';

type Props = {
  title: string;
  text: string;
  /** The colour at the card's top, which fades to white. */
  color: string;
  /**
   * Limited to the names in Routes, so a misspelt page does not compile.
   */
  page: keyof Routes;
  children: ReactNode;
};

/** A way into a fuller page, with a glimpse of what is there. */
export const EntryCard = ({ title, text, color, page, children }: Props) => (
  <UIButton
    style={[places.entry, styles.card, gradient(`linear-gradient(${color}, #FFFFFF)`)]}
    onPress={() => NavigationService.navigate(page)}
  >
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    <Text style={styles.text} numberOfLines={2}>
      {text}
    </Text>
    {children}
  </UIButton>
);

/**
 * There is no right padding: GoodsPictures and CreatorHeads each leave 13 there themselves, equal
 * to the left side.
 */
const styles = StyleSheet.create({
  card: { paddingTop: 8, paddingLeft: 13 },
  title: { ...Styles.size_14, fontWeight: '600' },
  text: { ...Styles.size_10, marginBottom: 8, color: Colors.gray_808080 },
});
