/*
 * Draws one campaign as a card that opens its page, with a picture and facts above and the bonus
 * below. The whole card is the press target: what looks like a button in its foot is a plain view
 * without a handler. The card is memoized on its task, so a list that renders again leaves it
 * alone as long as it passes the same object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CampaignBadge } from '../CampaignBadge';
import { periodText } from '../dayText';
import { placesLeft } from '../placesLeft';
import type { Task } from '../records';

/** A campaign among the others: white, also on the list's dark page. */
export const CampaignCard = memo(function CampaignCard({ task }: { task: Task }) {
  // Because of the memo, a task that is altered in place doesn't show here; it takes a new object.
  // The picture is the first of showImgList, or brandImg where the list is missing, empty or
  // begins with an empty address.
  const { id, name, award, showImgList, brandImg, startTime, endTime } = task;
  return (
    <UIButton style={styles.card} onPress={() => NavigationService.navigate('CampaignPage', { id })}>
      <View style={styles.row}>
        <Picture url={showImgList?.[0] || brandImg} askWidth={240} style={styles.picture} />
        <View style={styles.facts}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <CampaignBadge task={task} />
          {renderFact(I18n.t('home.campaign.quotaRemaining'), placesLeft(task))}
          {renderFact(I18n.t('mission.time'), periodText(startTime, endTime))}
        </View>
      </View>
      <View style={styles.foot}>
        <View style={styles.bonus}>
          <Text style={styles.label}>{I18n.t('mission.bonus')}</Text>
          <Text style={styles.award}>{ifKnown(award, moneyText)}</Text>
        </View>
        <View style={styles.button}>
          <Text style={styles.buttonText}>{I18n.t('mission.goon')}</Text>
        </View>
      </View>
    </UIButton>
  );
});

/**
 * A plain function and not a component, so it adds no level to the tree. The value is nested in
 * the label's Text and so flows on in the same line. A count of 0 is shown as 0.
 */
const renderFact = (label: string, value: string | number) => (
  <Text style={styles.label}>
    {label}: <Text style={styles.value}>{value}</Text>
  </Text>
);

/**
 * The facts take the width that the picture of 88 leaves, which gives the name a bound at which
 * its single line is cut off. In the foot the bonus may shrink, so a long amount gives way before
 * it pushes the button out of the card.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 8, padding: 12, borderRadius: 8, backgroundColor: Colors.white },
  row: { flexDirection: 'row', gap: 12 },
  picture: { width: 88, height: 88, borderRadius: 4 },
  facts: { flex: 1, justifyContent: 'center', gap: 6 },
  name: { fontWeight: '500' },
  label: { ...Styles.size_12, color: Colors.gray_808080 },
  value: { ...Styles.size_12, color: Colors.black_1A1A1A },
  foot: { ...Styles.between, gap: 12, marginTop: 12, paddingTop: 10, borderTopWidth: 1, borderColor: '#F3F3F5' },
  bonus: { flexShrink: 1, gap: 2 },
  award: { ...Styles.size_16, fontWeight: '600', color: Colors.red_FA0C43 },
  button: { paddingVertical: 8, paddingHorizontal: 20, borderRadius: 20, backgroundColor: Colors.red_FA0C43 },
  buttonText: { fontWeight: '500', color: Colors.white },
});
