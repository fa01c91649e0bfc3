/*
 * Frames a list of choices with a title above and a confirm button below. It keeps no state:
 * `onChoose` reports each mark, the caller passes it back as `chosen`, and `onConfirm` carries no
 * key, so the caller must remember the choice.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { type Choice, ChoiceList } from '@/ui/forms/ChoiceList';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { Styles } from '@/ui/Styles';

type Props<Key> = {
  title: string;
  choices: Choice<Key>[];
  chosen?: Key;
  onChoose: (key: Key) => void;
  onConfirm: () => void;
};

/** A page on which one of a few things is chosen. */
export function ChoicePage<Key extends string>({ title, onConfirm, ...list }: Props<Key>) {
  return (
    <View style={Styles.container}>
      <NavBar title={title} />
      <View style={styles.choices}>
        <ChoiceList {...list} />
      </View>
      <PageFoot style={styles.foot}>
        <MainButton title={I18n.t('confirm')} onPress={onConfirm} />
      </PageFoot>
    </View>
  );
}

/**
 * The automatic top margin takes up the free height and so pushes the foot to the bottom.
 */
const styles = StyleSheet.create({
  choices: { marginTop: 10, paddingHorizontal: 16, backgroundColor: Colors.white },
  foot: { marginTop: 'auto' },
});
