/*
 * Shows the reference number of a sample request and the time it was made, on two lines. Pressing
 * the number or the icon beside it copies the number, which is `applyId` and not the internal
 * `id`.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { copy } from '@/app/share/copy';
import { formatDate } from '@/app/tools/dates';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ReceiveApply } from '../records';

/** By which the request can be asked about. */
export const ApplyReference = ({ apply: { applyId, createTime } }: { apply: ReceiveApply }) => (
  <View style={styles.block}>
    <View style={styles.line}>
      <Text>{I18n.t('my.noRef')}</Text>
      <UIButton style={styles.copy} onPress={() => copy(applyId)}>
        <Text style={styles.value}>{applyId}</Text>
        <Image source={require('@/res/good/copy.png')} />
      </UIButton>
    </View>
    <View style={styles.line}>
      <Text>{I18n.t('my.sampleFileTime')}</Text>
      <Text style={styles.value}>{formatDate(createTime)}</Text>
    </View>
  </View>
);

/**
 * React Native doesn't shrink items by default. `flexShrink` on both the button and the text lets
 * a long number wrap instead of pushing the icon off the line.
 */
const styles = StyleSheet.create({
  block: { paddingVertical: 4, paddingHorizontal: 16, backgroundColor: Colors.white },
  line: { ...Styles.between, gap: 12, minHeight: 44 },
  copy: { ...Styles.row, flexShrink: 1, gap: 6, minHeight: 44 },
  value: { flexShrink: 1, color: Colors.gray_666 },
});
