import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { TeamRole } from '@/app/session/role';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { teamRules } from './teamRules';

/** The question mark at the right of a team page's `NavBar`. It opens the rules for whoever leads such a team. */
export const TeamRuleButton = ({ role }: { role: TeamRole }) => (
  <UIButtonWithImage
    source={require('@/res/nav/question.png')}
    label={I18n.t('team.tollanTeamRule')}
    btnStyle={styles.button}
    onPress={() => NavigationService.navigate('LinkedRulesPage', teamRules(role))}
  />
);

const styles = StyleSheet.create({
  button: { padding: 11 },
});
