import type { ReactNode } from 'react';
import { Image, type ImageProps, ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { Styles } from '@/ui/Styles';

type Props = {
  title: string;
  guide: ImageProps;
  /** The guide's height, where its width is 375. */
  height: number;
  /** The buttons at the foot, side by side. */
  children: ReactNode;
};

/** A picture that explains a road through TikTok, and the buttons that lead there. */
export function TiktokGuide({ title, guide, height, children }: Props) {
  return (
    <View style={styles.page}>
      <NavBar title={title} />
      <ScrollView>
        <Image {...guide} style={[styles.guide, { aspectRatio: 375 / height }]} />
      </ScrollView>
      <PageFoot style={styles.buttons}>{children}</PageFoot>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  guide: { ...Styles.column, height: 'auto' },
  buttons: {
    flexDirection: 'row',
    gap: 10,
    borderTopWidth: 1,
    borderColor: Colors.gray_F2F2F2,
  },
});
