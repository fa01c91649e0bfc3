/*
 * Wraps a list of choices in a sheet and holds the choice until the button is pressed. Presses on
 * rows change only the sheet's own state, and the caller receives the key on confirmation.
 */
import { Component } from 'react';
import { I18n } from '@/app/I18n';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { type Choice, ChoiceList } from './ChoiceList';

type Props<Key> = {
  title: string;
  hideClose?: boolean;
  choices: Choice<Key>[];
  chosen: Key;
  /** What the button says, if not "Confirm". */
  button?: string;
  onConfirm: (chosen: Key) => void;
};

/** A sheet in which one of a few things is chosen. */
export class ChoiceSheet<Key extends string | number> extends Component<Props<Key>, { chosen: Key }> {
  /**
   * Copied from the props once, at creation. Confirming without a press on any row therefore
   * reports the key that was passed in.
   */
  state = { chosen: this.props.chosen };

  render() {
    const { title, hideClose, choices, button = I18n.t('confirm'), onConfirm } = this.props;
    const { chosen } = this.state;
    return (
      <Sheet
        title={title}
        hideClose={hideClose}
        foot={<SheetButton title={button} onPress={() => onConfirm(chosen)} />}
      >
        <ChoiceList choices={choices} chosen={chosen} onChoose={(chosen) => this.setState({ chosen })} />
      </Sheet>
    );
  }
}
