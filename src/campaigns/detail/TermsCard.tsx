import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Colors } from '@/ui/Colors';
import { SectionCard } from '@/ui/SectionCard';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { TARGETED, type Task } from '../records';
import { ConditionGrid } from './ConditionGrid';
import { conditionRows } from './conditionRows';

type Props = { task: Task; workCount: number };

/** What a campaign asks of the creator, and of each video. Who was chosen for it has an account that suits. */
export function TermsCard({ task, workCount }: Props) {
  const [tab, setTab] = useState(0);
  useEffect(() => setTab(0), [task]); // what has come anew is read from its beginning
  const videoTerms = <ConditionGrid rows={conditionRows(task.workConditionList, workCount)} />;
  if (task.kind === TARGETED)
    return (
      <SectionCard title={I18n.t('mission.terms')} style={styles.targeted}>
        {videoTerms}
      </SectionCard>
    );
  return (
    <View style={styles.card}>
      <TabStrip
        plain
        tabs={[I18n.t('mission.accountTerms'), I18n.t('mission.videoTerms')]}
        selected={tab}
        onPress={setTab}
      />
      {tab === 0 ? <ConditionGrid rows={conditionRows(task.accountConditionList, workCount)} /> : videoTerms}
    </View>
  );
}

const styles = StyleSheet.create({
  targeted: { paddingHorizontal: 16, paddingBottom: 16 },
  card: { gap: 12, marginTop: 8, paddingHorizontal: 16, paddingBottom: 16, backgroundColor: Colors.white },
});
