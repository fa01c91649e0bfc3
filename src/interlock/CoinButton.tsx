/*
 * Wraps whatever it is given in a pill with a red gradient and leaves presses and waiting to
 * UIButton.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { gradient } from '@/ui/gradient';
import { Styles } from '@/ui/Styles';

type Props = Pick<ComponentProps<typeof UIButton>, 'onPress' | 'waitTime' | 'accessibilityLabel'> & {
  /** In white: a price, for instance. */
  children: ReactNode;
};

/** The button that spends coins, or brings some. */
export const CoinButton = ({ children, ...button }: Props) => (
  <UIButton style={styles.button} {...button}>
    <View style={styles.face}>{children}</View>
  </UIButton>
);

/**
 * The margin of -5 makes up for the padding of 5, so the button reaches past its face without
 * taking more height.
 */
const styles = StyleSheet.create({
  button: { marginVertical: -5, paddingVertical: 5 },
  face: {
    ...Styles.row,
    justifyContent: 'center',
    minWidth: 84,
    minHeight: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    ...gradient('linear-gradient(90deg, #FB4972, #FA0C43)'),
  },
});
