import { Image, StyleSheet, View } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { countrySetting } from '@/app/country/CountrySetting';
import { Styles } from '@/ui/Styles';
import { places, useSearchBarPlace } from './places';

/**
 * The start's first picture of the home page, on which everything has its place already. `HomePage` follows a moment
 * later. Whatever stands here delays every start.
 */
export function HomeOutline() {
  return (
    <View style={Styles.container}>
      <View style={places.sky} />
      <View style={useSearchBarPlace()}>
        <Image source={require('@/res/home/homePage/wordmark.png')} />
        <View style={places.searchField} />
      </View>
      <View style={places.header}>
        {!AppModel.reviewing && <View style={[places.banner, styles.empty]} />}
        {countrySetting('hasFollows') && <View style={[places.follow, styles.empty]} />}
        <View style={places.entries}>
          {(countrySetting('hasRankings') ? [1, 2, 3, 4] : [1, 2]).map((entry) => (
            <View key={entry} style={[places.entry, styles.empty]} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { backgroundColor: 'rgba(255, 255, 255, 0.6)' },
});
