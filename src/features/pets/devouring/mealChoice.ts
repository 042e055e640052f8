/** So many of each material, by item id. */
export type Meal = ReadonlyMap<number, number>;

export const NOTHING: Meal = new Map();

export const sizeOf = (meal: Meal) => [...meal.values()].reduce((sum, count) => sum + count, 0);

/** How many of one material fit in, when the others stay. */
export const roomFor = (meal: Meal, id: number, held: number, needed: number) =>
  Math.min(needed - sizeOf(without(meal, id)), held);

export const withCount = (meal: Meal, id: number, count: number): Meal => new Map([...meal, [id, count]]);

export const without = (meal: Meal, id: number): Meal => new Map([...meal].filter(([other]) => other !== id));

/** As messages want it: ids and counts, the lowest id first. */
export function written(meal: Meal) {
  const entries = [...meal].sort(([a], [b]) => a - b);
  return { ids: entries.map(([id]) => id).join('|'), counts: entries.map(([, count]) => count).join('|') };
}
