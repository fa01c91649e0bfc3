import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { SCREEN_WIDTH } from '@/app/ScreenMetrics';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Carousel } from '@/ui/display/Carousel';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** The first nine pictures of a product. A tap shows them full-screen. */
export function ProductBanner({ imgList }: { imgList: string[] }) {
  const pictures = imgList.slice(0, 9);
  const open = (index: number) =>
    NavigationService.navigate('PreViewImagesPage', { imageUrls: pictures.map((url) => ({ url })), index });
  return (
    <Carousel
      key={pictures.length}
      items={pictures}
      height={SCREEN_WIDTH}
      renderItem={(url, index) => (
        <UIButton
          accessibilityLabel={`${I18n.t('spoken.picture')} ${index + 1}`}
          style={styles.page}
          onPress={() => open(index)}
        >
          <Picture url={url} style={styles.page} />
        </UIButton>
      )}
      renderOver={(page) =>
        pictures.length > 0 && (
          <Text style={styles.count}>
            {page + 1}/{pictures.length}
          </Text>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.gray_F9F9F9 },
  count: {
    ...Styles.size_12,
    position: 'absolute',
    right: 12,
    bottom: 12,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
    overflow: 'hidden',
    color: Colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
