import { Component } from 'react';
import { Image, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type FilterTab, filterMark } from './filterMark';

type Props = {
  tabs: readonly FilterTab[];
  /** Called at every press. Only a tab with `showSort` can be ascending. */
  onFilter: (id: number, ascending: boolean) => void;
  /** The tabs share the width and begin ascending; otherwise they scroll and begin descending. */
  spread?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The row of choices over a product list. Pressing a sorting one again turns the order round. */
export class FilterTabs extends Component<Props> {
  state = { selected: 0, ascending: false };

  render() {
    const { tabs, spread, style } = this.props;
    return (
      <ScrollView
        horizontal
        bounces={!spread}
        showsHorizontalScrollIndicator={false}
        style={[styles.row, style]}
        contentContainerStyle={[styles.tabs, spread && styles.spread]}
      >
        {tabs.map(this._renderTab)}
      </ScrollView>
    );
  }

  _renderTab = (tab: FilterTab) => {
    const isSelected = tab.id === this.state.selected;
    const mark = filterMark(tab, isSelected, this.state.ascending, this.props.spread);
    return (
      <UIButton
        key={tab.id}
        accessibilityRole="tab"
        aria-selected={isSelected}
        style={[styles.tab, this.props.spread && styles.equal]}
        waitTime={tab.showSort ? 0 : undefined} // a quick second press turns the order round
        onPress={() => this._press(tab)}
      >
        <Text style={isSelected && styles.selected} numberOfLines={1}>
          {tab.name}
        </Text>
        {mark && <Image source={mark} />}
        {isSelected && <View style={styles.line} />}
      </UIButton>
    );
  };

  _press({ id, showSort }: FilterTab) {
    const { selected, ascending: before } = this.state;
    const ascending = this.props.spread ? !showSort || !before : id === selected && !before;
    this.setState({ selected: id, ascending });
    this.props.onFilter(id, !!showSort && ascending);
  }
}

const styles = StyleSheet.create({
  row: { flexGrow: 0, height: 40, backgroundColor: Colors.white },
  tabs: { gap: 24, paddingHorizontal: 24 },
  spread: { flexGrow: 1, gap: 0, paddingHorizontal: 16 },
  tab: { ...Styles.row, gap: 2 },
  equal: { flex: 1, justifyContent: 'center' },
  selected: { fontWeight: '500' },
  line: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 2, backgroundColor: Colors.black_000 },
});
