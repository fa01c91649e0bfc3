/*
 * Draws the head above a room's sold goods: a picture behind the header and, pulled up over it, a
 * card with the estimated and the final revenue. It loads nothing and takes the room from the
 * page. Until there is one, outlines stand in for the amounts and the link to the orders is
 * disabled; once the page renders it with a room, both come to life.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { moneyText } from '@/app/tools/money';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { HeaderSpace } from '@/ui/HeaderSpace';
import { Outline } from '@/ui/loading/Outline';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ExplainedName } from '../ExplainedName';
import type { ActivityRoom } from '../records';
import { revenueOf } from '../roomTasks';

/** What a room's orders bring, with the way to them. The room is unknown until the server answers. */
export const RevenueHead = ({ room }: { room?: ActivityRoom }) => (
  <View>
    <PictureCard picture={require('@/res/activity/orders_bg.png')} style={styles.sky}>
      <HeaderSpace />
    </PictureCard>
    <PictureCard picture={require('@/res/activity/order_bg.png')} style={styles.card}>
      <UIButton
        style={styles.link}
        disabled={!room}
        onPress={() => room && NavigationService.navigate('RoomOrdersPage', { roomId: room.id })}
      >
        <Text style={styles.title}>{I18n.t('revenue')}</Text>
        <Image source={require('@/res/my/info_arrow.png')} />
      </UIButton>
      <View style={styles.figures}>
        <Figure
          amount={room && revenueOf(room)}
          name="active.orderStatus.estRevenue"
          explanation="active.orderStatus.estRevenueDesc"
        />
        <Figure
          amount={room?.actualGmv}
          name="active.orderStatus.finalIncome"
          explanation="active.orderStatus.finalIncomeDesc"
        />
      </View>
    </PictureCard>
  </View>
);

/**
 * An undefined amount means that the figure isn't known yet.
 */
type FigureProps = { amount?: number | string; name: TextKey; explanation: TextKey };

/**
 * Compares with undefined instead of testing for truth, so a revenue of 0 is shown as an amount
 * and doesn't look as if it were still loading.
 */
const Figure = ({ amount, name, explanation }: FigureProps) => (
  <View style={styles.figure}>
    {amount === undefined ? <Outline width={96} height={22} /> : <Text style={styles.amount}>{moneyText(amount)}</Text>}
    <ExplainedName name={name} explanation={explanation} textStyle={styles.name} />
  </View>
);

/**
 * How far the card reaches up over the picture. The picture gets 90 + 8 = 98 below the header
 * space and the card moves up by 90, which leaves 8 between header and card. Both styles have to
 * use this value, or the gap changes with it.
 */
const OVERLAP = 90;

const styles = StyleSheet.create({
  sky: { paddingBottom: OVERLAP + 8 },
  card: { marginTop: -OVERLAP, marginHorizontal: 12, paddingBottom: 6, paddingHorizontal: 16 },
  link: { ...Styles.between, minHeight: 48 },
  title: { ...Styles.size_16, fontWeight: '600' },
  figures: { flexDirection: 'row', gap: 12 },
  figure: { flex: 1 },
  amount: { ...Styles.size_18, fontWeight: '700', color: Colors.red_FA0C43 },
  name: { ...Styles.size_12, color: Colors.gray_808080 },
});
