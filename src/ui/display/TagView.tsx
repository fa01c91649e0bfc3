import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { asList } from '@/app/tools/untrusted';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  tags?: readonly string[] | null;
  /** How many show at once. Of more, only the first does until the others are asked for. */
  most?: number;
  /** In a list, where one row at a time shows them all. */
  open?: boolean;
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The categories that a creator sells from. */
export function TagView(props: Props) {
  const [isOpen, setOpen] = useState(false);
  const { most = 2, open = isOpen, onOpen = () => setOpen(true), style } = props;
  const tags = asList(props.tags); // a link can open a page with anything
  if (tags.length === 0) return null;
  const shown = open || tags.length <= most ? tags : tags.slice(0, 1);
  const hidden = tags.length - shown.length;
  return (
    <View style={[styles.tags, style]}>
      {shown.map((tag) => (
        <Text key={tag} style={styles.tag}>
          {tag}
        </Text>
      ))}
      {hidden > 0 && (
        <UIButton style={styles.button} accessibilityLabel={`+${hidden}`} onPress={onOpen}>
          <Text style={styles.tag}>+{hidden}</Text>
        </UIButton>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, maxWidth: '100%' },
  tag: {
    ...Styles.size_10,
    maxWidth: '100%',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 4,
    overflow: 'hidden',
    color: '#555D79',
    backgroundColor: '#EEF1F8',
  },
  button: { margin: -13, padding: 13 },
});
