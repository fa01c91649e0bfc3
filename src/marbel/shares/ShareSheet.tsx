import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { LowerUserInfo } from '@/team/records';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { TextInput } from '@/ui/forms/TextInput';
import type { Overlay } from '@/ui/overlays/Overlay';
import { SendButton } from '@/ui/overlays/SendButton';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { readShare, shareMistake } from './shareLimits';

type Props = {
  title?: string;
  /** Whose share it is. Without one it is the base share. */
  member?: LowerUserInfo;
  share: number;
  /** What a member's share has to be above. */
  base?: number;
  explanation: string;
  /** Gets the share as it was typed, and says whether it is saved. Until then the sheet stays open. */
  onConfirm: (share: string) => Promise<boolean>;
};

type State = { typed: string; mistake?: string };

/** Where a share of the Marbel's commission is typed. */
class ShareSheet extends Component<Props, State> {
  state: State = { typed: String(this.props.share) };

  render() {
    const { title, member, explanation } = this.props;
    const { typed, mistake } = this.state;
    return (
      <Sheet title={title} foot={<SendButton title={I18n.t('confirm')} onPress={this._confirm} />}>
        {member && <PersonRow head={member.userHead} name={member.userName} tiktok={member.tiktokUserName} />}
        <View style={[styles.line, mistake && styles.wrong]}>
          <Text style={styles.label}>{I18n.t('marbel.commissionShareRate')}</Text>
          <TextInput
            autoFocus
            selectTextOnFocus // so that the first digit replaces what is there
            accessibilityLabel={I18n.t('marbel.commissionShareRate')}
            keyboardType="number-pad"
            value={typed}
            onChangeText={(text) => this.setState({ typed: readShare(text) })}
            style={styles.input}
          />
          <Text style={styles.unit}>%</Text>
        </View>
        {mistake && <Text style={styles.mistake}>{mistake}</Text>}
        <Text style={styles.explanation}>{explanation}</Text>
      </Sheet>
    );
  }

  _confirm = async () => {
    const { base, onConfirm } = this.props;
    const { typed } = this.state;
    const mistake = shareMistake(Number(typed), base);
    this.setState({ mistake });
    return !mistake && onConfirm(typed);
  };
}

/** Only its buttons close it, so that nothing typed is lost. */
export const askForShare = (sheet: Overlay, props: Props) =>
  sheet.show(<ShareSheet {...props} />, { enableBackgroundTouchClose: false });

const styles = StyleSheet.create({
  line: { ...Styles.row, gap: 8, minHeight: 52, borderBottomWidth: 1, borderColor: Colors.gray_E5E5E5 },
  wrong: { borderColor: Colors.red_FA0C43 },
  label: { flexShrink: 1 },
  input: { ...Styles.size_18, flex: 1, minWidth: 56, height: 44, fontWeight: '600', textAlign: 'right' },
  unit: { paddingLeft: 8, borderLeftWidth: 1, borderColor: Colors.gray_D9D9D9 },
  mistake: { ...Styles.size_12, marginTop: 6, color: Colors.red_FA0C43 },
  explanation: {
    ...Styles.size_12,
    marginTop: 12,
    padding: 12,
    borderRadius: 8,
    overflow: 'hidden',
    lineHeight: 18,
    color: Colors.gray_666,
    backgroundColor: Colors.gray_F7F7F7,
  },
});
