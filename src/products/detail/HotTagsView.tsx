/*
 * Shows a product's tags as chips that copy themselves, with a button that copies them all. The
 * block starts closed at a limited height. Layout reports the full height of the tags into state,
 * and only if that exceeds the limit does a button to open and close appear.
 */
import { Component } from 'react';
import { Image, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { copy } from '@/app/share/copy';
import { Chip } from '@/ui/buttons/Chip';
import { UIButton } from '@/ui/buttons/UIButton';
import { SectionCard } from '@/ui/SectionCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { HotTag } from '../records';

/** Higher blocks of tags are cut off until the user opens them. */
const CLOSED_HEIGHT = 140;

/** Hashtags to copy into a post, one by one or all at once. */
export class HotTagsView extends Component<{ data: HotTag[] }> {
  /**
   * The height is 0 until the first layout has been measured, so the first render never shows the
   * button.
   */
  state = { isOpen: false, height: 0 };

  render() {
    const { isOpen, height } = this.state;
    // A tag is either plain text or an object with a tagName. Empty and missing names are dropped
    // before the "#" goes in front, so no bare "#" appears. Chips use their index as key, since
    // names may repeat.
    const names = this.props.data.map((tag) => (typeof tag === 'string' ? tag : tag.tagName));
    const tags = names.filter(Boolean).map((name) => `#${name}`);
    return (
      <SectionCard title={I18n.t('goods.hashTag')} renderRight={this._renderCopyAll(tags)}>
        <View collapsable={false} style={!isOpen && styles.closed}>
          <View style={styles.tags} onLayout={this._measure}>
            {tags.map((tag, index) => (
              <Chip key={index} text={tag} onPress={() => copy(tag)} />
            ))}
          </View>
        </View>
        {height > CLOSED_HEIGHT && this._renderMoreLess()}
      </SectionCard>
    );
  }

  /** The copied text begins with a blank, so that it can follow other words. */
  _renderCopyAll = (tags: string[]) => (
    <UIButton style={styles.copy} onPress={() => copy(tags.map((tag) => ` ${tag}`).join(''))}>
      <Text style={styles.text}>{I18n.t('copy')}</Text>
      <Image source={require('@/res/good/copy.png')} />
    </UIButton>
  );

  /**
   * Called only for tags higher than 140: 200 gets the button, exactly 140 doesn't.
   */
  _renderMoreLess() {
    const { isOpen } = this.state;
    return (
      <UIButton
        style={[styles.more, !isOpen && styles.over]}
        accessibilityLabel={I18n.t(isOpen ? 'spoken.showLess' : 'spoken.showMore')}
        onPress={() => this.setState({ isOpen: !isOpen })}
      >
        {!isOpen && <Image source={require('@/res/good/less_bg.png')} resizeMode="stretch" style={styles.fade} />}
        <Image source={require('@/res/good/rate_info.png')} style={isOpen && styles.turned} />
      </UIButton>
    );
  }

  /**
   * Measures the inner view, which flexShrink 0 keeps at its full height while the outer one cuts
   * it off. Opening therefore doesn't change the measured value, and the button stays for closing
   * again.
   */
  _measure = ({ nativeEvent }: LayoutChangeEvent) => this.setState({ height: nativeEvent.layout.height });
}

/**
 * Closed, the button is 65 high and moved up by 50, so the fade of 50 covers the last visible tags
 * and 15 remain below them. Open, it takes 30 under the tags.
 */
const styles = StyleSheet.create({
  copy: { ...Styles.row, gap: 4, height: 44 },
  closed: { maxHeight: CLOSED_HEIGHT, overflow: 'hidden' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 0, gap: 8 },
  text: { ...Styles.size_12 },
  more: { alignItems: 'center', justifyContent: 'flex-end', height: 30 },
  over: { height: 65, marginTop: -50 },
  fade: { position: 'absolute', top: 0, width: '100%', height: 50 },
  turned: { transform: [{ rotate: '180deg' }] },
});
