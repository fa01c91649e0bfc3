/*
 * Shows the user's points balance above a paged list of the changes behind it. The list takes its
 * records from `AccountApi.listPoints` and draws each as a `ScoreRow`. The page, not the row,
 * remembers which products are shown: a press in a row comes back with the record's id, which
 * joins `open`, and the next render hands that row `isOpen`.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountApi } from '@/account/AccountApi';
import type { ScoreRecord } from '@/account/records';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { UserModel } from '@/app/session/UserModel';
import { amountText } from '@/app/tools/money';
import { getScoreRuleList } from '@/app/tools/scoreRules';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { RowPlaceholders } from '@/ui/lists/RowPlaceholders';
import { NavBar } from '@/ui/NavBar';
import { RuleButton } from '@/ui/rules/RuleButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ScoreRow } from './ScoreRow';

type State = {
  /** The records whose product is shown. */
  open: readonly number[];
};

/** The points for free samples, and how they came and went. */
@observer
export class ScorePage extends Component<PageProps<'ScorePage'>, State> {
  /**
   * Holds ids of records, not of products, so two records of one product open separately.
   */
  state: State = { open: [] };

  render() {
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('my.point')} renderRight={<RuleButton rules={getScoreRuleList()} />} />
        <PagedList
          api={AccountApi.listPoints}
          header={<Balance />}
          placeholder={<RowPlaceholders />}
          renderItem={this._renderRow}
          extraData={this.state.open}
        />
      </View>
    );
  }

  /**
   * A field, so it stays the same function between renders; `open` therefore also goes to the list
   * as `extraData`, to tell it that rows may look different.
   */
  _renderRow = ({ item }: { item: ScoreRecord }) => (
    <ScoreRow record={item} isOpen={this.state.open.includes(item.id)} onOpen={this._open} />
  );

  /**
   * Builds on the latest state, so two quick presses both count: [] becomes [4], then [4, 9]. An
   * id is never taken out again: a product once shown stays so while the page lives.
   */
  _open = (id: number) => this.setState(({ open }) => ({ open: [...open, id] }));
}

/**
 * An observer of its own, because the score is read here and not in the page's render.
 */
const Balance = observer(() => (
  <>
    <View style={styles.balance}>
      <Text style={styles.points}>{amountText(UserModel.userInfo.score, true)}</Text>
      <Text style={styles.caption}>{I18n.t('my.pointAvailable')}</Text>
    </View>
    <Text style={styles.title}>{I18n.t('my.detail')}</Text>
  </>
));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  balance: { alignItems: 'center', gap: 4, paddingVertical: 24, borderBottomWidth: 8, borderColor: '#F7F8F9' },
  points: { ...Styles.size_32, fontWeight: '700', color: Colors.red_FA0C43 },
  caption: { ...Styles.size_12, color: Colors.gray_808080 },
  title: { ...Styles.size_16, margin: 16, marginBottom: 4, fontWeight: '600' },
});
