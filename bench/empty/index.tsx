import { registerRootComponent } from 'expo';
// biome-ignore lint/style/noRestrictedImports: nothing of ours belongs in here.
import { Text, View } from 'react-native';

// The least that an application of this tool chain can be.
registerRootComponent(() => (
  <View>
    <Text>Vantaro</Text>
  </View>
));
