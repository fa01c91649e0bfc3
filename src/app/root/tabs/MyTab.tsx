import { observer } from 'mobx-react';
import { useContext } from 'react';
import { AppModel } from '@/app/AppModel';
import type { TabName } from '@/app/navigation/Routes';
import { LoadedPages } from '@/app/root/LoadedPages';
import { TabBar } from './TabBar';
import { Tabs } from './Tabs';

/** The main pages. The community is for Indonesia, and not for a store's reviewers. */
export const MyTab = observer(() => {
  const pages = useContext(LoadedPages);
  const hasCommunity = AppModel.country === 'ID' && !AppModel.reviewing;
  const names: TabName[] = ['home', ...(hasCommunity ? (['community'] as const) : []), 'aiTools', 'income', 'my'];
  return (
    <Tabs.Navigator bar={TabBar}>
      {names.map((name) => (
        <Tabs.Screen key={name} name={name} getComponent={pages[name] ?? (() => () => null)} />
      ))}
    </Tabs.Navigator>
  );
});
