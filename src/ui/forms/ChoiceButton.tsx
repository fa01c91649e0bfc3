import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { Choice } from './ChoiceList';
import { ChoiceSheet } from './ChoiceSheet';

type Props<Key> = {
  /** What there is to choose, over the choices. */
  title: string;
  choices: Choice<Key>[];
  chosen: Key;
  /** Also hears that the same one was confirmed. */
  onChoose: (key: Key) => void;
  /** For a place that isn't white itself. */
  white?: boolean;
};

/** Names what is shown. A press opens the choice of something else. */
export function ChoiceButton<Key extends string | number>({ title, choices, chosen, onChoose, white }: Props<Key>) {
  const choose = () =>
    PageOverlay.show(
      <ChoiceSheet
        title={title}
        choices={choices}
        chosen={chosen}
        button={I18n.t('component.seeResults')}
        onConfirm={onChoose}
      />,
    );
  return <SelectButton name={choices.find(({ key }) => key === chosen)?.name} onPress={choose} white={white} />;
}

type ButtonProps = { name?: string; onPress: () => void; white?: boolean };

/** The same button for a choice that opens otherwise. */
export const SelectButton = ({ name, onPress, white }: ButtonProps) => (
  <UIButton style={styles.button} onPress={onPress}>
    <View style={[styles.face, white && styles.white]}>
      <Text style={styles.name}>{name}</Text>
      <Image source={require('@/res/income/down_black.png')} />
    </View>
  </UIButton>
);

const styles = StyleSheet.create({
  button: { marginVertical: -8, paddingVertical: 8 },
  face: {
    ...Styles.row,
    gap: 4,
    minHeight: 28,
    paddingLeft: 10,
    paddingRight: 6,
    borderRadius: 14,
    backgroundColor: Colors.gray_F5F4F9,
  },
  white: { backgroundColor: Colors.white },
  name: Styles.size_12,
});
