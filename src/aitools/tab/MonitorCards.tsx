import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Look } from '@/ui/Look';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { MonitorCount } from '../MonitorApi';
import { addMonitor } from '../monitors/addMonitor';

/** The ways to a new product monitor, and to those that the user has. Their count is missing until it is known. */
export function MonitorCards({ count }: { count?: MonitorCount }) {
  const { text: color, faintText } = useContext(Look);
  return (
    <View style={styles.row}>
      <UIButton
        style={[styles.card, styles.adding]}
        disabled={!count}
        onPress={() => addMonitor(count?.monitorCount, 'tab')}
      >
        <Text style={[styles.title, { color }]}>{I18n.t('monitor.findProduct')}</Text>
        <View style={styles.way}>
          <Text style={styles.wayText}>{I18n.t('monitor.addMonitor')}</Text>
          <Image source={require('@/res/my/white_arrow.png')} />
        </View>
      </UIButton>
      <UIButton style={[styles.card, styles.found]} onPress={() => NavigationService.navigate('ExplosiveProduct')}>
        <Text style={[styles.title, { color }]}>{I18n.t('monitor.monitorProduct')}</Text>
        <View>
          <Text style={[styles.caption, { color: faintText }]}>{I18n.t('monitor.productNum')}</Text>
          {count ? (
            <Text style={[styles.number, { color }]}>{count.goodsCount ?? 0}</Text>
          ) : (
            <Outline width={40} height={24} />
          )}
        </View>
      </UIButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginTop: 12, marginHorizontal: 16 },
  card: { flex: 1, justifyContent: 'space-between', gap: 8, minHeight: 108, padding: 12, borderRadius: 12 },
  adding: gradient('linear-gradient(135deg, #6A4FE0, #352C5E)'),
  found: gradient('linear-gradient(135deg, #352C5E, #202022)'),
  title: { fontWeight: '500' },
  way: { ...Styles.row, gap: 2 },
  wayText: { ...Styles.size_12, flexShrink: 1, color: Colors.white },
  caption: Styles.size_12,
  number: { ...Styles.size_20, fontWeight: '600' },
});
