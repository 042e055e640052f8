// Panels, rows, plates, ribbons: what other things lie on.
import { across, at, blur, colours, down, fade, line, tint } from '../svg';
import { circle, cloud, corners, type Draw, edge, gloss, goldDown, rect, star, woodDown } from './shapes';

const paperDown = down('#fffaec', '#f9edd3', '#f0dcb5');
const shadow = (w: number, h: number, r: number, soft = 5, low = 5) =>
  rect(soft * 2, soft * 2 + low, w - soft * 4, h - soft * 4, r, '#1a0d06', `opacity=".5" ${blur(soft)}`);

const panel: Draw = (w, h) =>
  [
    shadow(w, h, 24, 5, 4),
    rect(7, 5, w - 14, h - 16, 22, woodDown, `stroke="#2c160d" stroke-width="4"`),
    edge(11, 9, w - 22, h - 24, 19, '#a36c48', 2, 'opacity=".8"'),
    edge(15.5, 13.5, w - 31, h - 33, 15, '#7c4f14', 5),
    edge(15.5, 13.5, w - 31, h - 33, 15, '#f0c65e', 2.6),
    rect(21, 19, w - 42, h - 44, 11, paperDown, `stroke="#2c160d" stroke-width="3"`),
    edge(25, 23, w - 50, h - 52, 8, '#ffffff', 2.5, 'opacity=".75"'),
    edge(30, 28, w - 60, h - 62, 6, '#d3ac6c', 1.5, 'opacity=".7"'),
    fade(
      0.5,
      at(34, h - 74, cloud('none', '#d9b77c', 2), 0.62) + at(w - 34, h - 74, cloud('none', '#d9b77c', 2), '-0.62 0.62'),
    ),
    at(0, -3, corners(w, h, 9, 62)),
  ].join('');

const panelSlim: Draw = (w, h) =>
  [
    shadow(w, h, 18, 4, 3),
    rect(6, 4, w - 12, h - 14, 18, woodDown, `stroke="#2c160d" stroke-width="3"`),
    edge(10, 8, w - 20, h - 22, 14, '#f0c65e', 2),
    rect(13.5, 11.5, w - 27, h - 29, 11, paperDown, `stroke="#2c160d" stroke-width="2"`),
    edge(17, 15, w - 34, h - 36, 8, '#ffffff', 2, 'opacity=".8"'),
  ].join('');

const panelDark: Draw = (w, h) =>
  [
    shadow(w, h, 20, 5, 4),
    rect(7, 5, w - 14, h - 16, 18, down('#5a2c22', '#3a1a15', '#2a110e'), `stroke="#1b0a07" stroke-width="3"`),
    edge(12, 10, w - 24, h - 26, 13, '#7c4f14', 5),
    edge(12, 10, w - 24, h - 26, 13, '#f0c65e', 2.4),
    edge(19, 17, w - 38, h - 40, 8, '#a8492f', 1.6, 'opacity=".8"'),
    at(0, -3, corners(w, h, 8, 52)),
  ].join('');

const page: Draw = (w, h) =>
  [
    rect(0, 0, w, h, 0, woodDown),
    edge(4, 4, w - 8, h - 8, 6, '#a36c48', 2, 'opacity=".7"'),
    edge(10, 10, w - 20, h - 20, 10, '#7c4f14', 5),
    edge(10, 10, w - 20, h - 20, 10, '#f0c65e', 2.6),
    rect(15, 15, w - 30, h - 30, 8, paperDown, `stroke="#2c160d" stroke-width="3"`),
    edge(22, 22, w - 44, h - 44, 5, '#d3ac6c', 1.5, 'opacity=".7"'),
    fade(
      0.5,
      at(26, h - 72, cloud('none', '#d9b77c', 2), 0.68) + at(w - 26, h - 72, cloud('none', '#d9b77c', 2), '-0.68 0.68'),
    ),
    corners(w, h, 3, 66),
  ].join('');

const tail = (side: number) =>
  `<path d="M${side * 40} 12 L0 20 L${side * 15} 40 L0 62 L${side * 46} 66z" fill="${down('#8f2415', '#5d130a')}" ${line(3, '#3d0c06')}/><path d="M${side * 9} 24 L${side * 20} 40 L${side * 9} 57" fill="none" ${line(2, colours.gold)} opacity=".7"/>`;

const title: Draw = (w, h) =>
  [
    at(4, 0, tail(1)),
    at(w - 4, 0, tail(-1)),
    rect(30, 7, w - 60, h - 14, 13, '#2c0d07', `opacity=".45" ${blur(3)}`),
    rect(28, 3, w - 56, h - 14, 13, down('#df5a41', '#bb3423', '#8b2113'), line(3, '#4a0f08')),
    edge(32, 7, w - 64, h - 22, 10, '#7c2a10', 4.5),
    edge(32, 7, w - 64, h - 22, 10, '#f3cb66', 2.6),
    gloss(38, 11, w - 76, 19, 7, 0.3),
    ...[50, w - 50].map(
      (x) =>
        `<path d="${star(x, h / 2 - 4, 12, 5, 4)}" fill="${goldDown}" ${line(2, '#5d130a')}/>${circle(x, h / 2 - 4, 2.6, '#fff3c8')}`,
    ),
    ...[68, w - 68].map((x) => circle(x, h / 2 - 4, 3.2, goldDown, line(1.5, '#5d130a'))),
  ].join('');

const titlePage: Draw = (w, h) =>
  [
    rect(0, h - 14, w, 10, 0, '#1a0d06', `opacity=".45" ${blur(4)}`),
    rect(0, 0, w, h - 12, 0, down('#7a3322', '#5f2117', '#46160f')),
    rect(0, h - 20, w, 8, 0, goldDown, line(1.5, '#5d3a0c')),
    rect(0, h - 24, w, 2, 0, '#2c0d07', 'opacity=".6"'),
    fade(
      0.5,
      at(12, h - 66, cloud('none', '#c46a45', 2.4), 0.85) +
        at(w - 12, h - 66, cloud('none', '#c46a45', 2.4), '-0.85 0.85'),
    ),
    rect(0, 0, w, 3, 0, '#a8573c'),
  ].join('');

const heading: Draw = (w, h) => {
  const arm = (side: number) =>
    `<path d="M${side * 124} 20 L${side * 30} 20" ${line(2.5, '#b98a4a')}/><path d="M${side * 118} 20 l${side * -10} -7 l${side * -10} 7 l${side * 10} 7z" fill="${goldDown}" ${line(1.6, '#8a5f22')}/><path d="M${side * 94} 20 l${side * -6} -4 l${side * -6} 4 l${side * 6} 4z" fill="#c8402f"/><path d="M${side * 26} 20 h${side * 20}" ${line(4.5, '#b98a4a')}/>`;
  return at(0, h / 2 - 20, at(0, 0, arm(1)) + at(w, 0, arm(-1)));
};

const inset =
  (fill: string, dark: string, light: string): Draw =>
  (w, h) =>
    rect(1, 1, w - 2, h - 2, 14, fill) +
    edge(2.5, 2.5, w - 5, h - 5, 12.5, dark, 3) +
    edge(5, 5.5, w - 10, h - 9, 10, dark, 3, 'opacity=".3"') +
    `<path d="M14 ${h - 1} H${w - 14}" ${line(2, light)} opacity=".9"/>`;

const row =
  (fill: string, border: string, inner: string): Draw =>
  (w, h) =>
    [
      rect(3, 6, w - 6, h - 8, 14, '#5b3524', 'opacity=".28"'),
      rect(2, 2, w - 4, h - 7, 14, fill, `stroke="${border}" stroke-width="2.6"`),
      edge(5.5, 5.5, w - 11, h - 14, 10.5, inner, 2, 'opacity=".85"'),
    ].join('');

const card =
  (on: boolean): Draw =>
  (w, h) =>
    [
      on ? rect(4, 4, w - 8, h - 8, 16, '#ffcf4a', `opacity=".9" ${blur(4)}`) : shadow(w, h, 14, 3, 3),
      rect(7, 6, w - 14, h - 14, 14, on ? goldDown : woodDown, `stroke="#2c160d" stroke-width="3"`),
      rect(12.5, 11.5, w - 25, h - 25, 10, paperDown, `stroke="${on ? '#9a5a14' : '#f0c65e'}" stroke-width="2"`),
      edge(17, 16, w - 34, h - 34, 7, '#d3ac6c', 1.5, 'opacity=".8"'),
      ...[
        [20, 19],
        [w - 20, 19],
        [20, h - 21],
        [w - 20, h - 21],
      ].map(([x, y]) => `<path d="${star(x!, y!, 6, 3, 4)}" fill="#c8402f" stroke="#8a5f22" stroke-width="1.2"/>`),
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
  rect(0, 0, w, h - 8, 0, down('#33190feb', '#4a281beb')) +
  rect(0, h - 13, w, 5, 0, goldDown, `stroke="#4b2e0a" stroke-width="1.4"`) +
  rect(0, h - 8, w, 8, 0, down('#1a0d0688', '#1a0d0600'));

const barBottom: Draw = (w, h) =>
  [
    rect(0, 0, w, 10, 0, down('#1a0d0600', '#1a0d0677')),
    rect(0, 10, w, h - 10, 0, down('#74432c', '#57311f', '#3b1f13')),
    rect(0, 10, w, 7, 0, goldDown, `stroke="#4b2e0a" stroke-width="1.4"`),
    rect(0, 21, w, 2, 0, '#2b150c', 'opacity=".7"'),
    rect(0, 24, w, 1.5, 0, '#a86d48', 'opacity=".7"'),
    rect(0, h - 5, w, 5, 0, '#2b150c', 'opacity=".5"'),
  ].join('');

const barBottomOn: Draw = (w, h) =>
  [
    rect(5, 6, w - 10, h + 14, 20, '#1a0d06', `opacity=".4" ${blur(3)}`),
    rect(4, 3, w - 8, h + 20, 20, down('#e0614a', '#bb3524', '#7c1c10'), `stroke="#4a0f08" stroke-width="3"`),
    edge(8, 7, w - 16, h + 20, 16, '#f3cb66', 3.4),
    edge(13, 12, w - 26, h + 20, 12, '#ffe9a8', 1.4, 'opacity=".6"'),
    gloss(15, 14, w - 30, 42, 10, 0.26),
  ].join('');

const ribbon =
  (top: string, middle: string, dark: string): Draw =>
  (w, h) =>
    `<path d="M2 10 H34 V${h - 2} H2 l13 ${-(h - 12) / 2}z M${w - 2} 10 H${w - 34} V${h - 2} H${w - 2} l-13 ${-(h - 12) / 2}z" fill="${dark}" ${line(2, tint(dark, -0.4))}/>` +
    rect(16, 2, w - 32, h - 10, 5, down(top, middle), `stroke="${tint(dark, -0.4)}" stroke-width="2.4"`) +
    edge(19.5, 5.5, w - 39, h - 17, 3, '#ffe9a8', 1.5, 'opacity=".75"');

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
  'common/panel_slim.png': panelSlim,
  'common/panel_dark.png': panelDark,
  'common/page.png': page,
  'common/title.png': title,
  'common/title_page.png': titlePage,
  'common/heading.png': heading,
  'common/inset.png': inset('#e6cc9c', '#b98f58', '#fff8e6'),
  'common/inset_dark.png': inset('#2e1811c8', '#170a06', '#8a5a3c'),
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
