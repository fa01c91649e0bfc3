import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { isNotEmptyStr } from '@/app/tools/texts';
import { asList } from '@/app/tools/untrusted';
import { MaterialDownloadView } from '@/products/material/MaterialDownloadView';
import type { CaseVideo } from '@/products/records';
import { ChipRow } from '@/ui/buttons/ChipRow';
import { SectionCard } from '@/ui/SectionCard';
import type { TaskInfo } from '../records';
import { ConditionGrid } from './ConditionGrid';
import { conditionRows } from './conditionRows';
import { FinalVideos } from './FinalVideos';
import { ScriptView } from './ScriptView';

type Props = { info: TaskInfo; workCount: number };

/** All that helps with a campaign's videos: the terms, a script, material, and videos that the brand has accepted. */
export function MaterialCard({ info, workCount }: Props) {
  const [chosen, setChosen] = useState(0);
  useEffect(() => setChosen(0), [info]); // there may be other parts now
  const { workConditionList, content, imgList = [], videoList = [] } = info.task;
  const videos = finalVideos(info);
  const parts = [
    { title: I18n.t('mission.terms'), view: <ConditionGrid rows={conditionRows(workConditionList, workCount)} /> },
    isNotEmptyStr(content) && { title: I18n.t('mission.content'), view: <ScriptView text={content} /> },
    imgList.length + videoList.length > 0 && {
      title: I18n.t('mission.material'),
      view: (
        <View style={styles.material}>
          <MaterialDownloadView data={info.task} />
        </View>
      ),
    },
    videos.length > 0 && { title: I18n.t('mission.finalVideo'), view: <FinalVideos videos={videos} /> },
  ].filter((part) => !!part);
  return (
    <SectionCard title={I18n.t('mission.videoMaterial')} style={styles.card}>
      <ChipRow texts={parts.map(({ title }) => title)} chosen={chosen} onPress={setChosen} style={styles.chips} />
      {parts[chosen]?.view}
    </SectionCard>
  );
}

/** The accepted ones, or else the brand's own examples. Nobody can watch one without an address. */
function finalVideos({ task, tiktokTaskWorkList }: TaskInfo): CaseVideo[] {
  const accepted = asList(tiktokTaskWorkList).map(({ img, video, description = '' }) => ({
    imgUrl: img,
    videoUrl: video,
    title: description,
  }));
  return (accepted.length > 0 ? accepted : (task.caseVideoList ?? [])).filter(({ videoUrl }) => videoUrl);
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: 16, paddingBottom: 16 },
  /** It brings an edge of its own. */
  material: { marginHorizontal: -12 },
  chips: { marginBottom: 5 },
});
