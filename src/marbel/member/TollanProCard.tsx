/*
 * Shows a switch, a link to the commission rules and, once the share is above 0, rows for the rate
 * and the team. It keeps no state: the switch's position follows from `share`, and presses are
 * passed to the parent. The switch therefore settles in its new position only when the parent
 * hands down a new share.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { shortNumber } from '@/app/tools/counts';
import { ifKnown } from '@/app/tools/texts';
import { MemberCard } from '@/team/member/MemberCard';
import type { LowerUserInfo } from '@/team/records';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { MenuRow } from '@/ui/display/MenuRow';
import { Switch } from '@/ui/forms/Switch';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { commissionRules } from '../shares/commissionRules';

type Props = {
  /**
   * Passed on whole as `tollanData` when the team page opens, which reads the id, name and member
   * count from it.
   */
  member: LowerUserInfo;
  /** In percent. Above 0 the member is a Tollan Pro. */
  share: number;
  /**
   * Gets no new value. The parent works out the direction from the share it holds, and may ask or
   * decline before anything changes.
   */
  onSwitch: () => void;
  onChangeShare: () => void;
};

/** Whether a member is a Tollan Pro, and what that means. */
export const TollanProCard = ({ member, share, onSwitch, onChangeShare }: Props) => (
  <MemberCard title={I18n.t('marbel.isTollan')}>
    <View style={styles.line}>
      <Text style={styles.explanation}>{I18n.t('marbel.setTollanTip')}</Text>
      <Switch label={I18n.t('marbel.isTollan')} value={share > 0} onValueChange={onSwitch} />
    </View>
    <UIButton
      accessibilityRole="link"
      style={styles.link}
      onPress={() => NavigationService.navigate('RulePage', commissionRules())}
    >
      <Text style={styles.linkText}>{I18n.t('marbel.seeCommissionRule')}</Text>
    </UIButton>
    {share > 0 && (
      <View style={styles.box}>
        <MenuRow title={I18n.t('marbel.commissionRate')} value={`${share}%`} onPress={onChangeShare} />
        <MenuRow
          title={I18n.t('marbel.teamNum')}
          value={ifKnown(member.lowerCount, shortNumber)}
          onPress={() => NavigationService.navigate('TollanProTeamPage', { tollanData: member })}
        />
      </View>
    )}
  </MemberCard>
);

/**
 * The link's vertical margin of -14 cancels its padding of 14: it can be pressed over 28 more in
 * height without taking more room.
 */
const styles = StyleSheet.create({
  line: { ...Styles.row, gap: 16 },
  explanation: { ...Styles.size_12, flex: 1, lineHeight: 18, color: Colors.gray_808080 },
  link: { alignSelf: 'flex-start', marginVertical: -14, paddingVertical: 14 },
  linkText: { ...Styles.size_12, textDecorationLine: 'underline', color: Colors.red_FA0C43 },
  box: { borderRadius: 8, backgroundColor: Colors.gray_F7F7F7 },
});
