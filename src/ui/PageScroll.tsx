import { ScrollView, type ScrollViewProps } from 'react-native';
import { useFootSpace } from './insets';

/** A scrolled page. The phone's own bar never covers its last element. */
export function PageScroll({ contentContainerStyle, ...props }: ScrollViewProps) {
  const paddingBottom = useFootSpace();
  return <ScrollView contentContainerStyle={[contentContainerStyle, { paddingBottom }]} {...props} />;
}
