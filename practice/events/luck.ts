// Prizes that events give away by chance, and what everybody hears of them.
import { catalogue } from '../items/catalogue';
import { EVENTS } from '../items/ways';
import { type Goods, give, gives, itemInfo, type Player, role, type Term } from '../kit';
import { neighboursOf } from '../people/neighbours';

export interface Prize {
  item: number;
  count: number;
  /** Against those of the others. */
  chance: number;
}
export const prize = (item: number, count: number, chance: number): Prize => ({ item, count, chance });

/** The place of one of them. */
export function drawn(player: Player, prizes: readonly Prize[]) {
  let chance = player.random() * prizes.reduce((sum, one) => sum + one.chance, 0);
  const byChance = prizes.findIndex((one) => {
    chance -= one.chance;
    return chance < 0;
  });
  return Math.max(0, byChance);
}

export const infoOf = ({ item, count }: Pick<Prize, 'item' | 'count'>) => itemInfo(item, count);

/** So many of them for the player, who sees one after another. */
export function drawFor(player: Player, prizes: readonly Prize[], count: number) {
  const won = Array.from({ length: count }, () => prizes[drawn(player, prizes)]);
  give(player, goodsOf(won));
  player.send.GC_ITEM_GET_LIST({ items: won.map(infoOf) });
  return won;
}

/** All of them together. */
export function goodsOf(prizes: readonly Prize[]): Goods {
  const goods: Goods = {};
  for (const { item, count } of prizes) goods[item] = (goods[item] ?? 0) + count;
  return goods;
}

/** By rarity, as servers write colours. */
const colours = ['#cecece', '#cecece', '#41ff96', '#70dfff', '#c688ff', '#ffa939', '#ff6755'];
const KEPT = 20;
const OTHERS = 12;

type Win = Pick<Prize, 'item' | 'count'>;
const lineOf = (who: string, action: string, { item, count }: Win) => {
  const { name = '', rare = 0 } = catalogue.get(item)!;
  return `${who}|${action}|${name}*${count}|${colours[rare]}`;
};

/** Who has won what in an event: `const log = winLog('eggs', round, '砸出了', prizes)`, `log.add(player, won)`, `log.records(player)`. */
export function winLog(family: string, term: Term, action: string, prizes: readonly Win[]) {
  gives(EVENTS, () => prizes.map(({ item }) => item));
  const own = term.state(`${family} log`, () => ({ lines: [] as string[] }));
  return {
    add(player: Player, won: readonly Win[]) {
      const lines = won.map((one) => lineOf(role(player).name, action, one));
      own(player).lines = [...lines, ...own(player).lines].slice(0, KEPT);
    },
    records: (player: Player) =>
      [
        ...own(player).lines,
        ...neighboursOf(player)
          .slice(0, OTHERS)
          .map(({ role: { name } }, i) => lineOf(name, action, prizes[(i * 5 + 3) % prizes.length])),
      ].map((desc) => ({ desc })),
  };
}
