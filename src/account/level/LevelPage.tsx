/*
 * Puts the user's card, the table of levels and the rule for earning experience under one another
 * in a scrolling page. The card gets the record from `UserModel`, while the table takes nothing
 * from here and is the same for everybody. The rate in the rule comes from the country's settings,
 * and the button beneath it opens `RulePage` with the longer explanation.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { UserModel } from '@/app/session/UserModel';
import { day0 } from '@/app/tools/dates';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { LevelCard } from './LevelCard';
import { LevelTable } from './LevelTable';

/** The user's level, what the levels bring, and how to reach them. */
@observer
export class LevelPage extends Component<PageProps<'LevelPage'>> {
  /**
   * The record is read while rendering, which is what lets `observer` draw the page again when an
   * observable that was read here changes. Read once into a field, it would go stale.
   */
  render() {
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('my.levelTitle')} />
        <PageScroll contentContainerStyle={styles.content}>
          <LevelCard user={UserModel.userInfo} />
          <Text style={styles.note}>
            {I18n.t('my.renewed')}: {day0()}
          </Text>
          <Text style={styles.title}>{I18n.t('my.levelCommission')}</Text>
          <LevelTable />
          <Text style={styles.note}>{I18n.t('my.cashbackRule')}</Text>
          <Text style={styles.title}>{I18n.t('my.howToExp')}</Text>
          <View style={styles.explanation}>
            <Text style={styles.rule}>{I18n.t('my.moneyToExp', { name: countrySetting('moneyToExp') })}</Text>
            <UIButton style={styles.more} onPress={this._explain}>
              <Text style={styles.moreText}>{I18n.t('my.detail')}</Text>
              <Image source={require('@/res/my/level_arrow.png')} />
            </UIButton>
          </View>
        </PageScroll>
      </View>
    );
  }

  /**
   * An arrow function in a field, so that `this._explain` can be handed to the button and stays
   * the same between renders. The texts are looked up at the press and travel as finished strings.
   * The first rule gets the same `moneyToExp` as the sentence on this page, which keeps the two in
   * agreement.
   */
  _explain = () =>
    NavigationService.navigate('RulePage', {
      title: I18n.t('my.howToExp'),
      ruleList: [I18n.t('my.expRuleFirst', { name: countrySetting('moneyToExp') }), I18n.t('my.expRuleSecond')],
    });
}

/**
 * The padding of `more` widens the area that a finger can hit, and its negative margins take most
 * of that space back: 14 - 8 leaves 6 above the text, 14 - 14 leaves nothing below it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  content: { ...Styles.column, gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  note: { ...Styles.size_10, textAlign: 'right', color: Colors.gray_999 },
  title: { ...Styles.size_16, marginTop: 12, fontWeight: '600' },
  explanation: { alignItems: 'center', gap: 4, padding: 16, borderRadius: 8, backgroundColor: Colors.gray_F7F7F7 },
  rule: { lineHeight: 20, textAlign: 'center' },
  more: { ...Styles.row, gap: 2, marginTop: -8, marginBottom: -14, padding: 14 },
  moreText: { ...Styles.size_12, color: Colors.gray_808080 },
});
