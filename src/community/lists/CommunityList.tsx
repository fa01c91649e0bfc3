import { reaction } from 'mobx';
import { Component, type ComponentProps, createRef } from 'react';
import { StyleSheet } from 'react-native';
import { AppEventBus, type Events } from '@/app/events/AppEventBus';
import { UserModel } from '@/app/session/UserModel';
import { PagedList } from '@/ui/lists/PagedList';
import { ListLine } from './ListLine';
import { PostPlaceholders } from './PostPlaceholders';

type Props<Item> = ComponentProps<typeof PagedList<Item>> & { changedBy: keyof Events };

/** What both lists of the community have in common. */
export class CommunityList<Item> extends Component<Props<Item>> {
  private list = createRef<PagedList<Item>>();
  private stopListening = [
    AppEventBus.register(this.props.changedBy, () => this._renewAll()).remove,
    reaction(
      () => UserModel.token,
      () => this.list.current?.renew(), // the likes are the user's; what else stands here starts anew by itself
    ),
  ];

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    const { changedBy, ...list } = this.props;
    return (
      <PagedList
        ref={this.list}
        pageSize={10}
        placeholder={<PostPlaceholders />}
        emptyKind="nothing_yet"
        ItemSeparatorComponent={ListLine}
        style={styles.list}
        contentContainerStyle={styles.rows}
        {...list}
      />
    );
  }

  _renewAll = () => {
    this.list.current?.renew();
    this.props.onRefresh?.();
  };
}

const styles = StyleSheet.create({
  /** The rows scroll up to the round corners that the header draws. */
  list: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  rows: { paddingTop: 12 },
});
