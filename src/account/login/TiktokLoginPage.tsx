import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { Colors } from '@/ui/Colors';
import { LoginHeading } from './LoginHeading';

/** Where a creator signs in. */
export class TiktokLoginPage extends Component<PageProps<'login'>> {
  render() {
    return (
      <View style={styles.page}>
        <LoginHeading title={I18n.t('login.login')} text={I18n.t('login.welcome')} onClose={NavigationService.goBack} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
});
