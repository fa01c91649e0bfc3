import { Poll } from '@/app/requests/Poll';
import { ProductApi } from '../ProductApi';
import type { CreatorStatus } from '../records';

/** Asks whether TikTok's creator marketplace is open to the user, for as long as the server is still asking TikTok. */
export class CreatorStatusPoll extends Poll<CreatorStatus> {
  constructor() {
    super(
      async () => (await ProductApi.getCreatorStatus()) ?? {},
      (status) => !!status.creatorStatus || isFinal(status),
      2000,
    );
  }
}

/** Whether the server won't learn more for now. */
export const isFinal = ({ updateStatus }: CreatorStatus) => updateStatus === 1;
