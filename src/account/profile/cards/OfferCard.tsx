import type { ReactNode } from 'react';
import { type ImageProps, StyleSheet } from 'react-native';
import { PictureCard } from '@/ui/display/PictureCard';

/** A picture that invites to do something, with the texts and buttons on it. */
export const OfferCard = ({ picture, children }: { picture: ImageProps['source']; children: ReactNode }) => (
  <PictureCard picture={picture} style={styles.card}>
    {children}
  </PictureCard>
);

const styles = StyleSheet.create({
  card: { aspectRatio: 343 / 82, minHeight: 82, paddingHorizontal: 16, justifyContent: 'center' },
});
