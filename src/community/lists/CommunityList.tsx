import { Component, type ComponentProps, createRef } from 'react';
import { AppEventBus } from '@/app/events/AppEventBus';
import { LList } from '@/ui/lists/LList';
import { ListLine } from './ListLine';
import { PostPlaceholders } from './PostPlaceholders';

type Props<Item> = ComponentProps<typeof LList<Item>> & {
  /** The news after which it loads again, and stays where it is. */
  news: 'REFRESHLIST' | 'REFRESHLISTNEWUSER';
};

/** What both lists of the community have in common. */
export class CommunityList<Item> extends Component<Props<Item>> {
  private list = createRef<LList<Item>>();
  private subscription = AppEventBus.register('refreshCommunityList', (news) => {
    if (news === this.props.news) this.list.current?.renew();
  });

  componentWillUnmount() {
    this.subscription.remove();
  }

  render() {
    const { news, ...list } = this.props;
    return (
      <LList
        ref={this.list}
        pageSize={10}
        placeholder={<PostPlaceholders />}
        noType="no_task"
        ItemSeparatorComponent={ListLine}
        {...list}
      />
    );
  }
}
