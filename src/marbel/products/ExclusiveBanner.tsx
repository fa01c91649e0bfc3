/*
 * Shows a title over a picture and animates between a shown and an away state whenever `isAway`
 * changes. Two animated values run from 1 to 0 and back: one fades the picture, the other trades
 * its height for the room of the page's header. The picture stays mounted while away and is hidden
 * from screen readers.
 */
import { Component } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { type EdgeInsets, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { HeaderSpace } from '@/ui/HeaderSpace';
import { headerSize } from '@/ui/insets';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  isBoss: boolean;
  title: string;
  /** It fades and moves up, and leaves no more room than the page's header needs. */
  isAway: boolean;
};

/** Its height, as a percentage of the width. */
const SHARE = 56;

/** The picture over the exclusive products. */
export class ExclusiveBanner extends Component<Props> {
  static contextType = SafeAreaInsetsContext;
  /** Both are 0 when it is away. */
  private opacity = new Animated.Value(1);
  private place = new Animated.Value(1);

  componentDidUpdate({ isAway: wasAway }: Props) {
    const { isAway } = this.props;
    // Other props may change as well, and those updates must not start the animation again.
    if (isAway === wasAway) return;
    // The native driver can't animate margins and paddings, so these run in JavaScript.
    const target = { toValue: isAway ? 0 : 1, useNativeDriver: false };
    Animated.timing(this.opacity, { ...target, duration: 500 }).start();
    // Clamping stops the spring at 0. Going below would push the margin past -56% and the padding
    // past the header's height before settling.
    if (isAway) Animated.spring(this.place, { ...target, overshootClamping: true }).start();
    else Animated.timing(this.place, { ...target, duration: 600 }).start();
  }

  render() {
    const { isBoss, title, isAway } = this.props;
    const { height } = headerSize(this.context as EdgeInsets);
    const { opacity, place } = this;
    const paddingTop = place.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
    // A margin in percent is measured by the width, as the banner's height is. At a width of 400
    // the banner is 224 high and the margin ends at -224, so only the padding, the header's
    // height, remains.
    const marginTop = place.interpolate({ inputRange: [0, 1], outputRange: [`-${SHARE}%`, '0%'] });
    return (
      <Animated.View style={{ paddingTop }} aria-hidden={isAway}>
        <Animated.View style={{ opacity, marginTop }}>
          <PictureCard
            picture={
              isBoss ? require('@/res/marbel/products_marbel.png') : require('@/res/marbel/products_tollan_pro.png')
            }
            style={styles.banner}
          >
            <HeaderSpace />
            <Text style={styles.title} accessibilityRole="header">
              {title}
            </Text>
            <Text style={styles.note}>{I18n.t('marbel.highCampaign')}</Text>
          </PictureCard>
        </Animated.View>
      </Animated.View>
    );
  }
}

/**
 * The ratio comes from `SHARE`, so the height and the margin that cancels it change together.
 */
const styles = StyleSheet.create({
  banner: { aspectRatio: 100 / SHARE, alignItems: 'center', gap: 6, paddingHorizontal: 20 },
  title: { ...Styles.size_24, fontWeight: '700', textAlign: 'center', color: Colors.white },
  note: { textAlign: 'center', color: Colors.white },
});
