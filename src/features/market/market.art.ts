// The bank, and the gate where cards lie face down.
import {
  at,
  circle,
  down,
  drawHero,
  each,
  edge,
  type Figures,
  glow,
  goldDown,
  lantern,
  line,
  type Pictures,
  picture,
  range,
  rect,
  solid,
  tint,
  verdict,
  view,
} from '../../../art/draw';

const grounds = {
  hong: '#c8402f',
  lv: '#3f9c5f',
  lan: '#3f7fb5',
  qing: '#3aa3a8',
  zi: '#7d49bd',
  jin: '#d89a26',
} as const;
type Colour = keyof typeof grounds;

const frame = (w: number, h: number, fill: string) =>
  rect(3, 3, w - 6, h - 6, 14, goldDown, line(4)) + rect(9, 9, w - 18, h - 18, 9, fill, line(2, '#43261a'));

/** Silk in the colour of a camp, and a plate for the grade. */
const front = (w: number, h: number, colour: string) =>
  [
    frame(w, h, down(tint(colour, 0.5), colour, tint(colour, -0.35))),
    circle(w / 2, h * 0.42, w * 0.44, glow('#fff6d0cc', '#fff6d000')),
    rect(12, h - 42, w - 24, 30, 7, '#2b1d1a99'),
  ].join('');

/** A knot of red silk: nobody knows who lies beneath. */
function back(w: number, h: number): string {
  const [x, y] = [w / 2, h / 2];
  const loop = (angle: number) =>
    `<path d="M0 0 Q-22 -30 0 -44 Q22 -30 0 0z" transform="translate(${x} ${y}) rotate(${angle})" fill="${down('#f2705a', '#b8321f')}" ${line(3)}/>`;
  const waves = range(9).map((i) => `M12 ${24 + i * 18} q13 -10 26 0 t26 0 t26 0 t26 0`);
  return [
    frame(w, h, down('#e8a0a8', '#b8405a', '#6e1a34')),
    `<path d="${waves.join('')}" fill="none" stroke="#ffd9c0" stroke-width="2" opacity=".35"/>`,
    edge(14, 14, w - 28, h - 28, 7, '#f7d070', 2),
    [0, 90, 180, 270].map(loop).join(''),
    circle(x, y, 11, goldDown, line(3)),
    `<path d="M${x - 6} ${y + 46} v22 M${x + 6} ${y + 46} v22" ${line(4, '#f2705a')}/>`,
  ].join('');
}

/** Four columns of stone, three roofs, and lanterns. */
const arch = (() => {
  const column = (x: number, high: number) =>
    `${rect(x - 15, -high, 30, high, 3, down('#d8cfc2', '#a89e90', '#8a8072'), line(5))}${rect(x - 24, -22, 48, 22, 4, '#a89e90', line(4.6))}`;
  const beam = (x: number, y: number, w: number, fill: string) => rect(x, y, w, 34, 4, fill, line(4.6));
  const roof = (x: number, y: number, w: number) =>
    `<path d="M${x - w / 2} ${y} Q${x - w * 0.36} ${y - 14} ${x - w * 0.28} ${y - 46} H${x + w * 0.28} Q${x + w * 0.36} ${y - 14} ${x + w / 2} ${y} Q${x} ${y - 18} ${x - w / 2} ${y}z" fill="${down('#e06a52', '#a8301f', '#701a0e')}" ${line(5)}/>`;
  return [
    column(-250, 330),
    column(250, 330),
    column(-110, 430),
    column(110, 430),
    beam(-270, -300, 150, down('#4fae8c', '#2f7a5e')),
    beam(120, -300, 150, down('#4fae8c', '#2f7a5e')),
    beam(-130, -392, 260, down('#4fae8c', '#2f7a5e')),
    rect(-84, -358, 168, 70, 6, down('#c8402f', '#8b2113'), line(4.6)),
    at(-26, -349, solid('lotus', 52, '#f7d070')),
    roof(-196, -300, 230),
    roof(196, -300, 230),
    roof(0, -392, 360),
    at(-180, -262, lantern(1.5)),
    at(180, -262, lantern(1.5)),
  ].join('');
})();

export const pictures: Pictures = {
  'streetmarket/bank.jpg': view('treasure', {
    width: 720,
    height: 300,
    horizon: 0.66,
    things: [
      [0.1, 0.62, drawHero('张昭'), 2.5],
      [0.91, 0.62, drawHero('鲁肃'), 2.5],
    ],
  }),
  'streetmarket/gate.jpg': view('garden', { light: 'dawn', things: [[0.5, 0.02, arch, 1.5]] }),
  ...each('streetmarket/image_*seka.png', Object.keys(grounds) as Colour[], (name) =>
    picture(130, 188, (w, h) => front(w, h, grounds[name])),
  ),
  'streetmarket/image_kapaidi.png': picture(130, 188, back),
};

/** Over the cards: one waits, two belong together, or don't. */
export const figures: Figures = { 'ui/10461': verdict };
