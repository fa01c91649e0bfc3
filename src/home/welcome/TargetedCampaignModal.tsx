/*
 * Presents one campaign in a sheet: an illustration and title as heading, a card with picture,
 * name, places left, award and deadline, and a button to the list of campaigns. The task comes
 * from the caller and nothing is loaded here. A press on the card closes the sheet by the
 * overlay's context and goes to that campaign's page.
 */
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import { dayText } from '@/campaigns/dayText';
import { placesLeft } from '@/campaigns/placesLeft';
import { TARGETED, type Task } from '@/campaigns/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The campaign that a brand offers to this creator. */
export function TargetedCampaignModal({ task }: { task: Task }) {
  // The picture is the first of showImgList, or brandImg if the list is absent, empty or starts
  // with an empty address. The mark for targeted campaigns depends on the task's kind, so another
  // kind shows the same card without it.
  const { id, name, award, showImgList, brandImg, endTime } = task;
  const close = useContext(CloseOverlay);
  // Navigates only if close gives a true value, so the campaign's page isn't opened while the
  // sheet refuses to go.
  const open = () => close() && NavigationService.navigate('CampaignPage', { id });
  return (
    <Sheet
      style={styles.sheet}
      heading={
        <>
          <Image source={require('@/res/home/Mission/target.png')} style={styles.illustration} />
          <Text style={styles.title}>{I18n.t('mission.targetCampaign')}</Text>
        </>
      }
      foot={
        <SheetButton title={I18n.t('mission.seeMore')} onPress={() => NavigationService.navigate('CampaignListPage')} />
      }
    >
      <UIButton style={styles.card} onPress={open}>
        <View style={styles.row}>
          <Picture url={showImgList?.[0] || brandImg} askWidth={264} style={styles.picture} />
          <View style={styles.facts}>
            <Text numberOfLines={1}>{name}</Text>
            {task.kind === TARGETED && <Image {...countryPicture('targeted')} style={styles.targeted} />}
            <Text style={styles.small}>
              {I18n.t('home.campaign.quotaRemaining')}: {placesLeft(task)}
            </Text>
            <Text style={styles.award}>
              {I18n.t('mission.bonus')} {ifKnown(award, moneyText)}
            </Text>
          </View>
        </View>
        <Text style={styles.foot}>
          {I18n.t('mission.deadLine')}：{dayText(endTime)}
        </Text>
      </UIButton>
    </Sheet>
  );
}

/**
 * The numbers of the heading belong together. The illustration is lifted by 55, which the sheet's
 * top margin makes room for. It is 156 wide and stands 40 from the right, so the title keeps 196
 * free. Of its height of 150, 95 remain below the top edge, and the title's minimum of 96 keeps
 * the content from sliding under it. Change one and the others must follow.
 */
const styles = StyleSheet.create({
  sheet: { marginTop: 55 },
  illustration: { position: 'absolute', top: -55, right: 40, width: 156, height: 150 },
  title: { ...Styles.size_16, minHeight: 96, marginLeft: 16, marginRight: 196, paddingTop: 20, fontWeight: '600' },
  card: { marginTop: 20, padding: 12, borderRadius: 8, backgroundColor: Colors.main_background },
  row: { flexDirection: 'row', gap: 10 },
  picture: { width: 88, height: 88, borderRadius: 4 },
  facts: { flex: 1, justifyContent: 'space-between' },
  targeted: { width: 56, height: 15 },
  small: { ...Styles.size_12, color: Colors.gray_808080 },
  award: { fontWeight: '600', color: Colors.red_FA0C43 },
  foot: {
    ...Styles.size_12,
    marginTop: 10,
    paddingTop: 8,
    borderTopWidth: 1,
    borderColor: Colors.gray_E5E5E5,
    color: Colors.gray_808080,
  },
});
