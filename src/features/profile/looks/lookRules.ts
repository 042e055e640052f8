import { CAMPS } from '../../../data/camps';
import type { RoleHeadInfo } from '../../../net/records';

/** What a list of `CG_ROLE_HEAD_QUERY` holds. Other numbers are heads as well. */
export const LookKind = { HEADS: 1, FRAMES: 4, BODIES: 6 } as const;
export type LookKind = (typeof LookKind)[keyof typeof LookKind];

export const kindOf = (kind: number): LookKind =>
  kind === LookKind.FRAMES || kind === LookKind.BODIES ? kind : LookKind.HEADS;

/** What the player wears comes first, then what could be worn, then the rest; the latest before older ones. */
export const inLookOrder = (looks: readonly RoleHeadInfo[], worn: number) => {
  const turn = ({ headID, isActive }: RoleHeadInfo) => (headID === worn ? 0 : isActive ? 1 : 2);
  return looks.toSorted((a, b) => turn(a) - turn(b) || b.headID - a.headID);
};

/** Nobody is left out without a filter. */
export const ofCamp = (looks: readonly RoleHeadInfo[], filter: number) =>
  filter < 0 ? looks : looks.filter(({ camp }) => camp === CAMPS[filter]);
