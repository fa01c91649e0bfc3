/*
 * Shows the HTML text handed over in the route's info param, without loading anything itself. A
 * param that asText gives nothing for becomes an empty text, so the page still opens with its
 * title bar.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asText } from '@/app/tools/untrusted';
import { Colors } from '@/ui/Colors';
import { HtmlView } from '@/ui/html/HtmlView';
import { NavBar } from '@/ui/NavBar';
import { PageScroll } from '@/ui/PageScroll';

/** The rules of a level. */
export const RoomRulesPage = ({ route }: PageProps<'RoomRulesPage'>) => (
  <View style={styles.page}>
    <NavBar title={I18n.t('active.detail.rule')} />
    <PageScroll contentContainerStyle={styles.rules}>
      <HtmlView html={asText(route.params?.info) ?? ''} />
    </PageScroll>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  rules: { padding: 16 },
});
