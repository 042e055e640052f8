import { at, box, dialog, inset, type Part, scene, tabRow } from '../../uikit/kit';
import { giftRanking } from '../widgets/ranking';
import { rewardRows } from '../widgets/rewardRows';
import { champion, grandPrize } from './champion';

const WIDTH = 704;
const HEIGHT = 1100;
const TOP = 136;
const SIDE = 36;
const INNER = WIDTH - 2 * SIDE;
/** Below the best of all, and below the grand prize. */
const LIST = 244;

const place = at(SIDE, TOP, INNER, HEIGHT - TOP - 44);
const ground = inset(-4, LIST, INNER + 8, place.height - LIST);
const list = { x: 4, y: LIST + 8, height: place.height - LIST - 16 };

/** The size of the dialog, and the place below its tabs. */
export const HONOUR = { width: WIDTH, height: HEIGHT, place } as const;

/** Who is best, above a ranking with a gift on each row. `more` stands on its upper part, which is 632 by 244. */
export const honourBoard = <const N extends string, const C extends Part[]>(
  name: N,
  [title, skin]: Words['best'],
  ...more: C
) => box({ name, ...place }, champion('best', title, skin, {}), ground, giftRanking('ranks', INNER - 8, list), ...more);

interface Words {
  title: string;
  tabs: readonly [board: string, deeds: string];
  /** What the best is called, and the picture behind him. */
  best: readonly [name: string, skin: string];
  great: { deed: string; hint: string };
}

/**
 * The rewards of a contest: who is best, above a ranking with a gift on each row, and on a second tab the grand prize above
 * rewards for deeds. Either tab may have more on its upper part, which is 632 by 244.
 */
export const honourScene = <const B extends Part[] = [], const D extends Part[] = []>(
  path: string,
  { title, tabs, best, great }: Words,
  onBoard = [] as unknown as B,
  onDeeds = [] as unknown as D,
) =>
  scene(
    path,
    dialog(
      title,
      WIDTH,
      HEIGHT,
      tabRow('btnMainType', { x: 42, y: 66 }, ...tabs),
      honourBoard('box1', best, ...onBoard),
      box(
        { name: 'box2', ...place },
        grandPrize('great', { ...great, y: 12 }),
        ground,
        rewardRows('listRewardPanel', { ...list, width: INNER - 8 }),
        ...onDeeds,
      ),
    ),
  );
