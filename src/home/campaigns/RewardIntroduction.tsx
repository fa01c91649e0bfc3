/*
 * Draws a picture card with a title, a text and a "learn more" line, all inside one button. That
 * line has no press handler of its own, so a tap anywhere on the card calls onPress. When to show
 * the card and where it leads is up to HomeCampaigns.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { PictureCard } from '@/ui/display/PictureCard';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Tells newcomers about campaigns. */
export const RewardIntroduction = ({ onPress }: { onPress: () => void }) => (
  <UIButton style={styles.button} onPress={onPress}>
    <PictureCard picture={require('@/res/home/homePage/task_bg.png')} aspectRatio={351 / 84} style={styles.picture}>
      <Text style={styles.title}>{I18n.t('home.taskView.joinVantaro')}</Text>
      <Text style={styles.text}>{I18n.t('home.taskView.increaseOrder')}</Text>
      <View style={styles.more}>
        <Text style={styles.moreText}>{I18n.t('home.taskView.learnMore')}</Text>
        <Image source={require('@/res/good/info_level.png')} />
      </View>
    </PictureCard>
  </UIButton>
);

/**
 * The side margin of 16 equals that of the heading in HomeCampaigns, so both begin at the same
 * edge.
 */
const styles = StyleSheet.create({
  button: { marginTop: 8, marginHorizontal: 16 },
  picture: { gap: 2, paddingVertical: 8, paddingHorizontal: 12, borderRadius: 10, backgroundColor: '#FFF4F6' },
  title: { ...Styles.size_14, fontWeight: '600' },
  text: { ...Styles.size_10, color: Colors.gray_666 },
  more: { ...Styles.row, gap: 2, marginTop: 2 },
  moreText: { ...Styles.size_12, color: Colors.red_FA0C43 },
});
