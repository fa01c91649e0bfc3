/*
 * Draws one joined campaign as a button that opens its page: badge and status on top, picture,
 * name and bonus in the middle, the period at the foot. What describes the campaign comes from
 * `joined.task`, the bonus from `joined` itself, and `withWorkCount` takes both to give the chip
 * what it needs. The chip stands here without `explains`, so it has no press of its own.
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
import { StatusChip } from '../progress/StatusChip';
import type { JoinedTask } from '../records';
import { withWorkCount } from '../termsOf';

/** A campaign that the user takes part in, and how far they are. Without its campaign there is nothing to tell. */
export const MyCampaignCard = memo(function MyCampaignCard({ joined }: { joined: JoinedTask }) {
  // `memo` compares props shallowly: the card draws again when it gets another `joined` object,
  // but not when the same one is changed in place.
  const { task, award } = joined;
  // This has to come before the next line, which would throw when it takes fields from a missing
  // task.
  if (!task) return null;
  // The picture is the first of `showImgList`. `||` turns to `brandImg` not only when the list is
  // missing or empty, but also when its first address is an empty string.
  const { id, name, showImgList, brandImg, startTime, endTime } = task;
  return (
    <UIButton style={styles.card} onPress={() => NavigationService.navigate('CampaignPage', { id })}>
      <View style={styles.top}>
        <CampaignBadge task={task} />
        <View style={styles.status}>
          <StatusChip taskUser={withWorkCount(joined, task)} />
        </View>
      </View>
      <View style={styles.row}>
        <Picture url={showImgList?.[0] || brandImg} askWidth={240} style={styles.picture} />
        <View style={styles.facts}>
          <Text numberOfLines={2}>{name}</Text>
          <View>
            <Text style={styles.label}>{I18n.t('mission.bonus')}</Text>
            <Text style={styles.award}>{ifKnown(award, moneyText)}</Text>
          </View>
        </View>
      </View>
      <Text style={styles.foot}>{`${I18n.t('mission.campaignPeriod')}：${periodText(startTime, endTime)}`}</Text>
    </UIButton>
  );
});

/**
 * `status` takes all the width that the badge leaves and puts the chip at its right end, so a long
 * status wraps instead of pushing the badge aside. `facts` is stretched to the height of the
 * picture, with the name at its top and the bonus at its bottom.
 */
const styles = StyleSheet.create({
  card: { gap: 10, marginBottom: 8, marginHorizontal: 16, padding: 12, borderRadius: 8, backgroundColor: Colors.white },
  top: { ...Styles.row, gap: 8 },
  status: { flex: 1, alignItems: 'flex-end' },
  row: { flexDirection: 'row', gap: 10 },
  picture: { width: 80, height: 80, borderRadius: 4 },
  facts: { flex: 1, justifyContent: 'space-between' },
  label: { ...Styles.size_12, color: Colors.gray_808080 },
  award: { ...Styles.size_16, fontWeight: '600' },
  foot: { ...Styles.size_12, paddingTop: 8, borderTopWidth: 1, borderColor: '#F3F3F5', color: Colors.gray_808080 },
});
