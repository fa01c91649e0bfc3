/*
 * Draws the sheet for a room whose tasks are done while its prize is still pending. The award is
 * formatted once and used twice, large in the banner and again in the last step. The steps are
 * fixed: the first two are marked done and the third open, whatever the room holds, so the caller
 * must have checked that the room really stands there. From here the user goes on to the ladder or
 * to the room's sales page.
 */
import { type ReactNode, useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityRoom } from '../records';

/** All tasks are done, and the prize waits for the orders to settle. */
export function PrizeUnderWay({ room: { id, level } }: { room: ActivityRoom }) {
  const close = useContext(CloseOverlay);
  const prize = moneyText(level?.award);
  // Whitespace is removed after joining, since a hashtag ends at the first space and a translation
  // may hold several words: "a b" and "c" become "#abc".
  const hashtag = `#${I18n.t('vantaro')}${I18n.t('active.component.sohib')}${I18n.t('tiktok')}`.replace(/\s/g, '');
  // The sales page opens only if close() gives a truthy answer; otherwise the navigation is
  // skipped.
  const openOrders = () => close() && NavigationService.navigate('RoomSalesPage', { roomId: id });
  return (
    <Sheet
      foot={
        <SheetButton
          title={I18n.t('active.detail.nextActive')}
          onPress={() => NavigationService.navigate('LadderPage')}
        />
      }
    >
      <PictureCard picture={require('@/res/activity/withdraw_bg.png')} style={styles.banner}>
        <Text style={styles.prize}>{prize}</Text>
        <Text style={styles.white}>{I18n.t('active.component.willbeCash')}</Text>
        <Text style={styles.white}>{hashtag}</Text>
      </PictureCard>
      <Step isDone>
        <Text style={styles.text}>{I18n.t('active.component.withdrawn')}</Text>
      </Step>
      <Step isDone>
        <Text style={styles.text}>{I18n.t('active.component.withdrawnDesc')}</Text>
        <UIButton style={styles.link} onPress={openOrders}>
          <Text style={styles.linkText}>{I18n.t('active.component.seeOrderProgress')}</Text>
        </UIButton>
      </Step>
      <Step>
        <Text style={styles.text}>{`${prize} ${I18n.t('active.component.sended')}`}</Text>
      </Step>
    </Sheet>
  );
}

/**
 * Without isDone the row gets the grey dot, as the payment that is still to come does. The dot's
 * 10 points and its margin of 4 on each side take 18 across.
 */
const Step = ({ isDone, children }: { isDone?: boolean; children: ReactNode }) => (
  <View style={styles.step}>
    {isDone ? <Image source={require('@/res/activity/withdraw_complete.png')} /> : <View style={styles.dot} />}
    <View style={styles.words}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  banner: { ...Styles.center, gap: 4, minHeight: 108, marginBottom: 16, padding: 12 },
  prize: { ...Styles.size_28, fontWeight: '800', color: Colors.white },
  white: { ...Styles.size_12, textAlign: 'center', color: Colors.white },
  step: { flexDirection: 'row', gap: 10, marginBottom: 14 },
  dot: { width: 10, height: 10, margin: 4, borderRadius: 5, backgroundColor: Colors.gray_D9D9D9 },
  words: { flex: 1 },
  text: { lineHeight: 20 },
  link: { alignSelf: 'flex-start', marginBottom: -12, paddingVertical: 12 },
  linkText: { color: Colors.red_FA0C43 },
});
