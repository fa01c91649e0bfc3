/*
 * Shows one line below the user's name: the TikTok name if there is one, otherwise a button for
 * binding it, and then the role's badge. The button goes through openOwnPage, so a sign-in is
 * checked before the page opens.
 */
import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { isEmptyStr } from '@/app/tools/texts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { openOwnPage } from '../openOwnPage';
import { RoleBadge } from './RoleBadge';

/** The user's name on TikTok or the way to bind one, and the role. */
export const TiktokLine = ({ tiktok }: { tiktok?: string }) => (
  <View style={styles.line}>
    {isEmptyStr(tiktok) ? <BindButton /> : <TiktokName name={tiktok} />}
    <RoleBadge />
  </View>
);

/**
 * The name is optional in the type because the check for emptiness is made by the caller, which
 * renders this just for a name that isn't empty.
 */
function TiktokName({ name }: { name?: string }) {
  const { faintText } = useContext(Look);
  return (
    <Text style={[styles.name, { color: faintText }]} numberOfLines={1}>
      @{name}
    </Text>
  );
}

/**
 * Has its own component so that it reads the look itself, and just when there is a button to draw.
 */
function BindButton() {
  const { isDark } = useContext(Look);
  return (
    <UIButton style={styles.button} onPress={() => openOwnPage('BindTiktokNamePage')}>
      <View style={[styles.chip, isDark && styles.darkChip]}>
        <Text style={[styles.chipText, isDark && styles.darkText]}>{I18n.t('my.attachTiktok')}</Text>
        <Image source={isDark ? require('@/res/my/black/arrow_r.png') : require('@/res/my/tiktok_arrow.png')} />
      </View>
    </UIButton>
  );
}

/**
 * The chip is 18 high, and 13 of padding above and below make 44 to press, while the negative
 * margin keeps the line low. The line may wrap, so the badge moves down when a name leaves no
 * room.
 */
const styles = StyleSheet.create({
  line: { ...Styles.row, flexWrap: 'wrap', gap: 6 },
  name: Styles.size_12,
  button: { marginVertical: -13, paddingVertical: 13 },
  chip: {
    ...Styles.row,
    gap: 2,
    height: 18,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 9,
    borderColor: Colors.red_FA0C43,
  },
  darkChip: { borderColor: '#D8D8D8' },
  chipText: { ...Styles.size_10, color: Colors.red_FA0C43 },
  darkText: { color: Colors.white },
});
