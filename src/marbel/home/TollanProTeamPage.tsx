/*
 * Shows the members under one leader, who comes in as the route parameter `tollanData` and passes
 * through `asMember` first. If that yields nothing, the page keeps its bar, without a name in the
 * title, and shows the empty state. Otherwise `MembersOfMember` gets the leader's id, the function
 * that loads the rows, the column titles and a header with the member count.
 */
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { PageProps } from '@/app/navigation/Routes';
import { asNumber, asText } from '@/app/tools/untrusted';
import { MembersOfMember } from '@/team/home/MembersOfMember';
import { asMember } from '@/team/member/asMember';
import { gradient } from '@/ui/gradient';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { MarbelApi } from '../MarbelApi';

/** The members of one of a Marbel's Tollan Pros, and what each of them brings the Marbel. */
export function TollanProTeamPage({ route }: PageProps<'TollanProTeamPage'>) {
  // The count in the header is read from this record, as it was handed over when the page opened;
  // the rows that get loaded don't change it.
  const leader = asMember(route.params?.tollanData);
  return (
    <View style={Styles.container}>
      <NavBar title={`${I18n.t('team.tim')} ${asText(leader?.userName) ?? ''}`} hideBottomLine />
      {leader ? (
        <MembersOfMember
          hideContact
          leaderId={leader.userId}
          header={
            <View style={styles.header}>
              <Text>{I18n.t('marbel.teamNum')}</Text>
              <Text style={styles.count}>{asNumber(leader.lowerCount)}</Text>
            </View>
          }
          columns={[I18n.t('marbel.estIncome'), I18n.t('marbel.estBonus'), I18n.t('marbel.successReward')]}
          load={MarbelApi.listMembersOf}
          sales="gmvEstToUpperUpper"
        />
      ) : (
        <EmptyState />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, paddingVertical: 16 },
  count: {
    ...Styles.size_24,
    minWidth: 96,
    paddingVertical: 6,
    paddingHorizontal: 24,
    borderRadius: 20,
    overflow: 'hidden',
    fontWeight: '700',
    textAlign: 'center',
    color: '#FFE1A6',
    ...gradient('linear-gradient(100deg, #4A3C28, #202022)'),
  },
});
