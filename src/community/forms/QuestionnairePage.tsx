/*
 * Loads a survey, lets the user choose one answer for each question, and sends them. The choices
 * are kept apart from the survey: each render lays them over its questions, and only a press on
 * the button builds the survey that goes back. Loading and sending share one name, by which a new
 * load waits for a submission that is still under way. A finished survey is shown without handlers
 * and without the button.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppEventBus } from '@/app/events/AppEventBus';
import { withoutNulls } from '@/app/http/withoutNulls';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { submit, whenSettled } from '@/app/requests/submit';
import { updateUserInfo } from '@/app/session/refreshUser';
import { asNumber, asRecord } from '@/app/tools/untrusted';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { Outline } from '@/ui/loading/Outline';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { CommunityApi } from '../CommunityApi';
import type { Survey } from '../records';
import { answered, type Chosen, isComplete, withChoices } from './answers';
import { ChoicePlaceholders } from './ChoicePlaceholders';
import { QuestionCard } from './QuestionCard';

/**
 * Without `survey` and `failed` the page is loading. `chosen` maps the id of a question to that of
 * its answer.
 */
type State = { survey?: Survey; failed: boolean; chosen: Chosen };

/** Asks questions whose answers are worth coins, once. Afterwards it shows the answers. */
export class QuestionnairePage extends Component<PageProps<'QuestionnairePage'>, State> {
  /**
   * 0 stands for a survey that isn't known: nothing is loaded then, and the page stays empty.
   */
  private id = asNumber(asRecord(this.props.route.params?.data)?.resourceId) ?? 0;
  /**
   * Must come after `id`, since fields are set in their order.
   */
  private name = `questionnaire ${this.id}`;
  state: State = { failed: false, chosen: {} };

  componentDidMount() {
    if (this.id) this._load();
  }

  render() {
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('community.questionnaire')} />
        {this.id ? this._renderContent() : <EmptyState />}
      </View>
    );
  }

  _renderContent() {
    const { survey, failed, chosen } = this.state;
    if (failed) return <EmptyState kind="load_failed" onButtonPress={this._load} />;
    if (!survey) return <Placeholders />;
    // This form is for drawing only. What is sent is built from `survey` itself, so that it goes
    // back as it came.
    const shown = withoutNulls(survey);
    const { hasFinish, description } = shown;
    // The cards and the check for completeness both use these questions, so the button follows
    // what is seen.
    const questions = withChoices(shown, chosen);
    if (questions.length === 0) return <EmptyState />;
    return (
      <>
        <PageScroll style={styles.scroll} contentContainerStyle={styles.cards}>
          {hasFinish ? <Finished /> : <Text style={styles.description}>{description}</Text>}
          {questions.map((question) => (
            <QuestionCard
              key={question.id}
              question={question}
              onChoose={hasFinish ? undefined : (answer) => this._choose(question.id, answer)}
            />
          ))}
        </PageScroll>
        {!hasFinish && (
          <PageFoot style={styles.foot}>
            <MainButton
              title={I18n.t('community.confirm')}
              disabled={!isComplete(questions)}
              onPress={() => this._send(answered(survey, questions))}
            />
          </PageFoot>
        )}
      </>
    );
  }

  _choose(question: number, answer: number) {
    // Built from the latest state, so that two quick choices are both kept: `{1: 5}` and then
    // answer 7 to question 2 give `{1: 5, 2: 7}`. Another answer to question 1 replaces the 5.
    this.setState(({ chosen }) => ({ chosen: { ...chosen, [question]: answer } }));
  }

  /** Who comes back while the answers are on their way can give no others: they count once. */
  _load = async () => {
    // Clears the old survey first, so the placeholders show during the wait as well as during the
    // request.
    this.setState({ survey: undefined, failed: false });
    // Has to come before the request. A survey read while its answers are under way could still
    // appear open.
    await whenSettled(this.name);
    await CommunityApi.getSurvey(this.id).then(
      (survey) => this.setState({ survey: survey ?? {} }),
      () => this.setState({ failed: true }),
    );
  };

  _send = (answers: Survey) => {
    const { navigation, route } = this.props;
    if (!navigation.isFocused()) return; // a late press, while the page closes
    submit(navigation, {
      name: this.name,
      // Sends what was built at the press, whatever is chosen later.
      send: () => CommunityApi.submitSurvey(answers),
      // Asks the server itself whether the answers count. No survey in the reply means no.
      hasArrived: async () => !!(await CommunityApi.getSurvey(this.id))?.hasFinish,
      renew: () => {
        updateUserInfo(); // the coins
        AppEventBus.activate('postsChanged'); // it offers them no longer
      },
      closes: route,
      success: I18n.t('community.submitSuccess'),
    });
  };
}

const Finished = () => (
  <View style={styles.finished}>
    <Image source={require('@/res/community/success.png')} />
    <Text style={styles.finishedText}>{I18n.t('community.isSubmited')}</Text>
  </View>
);

/**
 * Has the outline of the page to come: a line for the description, and one card with its choices.
 */
const Placeholders = () => (
  <View style={styles.cards}>
    <Outline width="80%" />
    <View style={styles.placeholder}>
      <ChoicePlaceholders />
    </View>
  </View>
);

const styles = StyleSheet.create({
  scroll: { flex: 1 },
  cards: { gap: 12, paddingTop: 12, paddingHorizontal: 12 },
  foot: { backgroundColor: Colors.white },
  description: { lineHeight: 20, color: Colors.gray_666 },
  finished: { alignItems: 'center', gap: 12, paddingVertical: 12 },
  finishedText: { textAlign: 'center' },
  placeholder: { paddingHorizontal: 16, borderRadius: 8, backgroundColor: Colors.white },
});
