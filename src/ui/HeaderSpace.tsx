import { View } from 'react-native';
import { useHeaderSize } from './insets';

/** Stands at the top of a page whose header lies over it. */
export const HeaderSpace = () => <View style={{ height: useHeaderSize().height }} />;
