import { reaction } from 'mobx';
import { Component, type ComponentProps, createRef } from 'react';
import { AppEventBus } from '@/app/events/AppEventBus';
import { UserModel } from '@/app/session/UserModel';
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
  private stopListening = [
    AppEventBus.register('refreshCommunityList', (news) => news === this.props.news && this._renew()).remove,
    reaction(
      () => UserModel.isLogin,
      (isLogin) => isLogin && this._renew(), // the likes are the user's
    ),
  ];

  componentWillUnmount() {
    for (const stop of this.stopListening) stop();
  }

  render() {
    const { news, ...list } = this.props;
    return (
      <LList
        ref={this.list}
        pageSize={10}
        placeholder={<PostPlaceholders />}
        noType="nothing_yet"
        ItemSeparatorComponent={ListLine}
        {...list}
      />
    );
  }

  _renew = () => this.list.current?.renew();
}
