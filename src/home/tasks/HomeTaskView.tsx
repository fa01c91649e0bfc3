/*
 * Shows campaigns on the home page, loaded through a Remembered store that starts loading at
 * mount. Rendering goes by the store's data: placeholders until there is some, nothing when both
 * lists are empty, otherwise a heading, the cards of the chosen tab and a button to further
 * campaigns. The chosen tab is the component's own state, while the lists and the newcomer flag
 * come from loadCampaigns.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { Remembered } from '@/app/requests/Remembered';
import { succeeds } from '@/app/requests/succeeds';
import { openRewardDescription } from '@/community/openRewardDescription';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { loadCampaigns } from './loadCampaigns';
import { RewardIntroduction } from './RewardIntroduction';
import { TaskCard } from './TaskCard';
import { TaskPlaceholders } from './TaskPlaceholders';
import { TaskTabs } from './TaskTabs';

type Props = { navigation: Page };

/** Up to two campaigns that creators can join, and two that are announced. */
@observer
export class HomeTaskView extends Component<Props> {
  state = { tab: 0 };
  /**
   * Belongs to this instance. The observer on the class is what makes the view render again when
   * the loaded data changes.
   */
  private campaigns = new Remembered('home_campaigns', loadCampaigns);

  componentDidMount() {
    this.onRefresh();
  }

  render() {
    const { data } = this.campaigns;
    if (!data) return <TaskPlaceholders />;
    const { open, announced, isNewcomer } = data;
    // Loaded but empty is not the same as not loaded: here the whole section disappears instead of
    // showing placeholders.
    if (open.length + announced.length === 0) return null;
    // The state may still say 1 after a refresh that brings no announced campaigns. The tabs are
    // gone then, so 0 is forced, or the user would be stuck on an empty list.
    const tab = announced.length > 0 ? this.state.tab : 0;
    return (
      <View>
        <View style={styles.heading}>
          {announced.length > 0 ? (
            <TaskTabs selected={tab} onPress={(tab) => this.setState({ tab })} />
          ) : (
            <Text style={styles.title}>{I18n.t('home.taskView.viralOutbreak')}</Text>
          )}
        </View>
        {tab === 0 && isNewcomer && <RewardIntroduction onPress={this._explain} />}
        {(tab === 0 ? open : announced).map((task) => (
          <TaskCard key={task.id} task={task} isNotify={tab === 1} />
        ))}
        <UIButton style={styles.others} onPress={() => NavigationService.navigate('CompaignPage', { tabIndex: tab })}>
          <Text>{I18n.t('home.taskView.otherEvils')}</Text>
          <Image source={require('@/res/home/arrow_right.png')} />
        </UIButton>
      </View>
    );
  }

  /**
   * Starts a load without waiting for it; the result arrives through the store.
   */
  onRefresh() {
    succeeds(this.campaigns.load());
  }

  _explain = () => openRewardDescription(this.props.navigation);
}

const styles = StyleSheet.create({
  heading: { height: 24, marginHorizontal: 16 },
  title: { ...Styles.size_16, fontWeight: '500' },
  others: { ...Styles.row, alignSelf: 'center', gap: 4, padding: 10 },
});
