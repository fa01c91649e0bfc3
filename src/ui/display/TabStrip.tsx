/*
 * Shows tabs in a horizontal strip and keeps the chosen one in the middle as far as the strip can
 * scroll. The parent owns the choice: a press only reports an index, and the strip moves once that
 * index comes back as a prop. Each tab's measured place is stored outside the state, and both a
 * new choice and a new measurement lead to the same centring step.
 */
import { Component, createRef } from 'react';
import { type LayoutRectangle, ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  tabs: readonly string[];
  selected: number;
  onPress: (index: number) => void;
  width?: number;
  style?: StyleProp<ViewStyle>;
};

/** A row of texts of which one is chosen. More than fit are scrolled, and the chosen one comes to the middle. */
export class TabStrip extends Component<Props> {
  private strip = createRef<ScrollView>();
  /**
   * By the index of the tab, filled as the tabs are laid out. Nothing drawn depends on it, so it
   * needs no render.
   */
  private places: LayoutRectangle[] = [];

  componentDidUpdate(before: Props) {
    if (before.selected !== this.props.selected) this._centre(true);
  }

  render() {
    const { tabs, selected, onPress, width = SCREEN_WIDTH, style } = this.props;
    // Up to four tabs fill the strip: three in a width of 360 get at least 120 each. From five on,
    // each is at least 40 wide and the row may outgrow the strip.
    const minWidth = tabs.length < 5 ? width / tabs.length : 40;
    return (
      <ScrollView
        ref={this.strip}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={[styles.strip, { width }, style]}
        contentContainerStyle={styles.row}
      >
        {tabs.map((tab, index) => (
          <UIButton
            key={index} // two may have the same name
            accessibilityRole="tab"
            aria-selected={index === selected}
            style={[styles.tab, { minWidth }]}
            onPress={() => onPress(index)}
            onLayout={({ nativeEvent }) => this._place(index, nativeEvent.layout)}
          >
            <Text style={[styles.title, index === selected && styles.selected]}>{tab}</Text>
            <View style={[styles.line, index === selected && styles.selectedLine]} />
          </UIButton>
        ))}
      </ScrollView>
    );
  }

  /**
   * Measurements arrive after the first render, so this is what centres the tab that is chosen at
   * the start. It jumps there without animation.
   */
  _place(index: number, layout: LayoutRectangle) {
    this.places[index] = layout;
    if (index === this.props.selected) this._centre(false);
  }

  _centre(animated: boolean) {
    const { selected, width = SCREEN_WIDTH } = this.props;
    const place = this.places[selected];
    // Brings the middle of the tab to the middle of the strip: a tab at 400 that is 80 wide, in a
    // strip of 360, gives 400 + 40 - 180 = 260. A tab not yet measured is skipped here and centred
    // by _place.
    if (place) this.strip.current?.scrollTo({ x: place.x + place.width / 2 - width / 2, animated });
  }
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: Colors.white },
  row: { flexGrow: 1 },
  tab: { ...Styles.center, flexGrow: 1, gap: 4, paddingTop: 10, paddingBottom: 4, paddingHorizontal: 10 },
  title: { fontWeight: '500', color: '#9A9A9A' },
  selected: { color: Colors.red_FA0C43 },
  line: { width: 40, height: 3, borderRadius: 2 },
  selectedLine: { backgroundColor: Colors.red_FA0C43 },
});
