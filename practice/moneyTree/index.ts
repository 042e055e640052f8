// The money tree: it bears three times a day.
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { hasLuck } from '../heroes/shared';
import { answer, give, gives, itemInfo, now, type Player, role, state, take } from '../kit';

const { ITEM_GOLD, ITEM_ZUANSHI } = ItemConst;
/** The hours at which it bears again. */
const HOURS = [12, 18, 21];
const ways = [
  { times: 1, cost: 0, gold: 1000 },
  { times: 5, cost: 20, gold: 2000 },
  { times: 5, cost: 50, gold: 6000 },
];

/** The last of those hours, as a moment. */
function seasonOf(moment: number) {
  const day = new Date(moment);
  const hour = HOURS.findLast((one) => one <= day.getHours());
  return day.setHours(hour ?? HOURS.at(-1)! - 24, 0, 0, 0);
}

const tree = state('moneyTree', () => ({ season: 0, shaken: [0, 0, 0] }));

function current(player: Player) {
  const mine = tree(player);
  const season = seasonOf(now());
  if (mine.season !== season) Object.assign(mine, { season, shaken: [0, 0, 0] });
  return mine;
}
const goldOf = (player: Player, way: number) => ways[way].gold * role(player).lv;

function sendTree(player: Player) {
  const { shaken } = current(player);
  player.send.GC_JINBI_EXCHANGE_QUERY({
    jinbi: ways.map((_, way) => goldOf(player, way)),
    left: ways.map(({ times }, way) => times - shaken[way]),
    costs: ways.slice(1).map(({ cost }) => cost),
  });
}

answer({
  CG_JINBI_EXCHANGE_QUERY: sendTree,
  CG_JINBI_EXCHANGE_DO(player, number) {
    const way = number - 1;
    const { shaken } = current(player);
    if (!ways[way] || shaken[way] >= ways[way].times) {
      player.refuse('剩余次数不足');
      return;
    }
    if (!take(player, { [ITEM_ZUANSHI]: ways[way].cost })) return;
    shaken[way]++;
    const gold = goldOf(player, way) * (hasLuck(player, AttrId.QIWU_SPECIAL_ATTR_26) ? 2 : 1);
    give(player, { [ITEM_GOLD]: gold });
    player.send.GC_JINBI_EXCHANGE_DO({ item: itemInfo(ITEM_GOLD, gold) });
    sendTree(player);
  },
});

gives(Panel.MONEY_TREE, () => [ITEM_GOLD]);
