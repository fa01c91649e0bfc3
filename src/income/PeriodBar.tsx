import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { ChoiceButton } from '@/ui/forms/ChoiceButton';
import type { Choice } from '@/ui/forms/ChoiceList';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { getDateItemList, type Period } from './periods';

type Props = {
  period: Period;
  /** Also hears that the same one was confirmed, which asks for newer figures. */
  onChoose: (period: Period) => void;
  /** Those to choose from, if not all. */
  periods?: Choice<Period>[];
  title?: string;
  /** In place of the period's days. */
  note?: string;
  style?: StyleProp<ViewStyle>;
};

/** Says of which days the figures below it are, and lets the user choose others. */
export function PeriodBar({ period, onChoose, periods = getDateItemList(), title, note, style }: Props) {
  const days = periods.find(({ key }) => key === period)?.detail;
  return (
    <View style={[styles.bar, style]}>
      <View style={styles.texts}>
        {title && <Text style={styles.title}>{title}</Text>}
        <Text style={styles.note}>{note ?? days}</Text>
      </View>
      <ChoiceButton title={I18n.t('team.selectPeriod')} choices={periods} chosen={period} onChoose={onChoose} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...Styles.between, gap: 8 },
  texts: { flexShrink: 1, gap: 4 },
  title: { ...Styles.size_16, fontWeight: '600' },
  note: { ...Styles.size_12, color: Colors.gray_808080 },
});
