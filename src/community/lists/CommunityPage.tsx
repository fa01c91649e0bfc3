/*
 * Joins the header, the progress of publishing and the two lists in one page with tabs. ScrollTab
 * hands the selected index and the function that changes it to renderTabs, and renderList turns an
 * index into a list. The page itself loads only the right to publish and the state of the tips.
 */
import { reaction } from 'mobx';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { UserModel } from '@/app/session/UserModel';
import { Colors } from '@/ui/Colors';
import { ScrollTab } from '@/ui/tabs/ScrollTab';
import { CurrentTab } from '@/ui/tabs/TabFocus';
import { beginPost } from '../publish/beginPost';
import { PublishProgressView } from '../publish/PublishProgressView';
import { readTips } from '../readTips';
import { rights } from '../rights';
import { CommunityHeader } from './CommunityHeader';
import { PostList } from './PostList';
import { TipList } from './TipList';

/** The community: what creators write, and the tips for newcomers. */
export class CommunityPage extends Component<PageProps<'community'>> {
  /**
   * Runs once at construction, because of fireImmediately, and again at each change of the token,
   * so that another user's rights and read tips replace the former ones.
   */
  private stopListening = reaction(
    () => UserModel.token,
    () => {
      rights().load('publish');
      readTips().load();
    },
    { fireImmediately: true },
  );

  componentWillUnmount() {
    // Otherwise the reaction would go on loading after the page is gone.
    this.stopListening();
  }

  render() {
    // The order must match renderList, where 0 is PostList, and the header, which puts its dot on
    // index 1.
    const titles = [I18n.t('community.community'), I18n.t('community.newUser')];
    return (
      <View style={styles.page}>
        <ScrollTab
          titles={titles}
          renderTabs={(selected, onSelect) => (
            <>
              <CommunityHeader tabs={titles} selected={selected} onSelect={onSelect} onUpload={this._upload} />
              <PublishProgressView />
            </>
          )}
          renderPage={renderList}
        />
      </View>
    );
  }

  _upload = () => beginPost(this.props.navigation);
}

/** Without a tab around them the lists load once, and keep their place. */
const renderList = (index: number) => (
  <CurrentTab.Provider value={undefined}>{index === 0 ? <PostList /> : <TipList />}</CurrentTab.Provider>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
});
