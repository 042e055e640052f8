// How line-ups are drafted: whom the players are offered, and what a good eye chooses.
import { type Hero, heroes } from '../../art/people';
import { personOf } from '../heroes';

type Random = () => number;

export const PLACES = 6;

export const oneOf = <T>(all: readonly T[], random: Random) => all[Math.floor(random() * all.length)];
const sharing = (team: readonly Hero[], what: 'camp' | 'job', hero: Hero) =>
  team.filter((other) => other[what] === hero[what]).length;
const peopleOf = (ids: readonly number[]) => ids.flatMap((id) => personOf(id) ?? []);

/**
 * Four to choose from, none of whom is simply the best: one of a camp that is there already, one whose craft is still
 * missing, and two who would begin something else.
 */
export function groupFor(chosen: readonly number[], random: Random): number[] {
  const team = peopleOf(chosen);
  const wishes: ((hero: Hero, group: readonly Hero[]) => boolean)[] = [
    (hero) => sharing(team, 'camp', hero) > 0,
    (hero, group) => !sharing(team, 'job', hero) && !sharing(group, 'camp', hero),
    (hero, group) => !sharing(group, 'camp', hero) && !sharing(group, 'job', hero),
    (hero, group) => !sharing(group, 'camp', hero),
  ];
  const group: Hero[] = [];
  for (const fits of wishes) {
    const free = heroes.filter((hero) => !team.includes(hero) && !group.includes(hero));
    const fitting = free.filter((hero) => fits(hero, group));
    // They stand in no order that would tell who is who.
    const place = Math.floor(random() * (group.length + 1));
    group.splice(place, 0, oneOf(fitting.length ? fitting : free, random));
  }
  return group.map(({ body }) => body);
}

/** How many of each job a good line-up has. */
const wanted: Readonly<Record<number, number>> = { 1: 2, 2: 1, 3: 1, 4: 2, 5: 0.5 };
const TOO_MANY = -1.5;

/** Heroes of one camp make each other stronger, and no job can do everything. */
function worthOf(id: number, chosen: readonly number[]) {
  const hero = personOf(id)!;
  const team = peopleOf(chosen);
  const isMissing = sharing(team, 'job', hero) < wanted[hero.job];
  return sharing(team, 'camp', hero) + (isMissing ? 1.5 : TOO_MANY);
}

/** Whom somebody with a good eye takes. */
export const bestOf = (group: readonly number[], chosen: readonly number[]) =>
  group.toSorted((a, b) => worthOf(b, chosen) - worthOf(a, chosen))[0];

/** Who can take blows, who follows them, and who is better off behind the others. */
const ORDER = [1, 3, 4, 2, 5];
/** In the order of their places. */
const arranged = (team: readonly number[]) =>
  team.toSorted((a, b) => ORDER.indexOf(personOf(a)!.job) - ORDER.indexOf(personOf(b)!.job));

/** The line-up of somebody who looks so often, from 0 to 1, before he chooses. */
export function drafted(care: number, random: Random): number[] {
  const team: number[] = [];
  while (team.length < PLACES) {
    const group = groupFor(team, random);
    team.push(random() < care ? bestOf(group, team) : group[0]);
  }
  return arranged(team);
}
