/*
 * Draws a title and, when there is a `rightText`, a button with that text and an arrow at the
 * other end. The text alone decides whether the button is there, so `rightAction` is of use only
 * together with it.
 */
import { Image, StyleSheet, View } from 'react-native';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = { title: string; rightText?: string; rightAction?: () => void };

/** The head of a part of a page, with a way to more of it. */
export const TitleView = ({ title, rightText, rightAction }: Props) => (
  <View style={styles.row}>
    <Text style={styles.title} accessibilityRole="header">
      {title}
    </Text>
    {rightText && (
      <UIButton style={styles.more} onPress={rightAction}>
        <Text style={styles.moreText}>{rightText}</Text>
        <Image source={require('@/res/my/info_arrow.png')} />
      </UIButton>
    )}
  </View>
);

/**
 * The title may shrink, so a long one wraps before it pushes the button out. The button's 44
 * points and the border of 1 make the row's 45.
 */
const styles = StyleSheet.create({
  row: {
    ...Styles.between,
    gap: 8,
    minHeight: 45,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: Colors.gray_F2F2F2,
    backgroundColor: Colors.white,
  },
  title: { ...Styles.size_16, flexShrink: 1, fontWeight: '600' },
  more: { ...Styles.row, gap: 4, minWidth: 44, minHeight: 44, justifyContent: 'flex-end' },
  moreText: { ...Styles.size_12, color: Colors.gray_808080 },
});
