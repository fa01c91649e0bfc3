/*
 * Shows the followed categories and lets the user choose others. The list lives in the store
 * behind `categories()`; the page asks for it through whenShown, and as an observer draws again
 * when it changes. Adding goes from askForMain to a CategorySheet in the page's own overlay, and
 * from its `onSave` through `submit` to the server. After that the list is dropped and loaded
 * anew.
 */
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { whenShown } from '@/app/navigation/whenShown';
import { submit } from '@/app/requests/submit';
import { Colors } from '@/ui/Colors';
import { MenuRow } from '@/ui/display/MenuRow';
import { EmptyState } from '@/ui/lists/EmptyState';
import { Outline } from '@/ui/loading/Outline';
import { NavBar } from '@/ui/NavBar';
import { Overlay } from '@/ui/overlays/Overlay';
import { OverlayHost } from '@/ui/overlays/OverlayHost';
import { PageScroll } from '@/ui/PageScroll';
import { CategoryApi } from '../CategoryApi';
import type { SelectedCategory } from '../records';
import { askForMain } from './askForMain';
import { CategorySheet } from './CategorySheet';
import { categories, MOST_FOLLOWED } from './categories';
import { FollowedCategory } from './FollowedCategory';

/** The categories that the user follows, with the types and prices that interest them. */
@observer
export class CategoriesPage extends Component<PageProps<'CategoriesPage'>> {
  /** The page's own: what is ticked there is still there after a new sign-in. */
  private sheet = new Overlay();
  /**
   * Given by whenShown on mounting and called on unmounting, so that a page that is gone no longer
   * loads.
   */
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = whenShown(this.props.navigation, this._load);
  }

  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('aitools.mainCategory')} />
        <PageScroll>{this._renderContent()}</PageScroll>
        <OverlayHost overlay={this.sheet} />
      </View>
    );
  }

  _renderContent() {
    // Undefined means that the list isn't known; an empty list means that nothing is followed, and
    // then the row for adding is shown alone.
    const { selectedCategory: followed, failed } = categories();
    // A failure counts only while there is no list. If a reload fails with a list at hand, that
    // list stays in view.
    if (!followed && failed) return <EmptyState kind="load_failed" onButtonPress={this._load} />;
    if (!followed)
      return [0, 1].map((place) => <Outline key={place} width={240} height={100} style={styles.outline} />);
    return (
      <>
        {followed.length < MOST_FOLLOWED && (
          <MenuRow
            icon={require('@/res/aiTools/add_white.png')}
            title={I18n.t('aitools.addCategory')}
            onPress={this._add}
          />
        )}
        {followed.map((category) => (
          <FollowedCategory key={category.id} category={category} />
        ))}
      </>
    );
  }

  _load = () => void categories().loadSelected();

  _add = () =>
    askForMain(this.props.navigation, (all) => {
      // Read only now, as askForMain calls back later and the list may have been dropped
      // meanwhile. Without it no sheet opens, since saving one with unknown ticks would give up
      // categories unseen.
      const { selectedCategory: followed } = categories();
      if (followed) this.sheet.show(<CategorySheet all={all} followed={followed} onSave={this._save} />);
    });

  _save = (categoryIdList: number[]) =>
    submit(this.props.navigation, {
      name: 'followed categories',
      content: categoryIdList,
      send: () => CategoryApi.save({ categoryIdList }),
      // Tells from the followed list whether the save took effect, by comparing it with the ids
      // that were sent.
      hasArrived: () => categories().confirm((followed) => followsExactly(followed, categoryIdList)),
      renew: this._loadAnew,
      showSuccess: () => {}, // the page shows it
    });

  /** Nothing older may stay, even if there is no answer now: whatever isn't ticked in the sheet is given up. */
  _loadAnew = () => {
    // Undefined rather than an empty list: the outlines return and `_add` opens no sheet until the
    // categories are known again.
    categories().setSelectedCategory(undefined);
    this._load();
  };
}

/**
 * Order doesn't matter: 1, 2 matches 2, 1. The equal length rules out leftovers, so 1 doesn't
 * match 1, 2. This relies on neither side naming a category twice.
 */
const followsExactly = (followed: SelectedCategory[], ids: number[]) =>
  followed.length === ids.length && followed.every(({ categoryId }) => ids.includes(categoryId));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  outline: { marginTop: 16, marginHorizontal: 16 },
});
