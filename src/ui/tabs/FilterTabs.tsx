import { Component, createRef } from 'react';
import { Image, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { Look, type Looks } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { type FilterTab, filterMark } from './filterMark';
import { orderLabel } from './orderLabel';

/** Which tab is chosen, and which way it sorts. */
export type ChosenTab = { id: number; ascending: boolean };

type Props = {
  tabs: readonly FilterTab[];
  chosen: ChosenTab;
  /** Called at every press. */
  onChoose: (tab: ChosenTab) => void;
  /** The tabs share the width and begin ascending; otherwise they scroll and begin descending. */
  spread?: boolean;
  /** Another tab goes on in the same direction. */
  keepsOrder?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The row of choices over a list. Pressing a sorting one again turns the order round. */
export class FilterTabs extends Component<Props> {
  static contextType = Look;
  private row = createRef<ScrollView>();
  /** Where each tab begins. */
  private places: Record<number, number> = {};

  render() {
    const { tabs, spread, style } = this.props;
    const { isDark } = this.context as Looks;
    return (
      <View style={[styles.row, isDark && styles.dark, style]}>
        <ScrollView
          ref={this.row}
          horizontal
          bounces={!spread}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.tabs, spread && styles.spread]}
        >
          {tabs.map(this._renderTab)}
        </ScrollView>
        {!spread && <View style={[styles.fade, isDark && styles.darkFade]} />}
      </View>
    );
  }

  _renderTab = (tab: FilterTab) => {
    const { spread } = this.props;
    const { isDark, text, faintText } = this.context as Looks;
    const { id, ascending } = this.props.chosen;
    const isSelected = tab.id === id;
    const isSorting = isSelected && (tab.showSort || tab.turns);
    const mark = filterMark(tab, isSelected, ascending, isDark ? 'dark' : spread ? 'red' : 'grey');
    return (
      <UIButton
        key={tab.id}
        accessibilityRole="tab"
        accessibilityLabel={isSorting ? orderLabel(tab.name, ascending) : undefined}
        aria-selected={isSelected}
        style={[styles.tab, spread && styles.equal]}
        waitTime={tab.showSort || tab.turns ? 0 : undefined} // a quick second press turns the order round
        onPress={() => this._press(tab)}
        onLayout={({ nativeEvent }) => {
          this.places[tab.id] = nativeEvent.layout.x;
        }}
      >
        <Text
          style={[
            !spread && styles.name,
            { color: isDark && !isSelected ? faintText : text },
            isSelected && styles.selected,
          ]}
          numberOfLines={1}
        >
          {tab.name}
        </Text>
        {mark && <Image source={mark} />}
        {isSelected && !isDark && <View style={[styles.line, spread && styles.wholeLine]} />}
      </UIButton>
    );
  };

  _press(tab: FilterTab) {
    this.row.current?.scrollTo({ x: (this.places[tab.id] ?? 0) - NEIGHBOUR });
    this.props.onChoose({ id: tab.id, ascending: this._isAscendingAfter(tab) });
  }

  _isAscendingAfter({ id, showSort, turns }: FilterTab) {
    const { spread, keepsOrder, chosen } = this.props;
    if (spread) return !showSort || !chosen.ascending;
    if (!showSort && !turns) return false;
    return id === chosen.id ? !chosen.ascending : !!keepsOrder && chosen.ascending;
  }
}

const FADE = 16;
/** So much of the tab before the selected one stays in sight. */
const NEIGHBOUR = 60;

const styles = StyleSheet.create({
  row: { height: 44, backgroundColor: Colors.white },
  dark: { backgroundColor: Colors.clear },
  tabs: { paddingLeft: 10, paddingRight: FADE },
  /** Where the row is wider than the screen, it shows that it goes on. */
  fade: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: FADE,
    pointerEvents: 'none',
    ...gradient('linear-gradient(to right, rgba(255, 255, 255, 0), #FFFFFF)'),
  },
  darkFade: gradient('linear-gradient(to right, rgba(10, 10, 10, 0), #0A0A0A)'),
  spread: { flexGrow: 1, paddingHorizontal: 16 },
  tab: { ...Styles.row, gap: 2, paddingHorizontal: 6 },
  equal: { flex: 1, justifyContent: 'center', paddingHorizontal: 0 },
  name: Styles.size_12,
  selected: { fontWeight: '500' },
  line: { position: 'absolute', bottom: 0, left: 6, right: 6, height: 2, backgroundColor: Colors.black_000 },
  wholeLine: { left: 0, right: 0 },
});
