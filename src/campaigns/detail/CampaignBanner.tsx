/*
 * Shows pictures in a square carousel, with dots over it as soon as there are two.
 */
import { StyleSheet } from 'react-native';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { Picture } from '@/ui/display/Picture';

/** A campaign's pictures. */
export const CampaignBanner = ({ pictures }: { pictures: string[] }) => (
  <Carousel
    items={pictures}
    style={styles.banner}
    renderItem={(url) => <Picture url={url} style={styles.picture} />}
    renderOver={(page) =>
      pictures.length > 1 && <PageDots large count={pictures.length} page={page} style={styles.dots} />
    }
  />
);

/**
 * The square comes from aspectRatio, so the height is settled before a picture has loaded.
 */
const styles = StyleSheet.create({
  banner: { aspectRatio: 1 },
  picture: { flex: 1 },
  dots: { right: 16, bottom: 8 },
});
