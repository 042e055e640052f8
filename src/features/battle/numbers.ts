import { Attr } from '../../data/Attr';
import { clock } from '../../engine/clock';
import type { BattleRole } from '../../gamekit/fighters/BattleRole';
import { pieceOf } from '../../gamekit/fighters/hits';
import type { AttrInfo } from '../../net/records';

/** What a hit or a buffer has done to a unit. */
export interface Change {
  attrs: readonly AttrInfo[];
  hpNow: number;
  flag?: number;
}

interface PieceOfHit {
  pieces: number;
  index: number;
  fromBuffer?: boolean;
  frame: number;
}

/** By how much its life changes; negative for damage. */
export const lifeChange = ({ attrs }: Pick<Change, 'attrs'>) =>
  attrs.reduce((sum, { key, value }) => (key === Attr.HP_COMBAT ? sum + value : sum), 0);

/**
 * Shows a piece of a change above a unit, and moves its life by as much. The last piece brings it where it has to be.
 * What changes no life may leave `hpNow` empty.
 */
export function showNumber(role: BattleRole, change: Change, { pieces, index, fromBuffer = false, frame }: PieceOfHit) {
  const { hpNow, flag = 0 } = change;
  const value = lifeChange(change);
  if (!value) return;
  const isLast = index === pieces - 1;
  const part = pieceOf(Math.abs(value), pieces, index, role.showHp, clock.random());
  role.showHp = isLast ? 0 : role.showHp + part;
  if (part) role.showNumber({ value: Math.sign(value) * part, flag, fromBuffer, frame });
  const moved = role.hp + Math.sign(value) * part;
  if (isLast) role.hp = hpNow;
  else role.hp = value < 0 ? Math.max(moved, hpNow) : Math.min(moved, hpNow);
}
