/*
 * Offers a button for each kind of overlay, so that it can be opened by hand. The handlers hand
 * ready elements or a promise to the shared overlay helpers, and nothing is kept here between
 * presses. The fragment has no layout of its own: the buttons flow in the row of the parent.
 */
import { StyleSheet } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import { Colors } from '@/ui/Colors';
import { CenteredView } from '@/ui/display/CenteredView';
import { CalendarSheet } from '@/ui/forms/CalendarSheet';
import { CountrySheet } from '@/ui/forms/CountrySheet';
import { Loading } from '@/ui/loading/Loading';
import { Modal } from '@/ui/overlays/Modal';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Toast } from '@/ui/overlays/Toast';
import { DebugButton } from './DebugButton';

/** Buttons for what lies over a page, and for a page with styles of its own. Other pages don't show these yet. */
export const SheetSamples = () => (
  <>
    <DebugButton text="CalendarSheet" onPress={chooseDays} />
    <DebugButton text="CountrySheet" onPress={() => PageOverlay.show(<CountrySheet />, { isDraggable: true })} />
    <DebugButton text="isBare" onPress={() => Modal.show(<BareSample />, { isBare: true })} />
    <DebugButton text="Loading" onPress={() => Loading.during(aMoment())} />
    <DebugButton text="Loading dark" onPress={() => Loading.during(aMoment(), 'dark')} />
    <DebugButton text="RulePage" onPress={openRules} />
  </>
);

/**
 * Defined below the component that uses it, which works because the name is read at render time,
 * after the module has run.
 */
const chooseDays = () =>
  PageOverlay.show(<CalendarSheet onConfirm={(start, end) => Toast.info(`${start} – ${end}`)} />);

/**
 * Brings its own button for closing, as `SheetButton` stands alone in it.
 */
const BareSample = () => (
  <CenteredView style={styles.bare}>
    <SheetButton title="hide" />
  </CenteredView>
);

/**
 * Makes a new promise at each call, so every press shows the loading state for two seconds.
 */
const aMoment = () => new Promise<void>((resolve) => setTimeout(resolve, 2000));

/**
 * The two styles differ in colour, which shows which one reaches the name and which the value.
 */
const openRules = () =>
  NavigationService.navigate('RulePage', {
    title: 'RulePage',
    ruleList: [{ name: 'nameStyle', value: 'valueStyle' }],
    nameStyle: { color: Colors.blue_0056AC },
    valueStyle: { color: Colors.orange_FF860D },
  });

/**
 * With box-none the view itself takes no touches, while the button inside it still does.
 */
const styles = StyleSheet.create({
  bare: { pointerEvents: 'box-none' },
});
