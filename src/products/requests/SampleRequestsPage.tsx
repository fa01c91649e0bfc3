/*
 * Shows the user's requests in tabs, where each tab has its own list for one status. The route may
 * say which tab is open at first.
 */
import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asNumber } from '@/app/tools/untrusted';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { ScrollTab } from '@/ui/tabs/ScrollTab';
import { SampleRequestList } from './SampleRequestList';

/**
 * The route's index counts places in this order, not statuses: index 2 opens 'my.sent', whose
 * status is 3. Moving a tab therefore changes what such an index opens.
 */
const tabs = [
  { title: 'all', status: 0 },
  { title: 'my.processed', status: 2 },
  { title: 'my.sent', status: 3 },
  { title: 'completed', status: 4 },
  { title: 'fail', status: 1 },
] as const;

/** The samples that the user has asked for, by how far they have come. */
export function SampleRequestsPage({ route }: PageProps<'SampleRequestsPage'>) {
  return (
    <View style={Styles.container}>
      <NavBar title={I18n.t('my.mySample')} hideBottomLine />
      <ScrollTab
        titles={tabs.map(({ title }) => I18n.t(title))}
        defaultIndex={asNumber(route.params?.index)}
        renderPage={(index) => <SampleRequestList status={tabs[index]?.status ?? 0} />}
      />
    </View>
  );
}
