import { Image, type ImageProps, type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { copyLineId, openWhatsApp, usesLine } from '@/app/share/contact';
import { getNotNullStr } from '@/app/tools/texts';
import { UIButton } from '@/ui/buttons/UIButton';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

type Props = {
  whatsApp?: string;
  lineID?: string;
  /** In place of the sign of either service. */
  imagePath?: ImageProps['source'];
  imageStyle?: StyleProp<ImageStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  /** Says the name of the service too. */
  named?: boolean;
};

/** The way to a creator, on LINE or WhatsApp. Who has no account there can't be reached. */
export function ContactView({ whatsApp, lineID, imagePath, imageStyle, btnStyle, named }: Props) {
  const isLine = usesLine();
  const contact = getNotNullStr(isLine ? lineID : whatsApp);
  if (!contact) return null;
  const name = isLine ? 'Line' : 'WhatsApp';
  const sign = isLine ? require('@/res/my/team/lineapp.png') : require('@/res/my/team/whatsapp.png');
  return (
    <UIButton
      accessibilityLabel={name}
      style={[styles.button, btnStyle]}
      onPress={() => (isLine ? copyLineId(contact) : openWhatsApp(contact))}
    >
      <Image source={imagePath ?? sign} style={imageStyle} />
      {named && <Text>{name}</Text>}
    </UIButton>
  );
}

const styles = StyleSheet.create({
  button: { ...Styles.center, flexDirection: 'row', gap: 6, minWidth: 44, minHeight: 44 },
});
