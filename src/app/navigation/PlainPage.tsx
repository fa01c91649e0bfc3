import { View } from 'react-native';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';

/** Stands in for a page that isn't built yet, so that every name leads somewhere. */
export function PlainPage({ route }: { route: { name: string } }) {
  return (
    <View style={Styles.container}>
      <NavBar title={route.name} />
    </View>
  );
}
