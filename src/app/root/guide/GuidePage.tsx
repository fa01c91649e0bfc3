import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { SCREEN_HEIGHT, safeBottom } from '@/app/ScreenMetrics';
import { StorageUtils } from '@/app/StorageUtils';
import { BButton } from '@/ui/buttons/BButton';
import { Colors } from '@/ui/Colors';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { Slide } from './Slide';
import { slides } from './slides';

/** The slides that a new user sees first. The last one leads into the application. */
export function GuidePage() {
  return (
    <Carousel
      items={slides}
      height={SCREEN_HEIGHT}
      renderItem={(slide, index) => (
        <Slide {...slide}>
          {index === slides.length - 1 && (
            <BButton title={I18n.t('home.guide.startNow')} style={styles.button} onPress={start} />
          )}
        </Slide>
      )}
      renderOver={(page) => (
        <PageDots count={slides.length} page={page} color={Colors.red_FA0C43} style={styles.dots} />
      )}
    />
  );
}

function start() {
  NavigationService.backHome();
  StorageUtils.keepText('guide', '1'); // the next start begins with the home page
}

const styles = StyleSheet.create({
  button: { minWidth: 110, paddingHorizontal: 20 },
  dots: { bottom: safeBottom + 20 },
});
