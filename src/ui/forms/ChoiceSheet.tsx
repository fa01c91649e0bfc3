import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { BButton } from '@/ui/buttons/BButton';
import { Sheet } from '@/ui/overlays/Sheet';
import { type Choice, ChoiceList } from './ChoiceList';

type Props<Key> = {
  title: string;
  hideClose?: boolean;
  choices: Choice<Key>[];
  chosen: Key;
  onConfirm: (chosen: Key) => void;
};

/** A sheet in which one of a few things is chosen. It leaves its closing to whoever hears of the choice. */
export class ChoiceSheet<Key extends string | number> extends Component<Props<Key>, { chosen: Key }> {
  state = { chosen: this.props.chosen };

  render() {
    const { title, hideClose, choices, onConfirm } = this.props;
    const { chosen } = this.state;
    return (
      <Sheet title={title} hideClose={hideClose}>
        <ChoiceList choices={choices} chosen={chosen} onChoose={(chosen) => this.setState({ chosen })} />
        <BButton title={I18n.t('confirm')} onPress={() => onConfirm(chosen)} style={styles.confirm} />
      </Sheet>
    );
  }
}

const styles = StyleSheet.create({
  confirm: { marginTop: 24, marginHorizontal: 16 },
});
