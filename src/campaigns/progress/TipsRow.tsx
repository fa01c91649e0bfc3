/*
 * Shows a red row that leads to the advice on rejected works, or nothing when there is no such
 * advice. The parent decides through `onPress` where it leads.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { isEmptyStr } from '@/app/tools/texts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CheckStatus, type TaskWork } from '../records';

/** Leads to the brand's advice on what it has rejected, if it has given any. */
export function TipsRow({ works, onPress }: { works: TaskWork[]; onPress: () => void }) {
  // One and the same work must have failed and carry advice: a remark on an accepted work doesn't
  // count, nor does a rejection without one. `some` gives false for an empty list, so nothing is
  // drawn then.
  if (!works.some(({ status, modifyRemark }) => status === CheckStatus.failed && !isEmptyStr(modifyRemark)))
    return null;
  return (
    <UIButton style={styles.button} onPress={onPress}>
      <View style={styles.row}>
        <Image source={require('@/res/my/address_error.png')} />
        <Text style={styles.text}>{I18n.t('mission.videoOptimizationTips')}</Text>
        <Image source={require('@/res/home/Mission/missionRight.png')} />
      </View>
    </UIButton>
  );
}

/**
 * The row is at least 32 high, and the padding of 6 above and below makes 44 to press. The margin
 * of -6 keeps that from moving its neighbours.
 */
const styles = StyleSheet.create({
  button: { marginVertical: -6, paddingVertical: 6 },
  row: {
    ...Styles.row,
    gap: 6,
    minHeight: 32,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: '#EB5757',
    backgroundColor: '#FFEFEF',
  },
  text: { ...Styles.size_12, flex: 1, color: '#EB5757' },
});
