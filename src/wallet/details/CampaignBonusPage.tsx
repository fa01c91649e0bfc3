/*
 * Shows the amount from the record at once and loads who took part in which campaign. While `part`
 * is undefined, outlines hold the places of the people and the campaign. When loading fails it
 * becomes null, and a button to try again replaces them, which calls `_load` once more. The head
 * stays in place throughout, since it doesn't depend on that answer.
 */
import { Component } from 'react';
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { asFlag, asRecord } from '@/app/tools/untrusted';
import { CampaignApi } from '@/campaigns/CampaignApi';
import type { TaskUserInfo } from '@/campaigns/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { PersonRow } from '@/ui/display/PersonRow';
import { Outline } from '@/ui/loading/Outline';
import { TryAgain } from '@/ui/loading/TryAgain';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { IncomeRecord } from '../records';
import { BonusHead } from './BonusHead';
import { campaignBonusOf } from './campaignBonusOf';
import { DetailPage } from './DetailPage';
import { Section } from './Section';

type State = {
  /** Who took part in which campaign, if that still exists. Missing until it is known, null when that has failed. */
  part?: TaskUserInfo | null;
};

/** The campaign by which a bonus was earned, and the member who took part in it, if it wasn't the user. */
export class CampaignBonusPage extends Component<PageProps<'CampaignBonusPage'>, State> {
  state: State = {};
  /**
   * Read once, when the page is made. Without a record nothing is loaded, and `DetailPage` shows
   * its empty state.
   */
  private record = asRecord(this.props.route.params?.data);

  componentDidMount() {
    if (this.record) this._load(this.record);
  }

  render() {
    return <DetailPage>{this.record && this._renderBonus(this.record)}</DetailPage>;
  }

  /**
   * Each of the `people` names by `who` the fields to read: 'user' would give `userHead` and
   * `userName`. An answer whose `task` is null drops only the campaign's section, and the people
   * stay.
   */
  _renderBonus(record: IncomeRecord) {
    const { type, value, createTime, transactionId } = record;
    const { kind, people } = campaignBonusOf(type, asFlag(this.props.route.params?.showTollan));
    const { part } = this.state;
    return (
      <PageScroll>
        <BonusHead
          kind={I18n.t(kind)}
          bonus={{ amount: value, settlementTime: createTime, settlementId: transactionId }}
        />
        {part === null ? (
          <Section title={I18n.t('myIncome.taskName')}>
            <TryAgain onPress={() => this._load(record)} />
          </Section>
        ) : (
          <>
            {people.map(({ title, who }) => (
              <Section key={title} title={I18n.t(title)}>
                {part ? (
                  <PersonRow head={part[`${who}Head`]} name={part[`${who}Name`]} size={28} />
                ) : (
                  <Outline width={140} height={28} />
                )}
              </Section>
            ))}
            {(!part || part.task) && (
              <Section title={I18n.t('myIncome.taskName')}>
                {part ? renderCampaign(part) : <Outline width={200} />}
              </Section>
            )}
          </>
        )}
      </PageScroll>
    );
  }

  async _load({ transactionId }: IncomeRecord) {
    // Brings the outlines back in place of the button while a new attempt runs.
    this.setState({ part: undefined });
    // A failure becomes null here, so it reaches `render` as a state of its own and isn't thrown
    // on.
    const part = await CampaignApi.getParticipation({ taskUserId: transactionId }).catch(() => null);
    this.setState({ part });
  }
}

/**
 * Reads `task` without a check, so it may be called only when there is one, as `render` makes
 * sure.
 */
const renderCampaign = ({ task }: TaskUserInfo) => (
  <UIButton style={styles.campaign} onPress={() => NavigationService.navigate('CampaignPage', { id: task.id })}>
    <Text style={styles.name}>{task.name}</Text>
    <Image source={require('@/res/my/info_arrow.png')} />
  </UIButton>
);

/**
 * The negative margin cancels the padding: the row can be pressed 13 further up and down without
 * taking more room in its section.
 */
const styles = StyleSheet.create({
  campaign: { ...Styles.between, gap: 12, marginVertical: -13, paddingVertical: 13 },
  name: { flexShrink: 1 },
});
