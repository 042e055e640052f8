interface Look {
  /** In which the sky around the map lies. */
  light: number;
  /** What drifts through the air: an effect that fills the view. */
  weather: string;
}

const looks: Readonly<Record<number, Look>> = {
  11: { light: 0xffe9bc, weather: 'cave/leaves' },
  12: { light: 0x6a78b8, weather: 'cave/embers' },
  13: { light: 0xa8d8bc, weather: 'battlefield/glow' },
};

/** By the number of a map's file. */
export const lookOf = (file: number) => ({
  ...(looks[file] ?? { light: 0xffffff, weather: 0 }),
  background: 'res/cave/bg/1.jpg',
  shade: `battlefield/shade${file}.png`,
  thumb: `battlefield/map${file}.png`,
});
