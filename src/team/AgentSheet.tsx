import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { ISInfo } from '@/app/session/UserInfo';
import { BButton } from '@/ui/buttons/BButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Modal } from '@/ui/overlays/Modal';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ContactView } from './ContactView';

/** Who looks after the user, with the way to a chat with them. Shown in `Modal`. */
export const AgentSheet = ({ agent }: { agent: ISInfo }) => (
  <Sheet title={I18n.t('my.isAgent')}>
    <View style={styles.agent}>
      <Avatar head={agent.sysUserHead} size={62} />
      <Text style={styles.name}>{agent.sysUserUsername}</Text>
      <ContactView whatsApp={agent.sysUserWhatsapp} lineID={agent.line} named btnStyle={styles.contact} />
    </View>
    <BButton title={I18n.t('ok')} onPress={Modal.hide} style={styles.button} />
  </Sheet>
);

const styles = StyleSheet.create({
  agent: { alignItems: 'center', gap: 8, paddingBottom: 20 },
  name: { ...Styles.size_16, fontWeight: '500' },
  contact: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 20, backgroundColor: Colors.gray_F7F7F7 },
  button: { marginHorizontal: 16 },
});
