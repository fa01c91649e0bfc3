/*
 * Draws a checkbox with its label and a link to the deletion notice. It keeps no state: the parent
 * passes `checked` and changes it in `onPress`. Box and link are separate buttons, so opening the
 * notice does not tick the box.
 */
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Styles } from '@/ui/Styles';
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
      <View style={styles.texts}>
        <Text>{I18n.t('my.readAndAgree')}</Text>
        <UIButton style={styles.notice} onPress={() => NavigationService.navigate('DeletionNoticePage')}>
          <Text style={styles.link}>{I18n.t('my.deleteNotify')}</Text>
        </UIButton>
      </View>
    </View>
  );
}

/**
 * The negative margins of `box` and `notice` cancel their padding. This enlarges the area that
 * takes taps without moving anything, by 12 on each side of the box. Change both numbers together.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 20 },
  box: { margin: -12, padding: 12 },
  texts: { ...Styles.row, flex: 1, flexWrap: 'wrap', columnGap: 4, marginLeft: 8 },
  notice: { marginVertical: -14, paddingVertical: 14 },
  link: { color: Colors.red_FA0C43 },
});
