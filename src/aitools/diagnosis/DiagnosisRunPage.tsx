/*
 * Runs an account check and plays its steps meanwhile. `_begin` waits a moment, asks the server
 * through a `Poll`, notes whether that failed, reveals the steps one by one and then opens the
 * result page. The answer itself stays out of the state and travels on as route data. Leaving the
 * page ends the poll.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { Poll } from '@/app/requests/Poll';
import { Chip } from '@/ui/buttons/Chip';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { AccountHead } from './AccountHead';
import { DiagnosisApi } from './DiagnosisApi';
import { StepRow, steps } from './StepRow';

type State = {
  /** How many steps show how the check has ended. */
  ended: number;
  /**
   * Holds for the whole check, so all ended steps show the same outcome.
   */
  hasFailed: boolean;
};

/** Waits until the server has checked the user's account. The steps only pass the time: there is a single answer. */
export class DiagnosisRunPage extends Component<PageProps<'DiagnosisRunPage'>, State> {
  state: State = { ended: 0, hasFailed: false };
  /**
   * The poll of the latest run, kept so that unmounting can end it.
   */
  private poll?: ReturnType<typeof newPoll>;

  componentDidMount() {
    this._begin(300); // whoever leaves at once has sent nothing
  }

  componentWillUnmount() {
    this.poll?.end();
  }

  render() {
    const { ended, hasFailed } = this.state;
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('diagnosis.accountAnalysis')} />
        <PageScroll>
          <AccountHead />
          <View style={styles.state}>
            {hasFailed && ended === steps.length ? (
              <>
                <Text style={styles.text}>{I18n.t('diagnosis.failGetInfo')}</Text>
                <Chip text={I18n.t('diagnosis.tryAgain')} onPress={() => this._begin()} />
              </>
            ) : (
              <Text style={styles.text}>{I18n.t('diagnosis.analysisTiktok')}</Text>
            )}
          </View>
          {steps.map((step, index) => (
            <StepRow key={step.title} {...step} hasFailed={index < ended ? hasFailed : undefined} />
          ))}
        </PageScroll>
      </View>
    );
  }

  /**
   * Each run gets a new poll. The button that starts another appears only when the last step has
   * ended with a failure, and this reset hides it again.
   */
  async _begin(delay = 0) {
    this.setState({ ended: 0, hasFailed: false });
    const poll = newPoll();
    this.poll = poll;
    await poll.wait(delay);
    // A rejected request becomes null, just like an empty answer, and both count as a failure
    // below.
    const result = await poll.ask().catch(() => null);
    // Set before the first step ends, so no step shows an outcome that later changes.
    this.setState({ hasFailed: !result });
    for (let ended = 1; ended <= steps.length; ended++) {
      // The first step waits 700 and each later one 300, so a third would end 700 + 300 + 300 =
      // 1300 after the answer.
      await poll.wait(ended === 1 ? 700 : 300);
      this.setState({ ended });
    }
    await poll.wait(50);
    if (result) NavigationService.replacePage(this.props.route, 'DiagnosisResultPage', { data: result });
  }
}

/**
 * An answer is final if it is empty, has a `creatorStatus`, or has an `updateStatus` of 1. Ending
 * on an empty one lets the page report the failure instead of asking on.
 */
const newPoll = () =>
  new Poll(DiagnosisApi.check, (result) => !result || !!result.creatorStatus || result.updateStatus === 1, 4000);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  state: {
    ...Styles.row,
    justifyContent: 'center',
    gap: 12,
    minHeight: 44,
    marginHorizontal: 16,
    marginBottom: 8,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
  text: { flexShrink: 1, color: Colors.gray_808080 },
});
