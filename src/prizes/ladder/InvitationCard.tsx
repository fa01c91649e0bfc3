import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { atName } from '@/app/tools/texts';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { Outline } from '@/ui/loading/Outline';
import { TryAgain } from '@/ui/loading/TryAgain';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ActivityRoom } from '../records';
import { LevelCard } from './LevelCard';

type Props = {
  /** Unknown until the server answers. */
  room?: ActivityRoom;
  /** Whether there was no answer. */
  missing: boolean;
  onPress: (room: ActivityRoom) => void;
  onTryAgain: () => void;
};

/** Who invites the user, and to which level. */
export const InvitationCard = ({ room, missing, onPress, onTryAgain }: Props) => (
  <View style={styles.card}>
    {missing && (
      <View style={styles.failed}>
        <TryAgain onPress={onTryAgain} />
      </View>
    )}
    {!room && !missing && <Outline width="100%" height={HEIGHT} style={styles.outline} />}
    {room && (
      <PersonRow head={room.userHead} name={atName(room.tiktokUserName)} style={styles.person}>
        <Text style={styles.text}>{I18n.t('active.inviteHall.inviteActive')}</Text>
      </PersonRow>
    )}
    {room?.level && <LevelCard isNext entry={{ level: room.level }} onPress={() => onPress(room)} />}
  </View>
);

/** About that of an invitation: what follows stands below the red sky from the beginning. */
const HEIGHT = 240;

const styles = StyleSheet.create({
  card: { minHeight: HEIGHT, marginHorizontal: 12, borderRadius: 12, backgroundColor: Colors.white },
  outline: { borderRadius: 12 },
  failed: { flex: 1, justifyContent: 'center', padding: 16 },
  person: { padding: 12 },
  text: { ...Styles.size_12, color: Colors.gray_808080 },
});
