/*
 * Shows the pictures of a post in a carousel, with a line over them that marks the current one.
 * The height comes from the window and a picture ratio: the one the post tells, or else the one
 * measured when the first picture has loaded. A press hands all the addresses and the pressed
 * index to PicturesPage.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { asList } from '@/app/tools/untrusted';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Carousel } from '@/ui/display/Carousel';
import { Picture } from '@/ui/display/Picture';
import { coverRatio, ratioOf } from '../aspectRatios';
import type { SocialNews } from '../records';
import { galleryHeight } from './galleryHeight';
import { PageLine } from './PageLine';

/** The pictures of a post, side by side. A press shows them on the whole screen. */
export function PictureGallery({ post }: { post: SocialNews }) {
  const urls = asList(post.resourceUrlList);
  // Stays undefined until the first picture has loaded, and for good where the post tells its
  // ratio.
  const [measured, setMeasured] = useState<number>();
  // Where this is known, no onLoad is attached, so loading a picture doesn't change the height.
  const told = coverRatio(post);
  const height = galleryHeight(useWindowDimensions(), told ?? measured);

  const renderPicture = (url: string, index: number) => (
    <UIButton
      accessibilityLabel={`${I18n.t('spoken.picture')} ${index + 1}`}
      style={styles.page}
      onPress={() => NavigationService.navigate('PicturesPage', { imageUrls: urls, index })}
    >
      <Picture
        url={url}
        askWidth={500}
        contentFit="contain"
        style={styles.picture}
        onLoad={index === 0 && !told ? ({ source }) => setMeasured(ratioOf(source.width, source.height)) : undefined}
      />
    </UIButton>
  );
  return (
    <View style={[styles.gallery, { height }]}>
      {urls.length > 0 && (
        <Carousel
          items={urls}
          renderItem={renderPicture}
          renderOver={(page) => <PageLine count={urls.length} page={page} />}
          style={styles.page}
        />
      )}
    </View>
  );
}

/**
 * The pictures are fitted whole, so the gallery's black shows through their clear background
 * wherever they leave room.
 */
const styles = StyleSheet.create({
  gallery: { backgroundColor: Colors.black_000 },
  page: { flex: 1 },
  picture: { flex: 1, backgroundColor: Colors.clear },
});
