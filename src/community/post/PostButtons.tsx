import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';

/** Leads back from a post, over its pictures or video. */
export const PostBack = () => (
  <UIButtonWithImage
    source={require('@/res/community/circle_gray_back.png')}
    label={I18n.t('spoken.back')}
    btnStyle={styles.button}
    onPress={NavigationService.goBack}
  />
);

type Props = {
  /** On a white bar, and not over a picture. */
  plain?: boolean;
  onPress: () => void;
};

/** Opens the menu of a post. */
export const PostMore = ({ plain, onPress }: Props) => (
  <UIButtonWithImage
    source={plain ? require('@/res/my/team/more.png') : require('@/res/community/circle_gray_more.png')}
    label={I18n.t('spoken.more')}
    btnStyle={styles.button}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  button: { padding: 10 },
});
