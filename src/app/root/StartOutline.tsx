import { View } from 'react-native';
import { mainPages } from '@/app/navigation/mainPages';
import { HomeOutline } from '@/home/HomeOutline';
import { Styles } from '@/ui/Styles';
import { Slide } from './guide/Slide';
import { slides } from './guide/slides';
import type { FirstPage } from './startApp';
import { TabBar } from './tabs/TabBar';

/**
 * The first picture of the application, made of little. The page that it stands for follows a moment later, and until
 * then there is nothing to press or to read aloud.
 */
export function StartOutline({ firstPage }: { firstPage: FirstPage }) {
  return (
    <View style={[Styles.container, { pointerEvents: 'none' }]} aria-hidden>
      {firstPage === 'GuidePage' ? (
        <Slide {...slides[0]} />
      ) : (
        <>
          <HomeOutline />
          <TabBar names={mainPages()} current="home" />
        </>
      )}
    </View>
  );
}
