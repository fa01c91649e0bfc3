/*
 * Lists the user's monitors above a button that adds another. `_load` stands between the list and
 * the server to note how many monitors came back, and the button passes that number to
 * `addMonitor`. The number is a plain field and not state: nothing on screen shows it, so it needs
 * no new render, and it is read only when the button is pressed.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import type { PageQuery } from '@/app/requests/Pager';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { PagedList } from '@/ui/lists/PagedList';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { MonitorApi } from '../MonitorApi';
import type { ProductMonitor } from '../records';
import { addMonitor, MOST_MONITORS } from './addMonitor';
import { MonitorCard } from './MonitorCard';
import { MonitorPlaceholders } from './MonitorPlaceholders';

/** The user's product monitors, and how many products each has found. */
export class MonitorsPage extends Component<PageProps<'MonitorsPage'>> {
  /** How many there were in the latest answer. */
  private count = 0;

  render() {
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('monitor.navTitle')} hideBottomLine />
        <PagedList
          api={this._load}
          pageSize={MOST_MONITORS}
          navigation={this.props.navigation}
          header={<Text style={styles.tip}>{I18n.t('monitor.tips')}</Text>}
          emptyKind="no_monitor"
          placeholder={<MonitorPlaceholders />}
          renderItem={renderMonitor}
        />
        <PageFoot style={styles.foot}>
          <MainButton title={I18n.t('add')} onPress={() => addMonitor(this.count)} />
        </PageFoot>
      </View>
    );
  }

  /**
   * An arrow function, since it is passed to the list on its own and still needs `this`.
   */
  _load = async (query: PageQuery) => {
    const answer = await MonitorApi.list(query);
    // Each answer replaces the number and doesn't add to it, which fits as one page has room for
    // `MOST_MONITORS`. An answer without a list counts as 0, while a failed request leaves the
    // former number.
    this.count = answer?.list?.length ?? 0;
    return answer;
  };
}

const renderMonitor = ({ item }: { item: ProductMonitor }) => <MonitorCard monitor={item} />;

const styles = StyleSheet.create({
  tip: {
    ...Styles.size_12,
    margin: 12,
    padding: 12,
    borderRadius: 8,
    color: Colors.red_FA0C43,
    backgroundColor: Colors.red_fff2f2,
  },
  foot: { backgroundColor: Colors.white },
});
