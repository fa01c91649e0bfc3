import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { oneAtATime } from '@/app/requests/oneAtATime';
import { LeaderSheet } from '@/team/leader/LeaderSheet';
import { Avatar } from '@/ui/display/Avatar';
import { Look } from '@/ui/Look';
import { LoadingToast } from '@/ui/overlays/LoadingToast';
import { Modal } from '@/ui/overlays/Modal';
import { Toast } from '@/ui/overlays/Toast';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ProfileParts } from '../ProfileParts';
import { PillButton } from './PillButton';

type Props = { parts: ProfileParts; page: Page };

/** The leader of the team that the user belongs to. */
export const LeaderRow = observer(function LeaderRow({ parts, page }: Props) {
  const { text, faintText } = useContext(Look);
  const { leader } = parts;
  return (
    <View style={styles.row}>
      <Avatar head={leader?.userHead} size={44} />
      <View style={styles.names}>
        <Text style={[styles.name, { color: text }]} numberOfLines={1}>
          {leader?.userName}
        </Text>
        <Text style={[styles.tiktok, { color: faintText }]} numberOfLines={1}>
          {leader && `@${leader.tiktokUserName}`}
        </Text>
      </View>
      <PillButton title={I18n.t('my.lookDetail')} outlined onPress={() => openLeader(parts, page)} />
    </View>
  );
});

/** Asks once more: the leader may have answered a request to leave. */
const openLeader = oneAtATime(async (parts: ProfileParts, page: Props['page']) => {
  await LoadingToast.during(parts.loadLeader());
  if (!page.isFocused()) return;
  if (parts.leader) Modal.show(<LeaderSheet leader={parts.leader} />);
  else Toast.info(I18n.t('component.loadFailed'));
});

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 10 },
  names: { flex: 1, gap: 2 },
  name: { fontWeight: '500' },
  tiktok: Styles.size_12,
});
