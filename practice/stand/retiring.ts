// Heroes leave for good. They leave behind what was spent on them, and their souls.

import { Panel } from '../../src/data/Panel';
import { heroAt, type Owned, removeHero, spentOn, total } from '../heroes/heroes';
import { answer, type Goods, give, gives, type Player } from '../kit';
import { listOf } from '../role';

const PREVIEW = 1;
const DONE = 2;
const MOST = 10;
const MOST_STARS = 6;
const SOUL = 105;
/** By stars: a great one leaves a fifth of what another one costs. */
const souls = [0, 5, 5, 15, 50, 200, 500];

const leftBy = (heroes: readonly Owned[]): Goods =>
  total(heroes.flatMap((hero) => [spentOn(hero), { [SOUL]: souls[hero.star] }]));

/** Those who can go. Nobody does if one of them can't. */
function leaving(player: Player, indexes: readonly number[]) {
  const heroes = [...new Set(indexes)].map((index) => heroAt(player, index));
  const canGo = heroes.filter((hero): hero is Owned => !!hero && !hero.isLock && hero.star <= MOST_STARS);
  if (canGo.length === indexes.length && canGo.length && canGo.length <= MOST) return canGo;
  player.refuse('选中的武将无法遣散');
  return undefined;
}

answer({
  CG_FENJIE(player, kind, _ids, indexes) {
    const heroes = leaving(player, indexes);
    if (!heroes) return;
    const goods = leftBy(heroes);
    if (kind !== PREVIEW) {
      for (const { index } of heroes) removeHero(player, index);
      give(player, goods);
    }
    player.send.GC_FENJIE({ kind: kind === PREVIEW ? PREVIEW : DONE, items: listOf(goods) });
  },
});

gives(Panel.HERO_PROMOTION, () => [SOUL]);
