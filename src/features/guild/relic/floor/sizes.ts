import { relicPlaces } from '../../../../data/RelicCell';

/** A floor is wider than the screen: all that can be turned stands in its middle, where the player comes in. */
export const FLOOR = { width: 1160, height: 1575 };
export const MIDDLE = 220;

const COLUMN = 180;
const ROW = 138;
const LEFT = 310;
const TOP = 506;

/** The middles of the ten stones, by their cells' ids from 1 on. */
export const stones = relicPlaces.map(([column, row]) => ({ x: LEFT + COLUMN * column, y: TOP + ROW * row }));

/** What stands on a stone, from above it down to its lower edge; `foot` is the middle of the stone. */
export const CELL = { width: 180, height: 220, foot: 164 };
/** What a floor has brought, with one row of rewards: how high its paper is, and what stands below them. */
export const SHEET = { height: 420, foot: 262 } as const;
