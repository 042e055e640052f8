// At the gate heroes of one camp answer prayers.
import { heroes } from '../../art/people';
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import type { DrawResultInfo } from '../../src/net/records';
import { recruit } from '../draws/recruits';
import { hasLuck } from '../heroes/shared';
import { starOf } from '../items/fragments';
import { answer, type Given, give, gives, itemInfo, type Player, switches, take } from '../kit';

type Prize = readonly [chance: number, star: 4 | 5, what: 'hero' | 'fragments'];

/** Immortals and demons come more rarely. The gate's dialog states the same. */
const rare: readonly Prize[] = [
  [8.6, 5, 'hero'],
  [19.6, 5, 'fragments'],
  [32.2, 4, 'hero'],
  [39.6, 4, 'fragments'],
];
const usual: readonly Prize[] = [
  [21, 5, 'hero'],
  [20, 5, 'fragments'],
  [59, 4, 'hero'],
];
const DEMONS_AND_IMMORTALS = 5;
const FRAGMENTS = 10;

const campsOf = (choice: number) => (choice === DEMONS_AND_IMMORTALS ? [5, 6] : [choice]);
/** Who can come to whoever prays to a camp. */
export const answering = (choice: number, star: number) =>
  heroes.filter((hero) => campsOf(choice).includes(hero.camp) && starOf(hero) === star);

export const prayers = switches('prayers', {
  star: { about: 'Every prayer brings a hero of so many stars, 4 or 5; 0 leaves it to chance', value: 0 },
});

const prizesOf = (choice: number) => (choice === DEMONS_AND_IMMORTALS ? rare : usual);
export function prizeOf(choice: number, random: () => number): Prize {
  const prizes = prizesOf(choice);
  let chance = random() * 100;
  const found = prizes.find(([share]) => {
    chance -= share;
    return chance < 0;
  });
  return found ?? prizes.at(-1)!;
}

function pray(player: Player, choice: number): Given<DrawResultInfo> {
  const [, star, what] = prayers.star ? ([100, prayers.star, 'hero'] as const) : prizeOf(choice, () => player.random());
  const heard = answering(choice, star);
  const { body } = player.oneOf(heard)!;
  if (what === 'hero') return recruit(player, [body], true).heros[0];
  give(player, { [body]: FRAGMENTS });
  return { itemData: [itemInfo(body, FRAGMENTS)] };
}

answer({
  CG_XIANZHI_ZHAOHUAN_DO(player, choice, count) {
    const isFine = choice >= 1 && choice <= DEMONS_AND_IMMORTALS && (count === 1 || count === 10);
    if (!isFine) return;
    const isFree = hasLuck(player, AttrId.QIWU_SPECIAL_ATTR_38);
    if (!isFree && !take(player, { [ItemConst.ITEM_SHENGLINGJZ]: count })) return;
    player.send.GC_XIANZHI_ZHAOHUAN_DO({ results: Array.from({ length: count }, () => pray(player, choice)) });
  },
  CG_XIANZHI_DETAIL(player, choice) {
    const all = [5, 4].flatMap((star) => answering(choice, star));
    player.send.GC_XIANZHI_DETAIL({ items: all.map(({ body }) => itemInfo(body, 1)) });
  },
});

gives(Panel.ORIGIN_SUMMONS, () =>
  [1, 2, 3, 4, DEMONS_AND_IMMORTALS].flatMap((choice) =>
    prizesOf(choice).flatMap(([, star, what]) =>
      what === 'fragments' ? answering(choice, star).map(({ body }) => body) : [],
    ),
  ),
);
