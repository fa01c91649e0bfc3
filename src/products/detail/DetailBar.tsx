/*
 * Puts a share button and a customer service button into a PictureBar, and tells it over which
 * stretch of scrolling to fade. The page owns the scroll value, which is only passed through.
 * Sharing builds a web address from the product's id.
 */
import { type Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { gotoService } from '@/app/share/contact';
import { openShare } from '@/app/share/openShare';
import { getWebCountryLang } from '@/app/tools/webAddress';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { useHeaderSize } from '@/ui/insets';
import { PictureBar } from '@/ui/PictureBar';
import type { GoodsInfo } from '../records';

/**
 * Without data there is nothing to share, so customer service stands alone until the product is
 * known.
 */
type Props = {
  data?: GoodsInfo;
  /** How far the page is scrolled. */
  scrolled: Animated.Value;
};

/** The page header. It turns white as the product's picture leaves the screen. */
export function DetailBar({ data, scrolled }: Props) {
  const { height } = useHeaderSize();
  // On a screen 390 wide with a header of 90 this gives 300: scrolled that far, the picture's
  // lower edge meets the header's.
  const bottom = useWindowDimensions().width - height; // the picture is as high as it is wide
  const renderButtons = (tintColor: string) => (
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
  // The fade takes the last 60 before that point, from 240 to 300 in this example. The bar
  // supplies the buttons' tint.
  return <PictureBar scrolled={scrolled} fade={[bottom - 60, bottom]} renderRight={renderButtons} />;
}

/**
 * Nothing is put between the id and the text of getWebCountryLang, which therefore has to bring
 * its own separator.
 */
const share = ({ id, productName }: GoodsInfo) =>
  openShare(productName, `${ApiEnvironment.getAdminHost()}/app/goods?id=${id}${getWebCountryLang()}`);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', paddingRight: 4 },
  button: { padding: 10 },
});
