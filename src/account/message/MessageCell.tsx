/*
 * Shows one notification as a pressable row: picture, title, content and date, with a red dot at
 * the end while it is unread. The row holds no state and hands the whole message to onPress, so
 * following the link and marking it read are up to the list's page.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { MessageItem } from '@/app/messages/MessageApi';
import { formatDate } from '@/app/tools/dates';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { message: MessageItem; onPress: (message: MessageItem) => void };

/**
 * memo skips a row whose message and onPress are the same objects as before. This works while the
 * caller passes one lasting function; a new arrow at each render would draw every row again.
 */
export const MessageCell = memo(function MessageCell({ message, onPress }: Props) {
  // The dot carries its own spoken label, since colour alone tells a screen reader nothing.
  return (
    <UIButton style={styles.cell} onPress={() => onPress(message)}>
      <Picture
        url={message.imgUrl}
        askWidth={500}
        placeholder={require('@/res/my/round_head.png')}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <Text style={styles.title}>{message.title}</Text>
        <Text style={styles.content}>{message.content}</Text>
        <View style={styles.date}>
          <Image source={require('@/res/home/msg_date.png')} />
          <Text style={styles.time}>{formatDate(message.createTime)}</Text>
        </View>
      </View>
      {!message.readStatus && <View role="img" accessibilityLabel={I18n.t('spoken.unread')} style={styles.unread} />}
    </UIButton>
  );
});

/**
 * texts takes the width left between picture and dot, so long content wraps instead of pushing the
 * dot out. A radius of 5 on 10 by 10 makes the dot round.
 */
const styles = StyleSheet.create({
  cell: { ...Styles.row, gap: 12, padding: 16, borderBottomWidth: 1, borderColor: '#F7F8F9' },
  picture: { alignSelf: 'flex-start', width: 56, height: 56, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  title: { fontWeight: '500' },
  content: { ...Styles.size_12, color: Colors.gray_808080 },
  date: { ...Styles.row, gap: 4 },
  time: { ...Styles.size_10, color: Colors.gray_B3B3B3 },
  unread: { width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.red_FA0C43 },
});
