/*
 * Shows the first tag as a chip and counts the rest on a second chip that opens and closes a
 * bubble. Whether the bubble is open is the component's own state, while the tags come from the
 * caller. With three tags, the second chip reads +2 and the bubble lists the last two.
 */
import { useContext, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** What the creator sells: the first category, and the others in a bubble. */
export function Tags({ tags }: { tags: readonly string[] }) {
  const { isDark } = useContext(Look);
  const [open, setOpen] = useState(false);
  const [first, ...others] = tags;
  // Covers the empty list, where first is undefined. The hooks stand above it, as they must run at
  // each render.
  if (!first) return null;
  // Both chips share this style, so the counter looks like the tag beside it.
  const chip = [styles.chip, isDark && styles.darkChip];
  const text = [styles.text, isDark && styles.darkText];
  return (
    <View style={styles.row}>
      <View style={chip}>
        <Text style={text} numberOfLines={1}>
          {first}
        </Text>
      </View>
      {others.length > 0 && (
        <View>
          <UIButton
            style={styles.button}
            aria-expanded={open}
            accessibilityLabel={I18n.t(open ? 'spoken.showLess' : 'spoken.showMore')}
            onPress={() => setOpen(!open)}
          >
            <View style={chip}>
              {open ? (
                <Image source={isDark ? require('@/res/my/black/close_d.png') : require('@/res/my/black_close.png')} />
              ) : (
                <Text style={text}>+{others.length}</Text>
              )}
            </View>
          </UIButton>
          {open && (
            <PictureCard picture={require('@/res/my/label_bg.png')} style={styles.bubble}>
              <Text style={[styles.text, styles.darkText]}>{others.join('，')}</Text>
            </PictureCard>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * The bubble starts 28 from the top, 3 below the chip of 25, and is tied to the right edge, so its
 * width of 170 reaches to the left. It takes no room in the layout and lies over what follows,
 * which is why the row has a zIndex. The button's padding makes its area 45 high without moving
 * the chips.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, marginTop: 4, zIndex: 1 },
  chip: {
    ...Styles.center,
    flexShrink: 1,
    height: 25,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: '#EEF1F8',
  },
  button: { margin: -10, padding: 10 },
  darkChip: { backgroundColor: 'rgba(255, 255, 255, 0.08)' },
  text: { ...Styles.size_12, color: '#555D79' },
  darkText: { color: Colors.white },
  bubble: { position: 'absolute', top: 28, right: 0, width: 170, padding: 10, paddingTop: 16 },
});
