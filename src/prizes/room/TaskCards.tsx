import type { ReactNode } from 'react';
import type { MemberPage } from '../PrizeApi';
import type { RoomData } from '../rememberRoom';
import { type TaskName, taskNames } from '../roomTasks';
import { GroupSection } from './GroupSection';
import { TaskCard } from './TaskCard';
import { SalesProgress, ShowcaseProgress } from './TaskProgress';

type Props = {
  /** Unknown until the server answers; so are the members. */
  data?: RoomData;
  members?: MemberPage;
  onSwitchMatching: () => void;
};

/** What the user has to do in a room, and how far each task is. */
export function TaskCards({ data, members, onSwitchMatching }: Props) {
  const room = data?.room;
  const sections: Record<TaskName, ReactNode> = {
    showcase: <ShowcaseProgress room={room} />,
    sales: <SalesProgress room={room} />,
    group: <GroupSection data={data} members={members} onSwitchMatching={onSwitchMatching} />,
  };
  return taskNames.map((name) => (
    <TaskCard key={name} name={name} room={room}>
      {sections[name]}
    </TaskCard>
  ));
}
