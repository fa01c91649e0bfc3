/*
 * Renders its children only while `rights()` grants `publish`, and otherwise asks the server once
 * on mounting.
 */
import { observer } from 'mobx-react';
import { Component, type ReactNode } from 'react';
import { EmptyState } from '@/ui/lists/EmptyState';
import { LoadingSign } from '@/ui/loading/LoadingSign';
import { rights } from '../rights';

/** What only somebody sees who may publish. Links can lead others there. */
@observer
export class PublisherOnly extends Component<{ children: ReactNode }> {
  state = { isAsking: false };

  componentDidMount() {
    if (!rights().may('publish')) this._ask();
  }

  /**
   * The order matters: a refusal is known and ends in a plain empty state, while a request without
   * an answer leaves the right unknown and offers another try.
   */
  render() {
    if (rights().may('publish')) return this.props.children;
    if (this.state.isAsking) return <LoadingSign />;
    if (rights().knows('publish')) return <EmptyState />;
    return <EmptyState kind="load_failed" onButtonPress={this._ask} />;
  }

  _ask = async () => {
    this.setState({ isAsking: true });
    await rights().load('publish');
    this.setState({ isAsking: false });
  };
}
