// Curios are collected: the first copy of each stands in the hall, all others make it better.
import type { AttrInfo, ValhallaQiwuDetailInfo, ValhallaQiwuInfo } from '../../src/net/records';
import { sendRoom } from '../heroes';
import { beginner, briefOf, changeAll, heroAt, heroBag, type Owned } from '../heroes/heroes';
import { type Curio, curios, foundEarly } from '../items/hall';
import {
  answer,
  countOf,
  type Given,
  give,
  isNewcomer,
  itemInfo,
  type Player,
  playersHere,
  state,
  switches,
  take,
} from '../kit';
import { itemChanged } from '../role';
import {
  bonusAt,
  bonusToCome,
  copiesFor,
  materialsFor,
  maxStarOf,
  perksAt,
  skillLinesAt,
  skillsAt,
} from './curioStars';
import { News, newsOf } from './news';

/** Its skills want a hero of so many stars. */
const GREAT_STARS = 10;

const byId = new Map(curios.map((curio) => [curio.id, curio]));
/**
 * A curio that the player lacks has no entry in stars. Newcomers start with none, others with the
 * early finds at 1, 3 and 5 stars in turn: for i = 1 that is 1 + 2 % 6 = 3, for i = 3 it is 1 + 6
 * % 6 = 1 again.
 */
const collection = state('curios', (player) => ({
  /** The stars of those that the player has. */
  stars: Object.fromEntries(isNewcomer(player) ? [] : foundEarly.map(({ id }, i) => [id, 1 + ((i * 2) % 6)])) as Record<
    number,
    number
  >,
  /** Which copy of its hero a curio works on, by the places in the bag. */
  heroes: {} as Record<number, number>,
}));
/**
 * Zero means that the curio is not in the hall yet.
 */
const starOf = (player: Player, { id }: Curio) => collection(player).stars[id] ?? 0;

/** The hero on whom it works: the one who was chosen, or the strongest copy. */
function heroFor(player: Player, { id, hero }: Curio): Owned | undefined {
  // The choice is kept as a place in the bag, and another hero may stand there by now, so his id
  // is compared on each read.
  const chosen = heroAt(player, collection(player).heroes[id] ?? 0);
  if (chosen?.id === hero) return chosen;
  const copies = heroBag(player).owned.filter((one) => one.id === hero);
  // Stars weigh more than levels: 7 stars at level 1 go before 6 stars at level 100. Without a
  // copy in the bag the result is undefined.
  return copies.toSorted((a, b) => b.star - a.star || b.lv - a.lv)[0];
}

/**
 * The lookup is not checked, so whatever adds an entry to stars must know the curio first, as the
 * handler of item changes below does.
 */
const owned = (player: Player) =>
  Object.entries(collection(player).stars).map(([id, star]) => ({ curio: byId.get(Number(id))!, star }));

export const curioBonus = (player: Player, hero: Owned): AttrInfo[] =>
  owned(player).flatMap(({ curio, star }) => {
    if (!curio.hero) return bonusAt(curio, star);
    // Copies of a hero share an id, so the index decides: of two copies just the one that heroFor
    // picks gets the bonus.
    if (curio.hero !== hero.id || heroFor(player, curio)?.index !== hero.index) return [];
    return [...bonusAt(curio, star), ...(hero.star >= GREAT_STARS ? skillsAt(star) : [])];
  });
/**
 * These count for the player, even while no copy of the curio's hero is in the bag.
 */
export const curioPerks = (player: Player) => owned(player).flatMap(({ curio, star }) => perksAt(curio, star));

/**
 * At 3 stars this is one copy under the curio's own id, at 4 stars an empty object, so that no
 * zero gets into the price.
 */
const copiesOf = ({ id }: Curio, star: number) => (copiesFor(star) ? { [id]: copiesFor(star) } : {});
/**
 * Whether the next star could be paid for now; the red dots rest on it. The copy in the hall has
 * left the bag, so the copies counted here are spare ones.
 */
const hasAll = (player: Player, curio: Curio) => {
  const star = starOf(player, curio);
  return (
    star > 0 &&
    star < maxStarOf(curio) &&
    Object.entries({ ...copiesOf(curio, star), ...materialsFor(curio, star) }).every(
      ([item, count]) => countOf(player, Number(item)) >= count,
    )
  );
};

function infoOf(player: Player, curio: Curio): Given<ValhallaQiwuInfo> {
  const { id, name, icon, rare, hero } = curio;
  const nowStar = starOf(player, curio);
  return {
    id,
    name,
    icon,
    rare,
    nowStar,
    isGet: Number(nowStar > 0),
    maxStar: maxStarOf(curio),
    forHero: hero ? [briefOf(player, beginner(hero))] : [],
    isRed: Number(hasAll(player, curio)),
    order: 10 - rare,
    cnt: countOf(player, id),
  };
}

const State = { MISSING: 0, WEAK: 1, IN_EFFECT: 2 } as const;

/**
 * With another star passed in this is a preview: bonuses, skills and price follow that star, while
 * the hero and the counts stay the player's own. It also works for a curio that he does not have.
 */
function detailOf(player: Player, curio: Curio, star = starOf(player, curio)): Given<ValhallaQiwuDetailInfo> {
  const isMax = star >= maxStarOf(curio);
  const hero = curio.hero ? heroFor(player, curio) : undefined;
  // This matters only when there is a hero. Without one, or for a curio that is meant for nobody
  // in particular, the state is MISSING.
  const strength = hero && hero.star >= GREAT_STARS ? State.IN_EFFECT : State.WEAK;
  return {
    qiwuSimple: { ...infoOf(player, curio), nowStar: star },
    attr1Now: bonusAt(curio, star),
    attr1Next: isMax ? [] : bonusAt(curio, star + 1),
    attr1Preview: bonusToCome(curio, star),
    attr2Now: perksAt(curio, star),
    attr2Next: isMax ? [] : perksAt(curio, star + 1),
    skills: curio.hero ? skillLinesAt(star) : [],
    upNeed: isMax
      ? []
      : [
          {
            needItself: copiesFor(star),
            needItems: Object.entries(materialsFor(curio, star)).map(([item, cnt]) => itemInfo(Number(item), cnt)),
          },
        ],
    state: hero ? strength : State.MISSING,
    nowHero: hero ? [briefOf(player, hero)] : [],
  };
}

const tellDetail = (player: Player, curio: Curio) =>
  player.send.GC_VALHALLA_QIWU_DETAIL({ detail: detailOf(player, curio) });

const Kind = { COMMON: 1, EXCLUSIVE: 2 } as const;
/**
 * Whatever number is not EXCLUSIVE yields the curios without a hero.
 */
const ofKind = (kind: number) => curios.filter(({ hero }) => (kind === Kind.EXCLUSIVE) === !!hero);
const hasNews = (player: Player, kind: number) => ofKind(kind).some((curio) => hasAll(player, curio));
newsOf(News.CURIOS, (player) => curios.some((curio) => hasAll(player, curio)));

/** Heroes are stronger then, and there may be room for more of them. */
function work(player: Player, run: () => void) {
  changeAll(player, run);
  sendRoom(player);
}

/** The first copy of each is put up in the hall. */
itemChanged.push((player, item) => {
  const curio = byId.get(item);
  // Losses and further copies are reported here too; they end at this line.
  if (!curio || starOf(player, curio) || !countOf(player, item)) return;
  // The star is set before the copy is taken away. Should that loss be reported here again, the
  // check above already finds the curio in the hall. Of two copies given at once, one goes up and
  // one stays in the bag.
  work(player, () => {
    collection(player).stars[item] = 1;
  });
  give(player, { [item]: -1 });
  player.send.GC_VALHALLA_QIWU_FIRST_GET({ qiwu: infoOf(player, curio) });
});

switches('curios', {
  find: {
    about: 'Everybody finds two curios, new ones if there are any left',
    run() {
      for (const player of playersHere()) {
        // If one curio is missing, it comes first and the second gift is the first of the whole
        // list; if none is missing, the first two of the list are given.
        const missing = curios.filter((curio) => !starOf(player, curio));
        for (const { id } of [...missing, ...curios].slice(0, 2)) give(player, { [id]: 1 });
      }
    },
  },
});

/** Someone who asks for a curio that there is. */
const about =
  <More extends unknown[]>(run: (player: Player, curio: Curio, ...more: More) => void) =>
  (player: Player, id: number, ...more: More) => {
    // An unknown id is dropped without an answer, so the handlers need not check for it.
    const curio = byId.get(id);
    if (curio) run(player, curio, ...more);
  };

answer({
  CG_VALHALLA_QIWU_QUERY(player, type) {
    player.send.GC_VALHALLA_QIWU_QUERY({
      type,
      qiwus: ofKind(type).map((curio) => infoOf(player, curio)),
      dots: (Number(hasNews(player, Kind.EXCLUSIVE)) << 1) | (Number(hasNews(player, Kind.COMMON)) << 2),
    });
  },
  CG_VALHALLA_QIWU_DETAIL: about((player, curio) => {
    if (starOf(player, curio)) tellDetail(player, curio);
    else player.refuse('尚未获得该奇物');
  }),
  CG_VALHALLA_QIWU_MAXSTAR_QUERY: about((player, curio, isMax: number) =>
    player.send.GC_VALHALLA_QIWU_MAXSTAR_QUERY({ detail: detailOf(player, curio, isMax ? maxStarOf(curio) : 1) }),
  ),
  CG_VALHALLA_QIWU_UP: about((player, curio) => {
    const star = starOf(player, curio);
    // Without an entry the increment below would store NaN, so this has to come first.
    if (!star) return player.refuse('尚未获得该奇物');
    if (star >= maxStarOf(curio)) return player.refuse('奇物已达最高星级');
    // The price is that of the star before the rise: a curio with rare 3 at 3 stars pays one copy,
    // 4 + 2 * 3 = 10 dew and 3 * (2 + 3) = 15 sand.
    if (!take(player, { ...copiesOf(curio, star), ...materialsFor(curio, star) })) return;
    work(player, () => collection(player).stars[curio.id]++);
    player.send.GC_VALHALLA_QIWU_UP({ isRed: Number(hasAll(player, curio)) });
    tellDetail(player, curio);
  }),
  CG_VALHALLA_HERO_QIWU_SELECT: about((player, curio, heroIndex: number) => {
    if (heroAt(player, heroIndex)?.id !== curio.hero) return player.refuse('该武将无法使用此奇物');
    // A choice can move the bonus from one copy to another, so it goes through work like a new
    // star.
    work(player, () => {
      collection(player).heroes[curio.id] = heroIndex;
    });
    tellDetail(player, curio);
  }),
});
