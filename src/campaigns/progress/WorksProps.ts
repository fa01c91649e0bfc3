import type { PageProps } from '@/app/navigation/Routes';
import type { Task, TaskInfo, TaskUser, TaskWork } from '../records';

/** What the campaign's page gives whatever shows or changes the videos and links that were handed in. */
export type WorksProps = {
  task: Task;
  taskUser: TaskUser;
  /** All that were handed in. The page shows nothing that needs them before they have come. */
  works: TaskWork[];
  /** Loads the campaign and the works again, after whatever has changed them. Gives nothing when that fails. */
  onRefresh: () => Promise<TaskInfo | undefined>;
};

/** The same with the page itself, which can have been left when an answer comes. */
export type SheetsProps = WorksProps & PageProps<'CampaignPage'>;

/** The ways from the page's buttons to its sheets. */
export interface WorksSheets {
  /** The user wants to hand something in. */
  add(): void;
  showAll(): void;
}
