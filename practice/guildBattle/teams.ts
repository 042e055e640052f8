// Whom a guild sends into its battle: the player's own as its officers have chosen them, all others their strongest.
import { Combat } from '../../src/data/Combat';
import type { Team } from '../fight';
import { isChosen } from '../fight/lineups';
import { seedOf } from '../frame/random';
import { decided } from '../guild/decided';
import { guildOf, guildsAtWar, isLed, madeUpMates, playerIn } from '../guild/guild';
import type { Player } from '../kit';
import { armiesAt } from '../people/armies';
import { battle } from './season';

export const LEAST = 5;
export const MOST = 15;
export const MOST_HIDDEN = 3;
/** Whoever leads a guild finds a few that want to fight. */
const EAGER = 6;
/** The smaller guilds do without them. */
const BEST = 4;

interface Chosen {
  uuid: string;
  isHidden: boolean;
}

/** In the order in which they fight. Where no officer plays, others have done it. */
const chosen = decided('guildBattleTeams', battle, (player) =>
  madeUpMates(player)
    .slice(0, isLed(player) ? MOST - 1 : EAGER)
    .map(({ uuid }, i): Chosen => ({ uuid, isHidden: isLed(player) && i % 6 === 2 })),
);

/** Members who have said with whom they fight. */
function ready(player: Player) {
  const all = guildOf(player).members.map(({ uuid }) => uuid);
  return all.filter((uuid) => {
    const member = playerIn(player, uuid);
    return !member || isChosen(member, Combat.GUILD_BATTLE);
  });
}

export function chosenOf(player: Player): readonly Chosen[] {
  const here = ready(player);
  const fighting = chosen(player).filter((one) => here.includes(one.uuid));
  const isMissing = here.includes(player.account) && !fighting.some((one) => one.uuid === player.account);
  if (!isMissing || !isLed(player)) return fighting;
  // They are glad about everybody who comes, and make room.
  const isWhole = fighting.length === MOST;
  const place = isWhole ? fighting.findLastIndex(({ uuid }) => !playerIn(player, uuid)) : fighting.length;
  if (place < 0) return fighting;
  choose(player, fighting.toSpliced(place, 1, { uuid: player.account, isHidden: false }));
  return chosen(player);
}

export const choose = (player: Player, now: readonly Chosen[]) => chosen.decide(player, [...now]);

/** Everybody who can fight: first those who do. */
export function allTeams(player: Player) {
  const first = chosenOf(player).map(({ uuid }) => uuid);
  return [...first, ...ready(player).filter((uuid) => !first.includes(uuid))];
}

export const teamAt = (player: Player, uuid: string) => armiesAt(player, uuid, Combat.GUILD_BATTLE)[0];

/** A guild is known by its place among those at war; the player's own is the first. */
export const OWN = 0;
export const guildAt = (player: Player, place: number) => guildsAtWar(player)[place];
export const isHiddenAt = (place: number) => place % 5 === 1;

/** Others don't begin with their strongest. */
function othersOf(player: Player, place: number, count: number) {
  const { members } = guildAt(player, place);
  const first = place < 8 ? 0 : BEST;
  const fighting = members.slice(first, first + count);
  const turn = ({ uuid }: { uuid: string }) => seedOf(`${place}${uuid}`).at % 97;
  return fighting.toSorted((a, b) => turn(a) - turn(b));
}

/** As many as meet them on the other side. */
export const teamsOf = (player: Player, place: number, count = MOST): Team[] =>
  (place === OWN ? chosenOf(player).slice(0, count) : othersOf(player, place, count)).map(({ uuid }) =>
    teamAt(player, uuid),
  );
