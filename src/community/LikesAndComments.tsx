/*
 * Shows two buttons for a post, one for likes and one for comments, each with a shortened number
 * but spoken in full. Numbers and the liked state come from `postCounts`, and a press on the heart
 * goes back there, once the login check has passed. What the comment button does is left to the
 * caller.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { LoginHelper } from '@/app/session/LoginHelper';
import { shortNumber } from '@/app/tools/counts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { LikeIcon } from './LikeIcon';
import { postCounts } from './postCounts';
import type { SocialNews } from './records';

type Props = {
  post: SocialNews;
  onComments: () => void;
  /** The numbers stand below their signs, and not beside them. */
  upright?: boolean;
  /**
   * Tints the numbers, the comment sign and the empty heart. A full heart keeps its own colours.
   */
  color?: string;
};

/** How many like a post, and have said something to it. A press on the heart likes it, or no longer. */
export const LikesAndComments = observer(({ post, onComments, upright, color = Colors.black_1A1A1A }: Props) => {
  // Read within the observer, so that a change of the observable values used here draws the
  // buttons again.
  const { isPraise, numPraise, numComment } = postCounts().of(post);
  const style = upright ? styles.upright : styles.flat;
  const number = [upright ? Styles.size_10 : Styles.size_12, { color }];
  // The heart's key is the post's id. When another post takes this place, a new heart is mounted,
  // and the change from an unliked to a liked post doesn't make it pop.
  return (
    <>
      <UIButton
        accessibilityLabel={`${I18n.t('spoken.like')} ${numPraise}`}
        aria-selected={isPraise}
        style={style}
        onPress={() => LoginHelper.checkLogin() && postCounts().toggleLike(post)}
      >
        <LikeIcon key={post.id} isLiked={isPraise} tintColor={color} />
        <Text style={number}>{shortNumber(numPraise)}</Text>
      </UIButton>
      <UIButton accessibilityLabel={`${I18n.t('community.comment')} ${numComment}`} style={style} onPress={onComments}>
        <Image source={require('@/res/community/chat.png')} tintColor={color} />
        <Text style={number}>{shortNumber(numComment)}</Text>
      </UIButton>
    </>
  );
});

const styles = StyleSheet.create({
  upright: { ...Styles.center, minWidth: 44, height: 48 },
  flat: { ...Styles.row, gap: 6, minWidth: 64, minHeight: 44, paddingHorizontal: 8 },
});
