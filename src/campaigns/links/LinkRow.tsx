import { Image, StyleSheet, View } from 'react-native';
import { I18n } from '@/app/I18n';
import { Styles } from '@/ui/Styles';
import { Text } from '@/ui/Text';
import { MarkLine } from '../progress/MarkLine';
import { RejectionNote } from '../progress/RejectionNote';
import { workMarks } from '../progress/workMarks';
import { CheckStatus, type TaskWork } from '../records';
import { LinkInput } from './LinkInput';

type Props = {
  number: number;
  /** Missing until the link is handed in. */
  work?: TaskWork;
  link: string;
  /** Missing where the link can only be read and copied. */
  onChange?: (link: string) => void;
};

/** One link of a campaign, and what the brand says of it. */
export function LinkRow({ number, work, link, onChange }: Props) {
  const name = `${I18n.t('mission.link')} ${number}`;
  const mark = work && workMarks[work.status];
  return (
    <View style={styles.row}>
      <View style={styles.heading}>
        <Image source={require('@/res/home/Mission/missionLink.png')} />
        <Text style={styles.name}>{name}</Text>
        {mark && <MarkLine mark={mark} />}
      </View>
      <LinkInput name={name} link={link} isRejected={work?.status === CheckStatus.failed} onChange={onChange} />
      {work?.status === CheckStatus.failed && <RejectionNote work={work} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { gap: 8, marginBottom: 20 },
  heading: { ...Styles.row, gap: 6, minHeight: 20 },
  name: { flex: 1, fontWeight: '500' },
});
