// Panels, rows, plates, ribbons: what other things lie on.
import { across, at, blur, colours, down, fade, inside, line, tint } from '../svg';
import { circle, corners, type Draw, edge, gloss, goldDown, rect, rim, star, swirl, swirls, woodDown } from './shapes';

const paperDown = down('#fffaec', '#f9edd3', '#f0dcb5');
const shadow = (w: number, h: number, r: number, soft = 5, low = 5) =>
  rect(soft * 2, soft * 2 + low, w - soft * 4, h - soft * 4, r, '#1a0d06', `opacity=".5" ${blur(soft)}`);

/** What lies behind a frame is in its shade. */
const shadeWithin = (x: number, y: number, w: number, h: number, r: number, soft = 5, colour = '#9a5418') =>
  inside(
    `<rect x="${x}" y="${y}" width="${w}" height="${h}" rx="${r}"/>`,
    edge(x - 3, y - 2, w + 6, h + 10, r, colour, soft * 2.4, `opacity=".36" ${blur(soft)}`),
  );

const panel: Draw = (w, h) =>
  [
    shadow(w, h, 24, 5, 4),
    rect(7, 5, w - 14, h - 16, 22, woodDown, `stroke="#23110a" stroke-width="4"`),
    edge(10.5, 8.5, w - 21, h - 23, 19, '#b07a52', 1.8, 'opacity=".9"'),
    edge(12.6, 10.6, w - 25.2, h - 27.2, 17, '#351a10', 1.4, 'opacity=".7"'),
    rim(16, 14, w - 32, h - 34, 14),
    rect(21, 19, w - 42, h - 44, 10, paperDown, `stroke="#2c160d" stroke-width="2.4"`),
    shadeWithin(22, 20, w - 44, h - 46, 9),
    edge(30, 28, w - 60, h - 62, 5, '#cfa35c', 1.6, 'opacity=".75"'),
    edge(33.5, 31.5, w - 67, h - 69, 3, '#cfa35c', 0.9, 'opacity=".6"'),
    fade(0.6, swirls(w, 38, h - 70, 0.43, '#d6b06a')),
    at(0, -3, corners(w, h, 8, 62)),
  ].join('');

/** Nothing on it meets an edge, so it can be repeated. */
const paper: Draw = (w) =>
  fade(
    0.1,
    at(8, 16, swirl('#c08a3c', 3), 0.9) +
      at(w - 8, 106, swirl('#c08a3c', 3), '-0.9 0.9') +
      [
        [170, 30],
        [40, 130],
        [226, 66],
        [96, 84],
      ]
        .map(([x, y]) => `<path d="${star(x!, y!, 5, 1.6, 4)}" fill="#c08a3c"/>`)
        .join(''),
  );

const panelSlim: Draw = (w, h) =>
  [
    shadow(w, h, 18, 4, 3),
    rect(6, 4, w - 12, h - 14, 18, woodDown, `stroke="#23110a" stroke-width="3.4"`),
    rim(10, 8, w - 20, h - 22, 14, 2.4),
    rect(13.5, 11.5, w - 27, h - 29, 11, paperDown, `stroke="#2c160d" stroke-width="2"`),
    shadeWithin(14.5, 12.5, w - 29, h - 31, 10, 4),
    edge(20, 18, w - 40, h - 42, 6, '#cfa35c', 1.3, 'opacity=".7"'),
  ].join('');

const panelDark: Draw = (w, h) =>
  [
    shadow(w, h, 20, 5, 4),
    rect(7, 5, w - 14, h - 16, 18, down('#6b3326', '#43201a', '#2c120e'), `stroke="#1b0a07" stroke-width="3"`),
    shadeWithin(16, 14, w - 32, h - 34, 10, 6, '#0c0402'),
    rim(12, 10, w - 24, h - 26, 13),
    edge(20, 18, w - 40, h - 42, 8, '#c8683c', 1.4, 'opacity=".7"'),
    fade(0.3, swirls(w, 26, h - 60, 0.36, '#c8683c')),
    at(0, -3, corners(w, h, 8, 52)),
  ].join('');

const page: Draw = (w, h) =>
  [
    rect(0, 0, w, h, 0, woodDown),
    edge(3.5, 3.5, w - 7, h - 7, 6, '#b07a52', 1.8, 'opacity=".8"'),
    edge(6, 6, w - 12, h - 12, 7, '#351a10', 1.4, 'opacity=".7"'),
    rim(10.5, 10.5, w - 21, h - 21, 10),
    rect(15, 15, w - 30, h - 30, 8, paperDown, `stroke="#2c160d" stroke-width="2.4"`),
    shadeWithin(16, 16, w - 32, h - 32, 7, 6),
    edge(23, 23, w - 46, h - 46, 4, '#cfa35c', 1.6, 'opacity=".75"'),
    edge(26.5, 26.5, w - 53, h - 53, 2, '#cfa35c', 0.9, 'opacity=".6"'),
    fade(0.6, swirls(w, 34, h - 74, 0.56, '#d6b06a')),
    corners(w, h, 3, 66),
  ].join('');

/** One of the two ends of a ribbon, folded behind it. */
const tail = (side: number) =>
  [
    `<path d="M${side * 44} 13 L0 20 L${side * 14} 41 L0 63 L${side * 48} 68z" fill="${down('#a02c1b', '#6e170d')}" ${line(3, '#3d0c06')}/>`,
    `<path d="M${side * 7} 24 L${side * 19} 41 L${side * 7} 59" fill="none" ${line(2.2, '#f0c252')}/>`,
    `<path d="M${side * 27} 60 L${side * 44} 68 L${side * 44} 58z" fill="#3d0c06" ${line(2, '#3d0c06')}/>`,
  ].join('');

const title: Draw = (w, h) =>
  [
    at(4, 0, tail(1)),
    at(w - 4, 0, tail(-1)),
    rect(30, 8, w - 60, h - 14, 13, '#2c0d07', `opacity=".5" ${blur(3)}`),
    rect(28, 3, w - 56, h - 14, 13, down('#e4634a', '#c73b28', '#96230f'), line(3, '#3d0c06')),
    rim(32.5, 7.5, w - 65, h - 23, 10, 3, '#6e1a0a'),
    gloss(36, 10.5, w - 72, (h - 28) * 0.42, 7, 0.26),
    fade(0.5, swirls(w, 42, 18, 0.56, '#ffb48a', 2.6)),
    ...[32, w - 32].map(
      (x) =>
        `<path d="${star(x, h / 2 - 4, 11, 7, 4)}" fill="${goldDown}" ${line(2.2, '#5d130a')}/>${circle(x, h / 2 - 4, 3.2, '#e8503c', line(1.4, '#5d130a'))}`,
    ),
  ].join('');

/** A row of squares that turn inwards, as along the eaves of a hall. */
const fret = (from: number, to: number, y: number, colour: string) => {
  let path = '';
  for (let x = from; x + 18 <= to; x += 18)
    path += `M${x} ${y + 9} V${y} H${x + 13} V${y + 6} H${x + 6} V${y + 3.4} M${x} ${y + 9} H${x + 18}`;
  return `<path d="${path}" fill="none" stroke="${colour}" stroke-width="1.7"/>`;
};

const titlePage: Draw = (w, h) =>
  [
    rect(0, h - 14, w, 10, 0, '#1a0d06', `opacity=".5" ${blur(4)}`),
    rect(0, 0, w, h - 12, 0, down('#8a3a26', '#6c2518', '#4a160e')),
    rect(w * 0.2, 0, w * 0.6, h - 12, 0, across('#c8502f00', '#c8502f88', '#c8502f00')),
    fade(0.55, swirls(w, 14, 9, 0.84, '#d07a4e')),
    fade(0.5, fret(0, w, h - 34, '#d8914a')),
    rect(0, h - 23, w, 3, 0, '#2c0d07', 'opacity=".6"'),
    rect(0, h - 20, w, 8, 0, goldDown, line(1.5, '#5d3a0c')),
    rect(0, h - 18.4, w, 1.6, 0, '#fffbe0', 'opacity=".8"'),
  ].join('');

const heading: Draw = (w, h) => {
  const arm = [
    rect(6, -1.4, 84, 2.8, 1.4, across('#b98a4a00', '#b98a4a')),
    `<path d="M88 0 Q96 -8 104 -1 Q106 3 102 4 Q99 4 100 1" fill="none" ${line(2.6, '#b98a4a')}/>`,
    `<path d="${star(116, 0, 9, 5.4, 4)}" fill="${goldDown}" ${line(1.8, '#8a5f22')}/>`,
    circle(116, 0, 2.6, colours.red, line(1, '#8a5f22')),
  ].join('');
  return at(0, h / 2, arm) + at(w, h / 2, arm, '-1 1');
};

const inset =
  (fill: string, dark: string, light: string, shade: string): Draw =>
  (w, h) =>
    [
      rect(1, 2, w - 2, h - 2, 14, light),
      rect(1, 1, w - 2, h - 3, 14, fill),
      inside(
        `<rect x="1" y="1" width="${w - 2}" height="${h - 3}" rx="14"/>`,
        edge(-4, -1, w + 8, h + 14, 16, shade, 12, `opacity=".55" ${blur(4)}`),
      ),
      edge(2, 2, w - 4, h - 5, 13, dark, 2.2),
    ].join('');

const row =
  (fill: string, border: string, inner: string): Draw =>
  (w, h) =>
    [
      rect(4, 7, w - 8, h - 9, 14, '#5b3524', `opacity=".34" ${blur(2)}`),
      rect(2, 2, w - 4, h - 7, 13, fill, `stroke="${border}" stroke-width="2.4"`),
      edge(4.6, 4.6, w - 9.2, h - 12.2, 10.6, inner, 2.2),
      edge(8.5, 8.5, w - 17, h - 20, 7.5, border, 1, 'opacity=".38"'),
    ].join('');

const card =
  (on: boolean): Draw =>
  (w, h) =>
    [
      on ? rect(4, 4, w - 8, h - 8, 16, '#ffcf4a', `opacity=".9" ${blur(4)}`) : shadow(w, h, 14, 3, 3),
      rect(7, 6, w - 14, h - 14, 14, on ? goldDown : woodDown, `stroke="#23110a" stroke-width="3"`),
      rect(12.5, 11.5, w - 25, h - 25, 10, paperDown, `stroke="${on ? '#9a5a14' : '#f0c65e'}" stroke-width="2"`),
      shadeWithin(13.5, 12.5, w - 27, h - 27, 9, 3),
      edge(18, 17, w - 36, h - 36, 6, '#cfa35c', 1.3, 'opacity=".75"'),
      at(0, -1, corners(w, h, 6, 23)),
    ].join('');

const tip: Draw = (w, h) =>
  rect(1.5, 1.5, w - 3, h - 3, 14, down('#3d241af2', '#27140ef2'), `stroke="#140905" stroke-width="2"`) +
  edge(5, 5, w - 10, h - 10, 11, '#c99a45', 2) +
  edge(8.5, 8.5, w - 17, h - 17, 8, '#8a6332', 1, 'opacity=".8"');

const toast: Draw = (w, h) =>
  rect(0, 3, w, h - 6, 0, across('#1d0f0900', '#1d0f09d8', '#1d0f09d8', '#1d0f0900')) +
  rect(0, 3, w, 2, 0, across('#f3cb6600', '#f3cb66', '#f3cb66', '#f3cb6600')) +
  rect(0, h - 5, w, 2, 0, across('#f3cb6600', '#f3cb66', '#f3cb66', '#f3cb6600'));

const bubble: Draw = (w, h) =>
  `<path d="M20 3 h${w - 40} q17 0 17 17 v${h - 56} q0 17 -17 17 h${-(w - 40 - 38)} l-26 20 l4 -20 h-16 q-17 0 -17 -17 v${-(h - 56)} q0 -17 17 -17z" transform="translate(0 1)" fill="${paperDown}" ${line(4)}/>` +
  edge(8, 9, w - 16, h - 36, 12, '#ffffff', 2, 'opacity=".8"');

const plate =
  (top: string, bottom: string, border: string): Draw =>
  (w, h) =>
    rect(2, 2, w - 4, h - 4, 12, down(top, bottom), `stroke="#1b0d08" stroke-width="3"`) +
    edge(3.6, 3.6, w - 7.2, h - 7.2, 10.5, border, 2) +
    gloss(7, 6, w - 14, h * 0.32, 6, 0.16);

const money: Draw = (w, h) =>
  rect(2, 2, w - 4, h - 4, (h - 4) / 2, down('#180c07e0', '#38211ad0'), `stroke="#0e0603" stroke-width="2"`) +
  edge(4, 4, w - 8, h - 8, (h - 8) / 2, '#a97c38', 1.8);

const input: Draw = (w, h) =>
  rect(2, 2, w - 4, h - 4, 12, '#fffdf6', `stroke="#8f6740" stroke-width="3"`) +
  `<path d="M14 6 H${w - 14}" ${line(4, '#c9a878')} opacity=".5"/>`;

const barTop: Draw = (w, h) =>
  [
    rect(0, 0, w, h - 8, 0, down('#2c140cf2', '#4a261af2', '#5f3222f2')),
    rect(0, h - 22, w, 1.4, 0, '#2b150c', 'opacity=".7"'),
    rect(0, h - 20.4, w, 1.2, 0, '#a86d48', 'opacity=".6"'),
    rect(0, h - 14, w, 6, 0, goldDown, `stroke="#4b2e0a" stroke-width="1.4"`),
    rect(0, h - 12.8, w, 1.4, 0, '#fffbe0', 'opacity=".8"'),
    rect(0, h - 8, w, 8, 0, down('#1a0d0699', '#1a0d0600')),
  ].join('');

const barBottom: Draw = (w, h) =>
  [
    rect(0, 0, w, 10, 0, down('#1a0d0600', '#1a0d0688')),
    rect(0, 10, w, h - 10, 0, down('#7d4930', '#5f3623', '#3b1f13')),
    rect(0, 10, w, 7.5, 0, goldDown, `stroke="#4b2e0a" stroke-width="1.4"`),
    rect(0, 11.4, w, 1.6, 0, '#fffbe0', 'opacity=".8"'),
    rect(0, 21, w, 2, 0, '#2b150c', 'opacity=".7"'),
    rect(0, 23.4, w, 1.4, 0, '#c08560', 'opacity=".7"'),
    rect(0, 30, w, 1.2, 0, '#2b150c', 'opacity=".35"'),
  ].join('');

const barBottomOn: Draw = (w, h) =>
  [
    rect(5, 6, w - 10, h + 14, 20, '#1a0d06', `opacity=".45" ${blur(3)}`),
    rect(4, 3, w - 8, h + 20, 20, down('#e4634a', '#c23825', '#8b2213'), `stroke="#3d0c06" stroke-width="3"`),
    rim(9, 8, w - 18, h + 20, 15.5, 3.2, '#6e1a0a'),
    edge(14, 13, w - 28, h + 20, 11, '#ffb48a', 1.2, 'opacity=".6"'),
    gloss(16, 15, w - 32, 36, 9, 0.24),
  ].join('');

const ribbon =
  (top: string, middle: string, dark: string): Draw =>
  (w, h) =>
    [
      `<path d="M2 11 H36 V${h - 2} H2 l13 ${-(h - 13) / 2}z M${w - 2} 11 H${w - 36} V${h - 2} H${w - 2} l-13 ${-(h - 13) / 2}z" fill="${down(tint(dark, 0.12), tint(dark, -0.2))}" ${line(2.4, tint(dark, -0.5))}/>`,
      `<path d="M17 ${h - 8} H34 V${h - 2}z M${w - 17} ${h - 8} H${w - 34} V${h - 2}z" fill="${tint(dark, -0.55)}"/>`,
      rect(16, 2, w - 32, h - 10, 5, down(top, middle, tint(middle, -0.1)), line(2.6, tint(dark, -0.5))),
      rim(20, 6, w - 40, h - 18, 3, 2, tint(dark, -0.1)),
      gloss(21.5, 7.5, w - 43, (h - 20) * 0.42, 2, 0.28),
    ].join('');

const stamp: Draw = (w, h) =>
  rect(3, 3, w - 6, h - 6, 10, '#fff4e4', 'opacity=".55"') +
  edge(4, 4, w - 8, h - 8, 10, '#b8321f', 4) +
  edge(10, 10, w - 20, h - 20, 6, '#b8321f', 1.6);

const corner: Draw = () =>
  `<path d="M3 46 V15 Q3 3 15 3 H46 L77 3 L3 77z" fill="${down('#e8644a', '#ab2a1b')}" ${line(3, '#4a0f08')}/><path d="M7 66 V16 Q7 7 16 7 H66" fill="none" ${line(2, '#ffe0a0')}/>`;

const divider: Draw = (w) =>
  rect(0, 8.5, w * 0.48, 3, 1.5, across('#b98a4a00', '#b98a4a')) +
  rect(w * 0.48 - 1, 8.5, w * 0.04 + 2, 3, 0, '#b98a4a') +
  rect(w * 0.52, 8.5, w * 0.48, 3, 1.5, across('#b98a4a', '#b98a4a00'));

const dividerKnot: Draw = (w, h) =>
  [-1, 1]
    .map((side) =>
      at(
        w / 2,
        h / 2,
        `<path d="M12 0 Q20 -9 28 -1 Q30 3 26 4 Q23 4 24 1 M28 0 H37" fill="none" ${line(2.6, '#b98a4a')}/>`,
        `${side} 1`,
      ),
    )
    .join('') +
  `<path d="${star(w / 2, h / 2, 11, 6, 4)}" fill="${goldDown}" ${line(1.8, '#8a5f22')}/>${circle(w / 2, h / 2, 3, colours.red, line(1.2, '#8a5f22'))}`;

export const frames = {
  'common/panel.png': panel,
  'common/paper.png': paper,
  'common/panel_slim.png': panelSlim,
  'common/panel_dark.png': panelDark,
  'common/page.png': page,
  'common/title.png': title,
  'common/title_page.png': titlePage,
  'common/heading.png': heading,
  'common/inset.png': inset('#e9d2a3', '#b98a50', '#fff8e6', '#9a6a34'),
  'common/inset_dark.png': inset('#2e1811c8', '#170a06', '#8a5a3c66', '#0c0402'),
  'common/row.png': row(down('#fffdf6', '#fbf1dc'), '#cda873', '#ffffff'),
  'common/row_on.png': row(down('#fff3c4', '#ffdf8c'), '#d38a1e', '#fffbe6'),
  'common/row_gold.png': row(down('#fff0bd', '#f3cd74'), '#a8701e', '#fff9dc'),
  'common/row_silver.png': row(down('#f6f7f8', '#c9d2da'), '#7d8b98', '#ffffff'),
  'common/row_bronze.png': row(down('#fbe3cd', '#e0ab80'), '#95592f', '#fff0e2'),
  'common/row_dark.png': row(down('#6d4632', '#54321f'), '#2c160d', '#9a6a4a'),
  'common/card.png': card(false),
  'common/card_on.png': card(true),
  'common/tip.png': tip,
  'common/toast.png': toast,
  'common/bubble.png': bubble,
  'common/plate.png': plate('#4d2d20', '#2a150d', '#d9a748'),
  'common/plate_red.png': plate('#d9523c', '#8b2113', '#ffd98a'),
  'common/plate_jade.png': plate('#4fae8c', '#1f6652', '#e6ffd9'),
  'common/plate_blue.png': plate('#5c9ed2', '#22527c', '#d8f0ff'),
  'common/plate_light.png': plate('#fff6dc', '#efd8a6', '#c79a52'),
  'common/money.png': money,
  'common/input.png': input,
  'common/bar_top.png': barTop,
  'common/bar_bottom.png': barBottom,
  'common/bar_bottom_on.png': barBottomOn,
  'common/ribbon.png': ribbon('#e8644a', '#b93424', '#7c1c10'),
  'common/ribbon_gold.png': ribbon('#ffe08a', '#e2a02e', '#8a5614'),
  'common/ribbon_jade.png': ribbon('#6fcdaa', '#33896d', '#175040'),
  'common/ribbon_blue.png': ribbon('#7ab6e6', '#35719f', '#194464'),
  'common/stamp.png': stamp,
  'common/corner.png': corner,
  'common/divider.png': divider,
  'common/divider_knot.png': dividerKnot,
  'common/line.png': (w, h) => rect(0, h / 2 - 1, w, 2, 0, across('#b98a4a00', '#b98a4a', '#b98a4a', '#b98a4a00')),
  'common/shade.png': (w, h) => rect(0, 0, w, h, 0, '#120805'),
  'common/blank.png': (w, h) => rect(0, 0, w, h, 0, '#ffffff', 'opacity="0"'),
} satisfies Record<string, Draw>;
