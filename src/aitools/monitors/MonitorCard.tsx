/*
 * Shows one monitor as a card with two places to press. The upper part, with picture, name and
 * number of products, opens what was found; the setting row opens the form. Both hand over the
 * monitor itself, and those pages build on it: one shows its rule and asks for products by its id,
 * the other fills its form from it. `memo` skips rendering while the monitor object stays the
 * same.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { shortNumber } from '@/app/tools/counts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ProductMonitor } from '../records';
import { MonitorRuleText } from './MonitorRuleText';

/** A monitor: above what it has found, below what it looks for. */
export const MonitorCard = memo(function MonitorCard({ monitor }: { monitor: ProductMonitor }) {
  // The form is opened without `come`, so after a change it doesn't navigate to the monitors:
  // their list already lies beneath. The picture is asked for at 112, twice its width of 56.
  return (
    <View style={styles.card}>
      <UIButton style={styles.found} onPress={() => NavigationService.navigate('FoundProductsPage', { data: monitor })}>
        <Picture
          url={monitor.productImage}
          askWidth={112}
          placeholder={require('@/res/aiTools/product_nomal.png')}
          style={styles.picture}
        />
        <Text style={styles.name} numberOfLines={2}>
          {monitor.typeName}
        </Text>
        <View style={styles.count}>
          <Text style={styles.number}>{shortNumber(monitor.productCount)}</Text>
          <Text style={styles.caption}>{I18n.t('monitor.productNum')}</Text>
        </View>
      </UIButton>
      <View style={styles.rule}>
        <UIButton
          style={styles.setting}
          onPress={() => NavigationService.navigate('EditMonitorPage', { data: monitor })}
        >
          <Text style={styles.settingText}>{I18n.t('monitor.monitorSetting')}</Text>
          <Image source={require('@/res/home/selection/edit.png')} />
        </UIButton>
        <MonitorRuleText monitor={monitor} />
      </View>
    </View>
  );
});

/**
 * The name takes the space that picture and number leave. The number's column ends at 35% of the
 * row, so a long translated caption wraps and can't push the name out.
 */
const styles = StyleSheet.create({
  card: { ...Styles.card, marginBottom: 8, marginHorizontal: 12, borderRadius: 8 },
  found: { ...Styles.row, gap: 10 },
  picture: { width: 56, height: 56, borderRadius: 4 },
  name: { flex: 1, lineHeight: 20, fontWeight: '600' },
  count: { alignItems: 'flex-end', maxWidth: '35%' },
  number: { ...Styles.size_24, fontWeight: '600', color: Colors.red_FA0C43 },
  caption: { ...Styles.size_10, textAlign: 'right', color: Colors.gray_808080 },
  rule: { paddingHorizontal: 12, paddingBottom: 12, borderRadius: 8, backgroundColor: Colors.gray_F7F7F7 },
  setting: { ...Styles.between, gap: 8, minHeight: 44 },
  settingText: { flexShrink: 1, fontWeight: '500' },
});
