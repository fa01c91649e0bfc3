import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';

/** Keeps the places of a campaign's pictures, name, bonus and terms while nothing is known of it. */
export const CampaignOutline = () => (
  <>
    <View style={styles.picture} />
    <View style={styles.card}>
      <Outline width={220} height={20} />
      <Outline width={160} height={32} />
      <Outline width={90} height={28} />
    </View>
    <View style={styles.card}>
      <Outline width={120} />
      <Outline width={260} height={40} />
      <Outline width={260} height={40} />
    </View>
  </>
);

const styles = StyleSheet.create({
  picture: { aspectRatio: 1, backgroundColor: Colors.gray_E5E5E5 },
  card: { gap: 16, marginBottom: 8, padding: 16, backgroundColor: Colors.white },
});
