/*
 * Draws the picture and the text of a notice. The leader's name can come straight from a route, so
 * `asText` checks it before it goes into the text, and a missing name doesn't keep the notice from
 * being drawn.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { fillIn } from '@/app/tools/texts';
import { asText } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { Text } from '@/ui/Text';

/**
 * `isGood` chooses the picture only. `text` is a key, translated when the notice is drawn.
 */
export type Notice = { isGood: boolean; text: TextKey };

/** Tells a creator what became of their place in a leader's team. */
export const NoticeView = ({ notice, leader }: { notice: Notice; leader?: string }) => (
  <View style={styles.column}>
    <Image source={notice.isGood ? require('@/res/popup/cart_success.png') : require('@/res/popup/cart_fail.png')} />
    <Text style={styles.text}>{fillIn(I18n.t(notice.text), asText(leader) ?? '')}</Text>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12, paddingVertical: 16, paddingHorizontal: 24 },
  text: { lineHeight: 20, textAlign: 'center' },
});
