/*
 * Draws the list's opening picture with a title and a line of text over it. Where the country's
 * setting has a community, a link follows that calls onLearnMore; elsewhere the text stands alone.
 */
import { Image, StyleSheet } from 'react-native';
import { countrySetting } from '@/app/country/CountrySetting';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { gradient } from '@/ui/gradient';
import { PictureHead } from '@/ui/PictureHead';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Invites to join. The community is where campaigns are explained. */
export const ListHeader = ({ onLearnMore }: { onLearnMore: () => void }) => (
  <PictureHead picture={require('@/res/home/Mission/header_img.png')} aspectRatio={375 / 236} style={styles.header}>
    <Text style={styles.title}>{I18n.t('mission.yukFollowVantaro')}</Text>
    <Text style={styles.text}>{I18n.t('mission.moreCuanMakeEasier')}</Text>
    {countrySetting('hasCommunity') && (
      <UIButton style={styles.more} onPress={onLearnMore}>
        <Text style={styles.moreText}>{I18n.t('mission.learnMore')}</Text>
        <Image source={require('@/res/my/my_route_button.png')} tintColor={Colors.white} />
      </UIButton>
    )}
  </PictureHead>
);

/**
 * The right padding of 42% keeps the text off that part of the picture. The gradient runs from
 * solid red to full transparency, so the text has a dark ground without a hard edge. The link is
 * 44 points high to be easy to hit, but its margins of -8 let it take only 28 in the column.
 */
const styles = StyleSheet.create({
  header: {
    justifyContent: 'flex-end',
    gap: 6,
    minHeight: 220,
    paddingBottom: 48,
    paddingLeft: 16,
    paddingRight: '42%',
    ...gradient('linear-gradient(#B8002F, #7E0A2A 45%, rgba(58, 23, 32, 0.9) 80%, rgba(37, 37, 37, 0))'),
  },
  title: { ...Styles.size_20, fontWeight: '700', color: Colors.white },
  text: { ...Styles.size_12, color: Colors.white },
  more: { ...Styles.row, alignSelf: 'flex-start', gap: 4, minHeight: 44, marginVertical: -8 },
  moreText: { ...Styles.size_12, fontWeight: '500', color: Colors.white },
});
