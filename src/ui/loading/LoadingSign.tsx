import { useContext } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CenteredView } from '@/ui/display/CenteredView';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { LoadingView } from './LoadingView';

/** Stands in the middle of a page or sheet that has nothing to show yet. What lies around it can be used. */
export const LoadingSign = () => (
  <CenteredView style={styles.layer}>
    <View style={styles.box}>
      {useContext(Look).isDark ? (
        <View style={styles.dark} accessibilityRole="progressbar">
          <LoadingView source={require('@/res/good/circle_loading_fi.png')} size={40} />
        </View>
      ) : (
        <ActivityIndicator size={28} color="#666" />
      )}
    </View>
  </CenteredView>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  box: { ...Styles.center, width: 80, height: 80, borderRadius: 8 },
  dark: { opacity: 0.9 },
});
