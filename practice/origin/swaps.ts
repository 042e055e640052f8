// A hero goes, and another one of the same camp and star comes with his level and all that he wears.
import { heroes } from '../../art/people';
import { ItemConst } from '../../src/data/ItemConst';
import { spentOnGrowths } from '../heroes/growths';
import { beginner, briefOf, change, heroAt, type Owned, personOf, staticOf, takeRunes, total } from '../heroes/heroes';
import { starOf } from '../items/fragments';
import { answer, give, type Player, state, take } from '../kit';

const PRICES: Readonly<Record<number, number>> = { 4: 20, 5: 100 };
/** Demons, immortals and those without a camp stay. */
const KINGDOMS = 4;
/** What the only question about prices is about. */
const SWAP = 2;

/** Whom the player has drawn, until he keeps somebody. */
const swaps = state('swaps', () => ({ index: 0, id: 0 }));

const others = (camp: number, star: number, id = 0) =>
  heroes.filter((hero) => hero.camp === camp && starOf(hero) === star && hero.body !== id);

/** With a word to the player if this one can't be swapped. */
function swappable(player: Player, heroId: number, heroIndex: number) {
  const hero = heroAt(player, heroIndex);
  const camp = personOf(heroId)?.camp ?? 0;
  if (hero?.id === heroId && !hero.isLock && PRICES[hero.star] && camp <= KINGDOMS) return hero;
  player.refuse('该武将无法置换');
  return undefined;
}

const asSwapped = (hero: Owned, id: number): Owned => ({ ...hero, id, crystalKinds: undefined, grown: {} });

answer({
  CG_XIANZHI_QUERY(player, kind) {
    if (kind === SWAP) player.send.GC_XIANZHI_QUERY({ kind, itemId: ItemConst.ITEM_SHENGLINGTM });
  },
  CG_XIANZHI_ZHIHUAN_QUERY(player, heroId, heroIndex) {
    const hero = swappable(player, heroId, heroIndex);
    if (!hero || !take(player, { [ItemConst.ITEM_SHENGLINGTM]: PRICES[hero.star] })) return;
    const all = others(personOf(heroId)!.camp, hero.star, heroId);
    const { body: id } = player.oneOf(all)!;
    Object.assign(swaps(player), { index: heroIndex, id });
    player.send.GC_XIANZHI_ZHIHUAN_QUERY({ hero: briefOf(player, asSwapped(hero, id)), fixed: staticOf(id) });
  },
  CG_XIANZHI_ZHIHUAN_DO(player, heroId, heroIndex) {
    const drawn = swaps(player);
    const hero = swappable(player, heroId, heroIndex);
    if (!hero) return;
    if (drawn.index !== heroIndex || !drawn.id) return player.refuse('请先置换武将');
    const { id } = drawn;
    Object.assign(drawn, { index: 0, id: 0 });
    takeRunes(player, hero);
    give(player, total(spentOnGrowths(hero)));
    change(player, hero, () => Object.assign(hero, asSwapped(hero, id)));
    player.send.GC_XIANZHI_ZHIHUAN_DO({ hero: briefOf(player, hero) });
  },
  CG_XIANZHI_ZHIHUAN_PREVIEW(player, camp, star) {
    player.send.GC_XIANZHI_ZHIHUAN_PREVIEW({
      heros: others(camp, star).map(({ body }) => briefOf(player, beginner(body))),
    });
  },
});
