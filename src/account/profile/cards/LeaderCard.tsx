/*
 * Frames the leader's row with a title and a thin line, and decides whether the card is there at
 * all. The leader comes from the shared parts, and the row inside deals with loading, failure and
 * the details. As an observer, the card comes and goes when the observable values it reads change.
 */
import { observer } from 'mobx-react';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import type { Page } from '@/app/navigation/Routes';
import { hasLeader } from '@/app/session/role';
import { UserModel } from '@/app/session/UserModel';
import { Look } from '@/ui/Look';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import type { ProfileParts } from '../ProfileParts';
import { LeaderRow } from '../team/LeaderRow';
import { Card } from './Card';

/** The leader of the team that the user belongs to. The card stands there before its leader is known. */
export const LeaderCard = observer(function LeaderCard({ parts, page }: Props) {
  const { text, line } = useContext(Look);
  // Null means that there is no leader, while undefined means not known yet and keeps the card.
  // The return must stay below useContext, because hooks have to run in the same order at each
  // render.
  if (!UserModel.isLogin || !hasLeader() || parts.leader === null) return null;
  return (
    <Card style={styles.card}>
      <Text style={[styles.title, { color: text }]}>{I18n.t('my.master')}</Text>
      <View style={[styles.line, { backgroundColor: line }]} />
      <LeaderRow parts={parts} page={page} />
    </Card>
  );
});

type Props = { parts: ProfileParts; page: Page };

const styles = StyleSheet.create({
  card: { padding: 12, gap: 12 },
  title: { ...Styles.size_14, fontWeight: '500' },
  line: { height: StyleSheet.hairlineWidth },
});
