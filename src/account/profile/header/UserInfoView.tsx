/*
 * Puts together the head of the profile: the level picture at the left, and the name, agent,
 * TikTok line and tags beside it. The data is read here from UserModel and passed down in pieces.
 * As an observer it switches between guest and user when the observed login changes.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { LoginHelper } from '@/app/session/LoginHelper';
import { hasAgent } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { AgentChip } from './AgentChip';
import { LevelAvatar } from './LevelAvatar';
import { Tags } from './Tags';
import { TiktokLine } from './TiktokLine';

/** Who the user is. */
export const UserInfoView = observer(function UserInfoView() {
  const { text } = useContext(Look);
  const { isLogin, userInfo, iSInfo } = UserModel;
  // Guests get a single button instead. The context is read before this, since a hook may not come
  // after a return that is sometimes taken.
  if (!isLogin) return <Guest />;
  return (
    <View style={styles.header}>
      <LevelAvatar user={userInfo} />
      <View style={styles.column}>
        <View style={styles.firstLine}>
          <Text style={[styles.name, { color: text }]} numberOfLines={1}>
            {userInfo.name}
          </Text>
          {hasAgent() && <AgentChip agent={iSInfo} />}
        </View>
        <TiktokLine tiktok={userInfo.tiktok} />
        <Tags tags={userInfo.categoryTagList ?? []} />
      </View>
    </View>
  );
});

/**
 * Shares the header style with the signed-in view, so both are at least 84 high, the size of the
 * level picture.
 */
const Guest = () => (
  <UIButton style={styles.header} onPress={LoginHelper.signInHere}>
    <Image source={require('@/res/my/my_header.png')} />
    <Text style={styles.register}>{I18n.t('my.bindNameTip')}</Text>
    <Image source={require('@/res/my/assets_right.png')} />
  </UIButton>
);

/**
 * The zIndex on header and column lifts them over what is drawn after them. The bubble of the tags
 * needs that at each level, because zIndex counts among siblings. The name takes the space that
 * the agent's chip leaves and is cut there.
 */
const styles = StyleSheet.create({
  header: { ...Styles.row, gap: 12, minHeight: 84, marginHorizontal: 16, zIndex: 1 },
  column: { flex: 1, gap: 2, zIndex: 1 },
  /** As high as the agent's chip, which comes later. */
  firstLine: { ...Styles.row, gap: 8, height: 32 },
  name: { ...Styles.size_16, flex: 1, fontWeight: '500' },
  register: { ...Styles.size_16, fontWeight: '500', color: Colors.black_1A1A1A },
});
