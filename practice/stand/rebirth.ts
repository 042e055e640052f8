// A hero of six stars or more goes back to five. Whoever was given for him comes back, with all that was spent.
import { heroes as everybody } from '../../art/people';
import { ItemConst } from '../../src/data/ItemConst';
import { spentOnGrowths } from '../heroes/growths';
import {
  addHero,
  beginner,
  briefOf,
  change,
  heroAt,
  maxStarOf,
  type Owned,
  personOf,
  takeRunes,
  total,
  trainingOf,
  untrained,
} from '../heroes/heroes';
import { spentOnRefining } from '../heroes/refining';
import { fruitsFor, needsOf } from '../heroes/stars';
import { answer, type Goods, give, itemInfo, type Player, take } from '../kit';
import { listOf } from '../role';

const { ITEM_JINJIEGUO, ITEM_REBORN } = ItemConst;
const FIRST_STARS = 5;

const starsUp = ({ id, star }: Owned) =>
  Array.from({ length: star - FIRST_STARS }, (_, i) => ({ id, star: FIRST_STARS + i }));

/** Nobody remembers whom exactly, where any hero would do. */
const somebody = (camp: number, star: number) =>
  everybody.find((one) => (!camp || one.camp === camp) && maxStarOf(one.body) >= star)!.body;

const givenFor = (hero: Owned) =>
  starsUp(hero)
    .flatMap(needsOf)
    .flatMap(({ id, camp, star, cnt }) =>
      Array.from({ length: cnt }, () => ({ id: id || somebody(camp, star), star })),
    );

const refundOf = (hero: Owned): Goods =>
  total([
    trainingOf(hero),
    ...spentOnGrowths(hero),
    ...(hero.refined ? [spentOnRefining(hero.refined)] : []),
    ...starsUp(hero).map((star) => ({ [ITEM_JINJIEGUO]: fruitsFor(star) })),
  ]);
const priceOf = ({ star }: Owned) => star - FIRST_STARS;

function rebornAt(player: Player, index: number) {
  const hero = heroAt(player, index);
  if (hero && hero.star > FIRST_STARS && personOf(hero.id)!.camp !== 7) return hero;
  player.refuse('该武将无法回退');
  return undefined;
}

const begun = (hero: Owned): Owned => ({
  ...untrained(hero),
  star: FIRST_STARS,
  grown: {},
  refined: hero.refined && { ...hero.refined, lv: 1, gems: {} },
});

answer({
  CG_HERO_REBORN_QUERY(player, heroId, heroIndex) {
    const hero = rebornAt(player, heroIndex);
    if (!hero) return;
    player.send.GC_HERO_REBORN_QUERY({
      heroId,
      heroIndex,
      oldHero: briefOf(player, hero),
      newHero: briefOf(player, begun(hero)),
      cost: itemInfo(ITEM_REBORN, priceOf(hero)),
      items: listOf(refundOf(hero)),
      heros: givenFor(hero).map(({ id, star }) => briefOf(player, { ...beginner(id), star })),
    });
  },
  CG_HERO_REBORN(player, heroId, heroIndex) {
    const hero = rebornAt(player, heroIndex);
    if (!hero || !take(player, { [ITEM_REBORN]: priceOf(hero) })) return;
    const [refund, given] = [refundOf(hero), givenFor(hero)];
    takeRunes(player, hero);
    change(player, hero, () => Object.assign(hero, begun(hero)));
    give(player, refund);
    const heros = given.map(({ id, star }) => briefOf(player, addHero(player, id, star)));
    player.send.GC_HERO_REBORN({ heroId, heroIndex, hero: briefOf(player, hero), items: listOf(refund), heros });
  },
});
