/*
 * Draws the fixed bar with the buttons for messages, customer service and settings, above a page
 * that scrolls below it. The scroll offset from the page drives one opacity, shared by the bar's
 * background and the user's name, so both appear together. The buttons don't fade and can be used
 * at any offset.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UserModel } from '@/app/session/UserModel';
import { gotoService } from '@/app/share/contact';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { useHeaderSize } from '@/ui/insets';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { openOwnPage } from './openOwnPage';

type Props = {
  /** How far the page is scrolled. The user's name appears as the header leaves. */
  scrolled: Animated.Value;
  /**
   * Shows the red dot on the messages button.
   */
  hasUnread: boolean;
};

/** Lies over the top of the page. */
export const TopBar = observer(function TopBar({ scrolled, hasUnread }: Props) {
  // The bar fades to the page's own colour, so that it hides the content passing below it.
  const { page, text } = useContext(Look);
  // At offset 0 the bar is clear, at 10 half visible, from 20 on solid. Without the clamp, an
  // offset of 40 would give 2, and pulling down past the top a negative opacity.
  const opacity = scrolled.interpolate({ inputRange: [0, 20], outputRange: [0, 1], extrapolate: 'clamp' });
  // Spread over all three buttons, so they share their size and tint.
  const button = { btnStyle: styles.button, tintColor: text };
  // The background comes first, and so lies behind the name and buttons. For a guest the name is
  // empty, but its view still takes the free width and keeps the buttons at the right.
  return (
    <View style={[styles.bar, useHeaderSize()]}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity, backgroundColor: page }]} />
      <Animated.View style={[styles.name, { opacity }]}>
        <Text style={[styles.nameText, { color: text }]} numberOfLines={1}>
          {UserModel.isLogin && UserModel.userInfo.name}
        </Text>
      </Animated.View>
      <View>
        <UIButtonWithImage
          source={require('@/res/my/my_message.png')}
          label={I18n.t('my.notification')}
          onPress={() => openOwnPage('MessagePage')}
          {...button}
        />
        {hasUnread && <View style={styles.dot} />}
      </View>
      <UIButtonWithImage
        source={require('@/res/my/my_cs.png')}
        label={I18n.t('spoken.customerService')}
        onPress={gotoService}
        {...button}
      />
      <UIButtonWithImage
        source={require('@/res/my/my_setting.png')}
        label={I18n.t('my.setting')}
        onPress={() => openOwnPage('SettingPage')}
        {...button}
      />
    </View>
  );
});

/**
 * The dot overlaps its button; without pointerEvents 'none' a touch on it wouldn't reach the
 * button.
 */
const styles = StyleSheet.create({
  bar: {
    ...Styles.row,
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 6,
  },
  name: { flex: 1, paddingHorizontal: 10 },
  nameText: { ...Styles.size_16, fontWeight: '500' },
  button: { width: 44, height: 44 },
  dot: {
    position: 'absolute',
    top: 9,
    right: 9,
    width: 8,
    height: 8,
    borderRadius: 4,
    pointerEvents: 'none',
    backgroundColor: Colors.red_FA0C43,
  },
});
