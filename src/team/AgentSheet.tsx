/*
 * Shows one `ISInfo` record in a sheet, with no state or loading of its own. Both the WhatsApp
 * number and the LINE id go to `ContactView`, which picks one by `usesLine()` and renders nothing
 * if that one is blank, so the sheet can end up with just the picture and the name.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { ISInfo } from '@/app/session/UserInfo';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Sheet } from '@/ui/overlays/Sheet';
import { SheetButton } from '@/ui/overlays/SheetButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { ContactView } from './ContactView';

/** Who looks after the user, with the way to a chat with them. */
export const AgentSheet = ({ agent }: { agent: ISInfo }) => (
  <Sheet title={I18n.t('my.isAgent')} foot={<SheetButton title={I18n.t('ok')} />}>
    <View style={styles.agent}>
      <Avatar head={agent.sysUserHead} size={62} />
      <Text style={styles.name}>{agent.sysUserUsername}</Text>
      <ContactView whatsApp={agent.sysUserWhatsapp} lineID={agent.line} named btnStyle={styles.contact} />
    </View>
  </Sheet>
);

/**
 * `contact` is laid over the button style of `ContactView`, whose minimum of 44 by 44 still holds.
 */
const styles = StyleSheet.create({
  agent: { alignItems: 'center', gap: 8, paddingBottom: 20 },
  name: { ...Styles.size_16, fontWeight: '500' },
  contact: { height: 44, paddingHorizontal: 16, borderRadius: 22, backgroundColor: Colors.gray_F7F7F7 },
});
