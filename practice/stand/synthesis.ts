// Heroes of one camp who can be made of others. The request itself is that for a star more.
import { heroes as everybody } from '../../art/people';
import type { HechengHeroInfo } from '../../src/net/records';
import { beginner, briefOf, heroBag, maxStarOf, type Owned, personOf, total } from '../heroes/heroes';
import { conditionOf, fits, type Need, needsOf, raiseStar } from '../heroes/stars';
import { starOf } from '../items/fragments';
import { answer, type Given, type Player } from '../kit';
import { listOf } from '../role';

const CAMPS = [1, 2, 3, 4, 5, 6, 7];
const RAISED = 4;
const LAST = 6;

/** The one who gets the star, and those who are given for it. */
const needsFor = (id: number, star: number): Need[] => [
  { type: 1, id, camp: personOf(id)!.camp, star: star - 1, cnt: 1 },
  ...needsOf({ id, star: star - 1 }),
];

/**
 * Pairs of hero and star that can be aimed at, 5 or 6. A hero for whom starOf gives 5 appears with
 * 6 alone, and one whose highest star is 5 with 5 alone.
 */
const targetsIn = (camp: number) =>
  everybody
    .filter((one) => one.camp === camp)
    .flatMap((one) =>
      [RAISED + 1, LAST]
        .filter((star) => star > starOf(one) && star <= maxStarOf(one.body))
        .map((star) => ({ id: one.body, star })),
    );

/**
 * Locked heroes and those in the lineup are kept out; the lineup holds indexes of heroes, not
 * positions in owned.
 */
const free = (player: Player) => {
  const { owned, lineup } = heroBag(player);
  return owned.filter(({ isLock, index }) => !isLock && !lineup.includes(index));
};

/** Whom a need would take of these: the least trained ones. */
function takeFor(needs: readonly Need[], from: readonly Owned[]) {
  // A sorted copy, so the splices below leave the caller's list alone.
  const left = from.toSorted((a, b) => a.lv - b.lv);
  const taken = needs.map((need) => {
    const found = left.filter((hero) => fits(need, hero)).slice(0, need.cnt);
    // A hero who was taken leaves the list, or he could count for two needs at once.
    for (const hero of found) left.splice(left.indexOf(hero), 1);
    return found.length === need.cnt ? found : undefined;
  });
  // One need that falls short fails the whole. Needs are served in their order, with no second try
  // at another split.
  return taken.every((one) => one !== undefined) ? taken.flat() : undefined;
}

/** The first of those with four stars who can have a fifth, and who goes for it. */
function nextRaise(player: Player) {
  const all = free(player);
  // The most trained goes first. If his needs can't be met, the next one is tried.
  for (const hero of all.filter(({ star }) => star === RAISED).sort((a, b) => b.lv - a.lv)) {
    const spent = takeFor(
      needsOf(hero),
      all.filter((one) => one !== hero),
    );
    if (spent) return { hero, spent };
  }
  return undefined;
}

function sendTargets(player: Player, camp: number) {
  const heros = targetsIn(camp).map(
    ({ id, star }): Given<HechengHeroInfo> => ({
      heroSimple: { ...briefOf(player, { ...beginner(id), star }), index: 0, uuid: '' },
      conditionList: needsFor(id, star).map(conditionOf),
    }),
  );
  player.send.GC_HECHENG_QUERY({ camp, heros });
  const all = free(player);
  // The dots cover the seven camps, whichever was asked for. The hero to be raised is himself
  // among the needs here, and as the first need he is picked before the others are.
  player.send.GC_HECHENG_REDS({
    dots: CAMPS.map((one) => Number(targetsIn(one).some(({ id, star }) => takeFor(needsFor(id, star), all)))),
    canOneKey: Number(!!nextRaise(player)),
  });
}

answer({
  CG_HECHENG_QUERY: sendTargets,
  CG_HERO_JUEXING_ONEKEY_QUERY(player) {
    if (nextRaise(player)) player.send.GC_HERO_JUEXING_ONEKEY_QUERY();
    else player.refuse('没有可以晋升的4星武将');
  },
  CG_HERO_JUEXING_ONEKEY(player) {
    const raised: Owned[] = [];
    const returned = [];
    // Searched anew after each raise, as the bag has changed by then. The loop ends once nobody
    // with four stars can be served.
    for (let next = nextRaise(player); next; next = nextRaise(player)) {
      returned.push(raiseStar(player, next.hero, next.spent));
      raised.push(next.hero);
    }
    player.send.GC_HERO_JUEXING_ONEKEY({
      heros: raised.map((hero) => briefOf(player, hero)),
      returned: listOf(total(returned)),
    });
  },
});
