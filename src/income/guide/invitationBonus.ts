import type { ImageProps } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import { isTopRole } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import type { TextKey } from '@/i18n/Translations';

type Bonus = {
  picture: ImageProps['source'];
  text: TextKey;
  /** Says who the members are that the text speaks of. */
  note?: TextKey;
  /** Opens the rules, where there are any. */
  onRules?: () => void;
};

/** What the members bring whom the user invites. It depends on the user's role. */
export function invitationBonus(): Bonus {
  const { bossStatus, currentPct = 0 } = UserModel.userInfo;
  const ofMarbel = require('@/res/my/black/marbel_percent.png');
  const ofOthers = require('@/res/my/black/intro_ten_percent.png');
  const showRules = (isBoss?: true) => NavigationService.navigate('MarbelIntroductionPage', isBoss && { isBoss });
  if (bossStatus) return { picture: ofMarbel, text: 'marbel.marbelIncomeTip', onRules: () => showRules(true) };
  if (currentPct > 0) return { picture: ofMarbel, text: 'marbel.teamHead', onRules: () => showRules() };
  if (isTopRole()) return { picture: ofOthers, text: 'income.partnerCashback', note: 'income.partnerMean' };
  return { picture: ofOthers, text: 'income.tollanCashback', note: 'income.tollanMean' };
}
