import { useEffect, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import { succeeds } from '@/app/requests/succeeds';
import { copy } from '@/app/share/copy';
import { TikTokHelper } from '@/app/tiktok/TikTokHelper';
import { whenInFrontAgain } from '@/platform/inFront';
import { MainButton } from '@/ui/buttons/MainButton';
import { UIButton } from '@/ui/buttons/UIButton';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { addProductLink } from './addProductLink';

type Props = {
  /** The product's link, which is on the clipboard already. */
  linkUrl: string;
  /** Tell those who count it that the product is being added. */
  reports: Report[];
};

type Report = () => Promise<unknown>;

/** The last step to the showcase: TikTok's own page, where the copied link is pasted. */
export function ShowcaseSheet({ linkUrl, reports }: Props) {
  /** Those that haven't arrived. There are none before TikTok is first opened. */
  const missing = useRef<Set<Report>>(undefined);
  const send = () =>
    missing.current?.forEach(async (report) => {
      if (await succeeds(report())) missing.current?.delete(report);
    });
  useEffect(() => whenInFrontAgain(send), []); // while TikTok is in front the phone may cut the line
  /** TikTok may be opened again from here, but it is still one product that is added. */
  const openTiktok = () => {
    TikTokHelper.openTiktokAppSchema(addProductLink);
    missing.current ??= new Set(reports);
    send();
  };
  return (
    <Sheet
      heading={<Image source={require('@/res/popup/cart_success.png')} style={styles.picture} />}
      foot={<MainButton title={I18n.t('home.component.openTiktok')} onPress={openTiktok} />}
    >
      <Text style={styles.title}>{I18n.t('home.component.copyLinkSuccess')}</Text>
      <UIButton style={styles.link} onLongPress={() => copy(linkUrl)}>
        <Text style={styles.linkText}>{linkUrl}</Text>
      </UIButton>
      <UIButton style={styles.guide} onPress={() => NavigationService.navigate('ShowcaseGuide')}>
        <Text style={styles.guideText}>{I18n.t('home.component.howToAdd')}</Text>
      </UIButton>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  picture: { alignSelf: 'center', width: 64, height: 64, marginTop: 24, marginBottom: 12 },
  title: { ...Styles.size_14, fontWeight: '500', textAlign: 'center' },
  link: { marginTop: 16, padding: 12, borderRadius: 4, backgroundColor: Colors.gray_F2F2F2 },
  linkText: { ...Styles.size_12, color: Colors.gray_666 },
  guide: { ...Styles.center, minHeight: 44 },
  guideText: { ...Styles.size_12, textAlign: 'center', color: Colors.red_FA0C43 },
});
