/*
 * Draws one group with its picture and name, and a button that hands the code from its link to
 * `addWhatsAppGroup`.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { addWhatsAppGroup } from '@/app/share/contact';
import { PillButton } from '@/ui/buttons/PillButton';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { AffiliateGroup } from '../records';
import { groupCode } from './groupCode';

/** A WhatsApp group, and the way into it. */
export const WhatsAppGroupRow = memo(function WhatsAppGroupRow({ group }: { group: AffiliateGroup }) {
  const { img, name, link } = group;
  const code = groupCode(link);
  return (
    <View style={styles.row}>
      <Picture url={img} askWidth={100} placeholder={require('@/res/activity/whatsApp.png')} style={styles.picture} />
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
      {code && <PillButton title={I18n.t('active.group.join')} onPress={() => addWhatsAppGroup(code)} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 12, paddingHorizontal: 16, paddingVertical: 10 },
  picture: { width: 48, height: 48, borderRadius: 12 },
  name: { flex: 1, fontWeight: '500' },
});
