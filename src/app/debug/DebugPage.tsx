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
import { UIButtonWithSingleText } from '@/ui/buttons/UIButtonWithSingleText';
import { Colors } from '@/ui/Colors';
import { loadLater } from '@/ui/loadLater';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { SwiperLoop } from './SwiperLoop';
import { testTikTok } from './testTikTok';

const TestDragView = loadLater(async () => (await import('@/ui/gestureViews')).TestDragView);

/** Tools for developers and testers, who all read Chinese. */
export class DebugPage extends Component<PageProps<'DebugPage'>> {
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
            {Object.entries(ApiConfig).map(([envType, { name }]) =>
              this._renderButton(name, () => this._switch(envType as EnvType)),
            )}
          </View>
          <View style={styles.buttons}>
            {this._renderButton('账号密码登录', () => NavigationService.navigate('LoginTest'))}
            {this._renderButton('TikTokHelper', testTikTok)}
            {this._renderButton(`当前语言 ${I18n.locale}`, this._setLanguage)}
            {this._renderButton('Line App', openLineService)}
            {this._renderButton('webview通信', () => NavigationService.navigate('TestPage'))}
          </View>
          <TestDragView />
          <SwiperLoop data={['a', 'b', 'c', 'd', 'e']} />
        </ScrollView>
      </View>
    );
  }

  _renderButton(text: string, onPress: () => void) {
    return (
      <UIButtonWithSingleText
        key={text}
        text={text}
        onPress={onPress}
        btnStyle={styles.button}
        textStyle={styles.text}
      />
    );
  }

  /** The user of one environment is unknown in the other. */
  async _switch(envType: EnvType) {
    await ApiEnvironment.saveEnvType(envType);
    await UserModel.clearUserInfoAndToken();
    NavigationService.backHome();
  }

  _setLanguage = async () => {
    await I18n.changeLocale(I18n.locale === 'zh' ? 'id' : 'zh');
    await restart();
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  texts: { gap: 8, padding: 16 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginHorizontal: 16, marginBottom: 16 },
  button: { height: 36, paddingHorizontal: 14, borderRadius: 4, backgroundColor: Colors.gray_F2F2F2 },
  text: { ...Styles.size_14 },
});
