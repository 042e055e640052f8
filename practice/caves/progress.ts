// How far the player is in the campaign that has begun, and what he has had of all of them.

import type { CaveBufferInfo } from '../../src/net/records';
import type { Measure } from '../fight/measured';
import { type Given, type Player, state } from '../kit';
import { siege } from './stories/siege';
import { snowPass } from './stories/snowPass';
import { valley } from './stories/valley';
import type { Being, Story } from './story';

export const stories: readonly Story[] = [valley, snowPass, siege];
export const storyOf = (id: number) => stories.find((story) => story.id === id);
/** Maps have numbers of their own. */
export const mapOf = (id: number) => 1000 + id;

export interface Life {
  hp: number;
  hpMax: number;
  mp?: number;
}
export interface Companion extends Life {
  id: number;
}
export type Strategy = Given<CaveBufferInfo> & { power: number };

const fresh = () => ({
  /** The campaign that has begun; 0 for none. */
  copy: 0,
  isInside: false,
  /** The last word from there, in seconds. */
  heard: 0,
  hasSeenOpening: false,
  at: undefined as { col: number; row: number; way: number } | undefined,
  /** How many of their events are over, by the names of those who have begun. */
  steps: {} as Record<string, number>,
  /** Of the player's heroes, by their numbers in his bag. */
  party: {} as Record<number, Life>,
  companions: [] as Companion[],
  strategies: [] as Strategy[],
  /** Those that the player is choosing from. */
  offer: [] as Strategy[],
  /** Whoever was beaten last, until the player has seen what comes of it. */
  beaten: '',
  /** By their ids. */
  things: {} as Record<number, number>,
  /** What foes are measured by: the player's heroes as they were at the beginning. */
  measure: { hp: 1, atk: 1, def: 1, speed: 1, lv: 1, star: 1, count: 6 } as Measure,
});
export const adventure = state('adventure', fresh);
/** Nothing has begun. */
export const forgetAdventure = (player: Player) => Object.assign(adventure(player), fresh());

/** Whatever ends or begins anew, this stays. */
export const honours = state('caveHonours', () => ({
  /** Chests that have paid, as "1/J". */
  opened: [] as string[],
  /** Foes who have, likewise. */
  paid: [] as string[],
  won: [] as number[],
}));

export const storyHere = (player: Player) => storyOf(adventure(player).copy);
/** `C` is over with all of its events, `C1` with the first one. */
export function isOver(player: Player, what: string) {
  const [name, first] = what;
  const { events = [] } = storyHere(player)?.beings[name] ?? {};
  return (adventure(player).steps[name] ?? 0) >= Number(first ?? Math.max(1, events.length));
}
/** The campaign that has begun and is not won yet; 0 for none. */
export const playing = (player: Player) => {
  const story = storyHere(player);
  return story && !isOver(player, story.last) ? story.id : 0;
};
const chestOf = ({ events = [] }: Being) => events.find((event) => 'chest' in event);
export const chestKey = (story: Story, name: string) => `${story.id}/${name}`;

/** Who is there at this moment, by their places. */
export function present(player: Player): string[] {
  const story = storyHere(player);
  if (!story) return [];
  return Object.entries(story.beings).flatMap(([name, being]) => {
    const { after = [], until = [], stays } = being;
    const isGone = (!stays && isOver(player, name)) || until.some((one) => isOver(player, one));
    // What a chest has paid once it does not hold again.
    const isEmpty = chestOf(being) && honours(player).opened.includes(chestKey(story, name));
    return !isGone && !isEmpty && after.every((one) => isOver(player, one)) ? [name] : [];
  });
}

/** Whoever has won can still look for the chests that he has missed. After the last one it begins anew. */
export const isLeftToFind = (player: Player, story: Story) =>
  playing(player) > 0 || chestsOf(player, story).some(({ nowCnt, maxCnt }) => nowCnt < maxCnt);

/** The next thing that happens to whoever touches somebody; nothing when all is over. */
export function nextEvent(player: Player, name: string) {
  const { events = [] } = storyHere(player)?.beings[name] ?? {};
  return events[adventure(player).steps[name] ?? 0];
}

/** Both kinds of chests: found, and there altogether. */
export function chestsOf(player: Player, story: Story) {
  const { opened } = honours(player);
  return ([1, 2] as const).map((boxType) => {
    const all = Object.entries(story.beings).flatMap(([name, being]) => {
      const chest = chestOf(being);
      return chest && 'chest' in chest && chest.chest === boxType ? [{ name, goods: chest.goods }] : [];
    });
    const found = all.filter(({ name }) => opened.includes(chestKey(story, name)));
    return { boxType, all, found, nowCnt: found.length, maxCnt: all.length };
  });
}
