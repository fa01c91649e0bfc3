/*
 * Lays out a picture, a title, the caller's children and an "ok" button on a card, with a cross
 * below it. Button and cross close the overlay themselves, so the caller passes no handler.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CloseCross } from './CloseCross';
import { SheetButton } from './SheetButton';

type Props = { picture: number; title: string; children: ReactNode };

/** Good news on a white card, below a picture that reaches over its top. */
export const CardModal = ({ picture, title, children }: Props) => (
  <View style={styles.dialog} role="dialog" aria-modal>
    <View style={[Styles.dialog, styles.card]}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      {children}
      <SheetButton title={I18n.t('ok')} style={styles.button} />
    </View>
    <CloseCross />
  </View>
);

/**
 * These sizes belong together: of the 84 by which the picture is pulled up, 16 cross the card's
 * padding and 68 reach over its top, as much as the card's `marginTop` keeps free.
 */
const styles = StyleSheet.create({
  dialog: { width: '100%', alignItems: 'center' },
  card: { alignItems: 'center', marginTop: 68, padding: 16 },
  picture: { width: 136, height: 136, marginTop: -84 },
  title: { ...Styles.size_16, marginTop: 12, fontWeight: '600', textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 20 },
});
