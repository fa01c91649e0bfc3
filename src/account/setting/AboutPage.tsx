/*
 * Lays out the logo, the version and a single menu row that opens the privacy policy. The page
 * keeps no state and fetches nothing itself: `VersionText` reads the version from `AppModel`, and
 * a press on the row hands over to `openAgreement`.
 */
import { Component } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { openAgreement } from '@/app/web/openAgreement';
import { Colors } from '@/ui/Colors';
import { MenuRow } from '@/ui/display/MenuRow';
import { NavBar } from '@/ui/NavBar';
import { VersionText } from './VersionText';

/** Which application this is, and what it does with the user's data. */
export class AboutPage extends Component<PageProps<'AboutPage'>> {
  render() {
    return (
      <View style={styles.page}>
        <NavBar title={I18n.t('my.appInfo')} />
        <View style={styles.application}>
          <Image source={require('@/res/my/logo.png')} />
          <VersionText style={styles.version} />
        </View>
        <MenuRow title={I18n.t('my.privacyPolicy')} onPress={() => openAgreement('agreement')} />
      </View>
    );
  }
}

/**
 * `version` is passed down to `VersionText`, which puts it on its text; the other two styles are
 * used here.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  application: { alignItems: 'center', paddingVertical: 30, borderBottomWidth: 1, borderColor: Colors.gray_F2F2F2 },
  version: { marginTop: 8, color: Colors.gray_666 },
});
