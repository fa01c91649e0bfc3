/*
 * Puts sample views on one stage and wires them to a small shared state, so that their properties
 * can be tried by hand. The field's text drives the progress circle, the fixed entry toggles the
 * cover, and the other entry shows where it came to rest. The palette at the end is built from
 * `Colors`, so a new colour appears there by itself.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { CircleProgress } from '@/ui/display/CircleProgress';
import { FloatingEntry } from '@/ui/display/FloatingEntry';
import { InputView } from '@/ui/forms/InputView';
import { CoveredView } from '@/ui/overlays/CoveredView';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { TabStrip } from '@/ui/tabs/TabStrip';

/**
 * One picture for each of the three tabs, in the same order. The paths are literals because the
 * bundler resolves each `require` at build time.
 */
const pictures = [require('@/res/tab/home.png'), require('@/res/tab/community.png'), require('@/res/tab/income.png')];

/** Views and properties that other pages don't use yet. */
export class ViewSamples extends Component {
  /**
   * `percent` is a text, as the field edits it. The render divides it by 100, so '75' gives 0.75;
   * a text that is no number gives NaN, which `|| 0` turns into an empty circle. `edge` is the
   * second entry's label and is replaced by what `onRest` reports.
   */
  state = { tab: 0, percent: '75', isCovered: false, edge: 'right' };

  /**
   * The handlers of `TabStrip`, the field and `onRest` have parameters named like the state values
   * that they replace. Inside them the name means the new value, not the one from the state.
   */
  render() {
    const { tab, percent, isCovered, edge } = this.state;
    return (
      <View>
        <TabStrip tabs={['a', 'b', 'c']} pictures={pictures} selected={tab} onPress={(tab) => this.setState({ tab })} />
        <InputView
          text="strokeWidth"
          value={percent}
          onChangeText={(percent) => this.setState({ percent })}
          renderRight={<CircleProgress progress={Number(percent) / 100 || 0} strokeWidth={6} />}
        />
        <View style={styles.stage}>
          <CoveredView
            top={92}
            backgroundColor={Colors.gray_5757}
            cover={isCovered && <Text style={styles.cover}>CoveredView</Text>}
          >
            <Text style={[Styles.animated_view, styles.header]}>animated_view</Text>
            <FloatingEntry
              fixed
              label="fixed"
              start={{ x: 0, y: 156 }}
              style={styles.entry}
              onPress={() => this.setState({ isCovered: !isCovered })}
            >
              <Text>fixed</Text>
            </FloatingEntry>
            <FloatingEntry
              label={edge}
              start={{ x: 0, y: 60 }}
              style={styles.entry}
              onPress={() => {}}
              onRest={(edge) => this.setState({ edge })}
            >
              <Text>{edge}</Text>
            </FloatingEntry>
          </CoveredView>
        </View>
        <View style={styles.colors}>
          {Object.entries(Colors).map(([name, color]) => (
            <View key={name} style={styles.color}>
              <View style={[styles.patch, { backgroundColor: color }]} />
              <Text style={Styles.size_10}>{name}</Text>
            </View>
          ))}
        </View>
      </View>
    );
  }
}

/**
 * The header's line height equals its height, which centres its single line of text vertically.
 * The border around a patch keeps a colour visible that is the same as the page behind it.
 */
const styles = StyleSheet.create({
  stage: { height: 240, margin: 16, backgroundColor: Colors.gray_F2F2F2 },
  header: { height: 40, lineHeight: 40, paddingHorizontal: 12 },
  cover: { padding: 12, color: Colors.white },
  entry: { ...Styles.center, width: 80, height: 36, backgroundColor: Colors.blue_B2F0EF },
  colors: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 16 },
  color: { ...Styles.row, gap: 4, width: 112 },
  patch: { width: 20, height: 20, borderWidth: 1, borderColor: Colors.gray_E0E0E0 },
});
