// The council of a guild, and the field on which sixteen of them meet.
import {
  across,
  at,
  circle,
  drum,
  type Figures,
  flag,
  glow,
  heroRig,
  inside,
  line,
  medallion,
  type Pictures,
  picture,
  range,
  solid,
  tent,
  torch,
  view,
} from '../../../../art/draw';
import { CHAMPION } from './final/places';
import { ROOM } from './sizes';

const { width } = ROOM;

/** What a guild's name stands on. */
const band = (light: string, dark: string, isLeft: boolean) =>
  picture(width, 78, (w, h) => {
    const shape = `M3 3 H${w - 3} V${h - 3} H3z`;
    const rays = range(12).map((i) => `<path d="M${i * 62 - 40} 0 h24 l-40 ${h} h-24z" fill="#ffffff" opacity=".08"/>`);
    return [
      `<path d="${shape}" fill="${across(...(isLeft ? [light, dark] : [dark, light]))}" ${line(5)}/>`,
      inside(`<path d="${shape}"/>`, rays.join('')),
      `<path d="M7 7 H${w - 7} V${h - 7} H7z" fill="none" ${line(2.6, '#f3cb66')}/>`,
    ].join('');
  });

const stage = { width, height: 240, horizon: 0.6 } as const;
const both = (thing: string) => at(-90, 0, thing) + at(90, 0, `<g transform="scale(-1 1)">${thing}</g>`);

/** Laurels and a crown, for whoever is left. */
const crown = picture(160, 130, (w, h) =>
  [
    circle(w / 2, h / 2, 64, glow('#fff6c8ee', '#ffd76a77', '#ffd76a00')),
    at(12, 0, solid('laurel-crown', 136, '#6fb85a')),
    at(44, 30, solid('crown', 72, '#f3c23c')),
  ].join(''),
);

/** From the winner down to the two who have met. */
const lines = picture(220, 42, (w, h) => {
  const path = `M${w / 2} 0 V${h / 2} M30 ${h} V${h / 2} H${w - 30} V${h}`;
  return `<path d="${path}" fill="none" ${line(9)}/><path d="${path}" fill="none" ${line(4.4, '#e9b949')}/>`;
});

/** Open where everybody sees the team, closed where rivals don't. */
const eye = (ground: string, isOpen: boolean) => {
  const lid = 'M12 52 Q50 14 88 52';
  const open = `<path d="${lid} Q50 90 12 52z" fill="#fffaf0" ${line(7)}/>${circle(50, 52, 15, '#2b1d1a')}${circle(55, 46, 5, '#ffffff')}`;
  const closed = `<path d="M12 44 Q50 82 88 44 M24 62 L16 74 M50 68 V82 M76 62 L84 74" fill="none" ${line(15)}/><path d="M12 44 Q50 82 88 44 M24 62 L16 74 M50 68 V82 M76 62 L84 74" fill="none" ${line(7, '#fffaf0')}/>`;
  return medallion(isOpen ? open : closed, ground, 60);
};

export const pictures: Pictures = {
  'guildBattle/council.jpg': view('hall', { width, height: 160, horizon: 0.5 }),
  'guildBattle/wofang_hong.png': band('#d8543c', '#8b2415', true),
  'guildBattle/duishou_lan.png': band('#4a8ad0', '#1f3f70', false),
  'guildBattle/nobody.jpg': view('camp', { width, height: 413, horizon: 0.62, light: 'dusk' }),
  'guildBattle/before.jpg': view('arena', { width, height: 236, horizon: 0.6, things: [[0.5, 0.2, both(drum)]] }),
  'guildBattle/stage1.jpg': view('plain', { ...stage, things: [[0.5, 0.2, both(tent('#c8402f', 0.9))]] }),
  'guildBattle/stage2.jpg': view('river', { ...stage, light: 'dawn' }),
  'guildBattle/stage3.jpg': view('mountain', { ...stage, light: 'dusk', things: [[0.5, 0.2, both(torch(1.1))]] }),
  'guildBattle/stage4.jpg': view('altar', {
    ...stage,
    light: 'dawn',
    things: [[0.5, 0.2, both(flag('#e9b949', '', 170))]],
  }),
  'guildBattle/champion.jpg': view('arena', { ...CHAMPION, horizon: 0.62, light: 'dusk' }),
  'guildBattle/btn_xianshi.png': eye('#3f9c7f', true),
  'guildBattle/btn_buxianshi.png': eye('#8a7c74', false),
  'guildBattle/ghz_guanjun.png': crown,
  'guildBattle/lines.png': lines,
};

/** Waits in the camp for somebody to fight. */
export const figures: Figures = { 'hero/504007': () => heroRig('504007') };
