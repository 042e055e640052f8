// Buttons, tabs, switches and bars.
import { glyph, text } from '../glyphs';
import { at, blur, down, fade, inside, line, mix, tint } from '../svg';
import {
  circle,
  curls,
  type Draw,
  edge,
  gloss,
  goldDown,
  rect,
  rim,
  swirl,
  type Tone,
  tones,
  woodDown,
} from './shapes';

/** A thick lacquered button in a ring of brass: its lower edge shows, so it looks as if it could be pressed. */
const button =
  (tone: Tone): Draw =>
  (w, h) => {
    const [light, middle, dark] = tones[tone];
    const lip = h > 90 ? 9 : h > 70 ? 7 : 5;
    const r = Math.min(h / 2 - 6, h > 90 ? 34 : 26);
    const shine = mix(light, '#fff2c8', 0.55);
    const high = h - 10 - lip;
    // Within the margins, for the rest is stretched.
    const size = high / 120;
    const ends = [-1, 1].map((side) =>
      at(w / 2 + side * (w / 2 - 12), 3 + high * 0.36, curls('#fff', 3.6), `${-side * size} ${size}`),
    );
    return [
      rect(6, 10, w - 12, h - 13, r, '#1a0d06', `opacity=".5" ${blur(3)}`),
      rect(4, 4 + lip, w - 8, high, r, down(dark, dark, tint(dark, -0.4)), line(3, '#23110a')),
      rect(4, 3, w - 8, high, r, down(tint(light, 0.08), light, middle, tint(middle, 0.06)), line(3, '#23110a')),
      rim(8, 7, w - 16, high - 8, r - 4, 3, tint(dark, -0.25)),
      fade(0.3, ends.join('')),
      rect(r * 0.9, high - 12, w - r * 1.8, 5, 2.5, tint(light, 0.5), `opacity=".55" ${blur(2)}`),
      rect(11, 9.5, w - 22, high * 0.4, r * 0.62, down(`${shine}86`, `${shine}1c`)),
    ].join('');
  };

const roundel = (tone: Tone, size: number) => {
  const [light, middle, dark] = tones[tone];
  const c = size / 2;
  const r = c - 5;
  const face = r - (size > 70 ? 6 : 4.5);
  // Large ones are seen without a sign as well.
  const inlay =
    size > 70
      ? circle(c, c - 2, face * 0.8, 'none', `${line(1.8, mix(light, '#ffe0a0', 0.5))} opacity=".6"`) +
        fade(0.32, at(c - face * 0.56, c + face * 0.12, swirl('#fff', 4), face / 110))
      : '';
  return [
    circle(c, c + 2.5, r, '#1a0d06', `opacity=".5" ${blur(2)}`),
    circle(c, c + 1, r, tint(dark, -0.3), line(3, '#23110a')),
    circle(c, c - 2, r, goldDown, line(2.5, '#23110a')),
    circle(c, c - 2, r - 2, 'none', line(1.4, '#fff6cc')),
    circle(c, c - 2, face, down(light, middle, tint(middle, -0.12)), line(2, tint(dark, -0.2))),
    inlay,
    `<ellipse cx="${c}" cy="${c - 2 - face * 0.48}" rx="${face * 0.72}" ry="${face * 0.4}" fill="${down(`${mix(light, '#fff2c8', 0.6)}c0`, `${mix(light, '#fff2c8', 0.6)}20`)}"/>`,
    `<path d="M${c - face * 0.6} ${c - 2 + face * 0.66} Q${c} ${c - 2 + face * 1.12} ${c + face * 0.6} ${c - 2 + face * 0.66}" fill="none" ${line(2, tint(light, 0.4))} opacity=".5"/>`,
  ].join('');
};

const strokes = (size: number, path: string, width = size / 8) => {
  const body = (colour: string, w: number) => `<path d="${path}" fill="none" ${line(w, colour)}/>`;
  return at(size / 2, size / 2 - 2, body('#3a120a', width + 5) + body('#fff6df', width));
};
const round =
  (tone: Tone, path: string): Draw =>
  (w) =>
    roundel(tone, w) + strokes(w, path);
const roundIcon =
  (tone: Tone, name: string, share = 0.56): Draw =>
  (w) =>
    roundel(tone, w) +
    at(w * (0.5 - share / 2), w * (0.5 - share / 2) - 2, glyph(name, w * share, { outline: '#3a120a' }));

const captioned =
  (caption: string): Draw =>
  (w, h) =>
    button('blue')(w, h) + text(w / 2, h / 2 + 4, caption, { size: 21, fill: '#fff9e6', stroke: '#123450', width: 5 });

const arrow =
  (turned: number): Draw =>
  (w, h) =>
    at(
      w / 2,
      h / 2,
      [
        [20, '#1a0d06', 'opacity=".35" transform="translate(0 3)"'],
        [19, '#4a2410', ''],
        [12, '#e2a636', ''],
        [8, '#ffd766', ''],
        [2.4, '#fff8d8', 'transform="translate(-1.4 -1.4)"'],
      ]
        .map(
          ([width, colour, more]) =>
            `<g ${more}><path d="M-8 -21 L11 0 L-8 21" transform="rotate(${turned})" fill="none" ${line(Number(width), String(colour))}/></g>`,
        )
        .join(''),
    );

const back: Draw = (w, h) =>
  [
    `<path d="M6 ${h / 2 - 2} L30 8 H${w - 20} q14 0 14 14 V${h - 26} q0 14 -14 14 H30z" fill="#1a0d06" opacity=".45" transform="translate(0 5)"/>`,
    `<path d="M6 ${h / 2 - 2} L30 6 H${w - 20} q14 0 14 14 V${h - 28} q0 14 -14 14 H30z" fill="${goldDown}" ${line(3, '#2b120a')}/>`,
    `<path d="M14 ${h / 2 - 2} L33 12 H${w - 21} q9 0 9 9 V${h - 29} q0 9 -9 9 H33z" fill="${down('#df5a41', '#8b2113')}" ${line(2, '#6e1a10')}/>`,
    `<path d="M${w / 2 + 16} ${h / 2 - 2} H${w / 2 - 12} M${w / 2} ${h / 2 - 15} L${w / 2 - 14} ${h / 2 - 2} L${w / 2} ${h / 2 + 11}" fill="none" ${line(11, '#3a120a')}/>`,
    `<path d="M${w / 2 + 16} ${h / 2 - 2} H${w / 2 - 12} M${w / 2} ${h / 2 - 15} L${w / 2 - 14} ${h / 2 - 2} L${w / 2} ${h / 2 + 11}" fill="none" ${line(6, '#fff6df')}/>`,
  ].join('');

const tab =
  (on: boolean): Draw =>
  (w, h) => {
    const shape = (inset: number) =>
      `M${3 + inset} ${h + 4} V${20 + inset / 2} q0 ${-(16 - inset / 2)} ${16 - inset / 2} ${-(16 - inset / 2)} H${w - 19 - inset / 2} q${16 - inset / 2} 0 ${16 - inset / 2} ${16 - inset / 2} V${h + 4}z`;
    return on
      ? `<path d="${shape(0)}" fill="${down('#ffe39a', '#eebb4c', '#dfa236')}" ${line(3, '#5d3a0c')}/><path d="${shape(5)}" fill="none" ${line(2, '#fff6d0')}/>${gloss(14, 9, w - 28, 17, 8, 0.4)}`
      : at(
          0,
          5,
          `<path d="${shape(0)}" fill="${down('#805139', '#5b3524')}" ${line(3, '#2c160d')}/><path d="${shape(4.5)}" fill="none" ${line(1.6, '#a8724d')} opacity=".8"/>`,
        );
  };

const sideTab =
  (on: boolean): Draw =>
  (w, h) =>
    on
      ? rect(2, 3, w + 20, h - 8, 18, down('#ffe39a', '#eebb4c', '#dfa236'), line(3, '#5d3a0c')) +
        edge(7, 8, w + 20, h - 18, 13, '#fff6d0', 2)
      : rect(8, 3, w + 20, h - 8, 18, down('#805139', '#5b3524'), line(3, '#2c160d')) +
        edge(12.5, 7.5, w + 20, h - 17, 13, '#a8724d', 1.6);

const pill =
  (on: boolean): Draw =>
  (w, h) => {
    const r = (h - 16) / 2;
    return on
      ? rect(3, 8, w - 6, h - 16, r, down('#df5a41', '#a92c1c'), line(2.6, '#4a0f08')) +
          edge(6.5, 11.5, w - 13, h - 23, r - 3.5, '#ffe0a0', 1.8)
      : rect(3, 8, w - 6, h - 16, r, down('#fffaf0', '#ecd6aa'), line(2.6, '#a9804c')) +
          edge(6.5, 11.5, w - 13, h - 23, r - 3.5, '#ffffff', 1.6);
  };

const checkBox =
  (on: boolean): Draw =>
  () =>
    rect(5, 5, 38, 38, 9, down('#f3e0b8', '#fffaf0'), line(3.4, '#7d5433')) +
    edge(9, 9, 30, 30, 6, '#c9a26a', 1.6) +
    (on
      ? `<path d="M13 23 l9 10 l20 -24" fill="none" ${line(12, '#1d4a36')}/><path d="M13 23 l9 10 l20 -24" fill="none" ${line(7, '#5fd09a')}/>`
      : '');
const radio =
  (on: boolean): Draw =>
  () =>
    circle(22, 22, 17, down('#f3e0b8', '#fffaf0'), line(3.4, '#7d5433')) +
    (on ? circle(22, 22, 10, down('#ef7358', '#b93424'), line(2.4, '#5d130a')) + circle(19, 18, 3, '#ffd9c8') : '');
const toggle =
  (on: boolean): Draw =>
  (w, h) =>
    rect(
      3,
      5,
      w - 6,
      h - 10,
      (h - 10) / 2,
      on ? down('#2f8467', '#5cc29c') : down('#6f655b', '#a39a8e'),
      line(3, '#2c160d'),
    ) +
    circle(on ? w - 24 : 24, 23, 20, goldDown, line(3, '#2c160d')) +
    circle(on ? w - 24 : 24, 23, 13, down('#fffaf0', '#f0d9a6')) +
    `<path d="M${on ? 22 : w - 32} 24 ${on ? 'l7 7 l13 -14' : 'l6 -6 m0 12 l-6 -6 m6 0 l6 6 m0 -12 l-6 6'}" fill="none" ${line(4.5, '#fff')} opacity=".85"/>`;

const fill =
  (light: string, dark: string): Draw =>
  (w, h) =>
    rect(0, 0, w, h, h / 2, down(light, dark)) + rect(4, 2.5, w - 8, h * 0.32, h * 0.16, '#fff', 'opacity=".5"');

const written =
  (sign: string): Draw =>
  (w) =>
    roundel('gold', w) + text(w / 2, w / 2 + 12, sign, { size: 38, fill: '#fff9e6', stroke: '#5a2c12', width: 7 });

export const controls = {
  'common/btn_red.png': button('red'),
  'common/btn_gold.png': button('gold'),
  'common/btn_jade.png': button('jade'),
  'common/btn_blue.png': button('blue'),
  'common/btn_purple.png': button('purple'),
  'common/btn_grey.png': button('grey'),
  'common/btn_red_small.png': button('red'),
  'common/btn_gold_small.png': button('gold'),
  'common/btn_jade_small.png': button('jade'),
  'common/btn_blue_small.png': button('blue'),
  'common/btn_grey_small.png': button('grey'),
  'common/btn_red_large.png': button('red'),
  'common/btn_gold_large.png': button('gold'),
  'common/btn_close.png': round('red', 'M-11 -11 L11 11 M11 -11 L-11 11'),
  'common/btn_back.png': back,
  'common/btn_help.png': written('?'),
  'common/btn_info.png': written('!'),
  'common/btn_plus.png': round('jade', 'M-11 0 H11 M0 -11 V11'),
  'common/btn_minus.png': round('red', 'M-11 0 H11'),
  'common/btn_max.png': captioned('MAX'),
  'common/btn_min.png': captioned('MIN'),
  'common/btn_left.png': arrow(180),
  'common/btn_right.png': arrow(0),
  'common/btn_up.png': arrow(-90),
  'common/btn_down.png': arrow(90),
  'common/btn_search.png': round('blue', 'M12 12 L4 4 M7 -3 A9 9 0 1 1 -11 -3 A9 9 0 1 1 7 -3'),
  'common/btn_refresh.png': roundIcon('jade', 'cycle'),
  'common/btn_settings.png': roundIcon('grey', 'cog'),
  'common/btn_chat.png': roundIcon('jade', 'conversation'),
  'common/btn_play.png': (w) =>
    roundel('red', w) +
    `<path d="M${w / 2 - 7} ${w / 2 - 15} l20 13 l-20 13z" fill="#fff6df" ${line(3.5, '#3a120a')}/>`,
  'common/btn_delete.png': roundIcon('red', 'trash-can'),
  'common/btn_edit.png': roundIcon('gold', 'quill-ink'),
  'common/btn_share.png': round('blue', 'M-12 10 Q-10 -5 9 -5 M1 -13 L10 -5 L1 4'),
  'common/btn_swap.png': round('blue', 'M-13 -6 H12 M5 -13 L12 -6 M13 6 H-12 M-5 13 L-12 6'),
  'common/btn_round.png': (w) => roundel('red', w),
  'common/btn_round_jade.png': (w) => roundel('jade', w),
  'common/btn_round_blue.png': (w) => roundel('blue', w),
  'common/tab.png': tab(false),
  'common/tab_on.png': tab(true),
  'common/tab_side.png': sideTab(false),
  'common/tab_side_on.png': sideTab(true),
  'common/pill.png': pill(false),
  'common/pill_on.png': pill(true),
  'common/check.png': checkBox(false),
  'common/check_on.png': checkBox(true),
  'common/radio.png': radio(false),
  'common/radio_on.png': radio(true),
  'common/switch.png': toggle(false),
  'common/switch_on.png': toggle(true),
  'common/progress.png': (w, h) =>
    rect(1, 1, w - 2, h - 2, (h - 2) / 2, down('#1c0e08', '#4b2d1f'), 'stroke="#160a05" stroke-width="2"') +
    edge(2.4, 2.4, w - 4.8, h - 4.8, (h - 4.8) / 2, '#a97c48', 1.2, 'opacity=".8"'),
  'common/progress_jade.png': fill('#8fe3a2', '#2f9668'),
  'common/progress_gold.png': fill('#ffe07a', '#e08a1e'),
  'common/progress_red.png': fill('#ff9a80', '#c93524'),
  'common/progress_blue.png': fill('#9fdcff', '#2f7fc4'),
  'common/progress_purple.png': fill('#dcb4ff', '#8a4cc8'),
  'common/scroll.png': (w, h) => rect(3, 0, w - 6, h, (w - 6) / 2, '#8f6740', 'opacity=".35"'),
  'common/scroll_thumb.png': (w, h) => rect(2, 1, w - 4, h - 2, (w - 4) / 2, woodDown, line(1.4, '#f0c65e')),
  'common/scroll_edge.png': (w, h) =>
    inside(`<rect width="${w}" height="${h}"/>`, rect(10, -14, w - 20, 20, 8, '#4a240c', `opacity=".38" ${blur(5)}`)),
  'common/slider_thumb.png': (w) => roundel('red', w),
} satisfies Record<string, Draw>;
