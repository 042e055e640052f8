import { DrawResultInfo, type HeroBriefInfo, ItemInfo, set } from '../../uikit/panel';

type Results = readonly DrawResultInfo[];

/** Fragments of the same hero lie on one card, where the first of them came. */
export function mergedResults(results: Results): DrawResultInfo[] {
  const merged: DrawResultInfo[] = [];
  for (const result of results) {
    const [item] = result.itemData;
    const at = item ? merged.findIndex(({ itemData }) => itemData[0]?.id === item.id) : -1;
    if (at < 0) merged.push(result);
    else {
      const [held, ...others] = merged[at].itemData;
      const together = set(new ItemInfo(), { ...held, cnt: held.cnt + item.cnt });
      merged[at] = set(new DrawResultInfo(), { ...merged[at], itemData: [together, ...others] });
    }
  }
  return merged;
}

/** Who stands behind the doors: the one with the most stars; of equal ones that with the larger count, or the first. */
export const bestHero = (results: Results): HeroBriefInfo | undefined =>
  results.flatMap(({ heroSimple }) => heroSimple).toSorted((a, b) => b.star - a.star || b.cnt - a.cnt)[0];

/** When nobody has come: the stars of the last fragments. */
export const starOfFragments = (results: Results) =>
  results.flatMap(({ itemData }) => itemData[0]?.suipian ?? []).at(-1)?.star ?? 0;

/** Whom the player has met already does not come in person again when his card is turned. */
export const presented = (results: Results, { id }: HeroBriefInfo) =>
  results.map((result) =>
    result.heroSimple[0]?.id === id ? set(new DrawResultInfo(), { ...result, weightLv: 0 }) : result,
  );
