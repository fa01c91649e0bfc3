/*
 * Lists the profile's ways to orders, favourites, samples, team and campaigns as rows on one card.
 * A fixed table says what each row shows and opens, and the component turns it into buttons,
 * leaving some out while the app is under review.
 */
import { observer } from 'mobx-react';
import { AppModel } from '@/app/AppModel';
import { I18n } from '@/app/I18n';
import { LoginHelper } from '@/app/session/LoginHelper';
import { openTeamHome } from '@/app/session/role';
import type { TextKey } from '@/i18n/Translations';
import { MenuRow } from '@/ui/display/MenuRow';
import { Card } from './cards/Card';
import { openOwnPage } from './openOwnPage';

/**
 * title is a translation key and also serves as the React key, so two rows must not share one.
 */
type Row = {
  title: TextKey;
  icon: number;
  open: () => void;
  /** What speaks of earnings or teams isn't for a store's reviewers. */
  hiddenInReview?: boolean;
};

/**
 * Built once when the module loads. The texts are therefore translated in render, not here, where
 * a later change of language would be missed.
 */
const rows: Row[] = [
  {
    title: 'my.affilateOrder',
    icon: require('@/res/my/menu_orders.png'),
    open: () => openOwnPage('AffiliateOrdersPage'),
    hiddenInReview: true,
  },
  { title: 'my.collectPage', icon: require('@/res/my/menu_favorites.png'), open: () => openOwnPage('MyFavorite') },
  { title: 'my.samplePage', icon: require('@/res/my/menu_samples.png'), open: () => openOwnPage('SampleRequestsPage') },
  {
    title: 'my.myTeamPage',
    icon: require('@/res/my/menu_team.png'),
    // The team home isn't opened through openOwnPage, so the login is checked here first; a falsy
    // answer stops the press.
    open: () => LoginHelper.checkLogin() && openTeamHome(),
    hiddenInReview: true,
  },
  {
    title: 'my.campaignPage',
    icon: require('@/res/my/menu_campaigns.png'),
    open: () => openOwnPage('MyCampaignsPage'),
  },
];

/** The ways to what the user has done. */
export const Menu = observer(function Menu() {
  // Of the five rows, three remain during a review. The order of the table is the order on screen.
  return (
    <Card>
      {rows.map(({ title, icon, open, hiddenInReview }) =>
        hiddenInReview && AppModel.reviewing ? null : (
          <MenuRow key={title} icon={icon} title={I18n.t(title)} onPress={open} />
        ),
      )}
    </Card>
  );
});
