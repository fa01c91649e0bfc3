import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';

/** Leaves a picture or video that fills the screen. It can be seen on any of them. */
export function CloseButton({ onPress }: { onPress: () => void }) {
  return (
    <UIButtonWithImage
      source={require('@/res/good/video_close.png')}
      label={I18n.t('spoken.close')}
      btnStyle={styles.button}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  button: { width: 40, height: 40, borderRadius: 20, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
});
