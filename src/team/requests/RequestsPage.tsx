/*
 * Switches between two request lists with a strip of tabs. The number in the state picks both the
 * selected tab and the component, so a change of tab unmounts one list and mounts the other
 * afresh.
 */
import { Component } from 'react';
import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asNumber } from '@/app/tools/untrusted';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { JoinRequests } from './JoinRequests';
import { LeaveRequests } from './LeaveRequests';

/**
 * In the order of the tab titles in `render`, which have to change along with it.
 */
const lists = [LeaveRequests, JoinRequests];

/** Who wants to leave the user's team, and who to join it. */
export class RequestsPage extends Component<PageProps<'RequestsPage'>> {
  /**
   * Only 1 opens the requests to join; 0, 2 or no number at all opens those to leave.
   */
  state = { tab: asNumber(this.props.route.params?.tabIndex) === 1 ? 1 : 0 };

  render() {
    const { tab } = this.state;
    const Requests = lists[tab] ?? LeaveRequests;
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('team.application')} hideBottomLine />
        <TabStrip
          plain
          tabs={[I18n.t('team.unbindTitle'), I18n.t('team.bindTitle')]}
          selected={tab}
          onPress={(tab) => this.setState({ tab })}
        />
        <Requests page={this.props.navigation} />
      </View>
    );
  }
}
