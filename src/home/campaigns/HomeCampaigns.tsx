/*
 * Draws the campaign section of the home page from three remembered requests: open campaigns,
 * announced ones and those the user has completed. Mounting starts the loads, and render then
 * reads whatever data each request holds, so the class is an observer and has no loading state of
 * its own. The open list decides between placeholders and content, while the other two just add to
 * what is drawn. The selected tab picks the list of cards and goes along to the full campaign
 * page.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { Page } from '@/app/navigation/Routes';
import { Remembered } from '@/app/requests/Remembered';
import { succeeds } from '@/app/requests/succeeds';
import { UserModel } from '@/app/session/UserModel';
import { openRewardDescription } from '@/campaigns/openRewardDescription';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { askForAnnounced, askForCompleted, askForOpen } from './askForCampaigns';
import { CampaignTabs } from './CampaignTabs';
import { HomeCampaignCard } from './HomeCampaignCard';
import { HomeCampaignPlaceholders } from './HomeCampaignPlaceholders';
import { RewardIntroduction } from './RewardIntroduction';

type Props = { navigation: Page };

/** Up to two campaigns that creators can join, and two that are announced. */
@observer
export class HomeCampaigns extends Component<Props> {
  /**
   * Tab 0 stands for open campaigns and tab 1 for announced ones. The same number is sent on as
   * tabIndex, so the order here must agree with CampaignListPage.
   */
  state = { tab: 0 };
  private open = new Remembered('user', 'home_open_campaigns', askForOpen);
  private announced = new Remembered('user', 'home_announced_campaigns', askForAnnounced);
  private completed = new Remembered('user', 'home_completed_campaigns', askForCompleted);

  componentDidMount() {
    // Called on the instance, as onRefresh is a plain method that needs its this. The completed
    // campaigns are not part of it: they are asked for here, on mounting.
    this.onRefresh();
    // The community is where campaigns are explained.
    if (countrySetting('hasCommunity') && UserModel.isLogin) succeeds(this.completed.load());
  }

  render() {
    // A missing answer counts as an empty list, so announced campaigns can still show. Data that
    // is undefined without being missing leads to the placeholders below.
    const open = this.open.missing ? [] : this.open.data;
    if (!open) return <HomeCampaignPlaceholders />;
    const announced = this.announced.data ?? [];
    // Must compare with 0 exactly: while the answer is unknown, the length is undefined and nobody
    // is greeted as a newcomer.
    const isNewcomer = this.completed.data?.length === 0;
    // With nothing in either list the whole section goes, heading and button included.
    if (open.length + announced.length === 0) return null;
    // The stored tab may outlive its list. If tab 1 is selected and a refresh brings no announced
    // campaigns, CampaignTabs is gone, so 0 is used and the open ones show.
    const tab = announced.length > 0 ? this.state.tab : 0;
    return (
      <View>
        <View style={styles.heading}>
          {announced.length > 0 ? (
            <CampaignTabs selected={tab} onPress={(tab) => this.setState({ tab })} />
          ) : (
            <Text style={styles.title}>{I18n.t('home.taskView.viralOutbreak')}</Text>
          )}
        </View>
        {tab === 0 && isNewcomer && <RewardIntroduction onPress={this._explain} />}
        {(tab === 0 ? open : announced).map((task) => (
          <HomeCampaignCard key={task.id} task={task} isNotify={tab === 1} />
        ))}
        <UIButton
          style={styles.others}
          onPress={() => NavigationService.navigate('CampaignListPage', { tabIndex: tab })}
        >
          <Text>{I18n.t('home.taskView.otherEvils')}</Text>
          <Image source={require('@/res/home/arrow_right.png')} />
        </UIButton>
      </View>
    );
  }

  onRefresh() {
    // Neither load is awaited, so a slow list does not hold up the other.
    for (const campaigns of [this.open, this.announced]) succeeds(campaigns.load());
  }

  _explain = () => openRewardDescription(this.props.navigation);
}

/**
 * The fixed heading height keeps the cards in place whether tabs or a title stand above. The
 * button can be pressed over 44 points but takes up 38, as its margins give back 3 on both sides.
 */
const styles = StyleSheet.create({
  heading: { height: 24, marginHorizontal: 16 },
  title: { ...Styles.size_16, fontWeight: '500' },
  others: { ...Styles.row, alignSelf: 'center', gap: 4, minHeight: 44, marginVertical: -3, paddingHorizontal: 10 },
});
