import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { HttpHelper } from '@/app/http/HttpHelper';
import type { ResourceNiche } from './records';

const address = (path: string) => `${ApiEnvironment.getCommunityHost()}${path}`;

/** The community has a server of its own, for all countries. */
export const CommunityApi = {
  /** "COMMUNITY": the card above the posts. "REWARD_DESCRIPTION": the post that explains what campaigns pay. */
  postResourceNiche: (body: { resourceNicheCode: 'COMMUNITY' | 'REWARD_DESCRIPTION' }) =>
    HttpHelper.post<ResourceNiche | null>(address('/api/resource-niche'), body),
};
