/*
 * Shows the one picture that belongs to the given process in a sheet, in the version that
 * `countryPicture` picks.
 */
import { Image, StyleSheet } from 'react-native';
import { countryPicture } from '@/app/country/CountryImages';
import { I18n } from '@/app/I18n';
import { Sheet } from '@/ui/overlays/Sheet';

/**
 * The ratio is width to height and gives the picture its height: 375 wide makes 1004 high. A
 * picture of another shape needs its ratio changed here, too.
 */
const PROCESSES = {
  affiliation: { title: 'income.affilatePicture', picture: 'shareProductGuide', aspectRatio: 375 / 1004 },
  campaign: { title: 'income.drawProcessPicture', picture: 'taskRule', aspectRatio: 375 / 922 },
} as const;

export type Process = keyof typeof PROCESSES;

/** Shows in one long picture how something is done. */
export function ProcessSheet({ process }: { process: Process }) {
  const { title, picture, aspectRatio } = PROCESSES[process];
  return (
    <Sheet title={I18n.t(title)}>
      <Image {...countryPicture(picture)} style={[styles.picture, { aspectRatio }]} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  picture: { width: 'auto', height: 'auto', marginHorizontal: -16 },
});
