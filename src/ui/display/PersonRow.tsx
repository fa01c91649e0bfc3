import { type ReactNode, useContext } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/app/I18n';
import { copy } from '@/app/share/copy';
import { UIButton } from '@/ui/buttons/UIButton';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { Avatar } from './Avatar';

type Props = {
  head?: string | null;
  /** Lies over the picture and is as large. */
  frame?: ImageProps['source'];
  name?: string | null;
  /** How many lines it may take. */
  nameLines?: number;
  /** Their name on TikTok. Without one, its line is left out. */
  tiktok?: string | null;
  /** A press on the name on TikTok copies it. */
  canCopy?: boolean;
  /** Behind the name: a level or a rank. */
  badge?: ReactNode;
  /** Below the names. */
  children?: ReactNode;
  right?: ReactNode;
  /** Of the picture. */
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** A person, wherever people are listed. */
export function PersonRow(props: Props) {
  const { head, frame, size = 48, name, nameLines = 1, badge, tiktok, canCopy, children, right, style } = props;
  const { text, faintText } = useContext(Look);
  const tiktokName = (
    <Text style={[styles.tiktok, { color: faintText }]} numberOfLines={1}>
      @{tiktok}
    </Text>
  );
  return (
    <View style={[styles.row, style]}>
      <View>
        <Avatar head={head} size={size} />
        {frame && <Image source={frame} style={[styles.frame, { width: size, height: size }]} />}
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={[styles.name, { color: text }]} numberOfLines={nameLines}>
            {name}
          </Text>
          {badge}
        </View>
        {!!tiktok && !canCopy && tiktokName}
        {!!tiktok && canCopy && (
          <UIButton
            accessibilityHint={I18n.t('copy')}
            style={[styles.line, styles.button]}
            onPress={() => copy(tiktok)}
          >
            {tiktokName}
            <Image source={require('@/res/home/hot_copy.png')} />
          </UIButton>
        )}
        {children}
      </View>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...Styles.row, gap: 10 },
  frame: { position: 'absolute' },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  line: { ...Styles.row, gap: 4, maxWidth: '100%' },
  name: { flexShrink: 1, fontWeight: '500' },
  button: { marginVertical: -14, paddingVertical: 14 },
  tiktok: { ...Styles.size_12, flexShrink: 1 },
});
