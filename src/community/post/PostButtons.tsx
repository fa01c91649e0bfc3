import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UserModel } from '@/app/session/UserModel';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { showActions } from '@/ui/overlays/ActionSheet';
import { getNavAction } from './getNavAction';
import type { OpenPost } from './OpenPost';

/** Leads back from a post, over its pictures or video. */
export const PostBack = () => (
  <UIButtonWithImage
    source={require('@/res/community/circle_gray_back.png')}
    label={I18n.t('spoken.back')}
    btnStyle={styles.button}
    onPress={NavigationService.goBack}
  />
);

type Props = OpenPost & {
  /** On a white bar, and not over a picture. */
  plain?: boolean;
};

/** Opens the menu of a post, of which guests have none. */
export const PostMore = ({ plain, ...open }: Props) =>
  UserModel.isLogin && (
    <UIButtonWithImage
      source={plain ? require('@/res/my/team/more.png') : require('@/res/community/circle_gray_more.png')}
      label={I18n.t('spoken.more')}
      btnStyle={styles.button}
      onPress={() => showActions(getNavAction(open))}
    />
  );

const styles = StyleSheet.create({
  button: { padding: 10 },
});
