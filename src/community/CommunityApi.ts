import { ApiEnvironment } from '@/app/environment/ApiEnvironment';
import { HttpHelper } from '@/app/http/HttpHelper';
import type { ResourceNiche } from './records';

const address = (path: string) => `${ApiEnvironment.getCommunityHost()}${path}`;

/** The community has a server of its own, for all countries. */
export const CommunityApi = {
  /** "COMMUNITY" is the card above the posts. */
  postResourceNiche: (body: { resourceNicheCode: 'COMMUNITY' }) =>
    HttpHelper.post<ResourceNiche | null>(address('/api/resource-niche'), body),
};
