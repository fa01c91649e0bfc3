import { BonusStep } from '../progress/BonusStep';
import { DepositSteps } from '../progress/DepositSteps';
import { ReviewStep } from '../progress/ReviewStep';
import type { WorksProps } from '../progress/WorksProps';

type Props = WorksProps & { onAdd: () => void; onShowAll: () => void };

/** The steps of a campaign that takes links to videos on a drive. The page draws the heading above them. */
export const LinkProgress = ({ taskUser }: Props) => (
  <>
    <DepositSteps taskUser={taskUser} />
    <ReviewStep taskUser={taskUser}>{/* Here come the works. */}</ReviewStep>
    <BonusStep taskUser={taskUser} />
  </>
);
