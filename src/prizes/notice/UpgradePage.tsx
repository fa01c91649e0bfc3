/*
 * Fills an otherwise empty page with a text that names the version passed in the route.
 */
import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asText } from '@/app/tools/untrusted';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';

/** Says which version a prize needs. */
export function UpgradePage({ route }: PageProps<'UpgradePage'>) {
  // The params may be missing or hold no text, so there is a fallback and the page renders either
  // way.
  const name = asText(route.params?.version) ?? '';
  return (
    <View style={Styles.container}>
      <NavBar title="" hideBottomLine />
      <EmptyState kind="nothing_yet" desc={I18n.t('active.updateInfo', { name })} />
    </View>
  );
}
