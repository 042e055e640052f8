// The strongest heroes of a server, whoever they belong to.
import type { BillboardHeroInfo, HeroBriefInfo } from '../../src/net/records';
import { roleAt } from '../arena/people';
import { briefOf, grownAs, heroBag, powerOf } from '../heroes';
import { answer, type Given, type Player } from '../kit';
import { serverOf } from '../people/crowd';
import { personAt } from '../people/neighbours';
import { rankedHere } from '../people/players';
import { listed } from '.';
import type { Place, Ranking } from './places';

interface HeroPlace extends Place {
  hero: Given<HeroBriefInfo>;
}

/**
 * By their power, of one camp or of all (0): those of the player, and the best one of everybody else. The player's own place
 * is that of his best.
 */
function strongestHeroes(player: Player, camp: number): Ranking<HeroPlace> {
  const among = (uuid: string, heroes: readonly Given<HeroBriefInfo>[]) =>
    heroes
      .filter((hero) => !camp || hero.camp === camp)
      .map((hero) => ({ uuid, hero, value: hero.zhandouli ?? powerOf(grownAs(hero)) }))
      .sort((a, b) => b.value - a.value);
  const own = heroBag(player).owned.map((hero) => briefOf(player, hero));
  const places = [
    ...among(player.account, own),
    ...rankedHere(player).flatMap((uuid) => among(uuid, personAt(player, uuid)?.defence ?? []).slice(0, 1)),
  ]
    .sort((a, b) => b.value - a.value)
    .map((one, i) => ({ ...one, rank: i + 1 }));
  const best = places.find(({ uuid }) => uuid === player.account);
  return { places, own: best ?? { uuid: player.account, value: 0, rank: 0, hero: {} } };
}

/** Where the player's own heroes stand among all of the server, by their uuids. */
export const ranksOfHeroes = (player: Player): ReadonlyMap<string, number> =>
  new Map(strongestHeroes(player, 0).places.map(({ hero, rank }) => [hero.uuid ?? '', rank]));

answer({
  CG_BILLBOARD_HERO_QUERY: (player, camp) =>
    player.send.GC_BILLBOARD_HERO_QUERY(
      listed(strongestHeroes(player, camp), ({ uuid, value, rank, hero }): Given<BillboardHeroInfo> => {
        const { uuid: name, id, index, camp, job, star, lv, quality, icon: head } = hero;
        const owner = { roleBase: roleAt(player, uuid), srvIndex: 1, srvName: serverOf(uuid) };
        return { ...owner, rank, uuid: name, id, index, head, camp, job, star, lv, quality, zhandouli: value };
      }),
    ),
});
