/*
 * Lets the user pick a first and a last day with one set of wheels. The two day buttons decide
 * which end the wheels edit, and each turn writes to that end in the state. Nothing reaches the
 * caller until the confirm button finds the days in order and the sheet closes.
 */
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { DayWheels } from '@/ui/forms/DayWheels';
import { today } from '@/ui/forms/days';
import { CloseOverlay } from '@/ui/overlays/OverlayHost';
import { Sheet } from '@/ui/overlays/Sheet';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The first and the last day, as "2026-03-17". */
export type Days = { start: string; end: string };

type Props = { days?: Days; onConfirm: (days: Days) => void };

/** The sheet in which the user turns to the first and the last day of a period. */
export class SpecialPeriod extends Component<Props, Days & { edited: keyof Days }> {
  static contextType = CloseOverlay;
  /**
   * Both ends start as today unless days were handed in, which the spread lays over them. `edited`
   * comes last, so the first day is edited at the start.
   */
  state = { start: today(), end: today(), ...this.props.days, edited: 'start' as keyof Days };

  render() {
    // Takes the day stored under the name in `edited`. That name is also the wheels' key, so
    // switching ends mounts new wheels that start from the other day.
    const { edited, [edited]: day } = this.state;
    return (
      <Sheet title={I18n.t('team.special')} foot={<MainButton title={I18n.t('ok')} onPress={this._confirm} />}>
        <View style={styles.days}>
          {this._renderDay('start')}
          <Text>~</Text>
          {this._renderDay('end')}
        </View>
        <DayWheels
          key={edited}
          day={day}
          earliest="2021-01-01"
          latest={today()}
          onChange={(day) => this.setState((state) => ({ ...state, [edited]: day }))}
        />
      </Sheet>
    );
  }

  _renderDay(name: keyof Days) {
    const isEdited = this.state.edited === name;
    return (
      <UIButton style={styles.day} aria-selected={isEdited} onPress={() => this.setState({ edited: name })}>
        <Text style={isEdited ? styles.edited : styles.other}>{this.state[name]}</Text>
      </UIButton>
    );
  }

  _confirm = () => {
    const { start, end } = this.state;
    const close = this.context as () => boolean;
    // Days written as "2026-03-17" sort as text in calendar order, so "2026-03-09" counts as
    // earlier. Equal days pass as a period of one day. `onConfirm` runs only if `close` returns
    // true.
    if (end < start) Toast.info(I18n.t('team.wrongPickTime'));
    else if (close()) this.props.onConfirm({ start, end });
  };
}

const styles = StyleSheet.create({
  days: { ...Styles.row, ...Styles.center, gap: 8, paddingBottom: 8 },
  day: { ...Styles.center, minWidth: 112, height: 44 },
  edited: { ...Styles.size_16, fontWeight: '600' },
  other: { ...Styles.size_16, color: Colors.gray_808080 },
});
