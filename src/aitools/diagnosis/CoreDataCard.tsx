/*
 * Lays the panels from `coreData` side by side in a strip that scrolls sideways. The titles, names
 * and explanations arrive as translation keys and are translated here. Titles and names also serve
 * as React keys, so they must differ among their siblings.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { FigureView } from '@/income/FigureView';
import { Colors } from '@/ui/Colors';
import { Text } from '@/ui/Text';
import { coreData } from './coreData';
import { ResultCard } from './ResultCard';
import type { CheckResult } from './records';

/** What the account's videos and live streams have brought. */
export const CoreDataCard = ({ result }: { result: CheckResult }) => (
  <ResultCard title="diagnosis.coreData" subtitle="diagnosis.dataThirty">
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.panels}
    >
      {coreData(result).map(({ title, figures }) => (
        <View key={title} style={styles.panel}>
          <Text style={styles.title}>{I18n.t(title)}</Text>
          {figures.map(({ icon, name, text, value }) => (
            <View key={name} style={styles.figure}>
              <Image source={icon} />
              <FigureView title={I18n.t(name)} explanation={I18n.t(text)} value={value} style={styles.words} />
            </View>
          ))}
        </View>
      ))}
    </ScrollView>
  </ResultCard>
);

/**
 * The margin of -16 on `strip` cancels the card's padding of 16, so the panels scroll right up to
 * its edges. The padding in `panels` puts the first one back in line with the card's content.
 */
const styles = StyleSheet.create({
  strip: { alignSelf: 'stretch', marginHorizontal: -16 },
  panels: { gap: 8, paddingHorizontal: 16 },
  panel: { width: 253, gap: 16, padding: 12, borderRadius: 8, backgroundColor: Colors.gray_F7F7F7 },
  title: { paddingLeft: 8, borderLeftWidth: 3, borderColor: Colors.red_FA0C43, fontWeight: '600' },
  figure: { flexDirection: 'row', gap: 8 },
  words: { flex: 1 },
});
