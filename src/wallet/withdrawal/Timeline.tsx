/*
 * Draws the steps in the order in which they come, each with a mark for done or failed. Every step
 * but the last has a line below its mark: of three steps, the first two. Titles serve as keys, so
 * none may occur twice in a list.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Step } from './stepsOf';

/** Steps one below the other, joined by a line. */
export const Timeline = ({ steps }: { steps: readonly Step[] }) => (
  <View>
    {steps.map(({ title, failed, text }, index) => (
      <View key={title} style={styles.step}>
        <View style={styles.marks}>
          <Image
            source={failed ? require('@/res/my/withdraw/step_failed.png') : require('@/res/my/withdraw/step_done.png')}
          />
          {index < steps.length - 1 && <View style={styles.line} />}
        </View>
        <View style={[styles.texts, index < steps.length - 1 && styles.spaced]}>
          <Text style={styles.title}>{I18n.t(title)}</Text>
          {!!text && <Text style={styles.text}>{text}</Text>}
        </View>
      </View>
    ))}
  </View>
);

/**
 * `line` fills the height that the texts beside it leave, and `spaced` adds the gap that it has to
 * bridge.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', gap: 10 },
  marks: { alignItems: 'center', gap: 4, paddingBottom: 4 },
  line: { flex: 1, width: 1, backgroundColor: Colors.gray_D9D9D9 },
  texts: { flex: 1, gap: 4 },
  spaced: { paddingBottom: 24 },
  title: { lineHeight: 20, fontWeight: '600' },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
});
