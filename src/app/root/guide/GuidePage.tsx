/*
 * Shows the slides in a carousel with dots above them, and hangs the start button into the last
 * slide as its child. Pressing it opens the home page and stores the mark that `findFirstPage`
 * looks for at the next start.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { StorageUtils } from '@/app/StorageUtils';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { Carousel } from '@/ui/display/Carousel';
import { PageDots } from '@/ui/display/PageDots';
import { useFootSpace } from '@/ui/insets';
import { Slide } from './Slide';
import { slides } from './slides';

/** The slides that a new user sees first. The last one leads into the application. */
export function GuidePage() {
  // The dots stand 20 above the foot space: a space of 34 puts them at 54.
  const bottom = useFootSpace() + 20;
  return (
    <Carousel
      items={slides}
      style={styles.page}
      renderItem={(slide, index) => (
        <Slide {...slide}>
          {index === slides.length - 1 && (
            <MainButton title={I18n.t('home.guide.startNow')} style={styles.button} onPress={start} />
          )}
        </Slide>
      )}
      renderOver={(page) => <PageDots count={slides.length} page={page} color={Colors.red_FA0C43} style={{ bottom }} />}
    />
  );
}

/**
 * Whoever closes the application before pressing the button sees the guide again, because nothing
 * else here stores the mark. `findFirstPage` only compares with null, so the value '1' itself has
 * no meaning.
 */
function start() {
  NavigationService.backHome();
  StorageUtils.keepText('guide', '1'); // the next start begins with the home page
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  button: { minWidth: 110, paddingHorizontal: 20 },
});
