import { StyleSheet } from 'react-native';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import type { RulePageParams } from './RulePage';

/** The question mark at the right of a page's `NavBar`. It explains what the page shows. */
export const RuleButton = ({ rules, tintColor }: { rules: RulePageParams; tintColor?: string }) => (
  <UIButtonWithImage
    source={require('@/res/nav/question.png')}
    label={rules.title}
    tintColor={tintColor}
    btnStyle={styles.button}
    onPress={() => NavigationService.navigate('RulePage', rules)}
  />
);

const styles = StyleSheet.create({
  button: { padding: 11 },
});
