import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Text } from '@/ui/Text';

type Props = { checked: boolean; onPress: () => void };

/** The box by which the user confirms to have read the notice. */
export function Agreement({ checked, onPress }: Props) {
  return (
    <View style={styles.row}>
      <UIButton
        accessibilityRole="checkbox"
        accessibilityLabel={I18n.t('my.readAndAgree')}
        aria-checked={checked}
        style={styles.box}
        onPress={onPress}
      >
        <Image source={checked ? require('@/res/my/cirlce_red.png') : require('@/res/my/cirlce_default.png')} />
      </UIButton>
      <Text style={styles.text}>
        {I18n.t('my.readAndAgree')}{' '}
        <Text style={styles.link} onPress={() => NavigationService.navigate('LogoutRulePage')}>
          {I18n.t('my.deleteNotify')}
        </Text>
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 20 },
  box: { margin: -12, padding: 12 },
  text: { flex: 1, marginLeft: 8, lineHeight: 20 },
  link: { color: Colors.red_FA0C43 },
});
