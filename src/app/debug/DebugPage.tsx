/*
 * Gathers the switches and samples for trying out the application on a device. The upper buttons
 * change the server environment, the next ones open test pages or start single checks, and below
 * them stand sample views that work by themselves. The page keeps no state of its own: it reads
 * the environment and the language when it renders. Changing the environment ends with a return to
 * the home page, changing the language with a restart.
 */
import { Component } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ApiConfig, type EnvType } from '@/app/environment/ApiConfig';
import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { UserModel } from '@/app/session/UserModel';
import { openLineService } from '@/app/share/contact';
import { restart } from '@/platform/hotUpdate';
import { Colors } from '@/ui/Colors';
import { loadLater } from '@/ui/loadLater';
import { NavBar } from '@/ui/NavBar';
import { Toast } from '@/ui/overlays/Toast';
import { Text } from '@/ui/Text';
import { DebugButton } from './DebugButton';
import { SheetSamples } from './SheetSamples';
import { SwiperLoop } from './SwiperLoop';
import { testTikTok } from './testTikTok';
import { ViewSamples } from './ViewSamples';

/**
 * The gesture views are imported dynamically, which keeps them out of this module's static
 * imports. The function picks the one component out of the loaded module.
 */
const TestDragView = loadLater(async () => (await import('@/ui/gestureViews')).TestDragView);

/** Tools for developers and testers, who all read Chinese. */
export class DebugPage extends Component<PageProps<'DebugPage'>> {
  /**
   * The environment buttons are made from the entries of `ApiConfig`, so a new environment gets
   * its button without a change here. `Object.entries` gives its keys as plain strings, hence the
   * cast to `EnvType`.
   */
  render() {
    return (
      <View style={styles.page}>
        <NavBar title="调试页" />
        <ScrollView>
          <View style={styles.texts}>
            <Text>app 接口环境分为：线上环境、测试环境</Text>
            <Text>当前环境是：{ApiConfig[ApiEnvironment.envType].name}</Text>
            <Text>点击下面的按钮切换环境:</Text>
          </View>
          <View style={styles.buttons}>
            {Object.entries(ApiConfig).map(([envType, { name }]) => (
              <DebugButton key={envType} text={name} onPress={() => this._switch(envType as EnvType)} />
            ))}
          </View>
          <View style={styles.buttons}>
            <DebugButton text="账号密码登录" onPress={() => NavigationService.navigate('TesterLoginPage')} />
            <DebugButton text="TikTokHelper" onPress={testTikTok} />
            <DebugButton text={`当前语言 ${I18n.locale}`} onPress={this._setLanguage} />
            <DebugButton text="Line App" onPress={openLineService} />
            <DebugButton text="webview通信" onPress={() => NavigationService.navigate('TestWebViewPage')} />
          </View>
          <TestDragView />
          <SwiperLoop data={['a', 'b', 'c', 'd', 'e']} onPageChange={(position) => Toast.info(`index:${position}`)} />
          <View style={[styles.buttons, styles.samples]}>
            <SheetSamples />
          </View>
          <ViewSamples />
        </ScrollView>
      </View>
    );
  }

  /** The user of one environment is unknown in the other. */
  async _switch(envType: EnvType) {
    // If this rejects, the lines below don't run, and the user is kept along with the old page.
    await ApiEnvironment.saveEnvType(envType);
    await UserModel.clearUserInfoAndToken();
    NavigationService.backHome();
  }

  _setLanguage = async () => {
    // Toggles between two languages only: from th it goes to zh, then to id, and th doesn't come
    // back.
    await I18n.changeLocale(I18n.locale === 'zh' ? 'id' : 'zh');
    // Waits for the change to be stored, since the language is read from storage again after a
    // restart.
    await restart();
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  texts: { gap: 8, padding: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, margin: 16, marginTop: 0 },
  samples: { marginTop: 16 },
});
