/** Creators who ask to join the user's team, or to leave it. */
export type TeamRequests = { list: { userName: string }[]; totalPage: number; totalCount: number };
