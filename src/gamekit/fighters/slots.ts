import { Global } from '../../base/Global';
import type { Point } from '../../engine/Place';

/** On a field of 720 by 1280: 1 to 6 are the player's units, 7 to 12 the others', 13 and 14 the two beasts. */
const rolePosDic: Readonly<Record<number, readonly [x: number, y: number]>> = {
  1: [264, 900],
  2: [268, 754],
  3: [190, 1040],
  4: [95, 900],
  5: [95, 754],
  6: [170, 629],
  7: [456, 900],
  8: [452, 754],
  9: [530, 1040],
  10: [625, 900],
  11: [625, 754],
  12: [535, 629],
  13: [277, 554],
  14: [425, 554],
};

export const isPlace = (pos: number) => pos in rolePosDic;

export const PET_POS_ATTACK = 13;

export const isPet = (pos: number) => pos >= PET_POS_ATTACK;
/** Next to the line between both sides. */
export const isFront = (pos: number) => [1, 2, 7, 8].includes(pos);
/** Right behind those. */
export const isOuter = (pos: number) => [4, 5, 10, 11].includes(pos);
/** 1 for the player's side, which faces right; -1 for the other one, which is mirrored. */
export const sideOf = (pos: number) => (pos < 7 || pos === PET_POS_ATTACK ? 1 : -1);

/** How much lower than on the designed field everything stands, on the map's layers. */
const lower = () => Global.getStageOffHeight() - Global.mapLayer.y;

/** Where a slot is on the map's layers. */
export const placeOf = (pos: number): Point => {
  const [x, y] = rolePosDic[pos];
  return { x, y: y + lower() };
};

const between = (axis: 0 | 1, from: number, to: number) => (rolePosDic[from][axis] + rolePosDic[to][axis]) / 2;

/** The line along which both sides meet. */
export const middleY = () => between(1, 1, 2) + lower();

/** Halfway between the front and the back of a side. */
export const getTeamCenterOffset = (side = 1) => {
  const x = between(0, 1, 4);
  return side > 0 ? x : Global.STAGE_WIGTH - x;
};
