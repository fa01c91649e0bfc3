/*
 * Shows categories as small tags and folds a longer list behind a "+n" button. Once opened it
 * stays open as long as the component is mounted. The tags are their own keys, so they should
 * differ from one another.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { tags?: readonly string[]; style?: StyleProp<ViewStyle> };

/** What a creator sells. Of more than two categories, the others show when they are asked for. */
export function TagView({ tags = [], style }: Props) {
  const [open, setOpen] = useState(false);
  // Two tags both show, but of five just one does, with "+4" behind it. So a "+1" never appears.
  const shown = open || tags.length < 3 ? tags : tags.slice(0, 1);
  const hidden = tags.length - shown.length;
  // Has to stay below useState, as hooks must run in every render.
  if (tags.length === 0) return null;
  return (
    <View style={[styles.tags, style]}>
      {shown.map((tag) => (
        <Text key={tag} style={styles.tag}>
          {tag}
        </Text>
      ))}
      {hidden > 0 && (
        <UIButton style={styles.button} accessibilityLabel={`+${hidden}`} onPress={() => setOpen(true)}>
          <Text style={styles.tag}>+{hidden}</Text>
        </UIButton>
      )}
    </View>
  );
}

/**
 * The button's padding of 13 widens the area to press, and the equal negative margin keeps it from
 * pushing the tags apart.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tag: {
    ...Styles.size_10,
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: '#555D79',
    backgroundColor: '#EEF1F8',
  },
  button: { margin: -13, padding: 13 },
});
