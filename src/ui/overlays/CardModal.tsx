import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { BButton } from '@/ui/buttons/BButton';
import { Colors } from '../Colors';
import { Styles } from '../Styles';
import { Text } from '../Text';
import { CloseCross } from './CloseCross';
import { Modal } from './Modal';

type Props = { picture: number; title: string; children: ReactNode };

/** Good news on a white card, below a picture that reaches over its top. */
export const CardModal = ({ picture, title, children }: Props) => (
  <View role="dialog" aria-modal>
    <View style={styles.card}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.title}>{title}</Text>
      {children}
      <BButton title={I18n.t('ok')} onPress={Modal.hide} style={styles.button} />
    </View>
    <CloseCross />
  </View>
);

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    width: SCREEN_WIDTH - 104,
    marginTop: 68,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  picture: { width: 136, height: 136, marginTop: -84 },
  title: { ...Styles.size_16, marginTop: 12, fontWeight: '600', textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 20 },
});
