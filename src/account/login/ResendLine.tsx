import { Component } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Text } from '@/ui/Text';

const WAITING_TIME = 120;

type Props = {
  /** Whether a new code is on its way. */
  onResend: () => Promise<boolean>;
};

/** Says when another code can be asked for, and then asks for it. */
export class ResendLine extends Component<Props> {
  state = { left: WAITING_TIME };
  private sentAt = Date.now();
  private timer?: ReturnType<typeof setInterval>;

  componentDidMount() {
    this.timer = setInterval(this._count, 200);
  }

  componentWillUnmount() {
    clearInterval(this.timer);
  }

  render() {
    const { left } = this.state;
    if (left >= 0) return <Text style={styles.waiting}>{left + I18n.t('login_view.resend_timer')}</Text>;
    return (
      <Text accessibilityRole="button" style={styles.resend} onPress={this._resend}>
        {I18n.t('login_view.resend')}
      </Text>
    );
  }

  // From the clock, since a phone stops timers while the application rests.
  _count = () => this.setState({ left: WAITING_TIME - Math.floor((Date.now() - this.sentAt) / 1000) });

  _resend = async () => {
    if (!(await this.props.onResend())) return;
    this.sentAt = Date.now();
    this._count();
  };
}

const styles = StyleSheet.create({
  waiting: { marginTop: 24, color: Colors.gray_999 },
  resend: { marginTop: 24, color: Colors.red_FA0C43 },
});
