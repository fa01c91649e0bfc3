import { shortNumber } from '@/app/tools/counts';

/** A count in short. TikTok doesn't tell all of them: without one it is "-". */
export const countText = (count?: number) => (count && count > 0 ? shortNumber(count) : '-');
