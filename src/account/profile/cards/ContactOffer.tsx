/*
 * Draws a card that leads the user to the page for entering a LINE or WhatsApp contact. One
 * answer, that of usesLine(), settles the background picture, the name in the request and the page
 * that a press opens, so the three can't disagree. The whole card is the button, and the arrow on
 * it is just a picture.
 */
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { isTopRole } from '@/app/session/role';
import { usesLine } from '@/app/share/contact';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { OfferCard } from './OfferCard';

const pictures = {
  WhatsApp: { light: require('@/res/my/black/whatspp_bg.png'), dark: require('@/res/my/black/whatspp_bg_d.png') },
  Line: { light: require('@/res/my/black/line_bg.png'), dark: require('@/res/my/black/line_bg_d.png') },
};

/** Asks for a way to reach the user, on LINE or WhatsApp. */
export function ContactOffer() {
  const { isDark, text } = useContext(Look);
  const isLine = usesLine();
  // Serves twice: as the key into pictures, so it must match the keys there to the letter, and as
  // the word put into the translated request.
  const name = isLine ? 'Line' : 'WhatsApp';
  const picture = pictures[name][isDark ? 'dark' : 'light'];
  return (
    <UIButton onPress={() => NavigationService.navigate(isLine ? 'LineEditPage' : 'WhatsAppEditPage')}>
      <OfferCard picture={picture}>
        <Text style={[styles.request, { color: text }]}>
          {I18n.t('my.enterWhatsApp', { name })}
          {'\n'}
          {I18n.t('my.forGuidance')}
        </Text>
        <View style={styles.promise}>
          <Text style={styles.personal}>1v1</Text>
          <Text style={[styles.from, { color: text }]} numberOfLines={1}>
            {I18n.t(isTopRole() ? 'marbel.whatsAppService' : 'my.fromMaster')}
          </Text>
          <Image source={require('@/res/my/green_arrow.png')} />
        </View>
      </OfferCard>
    </UIButton>
  );
}

/**
 * The middle text shrinks and is cut to one line, so the arrow keeps its place beside the 70
 * points left free at the right.
 */
const styles = StyleSheet.create({
  request: Styles.size_12,
  promise: { ...Styles.row, gap: 4, marginTop: 2, paddingRight: 70 },
  personal: { ...Styles.size_16, fontWeight: '700', color: Colors.red_FA0C43 },
  from: { ...Styles.size_16, flexShrink: 1 },
});
