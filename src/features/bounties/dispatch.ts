/** What a task asks of the heroes who go: one for each condition, and enough stars among them. */
export interface Wanted {
  star: number;
  starCnt: number;
  heroes: readonly Condition[];
}
export interface Condition {
  kind: 'camp' | 'job';
  value: number;
}
interface Hero {
  star: number;
  lv: number;
  camp: number;
  job: number;
}
/** A hero for each condition, or nobody yet. */
export type Places<H extends Hero> = readonly (H | undefined)[];

export const wantedOf = (star: number, starCnt: number, camps: readonly number[], jobs: readonly number[]): Wanted => ({
  star,
  starCnt,
  heroes: [
    ...camps.map((value): Condition => ({ kind: 'camp', value })),
    ...jobs.map((value): Condition => ({ kind: 'job', value })),
  ],
});

const isFitting = (hero: Hero, { kind, value }: Condition) => hero[kind] === value;

/** The first free place that a hero can take; -1 when there is none. */
export const placeFor = <H extends Hero>({ heroes }: Wanted, places: Places<H>, hero: H) =>
  heroes.findIndex((condition, i) => !places[i] && isFitting(hero, condition));

export const isFull = <H extends Hero>({ heroes }: Wanted, places: Places<H>) => heroes.every((_, i) => places[i]);

/** Which conditions are met: that of the stars, and those of the places. */
export function ticksOf<H extends Hero>({ star, starCnt, heroes }: Wanted, places: Places<H>) {
  const going = heroes.flatMap((_, i) => places[i] ?? []);
  return {
    stars: going.filter((hero) => hero.star >= star).length >= starCnt,
    heroes: heroes.map((condition, i) => !!places[i] && isFitting(places[i], condition)),
  };
}

export function canGo<H extends Hero>(wanted: Wanted, places: Places<H>) {
  const { stars, heroes } = ticksOf(wanted, places);
  return stars && heroes.every(Boolean);
}

/** With enough strong heroes among them, the others need no more. */
const ENOUGH = 4;

/** The weakest who will do. Whoever must be strong is found first; the others follow once enough of those go. */
export function quickPlaces<H extends Hero>({ star, starCnt, heroes }: Wanted, free: readonly H[]): Places<H> {
  const left = free.toSorted((a, b) => a.star - b.star || a.lv - b.lv || a.camp - b.camp);
  const take = (condition: Condition, least: number) => {
    const place = left.findIndex((hero) => hero.star >= least && isFitting(hero, condition));
    return place < 0 ? undefined : left.splice(place, 1)[0];
  };
  let strong = 0;
  const first = heroes.map((condition) => {
    const hero = take(condition, strong >= starCnt ? ENOUGH : star);
    if (hero && hero.star >= star) strong++;
    return hero;
  });
  return strong >= starCnt ? first.map((hero, i) => hero ?? take(heroes[i], ENOUGH)) : first;
}
