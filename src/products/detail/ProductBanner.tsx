/*
 * Shows a product's pictures as a square carousel in which each page is a button that opens the
 * same pictures full-screen. When the product brings no pictures, the cover becomes the single
 * page and the counter is left out. The cover also lies beneath the first page, so there is
 * something to see before the large picture is drawn over it.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Carousel } from '@/ui/display/Carousel';
import { Picture } from '@/ui/display/Picture';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  /** The picture of its card. The phone has it already, so it shows until the first large one has come. */
  cover: string;
  imgList: string[];
};

/** The first nine pictures of a product. A tap shows them full-screen. */
export function ProductBanner({ cover, imgList }: Props) {
  // Of 12 pictures the first 9 stay and the counter ends at 9/9. An empty list becomes one page
  // with the cover, so the carousel has something to show.
  const pictures = imgList.length ? imgList.slice(0, 9) : [cover];
  // The viewer gets the shortened list too, so the index of the tapped page means the same picture
  // there.
  const open = (index: number) =>
    NavigationService.navigate('PreViewImagesPage', { imageUrls: pictures.map((url) => ({ url })), index });
  return (
    <Carousel
      items={pictures}
      style={styles.banner}
      renderItem={(url, index) => (
        <UIButton
          accessibilityLabel={`${I18n.t('spoken.picture')} ${index + 1}`}
          style={styles.page}
          onPress={() => open(index)}
        >
          {index === 0 && <Picture url={cover} askWidth={500} style={StyleSheet.absoluteFill} />}
          <Picture url={url} style={styles.picture} />
        </UIButton>
      )}
      renderOver={(page) =>
        imgList.length > 0 && (
          <Text style={styles.count}>
            {page + 1}/{pictures.length}
          </Text>
        )
      }
    />
  );
}

/**
 * The clear background of picture lets the cover beneath it show through. An opaque one would hide
 * it.
 */
const styles = StyleSheet.create({
  banner: { aspectRatio: 1 },
  page: { flex: 1, backgroundColor: Colors.gray_F9F9F9 },
  picture: { flex: 1, backgroundColor: Colors.clear },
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
