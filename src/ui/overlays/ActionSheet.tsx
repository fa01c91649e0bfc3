/*
 * Turns a list of texts and callbacks into a sheet and shows it in `PageOverlay`. A tap on a row
 * first closes the sheet through the `CloseOverlay` context, and runs the row's callback only if
 * that says the sheet was still open. "Cancel" just closes it.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CloseOverlay } from './OverlayHost';
import { PageOverlay } from './PageOverlay';
import { Sheet } from './Sheet';

export type SheetAction = { text: string; action: () => void };

/** What can be done with something, each on a line of its own, and "cancel" below. */
function ActionSheet({ actions }: { actions: SheetAction[] }) {
  const close = useContext(CloseOverlay);
  // The index is the key, so two actions may have the same text. Rows after the first draw the
  // line above themselves, which leaves none over the top row.
  return (
    <Sheet hideClose style={styles.sheet}>
      {actions.map(({ text, action }, index) => (
        <UIButton key={index} style={[styles.row, index > 0 && styles.line]} onPress={() => close() && action()}>
          <Text>{text}</Text>
        </UIButton>
      ))}
      <View style={styles.band} />
      <UIButton style={styles.row} onPress={close}>
        <Text style={styles.cancel}>{I18n.t('component.cancel')}</Text>
      </UIButton>
    </Sheet>
  );
}

/** Each action closes the sheet first. */
export const showActions = (actions: SheetAction[]) => PageOverlay.show(<ActionSheet actions={actions} />);

const styles = StyleSheet.create({
  sheet: { paddingTop: 3 },
  row: { ...Styles.center, minHeight: 48 },
  line: { borderTopWidth: 1, borderColor: Colors.gray_F2F2F2 },
  band: { height: 4, marginHorizontal: -16, backgroundColor: Colors.gray_F7F7F7 },
  cancel: { color: Colors.gray_999 },
});
