/*
 * Shows the person behind a request, with their figures and two buttons for a no and a yes. It
 * sends nothing itself: `RequestList` opens it and turns the choice into a reply with the
 * request's id. The second row of counts has one entry or two, as the bonus is left out only if
 * `estCoin` is undefined; an amount of zero is still shown.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { shortNumber } from '@/app/tools/counts';
import { type MoneyAmount, moneyText } from '@/app/tools/money';
import { CountRow } from '@/ui/display/CountRow';
import { TagView } from '@/ui/display/TagView';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { PersonSheet } from '../leader/PersonSheet';
import type { BindRequest } from '../records';
import { ReachButtons } from '../views/ReachButtons';

type Props = {
  /** What the member brings the leader is known of those alone who want to leave. */
  request: BindRequest & { estCoin?: MoneyAmount };
  title: string;
  /**
   * The words of the yes button. The no button has the same words for every kind of request.
   */
  agree: string;
  /**
   * Gets false from the outlined button and true from the other. The sheet ignores what comes of
   * it, since `submit` in `RequestList` has the texts for success and refusal.
   */
  onAnswer: (isAgree: boolean) => void;
};

/** Shows a leader who it is that asks, and takes the answer. */
export const RequestSheet = ({ request, title, agree, onAnswer }: Props) => (
  <PersonSheet
    title={title}
    person={request}
    foot={
      <View style={styles.buttons}>
        <SheetButton outlined title={I18n.t('team.refused')} style={styles.button} onPress={() => onAnswer(false)} />
        <SheetButton title={agree} style={styles.button} onPress={() => onAnswer(true)} />
      </View>
    }
  >
    <View style={styles.center}>
      <ReachButtons person={request} />
      <TagView tags={request.categoryTagList} />
    </View>
    <CountRow
      style={styles.counts}
      counts={[
        { name: I18n.t('follower'), value: shortNumber(request.followers) },
        { name: I18n.t('team.itemSold'), value: shortNumber(request.salesQuantity) },
      ]}
    />
    <CountRow
      style={styles.counts}
      counts={[
        { name: I18n.t('team.fullMonthIncome'), value: moneyText(request.estGmv) },
        ...(request.estCoin === undefined
          ? []
          : [{ name: I18n.t('team.sixMonthBonus'), value: moneyText(request.estCoin) }]),
      ]}
    />
  </PersonSheet>
);

/**
 * The negative `marginTop` of `center` pulls that block 12 up, closer to what comes before it.
 */
const styles = StyleSheet.create({
  center: { alignItems: 'center', gap: 8, marginTop: -12, marginBottom: 16 },
  counts: { marginHorizontal: 0 },
  buttons: { flexDirection: 'row', gap: 10 },
  button: { flex: 1 },
});
