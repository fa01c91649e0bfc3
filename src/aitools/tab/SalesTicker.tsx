/*
 * Turns the figures of lastDay into the lines of a ticker, and follows them as an observer.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { asNumber } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { TickerView } from '@/ui/display/TickerView';
import { Look } from '@/ui/Look';
import { Outline } from '@/ui/loading/Outline';
import type { ToolParts } from './ToolParts';

/** What all creators have sold in the last 24 hours. A figure that nobody knows isn't told as 0. */
export const SalesTicker = observer(function SalesTicker({ parts: { lastDay } }: { parts: ToolParts }) {
  const { faintText } = useContext(Look);
  const { data, missing } = lastDay;
  // No data means one of two things: known to be missing, which leaves nothing on the page, or
  // still on its way, which shows an outline.
  if (!data) return missing ? null : <Outline width="auto" height={HEIGHT} style={styles.ticker} />;
  // Gives a list of one line or none, so that spreading it drops an unknown figure. The test is
  // for undefined, so a real 0 is still told.
  const line = (text: TextKey, count: unknown) =>
    asNumber(count) === undefined ? [] : [{ title: I18n.t(text, { name: shortNumber(asNumber(count)) }) }];
  return (
    <TickerView
      lines={[...line('aitools.salesIn24H', data.userCount), ...line('aitools.orderIn24H', data.orderCount)]}
      height={HEIGHT}
      textLines={2}
      color={faintText}
      hideArrow
      style={styles.ticker}
    />
  );
});

/**
 * Shared by outline and ticker, so what stands below doesn't move when the figures arrive.
 */
const HEIGHT = 44;

const styles = StyleSheet.create({
  ticker: { marginHorizontal: 16, paddingHorizontal: 12, borderRadius: 8 },
});
