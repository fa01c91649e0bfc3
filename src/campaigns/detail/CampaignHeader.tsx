/*
 * Lays out the top of a campaign's page: pictures, a card with name, period, quota and bonus, and
 * up to two rows beneath. It holds no state and loads nothing. Which parts show depends on the
 * task and on how far the user's application has come; the terms are handed in ready, so that the
 * bonus agrees with the rest of the page.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CampaignBadge } from '../CampaignBadge';
import { periodText } from '../dayText';
import { StatusChip } from '../progress/StatusChip';
import { CheckStatus, LINKS, type Task, type TaskTerms, type TaskUser } from '../records';
import { BonusView } from './BonusView';
import { BrandRow } from './BrandRow';
import { CampaignBanner } from './CampaignBanner';
import { QuotaBar } from './QuotaBar';

/**
 * Without a taskUser, the user has no application to report on, and the status row is left out.
 */
type Props = { task: Task; taskUser?: TaskUser | null; terms: TaskTerms };

/** What a campaign is called, until when and for how many it is open, and what it pays. */
export function CampaignHeader({ task, taskUser, terms }: Props) {
  // Missing pictures count as an empty list, so the banner is left out in both cases.
  const { showImgList = [], type, name, startTime, endTime, goodsShowStatus } = task;
  // The status row is for applications that haven't passed; after that, CampaignPage shows a
  // ProgressCard instead. The brand row shows when goodsShowStatus is 0 or missing; above 0,
  // CampaignPage puts CampaignProducts right after this header or its steps.
  return (
    <>
      {showImgList.length > 0 && <CampaignBanner pictures={showImgList} />}
      <View style={styles.card}>
        <CampaignBadge task={task} />
        <View style={styles.title}>
          <Image source={type === LINKS ? pictures.links : pictures.tiktok} style={styles.icon} />
          <Text style={styles.name}>{name}</Text>
        </View>
        <View style={styles.facts}>
          <View style={styles.period}>
            <Text style={styles.label}>{I18n.t('mission.registrateTime')}</Text>
            <Text style={Styles.size_12}>{periodText(startTime, endTime)}</Text>
          </View>
          <QuotaBar task={task} />
        </View>
        <View style={styles.divider} />
        <BonusView terms={terms} />
      </View>
      {taskUser && taskUser.joinCheckStatus !== CheckStatus.passed && (
        <View style={styles.row}>
          <Text>{I18n.t('mission.status')}</Text>
          <StatusChip taskUser={taskUser} explains />
        </View>
      )}
      {!goodsShowStatus && (
        <View style={styles.row}>
          <BrandRow task={task} />
        </View>
      )}
    </>
  );
}

/**
 * The bundler finds pictures by the literal paths in require, so a path can't be put together from
 * the task's type.
 */
const pictures = { links: require('@/res/my/dialogsis/icon_video.png'), tiktok: require('@/res/good/tiktok.png') };

/**
 * The name takes the width that the icon leaves and may wrap, whereas the period shrinks to leave
 * room for the quota.
 */
const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, paddingBottom: 8, backgroundColor: Colors.white },
  title: { flexDirection: 'row', gap: 6 },
  icon: { width: 20, height: 20 },
  name: { ...Styles.size_16, flex: 1, fontWeight: '600' },
  facts: { ...Styles.between, alignItems: 'flex-start', gap: 12 },
  period: { flexShrink: 1, gap: 6 },
  label: { ...Styles.size_12, color: Colors.gray_808080 },
  divider: { height: 1, backgroundColor: Colors.gray_F2F2F2 },
  row: {
    ...Styles.between,
    gap: 12,
    minHeight: 44,
    marginTop: 8,
    paddingVertical: 8,
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
});
