/*
 * Shows the agent's picture with a short label, and opens a sheet about the same agent when
 * pressed. The agent is handed in by the caller, who also decides whether there is one to show.
 */
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { ISInfo } from '@/app/session/UserInfo';
import { AgentSheet } from '@/team/AgentSheet';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Look } from '@/ui/Look';
import { Modal } from '@/ui/overlays/Modal';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The agent who looks after the user, and how to reach them. */
export function AgentChip({ agent }: { agent: ISInfo }) {
  const { isDark, text } = useContext(Look);
  return (
    <UIButton style={styles.button} onPress={() => Modal.show(<AgentSheet agent={agent} />)}>
      <View style={[styles.chip, isDark && styles.dark]}>
        <Avatar head={agent.sysUserHead} size={26} />
        <Text style={[styles.text, { color: text }]}>{I18n.t('my.isAgent')}</Text>
      </View>
    </UIButton>
  );
}

/**
 * The padding of 6 makes the chip easier to press, and the margin of -6 keeps the line at its
 * height. In the light look the border has the colour of the fill: it can't be seen, but it keeps
 * the chip as large as in the dark look, where the border shows.
 */
const styles = StyleSheet.create({
  button: { marginVertical: -6, paddingVertical: 6 },
  chip: {
    ...Styles.row,
    gap: 4,
    padding: 2,
    paddingRight: 8,
    borderRadius: 15,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
  },
  dark: { borderColor: 'rgba(255, 255, 255, 0.32)', backgroundColor: '#14152B' },
  text: { fontSize: 9, lineHeight: 12 },
});
