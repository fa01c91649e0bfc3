/*
 * Lays out a person on a white card, with an optional line above and an optional button beside
 * them. It knows nothing of statuses: the texts, icons and handlers come from the cards that use
 * it. What isn't `state` or `button` goes on to PersonRow as it is.
 */
import type { ReactNode } from 'react';
import { Image, type ImageProps, StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/**
 * An icon in `state` takes the place of the arrow that marks a line as one to press: a handler
 * alone shows the arrow, a handler with an icon shows the icon, and a text alone shows neither.
 */
type Props = {
  head: string;
  name: string;
  tiktok: string;
  /** How the follow stands, where there is something to say. */
  state?: { text: string; icon?: ImageProps['source']; onPress?: () => void };
  button?: ReactNode;
};

/** Somebody who follows the user, or whom the user follows. */
export const RelationCard = ({ state, button, ...person }: Props) => (
  <View style={styles.card}>
    {state && (
      <UIButton style={styles.state} onPress={state.onPress}>
        {state.icon && <Image source={state.icon} tintColor={Colors.gray_808080} style={styles.icon} />}
        <Text style={styles.text}>{state.text}</Text>
        {state.onPress && !state.icon && <Image source={require('@/res/my/info_arrow.png')} />}
      </UIButton>
    )}
    <PersonRow canCopy {...person} right={button} style={styles.person} />
  </View>
);

const styles = StyleSheet.create({
  card: { marginTop: 8, marginHorizontal: 12, borderRadius: 12, backgroundColor: Colors.white },
  state: {
    ...Styles.row,
    gap: 4,
    minHeight: 44,
    marginHorizontal: 12,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  text: { ...Styles.size_12, flex: 1, color: Colors.gray_666 },
  icon: { width: 14, height: 14 },
  person: { padding: 12 },
});
