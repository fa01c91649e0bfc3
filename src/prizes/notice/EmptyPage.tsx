import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';

/** Stands in the place of a prize or a product that the server doesn't give. */
export const EmptyPage = () => (
  <View style={[Styles.container, { backgroundColor: Colors.white }]}>
    <NavBar title="" hideBottomLine />
    <EmptyState kind="nothing_yet" desc={I18n.t('home.reward.contentUnavailable')} />
  </View>
);
