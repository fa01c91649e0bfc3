/*
 * Draws the top of the showcase page: a text, a link that opens the explanation, a button that
 * leads to the WhatsApp groups, and a picture beside them. It takes no props and keeps no state.
 * Its background runs from the bar's colour down to the page's, so that no edge shows at either
 * end.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { PillButton } from '@/ui/buttons/PillButton';
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { lookOf } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { explainShowcase } from './explainShowcase';

/** The page's header has it too, so that both are one. */
export const TOP_COLOR = '#3B2F63';

/** What the AI does for the user's showcase, and the way to those who can help with it. */
export const ShowcaseHead = () => (
  <View style={styles.head}>
    <View style={styles.words}>
      <Text style={styles.text}>{I18n.t('active.smartPallet.recommend')}</Text>
      <UIButtonWithSingleText
        text={I18n.t('active.smartPallet.seeAll')}
        btnStyle={styles.link}
        textStyle={styles.linkText}
        onPress={explainShowcase}
      />
      <PillButton
        outlined
        title={`${I18n.t('active.smartPallet.joinGroup')}  ›`}
        onPress={() => NavigationService.navigate('WhatsAppGroupsPage')}
      />
    </View>
    <Image source={require('@/res/activity/showcase.png')} />
  </View>
);

/**
 * The gradient is put together while the module loads, so `TOP_COLOR` has to be declared above.
 * The padding of `link` adds 14 above and below its small text, to make it easier to hit; the
 * negative margins take 12 of these 28 back, so that the lines don't drift apart.
 */
const styles = StyleSheet.create({
  head: {
    ...Styles.row,
    gap: 8,
    paddingTop: 4,
    paddingBottom: 16,
    paddingHorizontal: 16,
    ...gradient(`linear-gradient(${TOP_COLOR}, ${lookOf(true).page})`),
  },
  words: { flex: 1, alignItems: 'flex-start' },
  text: { ...Styles.size_12, color: Colors.white },
  link: { alignItems: 'flex-start', minWidth: 44, marginTop: -8, marginBottom: -4, paddingVertical: 14 },
  linkText: { ...Styles.size_12, fontWeight: '600', textDecorationLine: 'underline', color: Colors.white },
});
