import { ItemConst } from '../../data/ItemConst';
import type { Node } from '../../engine/Node';
import { inLight } from '../../uikit/figures/inLight';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { CellKind, GridData } from '../cells/GridData';
import { GridDataFactory } from '../cells/GridDataFactory';
import { itemOf, Money } from '../widgets/moneySources';
import type { Reward } from './reward';

/** Rarities by their colours. */
const BLUE = 3;
const PURPLE = 4;
const RED = 6;
const LILAC = 7;

const money = new Set([ItemConst.ITEM_EXP, ...Object.values(Money).map(itemOf)]);

/** How much light a reward deserves, as a rarity. Money is never more than useful, and a hero never less than something. */
export function splendourOf(reward: Reward): number {
  const data = reward instanceof GridData ? reward : GridDataFactory.getGridData(reward);
  const rarity = Math.max(0, Math.min(LILAC, data.getColor()));
  if (data.gridType === CellKind.HERO) return Math.max(PURPLE, Math.min(LILAC, rarity + 1));
  return money.has(data.id) ? Math.min(rarity, BLUE) : rarity;
}

/** Of the best thing among them. */
export const greatest = (rewards: readonly Reward[]) => Math.max(0, ...rewards.map(splendourOf));

const sizes = [0.5, 0.5, 0.5, 0.65, 0.8, 1, 1.15, 1.3];
const CELL = 10211;
const BOARD = 10210;
const FIREWORKS = 10510;

/** Light bursts from where a reward appears. */
export const shineOn = (place: Node, x: number, y: number, splendour: number) =>
  playMagicOnce(place, x, y, inLight(CELL, splendour), { scale: Math.min(1, sizes[splendour]) });

/** ... and from the title above all of them, if there is something among them that one does not get every day. */
export function shineAbove(board: Node, x: number, y: number, splendour: number) {
  if (splendour < PURPLE) return;
  playMagicOnce(board, x, y, inLight(BOARD, splendour), { scale: 0.8 * sizes[splendour] });
  if (splendour >= RED) playMagicOnce(board, x, y, FIREWORKS);
}
