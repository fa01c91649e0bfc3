import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { NavigationService } from '@/app/navigation/NavigationService';
import type { PageProps } from '@/app/navigation/Routes';
import { gotoService } from '@/app/share/contact';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { EmptyState } from '@/ui/lists/EmptyState';
import { NavBar } from '@/ui/NavBar';
import { PageFoot } from '@/ui/PageFoot';
import { NoticeView } from './NoticeView';

/** By the number that a message carries. */
const notices = [
  {
    isGood: false,
    title: 'team.exclamationTeam',
    text: 'team.deniedMember',
    button: 'team.callVantaro',
    onPress: gotoService,
  },
  { isGood: true, title: 'team.teamNotify', text: 'team.addMember', button: 'ok', onPress: NavigationService.goBack },
] as const;

/** Tells a creator that they have to stay in a team, or that they have joined one. Messages lead here. */
export function NoticePage({ route }: PageProps<'NoticePage'>) {
  const { pageType = 0, userName } = route.params ?? {};
  const notice = notices.find((_, type) => type === pageType); // a text is no number
  return (
    <View style={styles.page}>
      <NavBar title={I18n.t(notice?.title ?? 'team.teamNotify')} />
      <View style={styles.middle}>{notice ? <NoticeView notice={notice} leader={userName} /> : <EmptyState />}</View>
      {notice && (
        <PageFoot>
          <MainButton title={I18n.t(notice.button)} onPress={notice.onPress} />
        </PageFoot>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  middle: { flex: 1, justifyContent: 'center' },
});
