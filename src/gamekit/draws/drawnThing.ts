import { DrawResultInfo, type HeroBriefInfo, type ItemInfo } from '../../net/records';

/** One card: a thing, a hero, or either with more about it. */
export type DrawResult = ItemInfo | HeroBriefInfo | DrawResultInfo;

export const thingOf = (result: DrawResult): ItemInfo | HeroBriefInfo | undefined =>
  result instanceof DrawResultInfo ? (result.itemData[0] ?? result.heroSimple[0]) : result;
