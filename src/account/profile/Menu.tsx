import { observer } from 'mobx-react';
import { useContext } from 'react';
import { Image, StyleSheet } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { LoginHelper } from '@/app/session/LoginHelper';
import { goToTollanPage } from '@/app/session/role';
import type { TextKey } from '@/i18n/Translations';
import { UIButton } from '@/ui/buttons/UIButton';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Card } from './cards/Card';
import { openOwnPage } from './openOwnPage';

type Row = {
  title: TextKey;
  icon: number;
  open: () => void;
  /** What speaks of earnings or teams isn't for a store's reviewers. */
  hiddenInReview?: boolean;
};

const rows: Row[] = [
  {
    title: 'my.affilateOrder',
    icon: require('@/res/my/menu_orders.png'),
    open: () => openOwnPage('TakeOrderList'),
    hiddenInReview: true,
  },
  { title: 'my.collectPage', icon: require('@/res/my/menu_favorites.png'), open: () => openOwnPage('MyFavorite') },
  { title: 'my.samplePage', icon: require('@/res/my/menu_samples.png'), open: () => openOwnPage('ApplyList') },
  {
    title: 'my.myTeamPage',
    icon: require('@/res/my/menu_team.png'),
    open: () => LoginHelper.checkLogin() && goToTollanPage(),
    hiddenInReview: true,
  },
  { title: 'my.campaignPage', icon: require('@/res/my/menu_campaigns.png'), open: () => openOwnPage('MyTaskListPage') },
];

/** The ways to what the user has done. */
export const Menu = observer(function Menu() {
  const { text, faintText } = useContext(Look);
  return (
    <Card>
      {rows.map(({ title, icon, open, hiddenInReview }) =>
        hiddenInReview && AppModel.reviewing ? null : (
          <UIButton key={title} style={styles.row} onPress={open}>
            <Image source={icon} tintColor={text} />
            <Text style={[styles.title, { color: text }]}>{I18n.t(title)}</Text>
            <Image source={require('@/res/my/my_route_button.png')} tintColor={faintText} />
          </UIButton>
        ),
      )}
    </Card>
  );
});

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 10, height: 50, paddingHorizontal: 16 },
  title: { flex: 1 },
});
