import { useEffect, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { gotoService } from '@/app/share/contact';
import { openShare } from '@/app/share/openShare';
import { getWebCountryLang } from '@/app/tools/webAddress';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { useHeaderSize } from '@/ui/insets';
import { NavBar } from '@/ui/NavBar';
import type { GoodsInfo } from '../records';

type Props = {
  data?: GoodsInfo;
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
};

/** The page header. It lets the product's picture through, and turns white as that leaves the screen. */
export function DetailBar({ data, scrolled }: Props) {
  const { height } = useHeaderSize();
  const bottom = useWindowDimensions().width - height; // the picture is as high as it is wide
  const fade = (outputRange: [number, number]) =>
    scrolled.interpolate({ inputRange: [bottom - 60, bottom], outputRange, extrapolate: 'clamp' });

  const [overPicture, setOverPicture] = useState(true);
  useEffect(() => {
    const listener = scrolled.addListener(({ value }) => setOverPicture(value < bottom - 30));
    return () => scrolled.removeListener(listener);
  }, [scrolled, bottom]);

  const tintColor = overPicture ? Colors.white : Colors.black_1A1A1A;
  const buttons = (
    <View style={styles.buttons}>
      {data && (
        <UIButtonWithImage
          source={require('@/res/good/product_share.png')}
          tintColor={tintColor}
          label={I18n.t('spoken.share')}
          btnStyle={styles.button}
          onPress={() => share(data)}
        />
      )}
      <UIButtonWithImage
        source={require('@/res/my/my_cs.png')}
        tintColor={tintColor}
        label={I18n.t('spoken.customerService')}
        btnStyle={styles.button}
        onPress={gotoService}
      />
    </View>
  );
  return (
    <>
      <Animated.View style={[styles.shade, { height: height + 60, opacity: fade([1, 0]) }]} />
      <Animated.View style={[styles.ground, { height, opacity: fade([0, 1]) }]} />
      <NavBar title="" white={overPicture} renderRight={buttons} style={styles.bar} />
    </>
  );
}

const share = ({ id, productName }: GoodsInfo) =>
  openShare(productName, `${ApiEnvironment.getAdminHost()}/app/goods?id=${id}${getWebCountryLang()}`);

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: Colors.clear },
  ground: { position: 'absolute', top: 0, width: '100%', backgroundColor: Colors.white, pointerEvents: 'none' },
  shade: {
    ...gradient('linear-gradient(rgba(0, 0, 0, 0.28), transparent)'),
    position: 'absolute',
    top: 0,
    width: '100%',
    pointerEvents: 'none',
  },
  buttons: { flexDirection: 'row', paddingRight: 6 },
  button: { padding: 8 },
});
