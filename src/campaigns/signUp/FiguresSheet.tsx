/*
 * Shows a sheet with a row for each figure: its name, the account's value, the value that the
 * campaign needs, and a picture for met or not met. The caller supplies the figures, the button's
 * label and what a press does, while showFigures takes the date of TikTok's figures from UserModel
 * and puts the sheet on the page overlay.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { moneyText } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import type { TextKey } from '@/i18n/Translations';
import { Colors } from '@/ui/Colors';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type Figure, isTooLow, SALES } from './figures';
import { UpdatedLine } from './UpdatedLine';

type Props = {
  figures: Figure[];
  /** When TikTok's figures were last asked for. */
  updateTime?: string;
  button: TextKey;
  onPress?: () => void;
};

/** Compares the user's account with what a campaign asks for. */
const FiguresSheet = ({ figures, updateTime, button, onPress }: Props) => (
  <Sheet
    heading={
      <View style={[styles.row, styles.head]}>
        <Text style={[styles.title, styles.headText]}>{I18n.t('mission.category')}</Text>
        <Text style={[styles.value, styles.headText]}>{I18n.t('mission.data')}</Text>
        <Text style={[styles.value, styles.headText]}>{I18n.t('mission.required')}</Text>
        <View style={styles.mark} />
      </View>
    }
    foot={<SheetButton title={I18n.t(button)} onPress={onPress} />}
  >
    {figures.map(renderFigure)}
    <UpdatedLine label={`${I18n.t('mission.followerNumLastUpdated')}: `} time={updateTime} />
  </Sheet>
);

export const showFigures = (figures: Figure[], button: TextKey, onPress?: () => void) =>
  PageOverlay.show(
    <FiguresSheet
      figures={figures}
      updateTime={UserModel.userInfo.tiktokUpdateTime}
      button={button}
      onPress={onPress}
    />,
  );

/**
 * The type is also the row's key, so it should occur only once in a list.
 */
function renderFigure(figure: Figure) {
  // The mark is left out for an unknown value, as isTooLow counts that as infinitely high and
  // would call it met. With 1000 needed, 800 gets the notMet picture, 1000 the met one, and
  // undefined none.
  const { type, title, value, needed } = figure;
  // Only sales are an amount of money; levels and counts are shown as plain numbers.
  const textOf = type === SALES ? moneyText : String;
  return (
    <View key={type} style={styles.row}>
      <Text style={styles.title}>{I18n.t(title)}</Text>
      <Text style={styles.value}>{ifKnown(value, textOf)}</Text>
      <Text style={styles.value}>{textOf(needed)}</Text>
      <View style={styles.mark}>
        {value !== undefined && <Image source={isTooLow(figure) ? pictures.notMet : pictures.met} />}
      </View>
    </View>
  );
}

const pictures = { met: require('@/res/good/icon_success.png'), notMet: require('@/res/good/icon_fail.png') };

/**
 * The heading and the rows share the column styles so that they line up: title and mark have fixed
 * widths, and the two values divide what is left.
 */
const styles = StyleSheet.create({
  row: {
    ...Styles.row,
    gap: 6,
    minHeight: 44,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  /** On the line of the close button, which stands above the marks. */
  head: { minHeight: 52, marginHorizontal: 16 },
  headText: { ...Styles.size_12, color: Colors.gray_808080 },
  title: { width: 100 },
  value: { flex: 1 },
  mark: { width: 20 },
});
