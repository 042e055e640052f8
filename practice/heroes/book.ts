// The book of all heroes. Each one that the player has had is worth a reward, once.
import { heroes as everybody } from '../../art/people';
import { ItemConst } from '../../src/data/ItemConst';
import { answer, type Goods, greet, itemInfo, type Player, reward } from '../kit';
import { beginner, briefOf, dynamicOf, heroBag, personOf } from './heroes';
import { book, meet } from './met';

const CAMPS = [1, 2, 3, 4, 5, 6, 7];
const REWARD = 20;
const MISSING = 0;
const READY = 1;
const TAKEN = 2;

export const hasMet = (player: Player, id: number) =>
  book(player).met.includes(id) || heroBag(player).owned.some((hero) => hero.id === id);

function stateOf(player: Player, id: number) {
  if (book(player).taken.includes(id)) return TAKEN;
  return hasMet(player, id) ? READY : MISSING;
}

function sendCamp(player: Player, camp: number) {
  const heros = everybody
    .filter((one) => one.camp === camp)
    .map(({ body }, index) => ({
      ...briefOf(player, beginner(body)),
      index,
      uuid: '',
      isget: stateOf(player, body),
    }));
  player.send.GC_HERO_BOOK_QUERY({ camp, heros });
}

function takeRewards(player: Player, ids: readonly number[]) {
  const ready = ids.filter((id) => personOf(id) && stateOf(player, id) === READY);
  if (!ready.length) return false;
  book(player).taken.push(...ready);
  const goods: Goods = { [ItemConst.ITEM_ZUANSHI]: REWARD * ready.length };
  reward(player, goods);
  return true;
}

// Those with whom the player begins.
greet((player) => {
  for (const { id } of heroBag(player).owned) meet(player, id);
});

answer({
  /** Camp 0 asks for all books. */
  CG_HERO_BOOK_QUERY(player, wanted) {
    for (const camp of wanted ? [wanted] : CAMPS) sendCamp(player, camp);
  },
  CG_HERO_BOOK_DYNAMIC_QUERY(player, heroId) {
    if (!personOf(heroId)) return;
    player.send.GC_HERO_BOOK_DYNAMIC_QUERY({
      heroId,
      dynamic: dynamicOf(beginner(heroId)),
      isGet: stateOf(player, heroId),
      reward: itemInfo(ItemConst.ITEM_ZUANSHI, REWARD),
    });
  },
  CG_HERO_BOOK_GET_REWARD(player, heroId) {
    if (takeRewards(player, [heroId])) player.send.GC_HERO_BOOK_GET_REWARD({ heroId });
    else player.refuse('未解锁该武将');
  },
  CG_HERO_BOOK_GET_ALL_REWARD(player) {
    if (
      takeRewards(
        player,
        everybody.map(({ body }) => body),
      )
    )
      player.send.GC_HERO_BOOK_GET_ALL_REWARD();
    else player.refuse('暂无奖励可领取');
  },
});
