/*
 * Draws the red button with TikTok's sign and leaves to its owner what a press does.
 */
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

export function TiktokButton({ onPress }: { onPress: () => void }) {
  return (
    <UIButton style={styles.button} onPress={onPress}>
      <Image source={require('@/res/login/login_tiktok.png')} style={styles.sign} />
      <Text style={styles.text}>{I18n.t('login.signIn')}</Text>
    </UIButton>
  );
}

/**
 * The sign is positioned absolutely, so it takes no room and doesn't push the text aside. A radius
 * of 24, half the height, makes the ends round.
 */
const styles = StyleSheet.create({
  button: { ...Styles.center, height: 48, marginTop: 40, borderRadius: 24, backgroundColor: Colors.red_FA0C43 },
  sign: { position: 'absolute', left: 12 },
  text: { ...Styles.size_16, fontWeight: '500', color: Colors.white },
});
