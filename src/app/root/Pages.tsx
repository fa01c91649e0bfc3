import { NavigationContainer } from '@react-navigation/native';
import { Component } from 'react';
import { AppState, Platform, StyleSheet, View } from 'react-native';
import { DebugEntry } from '@/app/debug/DebugEntry';
import { AppEventBus } from '@/app/events/AppEventBus';
import { followLink } from '@/app/navigation/followLink';
import { navigationRef } from '@/app/navigation/NavigationService';
import { checkAppUpdate } from '@/app/update/checkAppUpdate';
import { listenForLinks } from '@/platform/links';
import { LoadingHost } from '@/ui/loading/LoadingHost';
import { Modal } from '@/ui/overlays/Modal';
import { OverlayHost, OverlayRoot } from '@/ui/overlays/OverlayHost';
import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { ToastHost } from '@/ui/overlays/ToastHost';
import { PageStack } from './PageStack';
import { reportLastUse } from './reportLastUse';
import { signInAgain } from './signInAgain';
import type { FirstPage } from './startApp';

/** The link that started the application comes before its pages can be opened. */
const whenReady = (follow: (link: string) => void) => (link: string) => {
  if (navigationRef.isReady()) follow(link);
  else navigationRef.addListener('ready', () => follow(link));
};

/** React Navigation would write each page's parameters into an address, and break at a record that is no text. */
const noAddresses = { enabled: false, prefixes: [] };

/** All pages, and what lies over them. */
export class Pages extends Component<{ firstPage: FirstPage }> {
  private stopListening?: () => void;

  componentDidMount() {
    const stopLinks = listenForLinks(whenReady(followLink));
    const useListener = AppState.addEventListener('change', reportLastUse);
    const sessionListener = AppEventBus.register('sessionEnded', signInAgain);
    this.stopListening = () => {
      stopLinks();
      useListener.remove();
      sessionListener.remove();
    };
    checkAppUpdate();
  }

  /** Android makes a new screen for the running script, such as when the size of its texts changes. */
  componentWillUnmount() {
    this.stopListening?.();
  }

  render() {
    return (
      <View style={styles.screen}>
        <OverlayRoot>
          <NavigationContainer ref={navigationRef} linking={noAddresses} documentTitle={{ enabled: false }}>
            <PageStack firstPage={this.props.firstPage} />
          </NavigationContainer>
          <OverlayHost overlay={Modal} />
          <OverlayHost overlay={PageOverlay} />
        </OverlayRoot>
        <ToastHost />
        <LoadingHost />
        {process.env.EXPO_PUBLIC_PROFILE !== 'release' && Platform.OS !== 'web' && <DebugEntry />}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
});
