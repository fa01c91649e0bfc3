/*
 * Lets the user tick categories, up to MOST_FOLLOWED, and hands the ticked ids to `onSave`. The
 * ticks start from what is followed and then live in the sheet's state, so nothing outside changes
 * before saving. Saving needs at least one tick.
 */
import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { ChoiceList } from '@/ui/forms/ChoiceList';
import { SendButton } from '@/ui/overlays/SendButton';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { MainCategory, SelectedCategory } from '../records';
import { MOST_FOLLOWED } from './categories';

type Props = {
  all: MainCategory[];
  /** Whatever of it isn't ticked when the sheet is saved is no longer followed. So it must be known. */
  followed: SelectedCategory[];
  /** Says whether they are saved. */
  onSave: (categories: number[]) => Promise<boolean>;
};

/** Where the user ticks the categories to follow. It stays open until they are saved. */
export class CategorySheet extends Component<Props, { ticked: number[] }> {
  /**
   * A followed category that is missing from `all` gets no tick, so saving gives it up.
   */
  state = { ticked: this._idsWhere((id) => this.props.followed.some(({ categoryId }) => categoryId === id)) };

  render() {
    const { all, onSave } = this.props;
    const { ticked } = this.state;
    return (
      <Sheet
        title={I18n.t('aitools.mainCategory')}
        foot={<SendButton title={I18n.t('save')} disabled={ticked.length === 0} onPress={() => onSave(ticked)} />}
      >
        <Text style={styles.hint}>{I18n.t('aitools.categoryDesc')}</Text>
        <ChoiceList
          choices={all.map(({ categoryId, categoryName }) => ({ key: categoryId, name: categoryName }))}
          chosen={ticked}
          onChoose={this._toggle}
        />
      </Sheet>
    );
  }

  /**
   * Filters the ids of `all`, so the result keeps the order of the offer, not that of the taps,
   * and holds no id that isn't offered.
   */
  _idsWhere(isWanted: (id: number) => boolean) {
    return this.props.all.map(({ categoryId }) => categoryId).filter(isWanted);
  }

  _toggle = (category: number) => {
    const { ticked } = this.state;
    const wasTicked = ticked.includes(category);
    // The limit stops only a further tick. Taking one away works at the limit too, which is how
    // the user makes room.
    if (!wasTicked && ticked.length >= MOST_FOLLOWED) return Toast.info(I18n.t('aitools.maxCategory'));
    // Flips the tapped category and keeps the others: with 1, 2, 3 on offer and 3 ticked, a tap on
    // 1 gives 1, 3.
    this.setState({ ticked: this._idsWhere((id) => (id === category ? !wasTicked : ticked.includes(id))) });
  };
}

const styles = StyleSheet.create({
  hint: {
    ...Styles.size_12,
    marginBottom: 8,
    padding: 12,
    borderRadius: 8,
    color: Colors.gray_666,
    backgroundColor: Colors.gray_F7F7F7,
  },
});
