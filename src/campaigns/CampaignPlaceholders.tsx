import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Look } from '@/ui/Look';

/** Keep the places of a list's first campaigns, and fill the screen, so that tabs above them stay where they are. */
export function CampaignPlaceholders() {
  const { isDark } = useContext(Look);
  return Array.from({ length: 8 }, (_, index) => <View key={index} style={[styles.card, isDark && styles.dark]} />);
}

const styles = StyleSheet.create({
  card: { height: 166, marginHorizontal: 16, marginBottom: 8, borderRadius: 8, backgroundColor: Colors.white },
  dark: { backgroundColor: '#1C1C1E' },
});
