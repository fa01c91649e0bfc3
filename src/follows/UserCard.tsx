/*
 * Draws the user's own row from `UserModel`, or a guest's, whose name is replaced by the words for
 * signing in. As an observer it follows the session and the balance by itself. The parent decides
 * whether the TikTok name shows, which leaves the name one line in place of two, and what a press
 * does, for guests too.
 */
import { observer } from 'mobx-react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PersonRow } from '@/ui/display/PersonRow';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Coins } from './Coins';
import { creditText } from './creditText';

type Props = { showsTiktok?: boolean; onPress: () => void };

/** The user among those who follow each other: their coins, and how far they are trusted. */
export const UserCard = observer(function UserCard({ showsTiktok, onPress }: Props) {
  const { isLogin, userInfo } = UserModel;
  const { head, name, tiktok, credit, gold } = userInfo;
  // Coins and credit both wait for `isLogin`. Without that check a guest would be given a grade,
  // since `creditText` reads a missing credit as the lowest one.
  return (
    <UIButton onPress={onPress}>
      <PersonRow
        head={head}
        name={isLogin ? name : I18n.t('login.login')}
        nameLines={showsTiktok ? 1 : 2}
        tiktok={showsTiktok ? tiktok : undefined}
        right={
          isLogin && (
            <View style={styles.coins}>
              <Coins count={gold} />
              <Image source={require('@/res/my/info_arrow.png')} />
            </View>
          )
        }
        style={styles.card}
      >
        {isLogin && <Text style={styles.credit}>{creditText(credit)}</Text>}
      </PersonRow>
    </UIButton>
  );
});

const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: Colors.white },
  credit: { ...Styles.size_12, color: Colors.gray_808080 },
  coins: {
    ...Styles.row,
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 16,
    backgroundColor: '#FFF6DF',
  },
});
