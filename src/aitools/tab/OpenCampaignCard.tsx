/*
 * Draws one campaign from its task: a badge, a picture beside the name and bonus, and the period
 * below. The card is a single button, and the page that it opens is given just the id. Being
 * memoised, it is drawn again only for another task object or another look, so a task has to be
 * replaced to show a change, not altered in place.
 */
import { memo, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import { CampaignBadge } from '@/campaigns/CampaignBadge';
import { periodText } from '@/campaigns/dayText';
import type { Task } from '@/campaigns/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { Picture } from '@/ui/display/Picture';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A campaign that the user hasn't completed yet. */
export const OpenCampaignCard = memo(function OpenCampaignCard({ task }: { task: Task }) {
  const { card, line, text: color, faintText } = useContext(Look);
  // showImgList may be missing, empty or begin with an empty text; in each case `||` falls back to
  // brandImg.
  const { id, name, showImgList, brandImg, award, createTime, endTime } = task;
  return (
    <UIButton
      style={[styles.card, { backgroundColor: card }]}
      onPress={() => NavigationService.navigate('CampaignPage', { id })}
    >
      <CampaignBadge task={task} />
      <View style={styles.row}>
        <Picture url={showImgList?.[0] || brandImg} askWidth={160} style={styles.picture} />
        <View style={styles.facts}>
          <Text style={{ color }} numberOfLines={2}>
            {name}
          </Text>
          <View>
            <Text style={[styles.label, { color: faintText }]}>{I18n.t('aitools.bonus')}</Text>
            <Text style={[styles.award, { color }]}>{ifKnown(award, moneyText)}</Text>
          </View>
        </View>
      </View>
      <Text style={[styles.foot, { borderColor: line, color: faintText }]}>
        {`${I18n.t('aitools.compainPeriod')}: ${periodText(createTime, endTime)}`}
      </Text>
    </UIButton>
  );
});

/**
 * The facts stretch to the height of the row, at least the picture's 80, with the name at the top
 * and the bonus at the bottom. A longer period can wrap, as the foot has no fixed height.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 8, marginHorizontal: 16, padding: 12, borderRadius: 8 },
  row: { flexDirection: 'row', gap: 10 },
  picture: { width: 80, height: 80, borderRadius: 4 },
  facts: { flex: 1, justifyContent: 'space-between' },
  label: Styles.size_12,
  award: { ...Styles.size_16, fontWeight: '600' },
  foot: { ...Styles.size_12, paddingTop: 8, borderTopWidth: 1 },
});
