/*
 * Shows a question with two answers through `Modal`, in the middle of the screen, where a tap
 * beside it doesn't close it. Either button closes the box first and then calls its callback, but
 * only if the box was still open, so a double tap answers once.
 */
import { useContext } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Modal } from './Modal';
import { CloseOverlay } from './OverlayHost';

type Props = {
  title: string;
  /** For pages to come. */
  detailText?: string;
  /**
   * Without these two the buttons show the translated "confirm" and "cancel".
   */
  okText?: string;
  cancelText?: string;
  /** Both come after the box has closed. */
  confirm: () => void;
  /**
   * Belongs to the button alone: the back key closes the box and calls neither callback.
   */
  cancel?: () => void;
};

/** A question in the middle of the screen, with "cancel" and "confirm" below it. */
function CenterAlert({ title, detailText, okText, cancelText, confirm, cancel }: Props) {
  const close = useContext(CloseOverlay);
  // The text may shrink but not grow, so a long one scrolls and the buttons stay in sight.
  return (
    <View style={Styles.dialog} role="dialog" aria-modal>
      <ScrollView style={styles.middle} contentContainerStyle={styles.question}>
        <Text style={styles.title}>{title}</Text>
        {detailText && <Text style={styles.detail}>{detailText}</Text>}
      </ScrollView>
      <View style={styles.buttons}>
        <UIButton style={styles.button} onPress={() => close() && cancel?.()}>
          <Text>{cancelText ?? I18n.t('cancel')}</Text>
        </UIButton>
        <UIButton style={[styles.button, styles.ok]} onPress={() => close() && confirm()}>
          <Text style={styles.okText}>{okText ?? I18n.t('confirm')}</Text>
        </UIButton>
      </View>
    </View>
  );
}

/**
 * A question shown while another is open takes its place, and the callbacks of the first are then
 * not called.
 */
export const showCenterAlert = (props: Props) => Modal.show(<CenterAlert {...props} />, { isCenter: true });

const line = { borderColor: Colors.gray_F2F2F2 };

const styles = StyleSheet.create({
  middle: { flexGrow: 0, flexShrink: 1 },
  question: { justifyContent: 'center', gap: 8, minHeight: 102, padding: 16 },
  title: { lineHeight: 20, textAlign: 'center', color: Colors.black_1A1A1A },
  detail: { ...Styles.size_12, textAlign: 'center', color: Colors.gray_666 },
  buttons: { ...line, flexDirection: 'row', borderTopWidth: 1 },
  button: { ...Styles.center, flex: 1, minHeight: 44, padding: 8 },
  ok: { ...line, borderLeftWidth: 1 },
  okText: { color: Colors.red_FA0C43 },
});
