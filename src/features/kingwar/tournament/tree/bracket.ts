// The tree of the tournament comes in groups: sixteen of eight players, then two of eight, then the last four.

export const View = { GROUPS: 0, LAST_16: 1, FINALS: 2 } as const;
const FINALS = 19;
/** The first group of each view. */
const firstGroups = [1, 17, FINALS];
const groupCounts = [16, 2, 1];
/** In which stage the matches of each view begin. */
const firstStages = [2, 5, 7];

/** A match by its stage, and by its place among those of that stage. */
export interface MatchPlace {
  state: number;
  pairIndex: number;
}

export const viewAt = (state: number) => (state <= 4 ? View.GROUPS : state <= 6 ? View.LAST_16 : View.FINALS);
export const viewOf = (group: number) =>
  group >= FINALS ? View.FINALS : group >= firstGroups[View.LAST_16] ? View.LAST_16 : View.GROUPS;
export const firstGroupOf = (view: number) => firstGroups[view];

/** The group so many further on, round and round. */
export function groupBeside(group: number, step: number) {
  const view = viewOf(group);
  const count = groupCounts[view];
  return firstGroups[view] + ((group - firstGroups[view] + step + count) % count);
}

/** "A" to "P"; nothing for the last four. */
export const letterOf = (group: number) =>
  group < FINALS ? 'ABCDEFGHIJKLMNOP'.charAt(group - firstGroups[viewOf(group)]) : '';

/** How many stand in the first column; each of the next ones has half as many. */
export const widthOf = (group: number) => (group === FINALS ? 4 : 8);

/** Whoever is still in it, as far as that is decided: those who stand in the next column as well. */
export function advanced(uuids: readonly string[], group: number): boolean[] {
  const result: boolean[] = [];
  for (let from = 0, count = widthOf(group); from < uuids.length; count /= 2) {
    const column = uuids.slice(from, from + count);
    from += column.length;
    const next = uuids.slice(from, from + count / 2);
    result.push(...column.map((uuid) => !next.length || next.includes(uuid)));
    if (count <= 1) break;
  }
  return result;
}

/** Where a match stands, by its number in the group from 0 on. `pairs` are the places that the server has told. */
export function matchIn(group: number, number: number, pairs: readonly number[]): MatchPlace {
  let state = firstStages[viewOf(group)];
  for (let left = number, count = widthOf(group) / 2; left >= count; count /= 2) {
    left -= count;
    state++;
  }
  return { state, pairIndex: pairs[number] ?? 0 };
}

/** The group in which a match stands. */
export function groupOf({ state, pairIndex }: MatchPlace) {
  const view = viewAt(state);
  const perGroup = widthOf(firstGroups[view]) / 2 ** (state - firstStages[view] + 1);
  return firstGroups[view] + Math.floor(pairIndex / perGroup);
}

/** Some servers put a tag before a name: "[S3]关羽". */
export const plainName = (name: string) => name.split(']')[1] || name;
