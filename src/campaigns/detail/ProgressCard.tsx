import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/ui/Colors';
import { Outline } from '@/ui/loading/Outline';
import { TryAgain } from '@/ui/loading/TryAgain';
import { ProgressHeading } from '../progress/ProgressHeading';
import type { TaskUser } from '../records';

type Props = {
  taskUser: TaskUser;
  /** The steps, once all is known that they show. */
  children?: ReactNode;
  failed: boolean;
  onTryAgain: () => void;
};

/** How far the user is in a campaign. */
export const ProgressCard = ({ taskUser, children, failed, onTryAgain }: Props) => (
  <View style={styles.card}>
    <ProgressHeading taskUser={taskUser} />
    {children || (
      <View style={styles.place}>
        {failed ? <TryAgain onPress={onTryAgain} /> : steps.map((width) => <Outline key={width} width={width} />)}
      </View>
    )}
  </View>
);

/** How wide the outlines of the steps are that are still to come. */
const steps = [200, 140, 170];

const styles = StyleSheet.create({
  card: { marginTop: 8, backgroundColor: Colors.white },
  place: { gap: 46, paddingHorizontal: 16, paddingBottom: 16 },
});
