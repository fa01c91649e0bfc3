import type { ReactNode } from 'react';
import { ImageBackground, type ImageProps, StyleSheet } from 'react-native';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';

const width = SCREEN_WIDTH - 24;
export const OFFER_HEIGHT = (82 * width) / 343;

/** A picture that invites to do something, with the texts and buttons on it. */
export const OfferCard = ({ picture, children }: { picture: ImageProps['source']; children: ReactNode }) => (
  <ImageBackground source={picture} resizeMode="stretch" style={styles.card}>
    {children}
  </ImageBackground>
);

const styles = StyleSheet.create({
  card: { width, height: OFFER_HEIGHT, marginHorizontal: 12, paddingHorizontal: 16, justifyContent: 'center' },
});
