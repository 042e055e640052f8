/** What lies around the maps, and what drifts through the air there: an effect that fills the view. */
const weathers: Readonly<Record<number, string>> = { 11: 'cave/leaves', 12: 'cave/embers', 13: 'battlefield/glow' };

/** By the number of a map's file. */
export const lookOf = (file: number) => ({
  background: 'res/cave/bg/1.jpg',
  shade: `battlefield/shade${file}.png`,
  view: `battlefield/map${file}.png`,
  weather: weathers[file] ?? 0,
});
