/*
 * Shows the balance that `UserModel` holds. As an observer it follows `userInfo.gold` by itself,
 * so a parent passes nothing in. It asks the server for nothing: `BalanceList` does so around it.
 */
import { observer } from 'mobx-react';
import { ImageBackground, StyleSheet, View } from 'react-native';
import { UserModel } from '@/app/session/UserModel';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
import { Coins } from './Coins';

/** How many coins the user has, at the head of the pages where they go and come. */
export const SumCoinView = observer(function SumCoinView() {
  return (
    <ImageBackground source={require('@/res/interlock/balance_bg.png')} style={styles.card} imageStyle={styles.picture}>
      <View style={styles.pill}>
        <Coins count={UserModel.userInfo.gold} size={28} style={Styles.size_28} />
      </View>
    </ImageBackground>
  );
});

/**
 * On a page 375 points wide, the margins leave 343, which makes the card 120 high.
 */
const styles = StyleSheet.create({
  card: { ...Styles.center, margin: 16, aspectRatio: 343 / 120 },
  picture: { width: '100%', height: '100%' },
  pill: {
    minWidth: 120,
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 20,
    borderRadius: 24,
    backgroundColor: Colors.white,
  },
});
