import type { ImageProps, ImageStyle, StyleProp, ViewStyle } from 'react-native';
import { AppModel } from '@/app/AppModel';
import { copyLineId, openWhatsApp } from '@/app/share/contact';
import { getNotNullStr } from '@/app/tools/texts';
import { UIButtonWithImage } from '@/ui/buttons/UIButtonWithImage';

type Props = {
  whatsApp?: string;
  lineID?: string;
  /** In place of the sign of either service. */
  imagePath?: ImageProps['source'];
  imageStyle?: StyleProp<ImageStyle>;
  btnStyle?: StyleProp<ViewStyle>;
};

/** The way to a creator: LINE in Thailand, WhatsApp elsewhere. Who has no account there can't be reached. */
export function ContactView({ whatsApp, lineID, imagePath, ...styles }: Props) {
  const isThai = AppModel.country === 'TH';
  const contact = getNotNullStr(isThai ? lineID : whatsApp);
  if (!contact) return null;
  const sign = isThai ? require('@/res/my/team/lineapp.png') : require('@/res/my/team/whatsapp.png');
  return (
    <UIButtonWithImage
      source={imagePath ?? sign}
      label={isThai ? 'LINE' : 'WhatsApp'}
      onPress={() => (isThai ? copyLineId(contact) : openWhatsApp(contact))}
      {...styles}
    />
  );
}
