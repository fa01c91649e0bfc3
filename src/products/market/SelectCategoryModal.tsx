import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { asList } from '@/app/tools/untrusted';
import { MainButton } from '@/ui/buttons/MainButton';
import { EmptyState } from '@/ui/lists/EmptyState';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { ProductApi } from '../ProductApi';
import type { GoodsType } from '../records';
import { CategoryRows } from './CategoryRows';

const DEEPEST = 2;

type Props = {
  /** The path chosen before, from the top of the tree down. Ids alone will do, also as texts. */
  categoryList: { id: number | string; name?: string }[];
  /** Whether the user must pick a category, so that "all" is no answer. */
  unNeedAll?: boolean;
  /** Gets the new path, which is empty for all products. */
  onChange: (path: GoodsType[]) => void;
};

type State = {
  path: { id: number; name?: string }[];
  /** The level of the tree that is listed. */
  level: number;
  /** The categories below each parent, as far as they are known. Null: they can't be had now. */
  below: Record<number, GoodsType[] | null | undefined>;
};

/** The sheet in which a product category is picked level by level: `Modal.show(<SelectCategoryModal … />)`. */
export class SelectCategoryModal extends Component<Props, State> {
  static contextType = CloseOverlay;
  state: State = {
    path: this.props.categoryList.map(({ id, name }) => ({ id: Number(id), name })),
    level: Math.min(this.props.categoryList.length, DEEPEST),
    below: {},
  };

  componentDidMount() {
    for (let level = 0; level <= this.state.level; level++) this._load(this._parentOf(level));
  }

  render() {
    const { path, level, below } = this.state;
    const parentId = this._parentOf(level);
    const categories = below[parentId];
    return (
      <Sheet
        title={I18n.t('home.hot.selectCategory')}
        height={2 / 3}
        foot={<MainButton title={I18n.t('ok')} onPress={this._confirm} />}
      >
        {(path.length > 0 || !this.props.unNeedAll) && (
          <TabStrip tabs={this._levelNames()} selected={level} onPress={this._open} />
        )}
        {categories === null ? (
          <EmptyState kind="load_failed" onButtonPress={() => this._load(parentId)} style={styles.failure} />
        ) : (
          <CategoryRows
            key={parentId}
            categories={categories}
            chosen={path[level]?.id}
            withAll={level > 0 || !this.props.unNeedAll}
            onChoose={this._choose}
          />
        )}
      </Sheet>
    );
  }

  /** What is chosen at each level. Below the last category it is "all". */
  _levelNames() {
    const names = this._namedPath().map(({ name }) => name);
    return names.length > DEEPEST ? names : [...names, I18n.t('all')];
  }

  _namedPath() {
    const { path, below } = this.state;
    return path.map(({ id, name }, level): GoodsType => {
      const known = below[this._parentOf(level)]?.find((category) => category.id === id);
      return { id, name: name || known?.name || '' };
    });
  }

  _parentOf = (level: number) => this.state.path[level - 1]?.id ?? 0;

  async _load(parentId: number) {
    if (this.state.below[parentId]) return;
    const keep = (categories?: GoodsType[] | null) =>
      this.setState(({ below }) => ({ below: { ...below, [parentId]: categories } }));
    keep(undefined);
    await ProductApi.listSubcategories({ parentId }).then(
      (list) => keep(asList(list)),
      () => keep(null),
    );
  }

  _open = (level: number) => {
    this.setState({ level });
    this._load(this._parentOf(level));
  };

  /** Without a category it is "all" of this level. */
  _choose = (category?: GoodsType) => {
    const { path, level } = this.state;
    const above = path.slice(0, level);
    if (!category) return this.setState({ path: above });
    this.setState({ path: [...above, category], level: Math.min(level + 1, DEEPEST) });
    if (level < DEEPEST) this._load(category.id);
  };

  _confirm = () => {
    const path = this._namedPath();
    if (this.props.unNeedAll && path.length === 0) return Toast.info(I18n.t('home.hot.noCategory'));
    const close = this.context as () => boolean;
    if (close()) this.props.onChange(path);
  };
}

const styles = StyleSheet.create({
  failure: { flex: 1, paddingTop: 24, paddingBottom: 0 },
});
