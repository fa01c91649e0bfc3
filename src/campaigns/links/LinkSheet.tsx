import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { Sheet } from '@/ui/overlays/Sheet';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';

/** Links below the advice on how to make one that the brand can open. */
export const LinkSheet = ({ children, foot }: { children: ReactNode; foot?: ReactNode }) => (
  <Sheet title={I18n.t('mission.videoLink')} foot={foot}>
    <Text style={styles.advice}>{I18n.t('mission.updateVideoLink')}</Text>
    {children}
  </Sheet>
);

const styles = StyleSheet.create({
  advice: { ...Styles.size_12, marginBottom: 16, color: Colors.gray_808080 },
});
