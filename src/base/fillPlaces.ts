/** More than any screen shows, and little enough for a pattern that names the same long text a thousand times. */
const MOST = 0x10000;

/** Puts texts into the places of a pattern. `places` finds them and their numbers; a place without a text stays. */
export function fillPlaces(pattern: string, places: RegExp, textFor: (place: number) => string | undefined) {
  let room = MOST;
  return pattern.replace(places, (place, number) => {
    const text = textFor(Number(number)) ?? place;
    room -= text.length;
    return room < 0 ? '' : text;
  });
}
