import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { LikesAndComments } from '../LikesAndComments';
import type { SocialNews } from '../records';

type Props = {
  post: SocialNews;
  /** Below a video. */
  dark?: boolean;
  onWrite: () => void;
  /** What a press on the count of comments does. Without it, the user writes one. */
  onComments?: () => void;
};

/** The foot of a post's page: a place to write, the likes, and how many comments there are. */
export const PostBar = ({ post, dark = false, onWrite, onComments = onWrite }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, dark && styles.darkBar, { paddingBottom: bottom }]}>
      <UIButton style={styles.button} onPress={onWrite}>
        <View style={[styles.box, dark && styles.darkBox]}>
          <Text style={styles.hint} numberOfLines={1}>
            {I18n.t('community.goComment')}
          </Text>
        </View>
      </UIButton>
      <LikesAndComments post={post} upright color={dark ? Colors.white : Colors.gray_666} onComments={onComments} />
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    ...Styles.row,
    paddingHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.gray_E0E0E0,
    backgroundColor: Colors.white,
  },
  darkBar: { borderColor: Colors.black_000, backgroundColor: Colors.black_000 },
  button: { flex: 1, justifyContent: 'center', height: 48, marginRight: 8 },
  box: {
    justifyContent: 'center',
    height: 34,
    paddingHorizontal: 14,
    borderRadius: 17,
    backgroundColor: Colors.gray_F2F2F2,
  },
  darkBox: { backgroundColor: Colors.black_333 },
  hint: { color: Colors.gray_999 },
});
