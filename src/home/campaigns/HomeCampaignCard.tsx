/*
 * Shows one campaign as a single button that opens its page by `id`. Badge, picture, name, bonus,
 * places and dates all come from `task`, while `isNotify` only chooses the wording and the dates.
 * It loads nothing and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import { CampaignBadge } from '@/campaigns/CampaignBadge';
import { dayText, periodText } from '@/campaigns/dayText';
import { placesLeft } from '@/campaigns/placesLeft';
import type { Task } from '@/campaigns/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** A campaign on the home page. One that is only announced tells when it runs, others until when to sign up. */
export function HomeCampaignCard({ task, isNotify }: { task: Task; isNotify: boolean }) {
  // `showImgList` may be missing or empty, or begin with an empty address: in each case `brandImg`
  // is shown instead. `placesLeft` gives the number for both kinds of card, and only the label
  // before it differs. `endTime` serves twice, as the end of the period when `isNotify` is set and
  // otherwise as the last day to sign up.
  const { id, name, award, showImgList, brandImg } = task;
  return (
    <UIButton style={styles.card} onPress={() => NavigationService.navigate('CampaignPage', { id })}>
      <CampaignBadge task={task} />
      <View style={styles.row}>
        <Picture url={showImgList?.[0] || brandImg} askWidth={240} style={styles.picture} />
        <View style={styles.facts}>
          <Text numberOfLines={2}>{name}</Text>
          <View>
            <Text style={styles.small}>{I18n.t('home.taskView.bonus')}</Text>
            <View style={Styles.between}>
              <Text style={styles.award}>{ifKnown(award, moneyText)}</Text>
              <Text style={[styles.small, styles.places]}>
                {I18n.t(isNotify ? 'home.taskView.participants' : 'home.taskView.quotasLeft')}: {placesLeft(task)}
              </Text>
            </View>
          </View>
        </View>
      </View>
      <Text style={styles.foot}>
        {isNotify
          ? `${I18n.t('mission.campaignPeriod')}：${periodText(task.startTime, task.endTime)}`
          : `${I18n.t('home.taskView.registeLimit')}: ${dayText(task.endTime)}`}
      </Text>
    </UIButton>
  );
}

/**
 * The picture is drawn 80 wide but asked for at 240, three times that, which keeps it sharp on
 * dense screens. `facts` is stretched to at least the picture's height, with the name at its top
 * and the bonus at its bottom. `places` may shrink, so a long label wraps instead of pushing the
 * award out.
 */
const styles = StyleSheet.create({
  card: { gap: 8, marginTop: 8, marginHorizontal: 16, padding: 12, borderRadius: 8, backgroundColor: Colors.white },
  row: { flexDirection: 'row', gap: 10 },
  picture: { width: 80, height: 80, borderRadius: 3.5 },
  facts: { flex: 1, justifyContent: 'space-between' },
  small: { ...Styles.size_12, color: Colors.gray_808080 },
  places: { flexShrink: 1, marginLeft: 8, textAlign: 'right' },
  award: { ...Styles.size_16, fontWeight: '600' },
  foot: {
    ...Styles.size_12,
    marginTop: 2,
    paddingTop: 8,
    borderTopWidth: 1,
    borderColor: '#F3F3F5',
    color: Colors.gray_808080,
  },
});
