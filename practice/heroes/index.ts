// The player's heroes: the bag that they come in, its room, and who is locked.
import { answer, countOf, greet, type Player, playersHere, switches } from '../kit';
import {
  addHero,
  beginner,
  briefOf,
  dynamicOf,
  effectsOf,
  grownAs,
  heroAt,
  heroBag,
  type Owned,
  personOf,
  powerOf,
  priceOfNext,
  setMainLineup,
  staticOf,
  strengthOf,
  tellHeroes,
  tellOfGrowth,
} from './heroes';
import { sendRoom } from './room';
import { weaponOn } from './shared';

export { hasRoomFor, sendRoom } from './room';
export {
  addHero,
  beginner,
  briefOf,
  dynamicOf,
  effectsOf,
  grownAs,
  heroAt,
  heroBag,
  personOf,
  powerOf,
  setMainLineup,
  strengthOf,
};

/** All that a hero's fights go by besides what lists show of him. */
export const fightingWith = (hero: Owned) => ({
  attrs: strengthOf(hero),
  effects: effectsOf(hero),
  weapon: weaponOn(hero),
});

const CROWD = 600;

switches('heroes', {
  crowd: {
    about: 'Everybody has 600 heroes',
    run: () => playersHere().forEach(gather),
  },
});

function gather(player: Player) {
  const { owned } = heroBag(player);
  const known = [...owned];
  for (let i = 0; owned.length < CROWD; i++) addHero(player, known[i % known.length].id);
}

function sendHeroes(player: Player) {
  tellHeroes(player);
  sendDots(player);
  sendRoom(player);
}

const canGrow = (player: Player, hero: Owned) => {
  const price = Object.entries(priceOfNext(hero));
  return price.length > 0 && price.every(([item, count]) => countOf(player, Number(item)) >= count);
};
/** Whether somebody who fights could be better at once. */
export const couldGrow = (player: Player) =>
  heroBag(player).lineup.some((index) => canGrow(player, heroAt(player, index)!));

/** Those who fight, and whether they could be better. */
const sendDots = (player: Player) =>
  player.send.GC_HERO_BAG_DOTS({
    dots: heroBag(player).lineup.map((bagIndex) => ({
      bagIndex,
      isDot: Number(canGrow(player, heroAt(player, bagIndex)!)),
    })),
  });

greet(sendHeroes);

answer({
  CG_HERO_BAG_DOTS: sendDots,
  CG_HERO_BAG_STATIC(player, id) {
    if (!personOf(id)) return;
    player.send.GC_HERO_BAG_STATIC({ fixed: staticOf(id), dynamic: dynamicOf(beginner(id)) });
  },
  CG_HERO_BAG_DYNAMIC(player, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero) tellOfGrowth(player, hero);
  },
  CG_HERO_BAG_LOCK(player, isLock, heroId, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    hero.isLock = isLock;
    player.send.GC_HERO_BAG_LOCK({ isLock, heroId, heroIndex });
  },
});
