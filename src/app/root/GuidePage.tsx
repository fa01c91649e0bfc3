/*
 * Shows a fixed table of slides in a carousel of full screen height, with page dots over it. Each
 * slide is drawn from its row, and the last one also gets a button. Pressing that leads to the
 * home page and stores a mark that the guide has been seen.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { SCREEN_HEIGHT, safeBottom } from '@/app/ScreenMetrics';
import { StorageUtils } from '@/app/StorageUtils';
import { BButton } from '@/ui/buttons/BButton';
import { Colors } from '@/ui/Colors';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { Text } from '@/ui/Text';

/**
 * The rows hold text keys, which are translated when a slide is drawn. Their number also sets the
 * count of dots and the slide that has the button. The constant types let the compiler check each
 * key as it is written.
 */
const slides = [
  {
    image: require('@/res/home/guide_1.png'),
    title: 'home.guide.selectProduct',
    text: 'home.guide.qualityProduct',
  },
  {
    image: require('@/res/home/guide_2.png'),
    title: 'home.guide.createContent',
    text: 'home.guide.smartSystem',
  },
  {
    image: require('@/res/home/guide_3.png'),
    title: 'home.guide.cashback',
    text: 'home.guide.higherIncome',
  },
  {
    image: require('@/res/home/guide_4.png'),
    title: 'home.guide.freeTraining',
    text: 'home.guide.freeEducation',
  },
] as const;

type Slide = (typeof slides)[number];

/** What a new user sees first: four slides on what the application offers. */
export function GuidePage() {
  return (
    <View style={styles.page}>
      <Carousel
        items={slides}
        height={SCREEN_HEIGHT}
        renderItem={renderSlide}
        renderOver={(page) => (
          <PageDots count={slides.length} page={page} color={Colors.red_FA0C43} style={styles.dots} />
        )}
      />
    </View>
  );
}

/**
 * The space below is there on every slide, so image and texts don't move up or down for the
 * button, which comes at index 3 of four.
 */
const renderSlide = ({ image, title, text }: Slide, index: number) => (
  <View style={styles.slide}>
    <View style={styles.above} />
    <Image source={image} />
    <Text style={styles.title}>{I18n.t(title)}</Text>
    <Text style={styles.text}>{I18n.t(text)}</Text>
    <View style={styles.below}>
      {index === slides.length - 1 && (
        <BButton title={I18n.t('home.guide.startNow')} style={styles.button} onPress={start} />
      )}
    </View>
  </View>
);

/**
 * Goes home first and doesn't wait for the mark to be stored.
 */
function start() {
  NavigationService.backHome();
  StorageUtils.keepText('guide', '1'); // the next start begins with the home page
}

/**
 * What the image and texts leave free is shared 2 to 3: of 500 points, 200 are above and 300
 * below.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  slide: { flex: 1, alignItems: 'center' },
  above: { flex: 2 },
  title: { marginTop: 7, paddingHorizontal: 24, fontSize: 20, fontWeight: '500', textAlign: 'center' },
  text: { marginTop: 14, paddingHorizontal: 49, lineHeight: 20, textAlign: 'center', color: Colors.gray_808080 },
  below: { flex: 3, justifyContent: 'center' },
  button: { minWidth: 110, paddingHorizontal: 20 },
  dots: { bottom: safeBottom + 20 },
});
