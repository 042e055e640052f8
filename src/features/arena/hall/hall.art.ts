import {
  across,
  at,
  banner,
  corners,
  drawHero,
  inside,
  type Pictures,
  picture,
  rect,
  throne,
  view,
} from '../../../../art/draw';
import { GATE } from './sizes';

type Place = Parameters<typeof banner>[0];
type Look = Parameters<typeof banner>[1] & { foe?: string };

/** A contest: where it is held and who wins there, with shade on the left for what is written on it. */
const gate = (place: Place, { hero = '', foe, ...look }: Look) => {
  const { width, height } = GATE;
  const ground = banner(place, { width, height, ...look });
  const shade = rect(5, 5, width * 0.72, height - 10, 10, across('#1c0d08e0', '#1c0d08a0', '#1c0d0800'));
  const fighters = [
    foe && at(width - 190, height + 26, `<g transform="scale(-1 1)">${drawHero(foe, { shadow: false })}</g>`, 0.72),
    at(width - 100, height + 40, drawHero(hero, { shadow: false }), 0.86),
  ].join('');
  return picture(width, height, (wide, high, language) =>
    [
      ground.body(wide, high, language),
      shade,
      inside(`<rect x="6" y="6" width="${wide - 12}" height="${high - 12}" rx="9"/>`, fighters),
      corners(wide, high, 1, 30),
    ].join(''),
  );
};

export const pictures: Pictures = {
  'jingji/door/bg_jjc.jpg': view('arena', { light: 'dusk' }),
  'arenaHall/league.png': gate('arena', { hero: '赵云', foe: '典韦' }),
  'arenaHall/thrones.png': gate('hall', { hero: '曹操', tone: 'purple', things: [[0.6, 0.3, throne('gold'), 2.4]] }),
  'arenaHall/trial.png': gate('camp', { hero: '吕布', light: 'dusk', foe: '关羽' }),
  'arenaHall/teams.png': gate('plain', { hero: '张飞', foe: '黄忠' }),
  'arenaHall/peak.png': gate('mountain', { hero: '孙策', foe: '太史慈' }),
  'arenaHall/grain.png': gate('river', { hero: '甘宁' }),
  'arenaHall/lair.png': gate('cave', { hero: '祝融' }),
  'arenaHall/fishing.png': gate('garden', { hero: '小乔', light: 'dusk' }),
};
