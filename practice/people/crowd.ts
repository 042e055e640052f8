// Hundreds of other players, for contests that want more of them than there are neighbours.
import type { Player } from '../frame/Player';
import { guildNames, OWN_GUILDS, OWN_SERVER, serverOfGuild, uuidOfGuild } from './guilds';
import { meets, type Neighbour, neighbours, writtenTo } from './neighbours';
import { LEVELS, teamsFor } from './teams';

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
  ['幽谷', 'Hidden'],
  ['沧海', 'Ocean'],
  ['残阳', 'Evening'],
  ['苍松', 'Pine'],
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

/** The first of them are of the player's own server, all others of several. */
const OWN = 120;
const OTHERS = 200;
const NAME = 'crowd';
/** Of their public numbers. */
const FIRST_IDENTITY = 30_000;
const STEP = 7;
/** In contests across servers so many others stand between two of the player's own. */
const RARE = 3;

const uuidOf = (number: number) => `${NAME}${number}`;
const numberOf = (uuid: string) => (uuid.startsWith(NAME) ? Number(uuid.slice(NAME.length)) : -1);

/** From 1, the strongest of a server or of the servers, down to 0. */
const strengthOf = (number: number) => 1 - (number < OWN ? number / OWN : (number - OWN) / OTHERS);

/** They are in two guilds of their own server. */
const BEST = 10;
/** Some of every strength are in none, so that whoever founds one finds friends. */
const members = Array.from({ length: OWN }, (_, number) => number).filter(
  (number) => number < BEST || (number % 11) % 5 !== 4,
);
/** The place of those who are in no guild. */
export const NO_GUILD = -1;

/** The guild of each, by its place. Neighbours fill up the first four. */
function guildOf(number: number) {
  if (number >= OWN) return OWN_GUILDS + ((number - OWN) % (guildNames.length - OWN_GUILDS));
  if (number < BEST) return 4 + (number % 2);
  const place = members.indexOf(number);
  return place < 0 ? NO_GUILD : place % OWN_GUILDS;
}

const numbers = Array.from({ length: OWN + OTHERS }, (_, number) => number);
const worlds = [
  numbers.filter((number) => number < OWN),
  numbers.filter((number) => number >= OWN || number % RARE === 0),
  numbers,
].map((world) => world.toSorted((a, b) => strengthOf(b) - strengthOf(a)).map(uuidOf));

/**
 * The uuids of those who live on the player's own server (0), who meet from all servers (1), or of everybody (2), the
 * strongest first.
 */
export const crowdOf = (world: 0 | 1 | 2): readonly string[] => worlds[world];

/** Everybody else on the player's own server: neighbours, and those of the crowd. */
export const everybodyHere: readonly string[] = [...neighbours.map(({ role }) => role.uuid), ...crowdOf(0)];

/** The uuids of those who belong to a guild, the strongest first. */
export const crowdIn = (guild: number) => numbers.filter((number) => guildOf(number) === guild).map(uuidOf);

/** The server of anybody whom a player can meet: "S1" is the player's own. */
export function serverOf(uuid: string) {
  const number = numberOf(uuid);
  return number < OWN ? OWN_SERVER : serverOfGuild(guildOf(number));
}

/** From the weakest to the strongest. */
function levelOf(number: number) {
  const [least, most] = LEVELS;
  return Math.round(least + (most - least) * strengthOf(number));
}

/** Somebody of the crowd. */
function strangerAt(player: Player, number: number): Neighbour {
  const uuid = uuidOf(number);
  const lv = levelOf(number);
  const [defence] = teamsFor(player, uuid, lv);
  const column = number % families.length;
  const family = families[column];
  const calling = callings[(Math.floor(number / families.length) + 7 * column) % callings.length];
  const { id, body } = defence[number % defence.length];
  const guild = guildOf(number);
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
      unionUuid: guild === NO_GUILD ? '' : uuidOfGuild(guild),
    },
    unionName: guild === NO_GUILD ? '' : writtenTo(player, guildNames[guild]),
    words: '',
    defence,
  };
}

meets((player, asked) => {
  const number = asked.startsWith(NAME) ? numberOf(asked) : (Number(asked) - FIRST_IDENTITY) / STEP;
  return numbers.includes(number) ? strangerAt(player, number) : undefined;
});
