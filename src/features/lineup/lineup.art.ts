import { down, line, type Pictures, picture, view } from '../../../art/draw';

/** A ring on the ground, in the colour of a side. */
const place = (light: string, dark: string) =>
  picture(
    128,
    64,
    () =>
      `<ellipse cx="64" cy="34" rx="58" ry="25" fill="${down(`${dark}66`, `${light}88`)}" ${line(3.4, dark)}/><ellipse cx="64" cy="33" rx="48" ry="19" fill="none" ${line(2.4, light)}/>`,
  );

export const pictures: Pictures = {
  'zhengzhan/zd_buzhen_bg.jpg': view('camp', { light: 'dusk', horizon: 0.31 }),
  'lineup/place.png': place('#8ff0c8', '#1f6a54'),
  'lineup/place_other.png': place('#ffb09a', '#8b2113'),
};
