/*
 * Shows one request for a sample from the record that the route hands over, and sends no request
 * of its own. The record is taken into state once, so that a confirmed receipt can change it here;
 * from then on the state decides what the blocks and the foot show.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asRecord } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { PageScroll } from '@/ui/PageScroll';
import { Styles } from '@/ui/Styles';
import type { ReceiveApply } from '../records';
import { ApplyProduct } from './ApplyProduct';
import { ApplyReceiver } from './ApplyReceiver';
import { ApplyReference } from './ApplyReference';
import { isOnItsWay } from './applyState';
import { ParcelButtons } from './ParcelButtons';

/** All about one request for a sample, as the list of requests knew it. */
export class SampleRequestPage extends Component<PageProps<'SampleRequestPage'>, { apply?: ReceiveApply }> {
  /**
   * Read only when the page is created, so later route parameters don't reach it. Without a record
   * the page shows its empty state.
   */
  state = { apply: asRecord(this.props.route.params?.data) };

  render() {
    const { apply } = this.state;
    return (
      <View style={Styles.container}>
        <NavBar title={I18n.t('my.detailSample')} />
        {apply ? this._renderApply(apply) : <EmptyState />}
      </View>
    );
  }

  _renderApply(apply: ReceiveApply) {
    // The foot stands outside the scrolled part, so the parcel buttons stay in place while the
    // blocks move.
    return (
      <>
        <PageScroll contentContainerStyle={styles.blocks}>
          <ApplyReceiver apply={apply} />
          <ApplyProduct apply={apply} />
          <ApplyReference apply={apply} />
        </PageScroll>
        {isOnItsWay(apply) && (
          <PageFoot style={styles.bar}>
            <ParcelButtons apply={apply} onConfirmed={this._showReceived} />
          </PageFoot>
        )}
      </>
    );
  }

  /**
   * Works on a copy, so the record of the list stays as it was. With checkStatus 1 the state goes
   * from 'my.sent' to 'completed', which makes isOnItsWay false and takes the foot away.
   */
  _showReceived = () => this.setState(({ apply }) => ({ apply: apply && { ...apply, receiveStatus: true } }));
}

const styles = StyleSheet.create({
  blocks: { gap: 8 },
  bar: { backgroundColor: Colors.white },
});
