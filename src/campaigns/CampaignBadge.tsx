import { Image, StyleSheet } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { ANNOUNCED, TARGETED, type Task } from './records';

/** Tells that a campaign isn't open yet, or else that it is only for chosen creators. */
export function CampaignBadge({ task: { showStatus, kind } }: { task: Task }) {
  if (showStatus === ANNOUNCED) return <Image {...countryPicture('notify')} style={styles.notify} />;
  if (kind === TARGETED) return <Image {...countryPicture('targeted')} style={styles.targeted} />;
  return null;
}

const styles = StyleSheet.create({
  notify: { width: 62, height: 20 },
  targeted: { width: 71, height: 18 },
});
