import type { PageProps } from '@/app/navigation/Routes';
import type { Task, TaskInfo, TaskUser } from '../records';
import type { Works } from './Works';

/** What the campaign's page gives whatever shows or changes the videos and links that were handed in. */
export type WorksProps = {
  task: Task;
  taskUser: TaskUser;
  /** Known: the page shows nothing that needs them before they have come. */
  works: Works;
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
