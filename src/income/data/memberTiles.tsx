import { PageOverlay } from '@/ui/overlays/PageOverlay';
import { activityTiles, type Tile } from '../tiles';
import { MemberSheet } from './MemberSheet';

/** How many members are active, stagnant and inactive. A press on the number shows who. */
export const memberTiles = activityTiles.map(
  (tile, index): Tile => ({
    ...tile,
    onPress: () => PageOverlay.show(<MemberSheet tile={tile} status={index + 1} />),
  }),
);
