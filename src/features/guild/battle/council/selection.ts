import type { UnionWarMemberInfo, UnionWarTeamHideInfo } from '../../../../net/records';

export const MOST_TEAMS = 15;
export const LEAST_TEAMS = 5;
const MOST_HIDDEN = 3;

/** A member's team, and whether rivals see its heroes. */
export interface Chosen {
  member: UnionWarMemberInfo;
  isHidden: boolean;
}
/** Those who fight, in their order, and all others. Whoever fights takes his flag along, wherever he stands. */
export interface Selection {
  readonly fighting: readonly Chosen[];
  readonly others: readonly UnionWarMemberInfo[];
}

const uuidOf = ({ roleBase }: UnionWarMemberInfo) => roleBase.uuid;

/** The first so many of a guild's teams fight. */
export function selectionOf(
  members: readonly UnionWarMemberInfo[],
  count: number,
  flags: readonly UnionWarTeamHideInfo[],
): Selection {
  const hidden = new Set(flags.filter(({ hide }) => hide).map(({ uuid }) => uuid));
  return {
    fighting: members.slice(0, count).map((member) => ({ member, isHidden: hidden.has(uuidOf(member)) })),
    others: members.slice(count),
  };
}

/** Whoever is chosen fights last; nothing when there is no room. */
export function choose({ fighting, others }: Selection, member: UnionWarMemberInfo): Selection | undefined {
  if (fighting.length >= MOST_TEAMS) return undefined;
  return { fighting: [...fighting, { member, isHidden: false }], others: others.filter((one) => one !== member) };
}

export const leaveOut = ({ fighting, others }: Selection, member: UnionWarMemberInfo): Selection => ({
  fighting: fighting.filter((one) => one.member !== member),
  others: [...others, member],
});

/** Hides a team, or shows it again; nothing when as many are hidden as may be. */
export function turnFlag({ fighting, others }: Selection, member: UnionWarMemberInfo): Selection | undefined {
  const isHidden = !fighting.find((one) => one.member === member)?.isHidden;
  if (isHidden && fighting.filter((one) => one.isHidden).length >= MOST_HIDDEN) return undefined;
  return { fighting: fighting.map((one) => (one.member === member ? { member, isHidden } : one)), others };
}

export function exchange(
  { fighting, others }: Selection,
  one: UnionWarMemberInfo,
  other: UnionWarMemberInfo,
): Selection {
  const [first, second] = [one, other].map((wanted) => fighting.find(({ member }) => member === wanted)!);
  return {
    fighting: fighting.map((team) => (team === first ? second : team === second ? first : team)),
    others,
  };
}

/** As it travels to the server. */
export const written = ({ fighting }: Selection): [uuids: string, hides: number[]] => [
  fighting.map(({ member }) => uuidOf(member)).join('|'),
  fighting.map(({ isHidden }) => Number(isHidden)),
];
