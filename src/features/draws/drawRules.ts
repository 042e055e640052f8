import { Panel } from '../../data/Panel';
import { DataHero, DataSuiPian, type GridData } from '../../gamekit/cells/GridData';
import type { DrawResult } from '../../gamekit/draws/drawnThing';
import { DrawResultInfo } from '../../net/records';

// Where the cards lie

const IN_ROW = 5;
const STEP_X = 130;
const STEP_Y = 160;

/** Left edge and top of a card's cell: up to five lie in the middle, more in rows. */
export function cardPlace(index: number, count: number) {
  if (count <= IN_ROW) return { x: 303 + index * STEP_X - ((count - 1) * STEP_X) / 2, y: 275 };
  return { x: 43 + (index % IN_ROW) * STEP_X, y: 200 + Math.floor(index / IN_ROW) * STEP_Y };
}

// Light

const GREAT_STARS = 5;
/** What `opflag` says of fragments that may call anybody. */
const CALLS_ANYBODY = 4;

export interface Light {
  /** Shines on and on behind the card. */
  glows: boolean;
  /** Comes with a burst, once the card lies open. */
  bursts: boolean;
  burns: boolean;
}

export function lightOf(thing: GridData): Light {
  const isHero = thing instanceof DataHero || (thing instanceof DataSuiPian && thing.opflag !== CALLS_ANYBODY);
  if (isHero && thing.star >= GREAT_STARS) return { glows: true, bursts: true, burns: false };
  const rarity = thing instanceof DataHero ? 0 : thing.rare;
  return { glows: rarity >= 5, bursts: false, burns: rarity >= 6 };
}

// Heroes who come in person

const LIMITED: readonly number[] = [
  Panel.LIMITED_HERO,
  Panel.LIMITED_HERO_3081,
  Panel.LIMITED_HERO_4302,
  Panel.LIMITED_HERO_4402,
];
const GREAT_WEIGHT = 3;

/** Whether the cards wait for the presentation of a hero. */
export const isPresented = (panel: number, result: DrawResult): result is DrawResultInfo =>
  result instanceof DrawResultInfo &&
  result.heroSimple.length > 0 &&
  result.weightLv >= GREAT_WEIGHT &&
  !!result.body &&
  !LIMITED.includes(panel);

// Drawing again

/** By the panel where the cards were drawn. */
const words: Readonly<Record<number, string>> = {
  [Panel.RECRUITING]: '招将',
  [Panel.WISHING_POOL]: '许愿',
  [Panel.LOGIN_GIFTS]: '购买',
  [Panel.ORIGIN_SUMMONS]: '拜',
  [Panel.DIVINE_CRAFT_DRAW]: '转',
  ...Object.fromEntries(LIMITED.map((panel) => [panel, '招将'])),
};
/** These always have a price. */
const WISHES: readonly number[] = [Panel.WISHING_POOL, Panel.DIVINE_CRAFT_DRAW];
/** A single draw of a limited hero costs one token, or so many ingots. */
const SINGLE_PRICES = [1, 250];

export interface Draw {
  panel: number;
  /** The item that pays for another draw; 0 where there is none. */
  icon: number;
  price: number;
  /** How many were drawn, where the price does not tell. */
  cnt: number;
}

const isSingle = ({ panel, price, cnt }: Draw) => {
  if (panel === Panel.RECRUITING) return cnt === 1;
  return WISHES.includes(panel) ? price === 1 : SINGLE_PRICES.includes(price);
};

/** What can be done with the cards: draw again, with what and how often, or only take them. */
export function offerOf(draw: Draw): { word: string; times: 1 | 10 } | 'take' | undefined {
  const word = words[draw.panel];
  if (!word) return undefined;
  if (!draw.icon && !WISHES.includes(draw.panel)) return 'take';
  return { word, times: isSingle(draw) ? 1 : 10 };
}
