// Hundreds of other players, for contests that want more of them than there are neighbours.
import { heroes as everybody } from '../../art/people';
import type { HeroBriefInfo } from '../../src/net/records';
import type { Player } from '../frame/Player';
import { draw } from '../frame/random';
import type { Given } from '../frame/wire';
import { briefOf, type Owned } from '../heroes/heroes';
import { guildsOf, meets, type Neighbour, writtenTo } from './neighbours';

const families = [
  ['青衫', 'Azure'],
  ['白马', 'Pale'],
  ['孤城', 'Lonely'],
  ['明月', 'Moonlit'],
  ['北风', 'Northern'],
  ['烽火', 'Burning'],
  ['寒江', 'Icy'],
  ['落日', 'Sunset'],
  ['飞雪', 'Snowy'],
  ['长河', 'River'],
  ['惊雷', 'Thunder'],
  ['紫电', 'Violet'],
] as const;
const callings = [
  ['剑客', 'Blade'],
  ['将军', 'General'],
  ['书生', 'Scholar'],
  ['过客', 'Wanderer'],
  ['少年', 'Youth'],
  ['老翁', 'Elder'],
  ['游侠', 'Ranger'],
  ['猎户', 'Hunter'],
  ['先生', 'Master'],
  ['小将', 'Captain'],
  ['渔夫', 'Fisher'],
  ['樵夫', 'Woodman'],
  ['酒仙', 'Drinker'],
  ['琴师', 'Lutist'],
  ['刀客', 'Sabre'],
  ['道人', 'Monk'],
  ['军师', 'Adviser'],
  ['弓手', 'Archer'],
  ['守将', 'Warden'],
  ['骑士', 'Rider'],
] as const;

/** So many live in each of the worlds. Nobody is in two. */
const WORLD = 120;
const NAME = 'crowd';
/** Of their public numbers. */
const FIRST_IDENTITY = 30_000;
const STEP = 7;

/** The uuids of those who live in the first world or the second, the strongest first. */
export const crowdOf = (world: 0 | 1) => Array.from({ length: WORLD }, (_, i) => `${NAME}${world * WORLD + i}`);

/** Warriors in front, then whoever needs protection. */
const places = [1, 1, 3, 2, 5, 4];

/** The strongest are about as strong as a player who has played for a while. */
function grownAt(number: number) {
  const strength = 1 - (number % WORLD) / WORLD;
  return {
    lv: Math.round(12 + 54 * strength),
    star: Math.round(3 + 5 * strength),
    quality: Math.round(4 * strength),
  };
}

/** The heroes that fight for one of them, team by team, each in the place that suits him. */
export function teamsOfCrowd(player: Player, uuid: string, teams = 1): Given<HeroBriefInfo>[][] {
  const number = Number(uuid.slice(NAME.length));
  const dice = { at: number };
  const left = [...everybody];
  return Array.from({ length: teams }, (_, team) =>
    places.map((job, i) => {
      const fitting = left.filter((hero) => hero.job === job);
      const { body: id } = fitting[Math.floor(draw(dice) * fitting.length)];
      left.splice(
        left.findIndex(({ body }) => body === id),
        1,
      );
      const hero: Owned = { ...grownAt(number), index: i + 1, id, isLock: 0 };
      return { ...briefOf(player, hero), uuid: `${uuid}.${team}.${i}` };
    }),
  );
}

/** Somebody of the crowd. */
export function strangerAt(player: Player, uuid: string): Neighbour {
  const number = Number(uuid.slice(NAME.length));
  const { lv } = grownAt(number);
  const [defence] = teamsOfCrowd(player, uuid);
  const column = number % families.length;
  const family = families[column];
  const calling = callings[(Math.floor(number / families.length) + 7 * column) % callings.length];
  const { id, body } = defence[number % defence.length];
  return {
    role: {
      uuid,
      lv,
      maxLv: lv,
      name: writtenTo(player, [family[0] + calling[0], `${family[1]} ${calling[1]}`]),
      identity: String(FIRST_IDENTITY + number * STEP),
      zhandouli: defence.reduce((sum, { zhandouli = 0 }) => sum + zhandouli, 0),
      head: id,
      headFrame: number % 20,
      body,
      unionUuid: `guild${number % 2}`,
    },
    unionName: guildsOf(player)[number % 2],
    words: '',
    defence,
  };
}

meets((player, asked) => {
  const uuid = asked.startsWith(NAME) ? asked : NAME + (Number(asked) - FIRST_IDENTITY) / STEP;
  return [...crowdOf(0), ...crowdOf(1)].includes(uuid) ? strangerAt(player, uuid) : undefined;
});
