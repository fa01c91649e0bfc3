import { StyleSheet, View } from 'react-native';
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

type Props = { data?: GoodsInfo; overPicture: boolean };

/** The page header. As long as the product's picture is below it, it lets that through. */
export function DetailBar({ data, overPicture }: Props) {
  const { height } = useHeaderSize();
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
      {overPicture && <View style={[styles.shade, { height: height + 60 }]} />}
      <NavBar title="" white={overPicture} renderRight={buttons} style={[styles.bar, overPicture && styles.clear]} />
    </>
  );
}

const share = ({ id, productName }: GoodsInfo) =>
  openShare(productName, `${ApiEnvironment.getAdminHost()}/app/goods?id=${id}${getWebCountryLang()}`);

const styles = StyleSheet.create({
  bar: { position: 'absolute', zIndex: 0, top: 0, left: 0, right: 0 },
  clear: { backgroundColor: Colors.clear },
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
