/*
 * Draws one card of the creator list: a row with head, name, TikTok name and followers, and the
 * introduction below it if there is one. It is memoised, so a changed creator must arrive as a new
 * object to be drawn again.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { FollowerCount } from '@/ui/display/FollowerCount';
import { PersonRow } from '@/ui/display/PersonRow';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { CelebrityInfo } from '../records';

/** A creator, whose name on TikTok can be copied. */
export const CelebrityItem = memo(function CelebrityItem({ creator }: { creator: CelebrityInfo }) {
  // An empty introduction is turned into null below, since React Native does not accept a bare
  // string outside Text.
  const { name, username, head, followers, introduce } = creator;
  return (
    <View style={styles.card}>
      <PersonRow head={head} name={name} tiktok={username} canCopy right={<FollowerCount count={followers} />} />
      {introduce ? <Text style={styles.introduce}>{introduce}</Text> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { ...Styles.card, marginTop: 8, marginHorizontal: 12 },
  introduce: { ...Styles.size_12, color: Colors.gray_666 },
});
