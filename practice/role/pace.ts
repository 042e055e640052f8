// How fast players get on: what the campaign brings, what it wants, and how long a level takes. All prices go by it.
import { ItemConst } from '../../src/data/ItemConst';

const { ITEM_EXP, ITEM_GOLD, ITEM_YINGHUN } = ItemConst;

/** Stages for a level: few for beginners, and more from some levels on. */
const paces = [
  { lv: 0, stage: 0, stages: 5 / 3 },
  { lv: 24, stage: 40, stages: 4 },
  { lv: 40, stage: 104, stages: 6 },
  { lv: 60, stage: 224, stages: 8 },
  { lv: 90, stage: 464, stages: 16 },
];
/** The level that goes with a stage of the campaign, and the other way round. */
function levelAt(stage: number) {
  const pace = paces.findLast((one) => one.stage <= stage)!;
  return pace.lv + (stage - pace.stage) / pace.stages;
}
function stageAt(lv: number) {
  const pace = paces.findLast((one) => one.lv <= lv)!;
  return pace.stage + (lv - pace.lv) * pace.stages;
}

/** The level that the boss of a stage wants to see. */
export const levelFor = (stage: number) => Math.ceil(levelAt(stage));

/** What every stage adds to the income of a minute. */
const growth = { exp: 5, gold: 20, souls: 3 };
export const ratesOf = (stage: number) => ({
  exp: 10 + growth.exp * stage,
  gold: 60 + growth.gold * stage,
  souls: 8 + growth.souls * stage,
  bounty: 2,
});

/** The experience that somebody of this level gathers in so many minutes, wherever else he earns it. */
export const expIn = (lv: number, minutes: number) => ({ [ITEM_EXP]: Math.round(ratesOf(stageAt(lv)).exp * minutes) });

/** Minutes of income for a level. */
const LEVEL = 120;
/** Up to here all levels take as long; then each takes longer than the one before, until a day's play brings just one. */
const EASY = 60;
const HARDEST = 120;
const tollOf = (lv: number) => Math.max(1, Math.min(lv, HARDEST) / EASY) ** 4;
/** What it takes to reach the next level. */
export const expMax = (lv: number) => Math.round(expIn(lv, LEVEL)[ITEM_EXP] * tollOf(lv));

/** Nobody has to wait for a level before they take so many times as long. */
const LONG = 3;
/** A stage that is won brings its share of a level, and later a part of that. */
export function expOfStage(stage: number) {
  const lv = levelAt(stage);
  return Math.round((lv - levelAt(stage - 1)) * expIn(lv, LEVEL)[ITEM_EXP] * Math.min(tollOf(lv), LONG));
}

/** The price of what goes with this level, in minutes of income. */
export function priceAt(lv: number, minutes: { gold: number; souls?: number }) {
  const price = (kind: 'gold' | 'souls') => Math.round(growth[kind] * stageAt(lv) * (minutes[kind] ?? 0) * tollOf(lv));
  const souls = price('souls');
  return { [ITEM_GOLD]: price('gold'), ...(souls > 0 && { [ITEM_YINGHUN]: souls }) } as Record<number, number>;
}
