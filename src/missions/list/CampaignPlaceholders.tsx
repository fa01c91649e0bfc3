import { StyleSheet, View } from 'react-native';

/** Keep the places of the first campaigns, and fill the screen, so that the tabs above stay where they are. */
export const CampaignPlaceholders = () =>
  Array.from({ length: 8 }, (_, index) => <View key={index} style={styles.card} />);

const styles = StyleSheet.create({
  card: { height: 166, marginHorizontal: 16, marginBottom: 8, borderRadius: 8, backgroundColor: '#1C1C1E' },
});
