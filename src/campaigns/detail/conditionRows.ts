import { moneyText } from '@/app/tools/money';
import { ifKnown } from '@/app/tools/texts';
import { asList } from '@/app/tools/untrusted';
import type { TextKey } from '@/i18n/Translations';
import { formatSeconds } from '../formatSeconds';
import type { TaskCondition } from '../records';

/** A condition as the terms show it. Free texts have no title. */
export type ConditionRow = { title?: TextKey; value: string; explanation?: TextKey };

/** What a campaign asks for, in words. What this version doesn't know is left out. */
export const conditionRows = (conditions: TaskCondition[] | undefined, workCount: number) =>
  asList(conditions).flatMap((condition) => rowsOf(condition, workCount));

function rowsOf({ type, valueInt = 0, valueStr = '' }: TaskCondition, workCount: number): ConditionRow[] {
  const value = `≥${valueInt}`;
  switch (type) {
    case 101:
      return [{ title: 'mission.level', value }];
    case 102:
      return [{ title: 'mission.followerCount', value }];
    case 103: {
      const names = categoryNames(valueStr);
      return names ? [{ title: 'mission.category', value: names }] : [];
    }
    case 104:
      return [{ title: 'mission.averageVideoView', value, explanation: 'mission.averageNum' }];
    case 105:
      return [{ title: 'mission.videoNum', value, explanation: 'mission.productVideoNum' }];
    case 106:
      return [{ title: 'mission.gmvInVantaro', value: `≥${moneyText(valueInt)}` }];
    case 201:
      return [{ title: 'mission.captionHaveWords', value: valueStr }];
    case 202:
      return [
        { title: 'mission.videoDuration', value: `≥${formatSeconds(valueInt)}` },
        { title: 'mission.videoNum', value: ifKnown(workCount, String) },
      ];
    case 199:
    case 299:
      return [{ value: valueStr }];
    default:
      return [];
  }
}

/** The categories come as a list of records, each a JSON text within the JSON text of the list. */
function categoryNames(text: string) {
  try {
    const records: string[] = JSON.parse(text);
    return records.map((record) => JSON.parse(record).name).join('、');
  } catch {
    return '';
  }
}
