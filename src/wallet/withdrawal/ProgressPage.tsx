/*
 * Loads one withdrawal by the id from the route and shows its facts and its timeline. The id is
 * shown at once, while the other values and the timeline wait for the answer. A failure replaces
 * all of it with an empty state whose button runs `_load` again.
 */
import { Component } from 'react';
import { failureOf } from '@/app/http/RequestFailure';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { moneyText } from '@/app/tools/money';
import { getBankNumber } from '@/app/tools/texts';
import { asText } from '@/app/tools/untrusted';
import { EmptyState } from '@/ui/lists/EmptyState';
import { PageScroll } from '@/ui/PageScroll';
import { DetailPage } from '../details/DetailPage';
import { Facts } from '../details/Facts';
import { Section } from '../details/Section';
import type { WithdrawInfo } from '../records';
import { WalletApi } from '../WalletApi';
import { stepsOf } from './stepsOf';
import { Timeline } from './Timeline';

type State = { info?: WithdrawInfo; failed?: boolean };

/** How far a withdrawal has come. */
export class ProgressPage extends Component<PageProps<'ProgressPage'>, State> {
  state: State = {};
  /**
   * Read once, when the page is created, so later changes of the parameters have no effect.
   * Without an id the page requests nothing and shows neither facts nor an error.
   */
  private id = asText(this.props.route.params?.id);

  componentDidMount() {
    this._load();
  }

  render() {
    const { info, failed } = this.state;
    return (
      <DetailPage>
        {this.id &&
          (failed ? (
            <EmptyState kind="load_failed" onButtonPress={this._load} />
          ) : (
            <PageScroll>
              <Facts
                facts={[
                  { name: I18n.t('myIncome.totalMoney'), value: info && moneyText(info.value) },
                  { name: I18n.t('myIncome.walletBankAccount'), value: info && getBankNumber(info.accountNumber) },
                  { name: I18n.t('myIncome.orderNubmer'), value: this.id },
                ]}
              />
              {info && (
                <Section title={I18n.t('myIncome.withdrawProgress')}>
                  <Timeline steps={stepsOf(info)} />
                </Section>
              )}
            </PageScroll>
          ))}
      </DetailPage>
    );
  }

  _load = async () => {
    if (!this.id) return;
    // Takes the error away before a new attempt, so that the facts stand there again while it
    // runs.
    this.setState({ failed: false });
    try {
      const info = await WalletApi.getWithdrawal({ withdrawApplyId: this.id });
      // An answer without a withdrawal counts as a failure. Otherwise the page would keep its gaps
      // and offer no way to try again.
      this.setState(info ? { info } : { failed: true });
    } catch (failure) {
      failureOf(failure);
      this.setState({ failed: true });
    }
  };
}
