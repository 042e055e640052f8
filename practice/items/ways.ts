// Where things come from. Each place says itself what it gives, beside the rule by which it does.

/** Events come and go: they share one name, and nothing opens there. */
export const EVENTS = 200;
/** So many are told of an item. */
const MOST = 6;

/** An item, or several with how many there are of each. */
type Thing = number | Readonly<Record<number, number>>;
type Things = () => readonly Thing[];

const places = new Map<number, Things[]>();
let known: ReadonlyMap<number, readonly number[]> | undefined;

/** What can be had behind a panel: `gives(Panel.SILVER_DUNGEON, () => [lootOf(1).sure, ITEM_ZUANSHI])` */
export function gives(place: number, things: Things) {
  places.set(place, [...(places.get(place) ?? []), things]);
  known = undefined;
}

/** What has been said, one thing after another. */
export const told = (): { place: number; items: ReadonlySet<number> }[] =>
  [...places].flatMap(([place, all]) =>
    all.map((things) => ({
      place,
      items: new Set(things().flatMap((one) => (typeof one === 'number' ? one : Object.keys(one).map(Number)))),
    })),
  );

/** Where little else comes along is named first, and what can't be opened last. */
function findWays() {
  const ways = new Map<number, number[]>();
  const rank = ({ place, items }: ReturnType<typeof told>[number]) =>
    place === EVENTS ? Number.POSITIVE_INFINITY : items.size;
  for (const { place, items } of told().sort((a, b) => rank(a) - rank(b)))
    for (const item of items) {
      const all = ways.get(item) ?? [];
      if (all.length < MOST && !all.includes(place)) ways.set(item, [...all, place]);
    }
  return ways;
}

export function waysTo(item: number): readonly number[] {
  known ??= findWays();
  return known.get(item) ?? [];
}
