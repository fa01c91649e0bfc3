import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { safeBottom } from '@/app/ScreenMetrics';
import { UIButton } from '@/ui/buttons/UIButton';
import { RootTop } from '@/ui/overlays/RootTop';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Asks whether a picture shall be saved. Dark, like the page that it lies over. */
export function SavePictureSheet({ onSave }: { onSave: () => void }) {
  const save = () => {
    RootTop.hide();
    onSave();
  };
  return (
    <View style={styles.sheet}>
      <View style={styles.handle} />
      <UIButton style={[styles.button, styles.save]} onPress={save}>
        <Text>{I18n.t('goods.savePhoto')}</Text>
      </UIButton>
      <UIButton style={styles.button} onPress={RootTop.hide}>
        <Text style={styles.cancel}>{I18n.t('cancel')}</Text>
      </UIButton>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: safeBottom,
    borderTopStartRadius: 10,
    borderTopEndRadius: 10,
    backgroundColor: '#1D1D1D',
  },
  handle: {
    alignSelf: 'center',
    width: 29,
    height: 4,
    marginTop: 6,
    marginBottom: 16,
    borderRadius: 2,
    backgroundColor: '#414144',
  },
  button: { ...Styles.center, height: 38, borderRadius: 19, backgroundColor: '#2C2C2C' },
  save: { backgroundColor: '#BABCC2' },
  cancel: { color: '#BABCC2' },
});
