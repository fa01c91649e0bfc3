import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';
import { Styles } from '@/ui/Styles';
import { WhiteStatusBar } from '@/ui/WhiteStatusBar';

/** Lies over the top of a picture or video that fills the screen: the way out, and what else can be done. */
export function MediaBar({ children }: { children?: ReactNode }) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { top: Math.max(20, top) }]}>
      <WhiteStatusBar />
      <UIButtonWithImage
        source={require('@/res/good/video_close.png')}
        label={I18n.t('spoken.close')}
        btnStyle={styles.close}
        onPress={NavigationService.goBack}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...Styles.between, position: 'absolute', left: 16, right: 16, height: 70, pointerEvents: 'box-none' },
  /** It can be seen on any picture. */
  close: { width: 44, height: 44, borderRadius: 22, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
