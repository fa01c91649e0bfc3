import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { copy } from '@/app/share/copy';
import { formatFansNum } from '@/app/tools/counts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Avatar } from '@/ui/display/Avatar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { CelebrityInfo } from '../records';

/** A creator, whose name on TikTok can be copied. */
export const CelebrityItem = memo(function CelebrityItem({ creator }: { creator: CelebrityInfo }) {
  const { name, username, head, followers, introduce } = creator;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Avatar head={head} size={48} />
        <View style={styles.names}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <UIButton accessibilityHint={I18n.t('copy')} style={styles.username} onPress={() => copy(username)}>
            <Text style={styles.grey} numberOfLines={1}>
              @{username}
            </Text>
            <Image source={require('@/res/home/hot_copy.png')} />
          </UIButton>
        </View>
        <View style={styles.followers}>
          <Text style={styles.name}>{formatFansNum(followers)}</Text>
          <Text style={styles.grey}>{I18n.t('follower')}</Text>
        </View>
      </View>
      {introduce ? <Text style={styles.introduce}>{introduce}</Text> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: 10,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 12,
    borderWidth: 0.5,
    borderRadius: 2,
    borderColor: Colors.gray_E5E5E5,
    backgroundColor: Colors.white,
  },
  row: { ...Styles.row, gap: 10 },
  names: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { fontWeight: '500' },
  username: { ...Styles.row, maxWidth: '100%', gap: 4 },
  followers: { alignItems: 'flex-end', gap: 4 },
  grey: { ...Styles.size_12, flexShrink: 1, color: Colors.gray_808080 },
  introduce: { ...Styles.size_12, color: Colors.gray_666 },
});
