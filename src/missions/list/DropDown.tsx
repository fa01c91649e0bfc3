/*
 * Lays a tab's choices over the page as a radio list and reports the id of the pressed one. It
 * keeps no state: `chosen` comes from the parent, which also has to take the panel away, since
 * `onClose` and `onChoose` only report. From mount to unmount it also listens to the back key.
 */
import { Component } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { onBackKey } from '@/platform/backKey';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Choice = { id: number; name: string };

type Props = {
  /** How far below the page's top it hangs. */
  top: number;
  choices: Choice[];
  chosen: number;
  onChoose: (id: number) => void;
  onClose: () => void;
};

/** The choices of a tab, right below it. A press beside them closes it, as does the back key. */
export class DropDown extends Component<Props> {
  private stopListening?: () => void;

  componentDidMount() {
    this.stopListening = onBackKey(() => {
      this.props.onClose();
      // True ends the round in `offerBackKey`, so neither listeners further down nor the pages get
      // the same press.
      return true;
    });
  }

  componentWillUnmount() {
    // Otherwise the handler would outlive the panel and go on taking the back key.
    this.stopListening?.();
  }

  render() {
    const { top, choices, onClose } = this.props;
    // The closing area comes first, so the panel lies above it and its choices get their own
    // presses.
    return (
      <View style={StyleSheet.absoluteFill}>
        <Pressable accessibilityLabel={I18n.t('spoken.close')} style={StyleSheet.absoluteFill} onPress={onClose} />
        <View style={[styles.panel, { top }]}>{choices.map(this._renderChoice)}</View>
      </View>
    );
  }

  _renderChoice = ({ id, name }: Choice) => {
    const isChosen = id === this.props.chosen;
    return (
      <UIButton
        key={id}
        accessibilityRole="radio"
        aria-checked={isChosen}
        style={styles.choice}
        onPress={() => this.props.onChoose(id)}
      >
        {isChosen && <Image source={require('@/res/my/withdraw/bank_select.png')} style={styles.mark} />}
        <Text style={{ color: isChosen ? Colors.red_FA0C43 : Colors.gray_B3B3B3 }}>{name}</Text>
      </UIButton>
    );
  };
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', left: 0, right: 0, paddingBottom: 8, backgroundColor: '#0A0A0A' },
  choice: { ...Styles.row, gap: 4, minHeight: 44, paddingHorizontal: 24 },
  mark: { width: 16, height: 16 },
});
