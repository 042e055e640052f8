// What the dialogs of the relic look out on.
import {
  at,
  carved,
  circle,
  down,
  drawHero,
  type Figures,
  glow,
  heroes,
  heroRig,
  line,
  medallion,
  type Pictures,
  stall,
  things,
  view,
} from '../../../../art/draw';

/** As large as life, on its plinth. */
const statue = (name: string, colour: string, eyes: string) =>
  [
    circle(0, -190, 190, glow(`${eyes}99`, `${eyes}33`, `${eyes}00`)),
    `<path d="M-110 10 L-92 -34 H92 L110 10z" fill="${down('#d8cdb8', '#7d7468')}" ${line(5)}/>`,
    at(0, -30, carved(colour, drawHero(name, { shadow: false })), 1.16),
  ].join('');

/**
 * Shared by the two statues and the guardian; each adds its own height.
 */
const small = { width: 568, horizon: 0.62 };

/**
 * The views are drawn at the size they are shown in: ranks.jpg is 632 by 266, just as the
 * ranking's scene places it. The eye colours passed to statue() must have six hex digits, because
 * it appends two more for the opacity of the glow.
 */
export const pictures: Pictures = {
  'familyMj/statue_1.jpg': view('dungeon', {
    ...small,
    height: 420,
    things: [[0.5, 0.62, statue('吕布', '#c4b4a2', '#ff6a3c'), 2.1]],
  }),
  'familyMj/statue_2.jpg': view('altar', {
    ...small,
    height: 420,
    tone: 'jade',
    things: [[0.5, 0.62, statue('甄姬', '#b4d0c0', '#8affc8'), 2.1]],
  }),
  'familyMj/guardian.jpg': view('mountain', { ...small, height: 380, light: 'night' }),
  'familyMj/treasury.jpg': view('treasure', { width: 608, height: 330, horizon: 0.6 }),
  'familyMj/merchant.jpg': view('cave', {
    width: 636,
    height: 212,
    horizon: 0.66,
    light: 'spirit',
    things: [[0.86, 0.5, stall('jade', 5), 5]],
  }),
  'familyMj/ranks.jpg': view('cave', { width: 632, height: 266, horizon: 0.7, light: 'spirit' }),
  'familyMj/icon_shandianqiu.png': medallion(things.crystals('#ffd24a', '#ffffff'), '#5a46c8', 64),
  'familyMj/gh_icon_tiaozhan.png': medallion(things.sword('#c8402f', '#ffc53a'), '#b8402c', 48),
  'familyMj/gh_icon_yingxiong.png': medallion(things.helmet('#3f9c7f', '#ffc53a'), '#2f7a5e', 48),
};

/**
 * The keeper borrows the body of a hero who is looked up by name. If heroes had no such entry,
 * this would throw when the figure is built, not when the module loads.
 */
export const figures: Figures = {
  'panel/keeper_relic': () => heroRig(String(heroes.find(({ name }) => name === '左慈')!.body)),
};
