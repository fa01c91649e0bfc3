import type { ReactNode } from 'react';
import { View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { TextKey } from '@/i18n/Translations';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';

type Props = {
  title?: TextKey;
  /** Nothing where a link has brought no record to explain. */
  children: ReactNode;
};

/** The frame of the pages that explain a record of the ledger. */
export const DetailPage = ({ title = 'myIncome.incomeDetail', children }: Props) => (
  <View style={Styles.container}>
    <NavBar title={I18n.t(title)} hideBottomLine />
    {children || <EmptyState />}
  </View>
);
