/*
 * Draws the one button at the foot of a campaign's page. footActionOf picks its text and action
 * from the state of the campaign, and the caller's `actions` say what a press does.
 */
import { StyleSheet } from 'react-native';
import { I18n } from '@/app/I18n';
import { MainButton } from '@/ui/buttons/MainButton';
import { Colors } from '@/ui/Colors';
import { PageFoot } from '@/ui/PageFoot';
import type { TaskInfo } from '../records';
import { type FootAction, footActionOf } from './footAction';

/**
 * The Record demands a handler for each FootAction, so a new one doesn't compile until the page
 * handles it.
 */
type Props = { info: TaskInfo; isClosed: boolean; actions: Record<FootAction, () => void> };

/** The user's next step in the campaign, or why there is none. */
export function CampaignFoot({ info, isClosed, actions }: Props) {
  // Three outcomes: nothing, so no foot at all; a text without an action, which gives a disabled
  // button that tells why; or both.
  const button = footActionOf(info, isClosed);
  if (!button) return null;
  const { text, action } = button;
  const isLesser = action === 'showAll';
  return (
    <PageFoot style={styles.foot}>
      <MainButton
        title={I18n.t(text)}
        disabled={!action}
        outlined={isLesser}
        style={isLesser && styles.lesser}
        textStyle={isLesser && styles.lesserText}
        onPress={action && actions[action]}
      />
    </PageFoot>
  );
}

const styles = StyleSheet.create({
  foot: { paddingHorizontal: 16, backgroundColor: Colors.white },
  lesser: { borderColor: Colors.gray_D9D9D9 },
  lesserText: { color: Colors.black_000 },
});
