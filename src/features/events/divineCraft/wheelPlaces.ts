const PLACES = 8;

/** Where the last prize stands. Slots without fitting ids are told by their places, from 1. */
export function placeOf(slots: readonly { id: number }[], ids: readonly number[]) {
  const last = ids.at(-1) ?? 1;
  const known = slots.findIndex(({ id }) => id === last);
  return (known < 0 ? Math.abs(last - 1) : known) % PLACES;
}
