// Who is ahead of whom, in everything that players compare. The arena's league has its own board.
import { heroes } from '../../art/people';
import { BillboardType } from '../../src/data/billboard';
import type { BillboardEntryInfo, BillboardHeroInfo } from '../../src/net/records';
import { campaign } from '../campaign';
import { guildOf, otherGuilds } from '../guild/guild';
import { powerOf } from '../heroes';
import { heroRanked } from '../heroes/sharing';
import { answer, type Given, inPieces, type Player, switches } from '../kit';
import { neighboursOf } from '../people/neighbours';
import { baseOf } from '../role';

const rankings = switches('rankings', {
  crowd: { about: 'Every ranking has a thousand places', value: false },
});
const CROWD = 1000;

const serverOf = (place: number) => `S${1 + (place % 4)}`;

/** So many fit on a page. */
const PAGE = 20;
const STAGES = 10;
const NO_RANK = { rank: 0 };

type Entry = Given<BillboardEntryInfo>;
/** One entry, or one for each member of a team. */
type Place = readonly Entry[];

const more = new Map<number, (player: Player) => readonly Place[]>();

/** Boards that count something of another family: `boards({ [BillboardType.ROLE_FRIEND_BOSS]: (player) => [...] })` */
export function boards(entries: Record<number, (player: Player) => readonly Place[]>) {
  for (const [type, places] of Object.entries(entries)) more.set(Number(type), places);
}

/** Everybody else, the strongest first. */
function others(player: Player) {
  const people = neighboursOf(player)
    .map(({ role }) => role)
    .sort((a, b) => (b.zhandouli ?? 0) - (a.zhandouli ?? 0));
  if (!rankings.crowd) return people;
  return Array.from({ length: CROWD }, (_, i) => {
    const one = people[i % people.length];
    const round = Math.floor(i / people.length);
    return { ...one, uuid: `${one.uuid}.${round}`, name: round ? `${one.name}${round}` : one.name };
  });
}

/** Others by what they have reached, and the player among them. */
function peopleOn(player: Player, reached: (place: number) => Entry, own: Entry): Place[] {
  const mine = { ...own, roleBase: baseOf(player) };
  const ahead = (one: Entry) => (one.arg ?? 0) > (mine.arg ?? 0);
  const all = others(player).map((roleBase, i): Entry => ({ roleBase, ...reached(i) }));
  return [...all.filter(ahead), mine, ...all.filter((one) => !ahead(one))].map((one) => [one]);
}

/** Everybody by what he has really reached, the player among them. Whoever has reached nothing has no place. */
export function placesBy(player: Player, reached: (uuid: string) => number, own: number): Place[] {
  const all = others(player).map((roleBase): Entry => ({ roleBase, arg: reached(roleBase.uuid.split('.')[0]) }));
  return [{ roleBase: baseOf(player), arg: own }, ...all]
    .filter(({ arg = 0 }) => arg > 0)
    .sort((a, b) => (b.arg ?? 0) - (a.arg ?? 0))
    .map((one) => [one]);
}

const stageOf = (stage: number): Entry => ({
  arg: stage,
  name: `${Math.ceil(stage / STAGES)}-${((stage - 1) % STAGES) + 1}`,
});

function guildPlaces(player: Player): Place[] {
  const own = guildOf(player);
  const all = [...otherGuilds(player).filter(({ uuid }) => uuid !== own.uuid), ...(own.uuid ? [own] : [])];
  return all
    .map(({ uuid, name, flag, lv, members }): Entry => {
      return { roleBase: { uuid, name, head: flag, lv }, arg: lv * 320_000 + members.length * 41_000 };
    })
    .sort((one, other) => (other.arg ?? 0) - (one.arg ?? 0))
    .map((one) => [one]);
}

const contest = (best: number) => (i: number) => ({ arg: best - i * 23, svrName: serverOf(i) });

const { ROLE_BATTLE, ROLE_UNION, ROLE_CHAMPION } = BillboardType;

function placesOn(player: Player, type: number): readonly Place[] {
  const known = more.get(type);
  if (known) return known(player);
  if (type === ROLE_UNION) return guildPlaces(player);
  if (type === ROLE_BATTLE) return peopleOn(player, (i) => stageOf(96 - 3 * i), stageOf(campaign(player).stage));
  if (type === ROLE_CHAMPION) return peopleOn(player, contest(2400), { arg: 1210, svrName: serverOf(0) });
  const power = ({ zhandouli }: { zhandouli?: number }) => ({ arg: zhandouli });
  const people = others(player);
  return peopleOn(player, (i) => power(people[i]), power(baseOf(player)));
}

/** The strongest heroes of everybody, with the player's best one. */
function heroPlaces(
  player: Player,
  camp: number,
): { ranks: Given<BillboardHeroInfo>[]; ownRank: Given<BillboardHeroInfo> } {
  const fitting = heroes.filter((hero) => !camp || hero.camp === camp);
  const people = others(player);
  const ranks = people.slice(0, rankings.crowd ? CROWD : 30).map((roleBase, i) => {
    const { body: id, camp, job } = fitting[(i * 3) % fitting.length];
    const rank = i + 1;
    const hero = heroRanked(rank, id);
    return {
      rank,
      roleBase,
      srvIndex: 1,
      srvName: serverOf(i),
      id,
      // The card is asked for by this number.
      index: rank,
      head: id,
      camp,
      job,
      star: hero.star,
      lv: hero.lv,
      quality: hero.quality,
      uuid: `${roleBase.uuid}.0`,
      zhandouli: powerOf(hero),
    };
  });
  return { ranks, ownRank: { ...NO_RANK, roleBase: baseOf(player) } };
}

answer({
  CG_BILLBOARD_QUERY(player, type) {
    const places = placesOn(player, type).map((group, i) => ({ group: group.map((one) => ({ ...one, rank: i + 1 })) }));
    const ownId = type === ROLE_UNION ? guildOf(player).uuid : player.account;
    const isOwn = ({ roleBase }: Entry) => roleBase?.uuid === ownId;
    const own = places.find(({ group }) => group.some(isOwn)) ?? {
      // Whoever is in no guild has no name there.
      group: [{ ...NO_RANK, roleBase: type === ROLE_UNION ? {} : baseOf(player) }],
    };
    inPieces(
      places,
      (ranks, _isFirst, isEnd) => player.send.GC_BILLBOARD_QUERY({ type, ranks, ownRank: own, isEnd }),
      PAGE,
    );
  },
  CG_BILLBOARD_HERO_QUERY: (player, camp) => player.send.GC_BILLBOARD_HERO_QUERY(heroPlaces(player, camp)),
});
