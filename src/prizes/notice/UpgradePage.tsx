import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import { asText } from '@/app/navigation/params';
import type { PageProps } from '@/app/navigation/Routes';
import { Footer } from '@/ui/lists/Footer';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';

/** Says which version an activity needs. */
export function UpgradePage({ route }: PageProps<'UpgradePage'>) {
  const name = asText(route.params?.version) ?? '';
  return (
    <View style={Styles.container}>
      <NavBar title="" hideBottomLine />
      <Footer noType="nothing_yet" desc={I18n.t('active.updateInfo', { name })} />
    </View>
  );
}
