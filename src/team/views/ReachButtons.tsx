/*
 * Puts a contact button and a TikTok button side by side, each just where it applies. hideContact
 * takes away the first, and a person without a tiktokId lacks the second. That id is turned into a
 * boolean first, since React Native does not accept an empty text directly inside a View.
 */
import { StyleSheet, View } from 'react-native';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { ContactView } from '../ContactView';

type Props = {
  person: { whatsApp?: string; line?: string; tiktokId?: string };
  /** Leaves the way to their videos alone. */
  hideContact?: boolean;
};

/** The ways to a creator: a chat, and their profile on TikTok. */
export const ReachButtons = ({ person: { whatsApp, line, tiktokId }, hideContact }: Props) => (
  <View style={styles.row}>
    {!hideContact && (
      <ContactView whatsApp={whatsApp} lineID={line} imageStyle={styles.sign} btnStyle={styles.button} />
    )}
    {!!tiktokId && (
      <UIButtonWithImage
        source={require('@/res/good/tiktok.png')}
        label="TikTok"
        imageStyle={styles.sign}
        btnStyle={styles.button}
        onPress={() => TikTokHelper.goToTiktokProfile(tiktokId)}
      />
    )}
  </View>
);

/**
 * A sign of 28 in a button of 44 leaves 8 on each side, and the row's margin of -8 makes up for it
 * at the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginRight: -8 },
  button: { width: 44, height: 44 },
  sign: { width: 28, height: 28 },
});
