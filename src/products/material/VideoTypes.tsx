import { StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { VideoType } from '../records';

type Props = { types: VideoType[]; selected?: number; onPress: (id: number) => void };

/** The kinds of videos to choose from, where there is more than one. */
export function VideoTypes({ types, selected, onPress }: Props) {
  if (types.length < 2) return null;
  return (
    <View style={styles.row}>
      {types.map(({ id, name }) => (
        <UIButton
          key={id}
          accessibilityRole="radio"
          aria-checked={id === selected}
          style={[styles.type, id === selected && styles.selected]}
          onPress={() => onPress(id)}
        >
          <Text style={[styles.name, id === selected && styles.selectedName]}>{name}</Text>
        </UIButton>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingTop: 12, paddingHorizontal: 12 },
  type: {
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.gray_F5F4F9,
    backgroundColor: Colors.gray_F5F4F9,
  },
  selected: { borderColor: Colors.red_FA0C43, backgroundColor: Colors.red_fff2f2 },
  name: { ...Styles.size_12 },
  selectedName: { color: Colors.red_FA0C43 },
});
