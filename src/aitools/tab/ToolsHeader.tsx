import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';

/** The name of the AI tools as a picture. Only a page that a link has opened leads back. */
export function ToolsHeader({ isMainPage }: { isMainPage: boolean }) {
  const name = (
    <View style={styles.name}>
      <Image source={require('@/res/aiTools/header.gif')} style={styles.sign} />
      <Image source={require('@/res/aiTools/title.png')} accessible accessibilityLabel={I18n.t('tab.aitools')} />
    </View>
  );
  return (
    <NavBar white title="" hideBack={isMainPage} renderLeft={isMainPage && name} renderRight={!isMainPage && name} />
  );
}

const styles = StyleSheet.create({
  name: { ...Styles.row, gap: 8, paddingHorizontal: 16 },
  sign: { width: 32, height: 32, opacity: 0.9 },
});
