/*
 * Shows the user's picture on a round background with a name below it, as an observer of the
 * user's data.
 */
import { observer } from 'mobx-react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { UserModel } from '@/app/session/UserModel';
import { Avatar } from '@/ui/display/Avatar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Whose account is checked. */
export const AccountHead = observer(() => {
  // The TikTok name goes first; an empty or missing one gives way to `name`.
  const { head, tiktok, name } = UserModel.userInfo;
  return (
    <View style={styles.head}>
      <ImageBackground source={require('@/res/my/dialogsis/head_pink_bg.png')} style={styles.ring}>
        <Avatar head={head} size={120} />
      </ImageBackground>
      <Text style={styles.name}>{tiktok || name}</Text>
    </View>
  );
});

/**
 * The ring of 130 around an avatar of 120 leaves a rim of 5 on each side.
 */
const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 12, paddingVertical: 24, paddingHorizontal: 16 },
  ring: { ...Styles.center, width: 130, height: 130 },
  name: { ...Styles.size_16, fontWeight: '500', textAlign: 'center' },
});
