// The great pictures: what a player sees first.

import { drawFigure } from '../figure';
import { textWidth } from '../fonts/textWidth';
import { type TextStyle, text } from '../glyphs';
import { circle, cloud, goldDown, star, woodDown } from '../kit/shapes';
import { type Look, lookOf } from '../looks';
import { type Language, picture } from '../rules/rule';
import { across, at, blur, dice, down, glow, ink, line, range, tint, turn } from '../svg';
import { clouds, flag, house, mist, mountains, petals, torch } from './parts';

/**
 * Starts from the look that a code such as 201001 gives for camp 2, then sets camp, job and
 * `woman`. `more` comes last and wins, which is how the brother with the crown gets job 5.
 */
const lord = (camp: number, more: Partial<Look>): Look => ({
  ...lookOf(`${camp}01001`),
  camp,
  job: 1,
  woman: false,
  ...more,
});

/** Three who swore to stand together. */
const brothers = {
  lord: lord(2, {
    head: 'crown',
    beard: 'moustache',
    weapon: 'sword',
    main: '#3f8f4c',
    dark: '#23552f',
    cape: '#f0c040',
    hair: '#241a1a',
    skin: '#f8dcc4',
    trim: '#f3c24a',
    job: 5,
  }),
  beard: lord(2, {
    head: 'turban',
    beard: 'long',
    weapon: 'glaive',
    main: '#2f7a4c',
    dark: '#1c4a30',
    cape: '#3fae6a',
    hair: '#1c1418',
    skin: '#e0906a',
    trim: '#e9b949',
  }),
  fierce: lord(2, {
    head: 'helmet',
    beard: 'full',
    weapon: 'spear',
    main: '#4a4456',
    dark: '#2a2634',
    cape: '#c8402f',
    hair: '#15110f',
    skin: '#d8a078',
    trim: '#cfd6dd',
  }),
};

/**
 * Each rail is a dark line under a lighter one 8 thinner, which leaves an outline of 4 on both
 * sides. Posts stand every 60 from zero, and the last may pass the end: a width of 310 has its
 * seventh post at 360.
 */
const balustrade = (y: number, width: number) =>
  `<path d="M0 ${y} H${width}" ${line(16)}/><path d="M0 ${y} H${width}" ${line(8, '#f4ebdc')}/><path d="M0 ${y + 46} H${width}" ${line(18)}/><path d="M0 ${y + 46} H${width}" ${line(10, '#d9ccb4')}/>${range(
    Math.ceil(width / 60) + 1,
  )
    .map(
      (i) =>
        `<path d="M${i * 60 - 10} ${y - 18} h20 v72 h-20z" fill="${across('#fbf4e6', '#c9bba2')}" ${line(3.6)}/><path d="${star(i * 60, y - 24, 12, 9, 6)}" fill="${down('#fbf4e6', '#c9bba2')}" ${line(3.4)}/>`,
    )
    .join('')}`;

/** Generals before the palace at sunrise. Their faces stand above all that the login shows, also on low screens. */
export function drawSunrise(w: number, h: number): string {
  // A fixed word as the seed, so the rolls do not depend on the caller. The two cloud banks and
  // the closing sparks share them in that order.
  const next = dice('sunrise');
  const c = w / 2;
  // Heights are thought out for 1575 and `y` brings them to the real one. Some sideways distances,
  // such as those of the steps and soldiers, are not scaled.
  const k = h / 1575;
  const y = (v: number) => v * k;
  // Scenery and figures move up by this much, while the sky, high clouds, geese and petals stay.
  // Whatever must touch the lower edge from inside the moved group has to reach this much further,
  // as the carpet does with `h + raise`.
  const raise = y(125);
  const raised = `<g transform="translate(0 ${-raise})">`;
  // 22 rays at 16.36 degrees make a full turn.
  const rays = `<g transform="translate(${c} ${y(620)})">${range(22)
    .map(
      (i) =>
        `<path d="M0 0 L${h} ${-h * 0.035} V${h * 0.035}z" transform="rotate(${i * 16.36 + 4})" fill="#fff0c0" opacity=".2"/>`,
    )
    .join('')}</g>`;
  // Clouds begin left of the edge and are spread over a little more than the width, so the bank
  // does not stop inside the picture.
  const bank = (top: number, size: number, colour: string, count = 7) =>
    range(count)
      .map((i) =>
        at(
          (i / count) * (w + 220) - 130 + next() * 40,
          top + next() * 22,
          cloud(colour, tint(colour, -0.18), 2.4),
          size * (0.85 + next() * 0.35),
        ),
      )
      .join('');
  // The fourth bird leads. Each place away from it lies 13 lower, so the ends of the wedge hang 39
  // below the tip.
  const geese = range(7)
    .map((i) =>
      at(
        c - 130 + i * 22,
        y(405) + Math.abs(i - 3) * 13,
        `<path d="M-13 -5 q7 -5 13 4 q6 -9 13 -4" fill="none" ${line(3.4, '#7a3a34')}/>`,
      ),
    )
    .join('');
  const steps = range(9)
    .map((i) => {
      // From 0 at the palace to 1 at the front. The squared part widens the distance between steps
      // as they come nearer: the middle one lies 68.5 below the first, the last 212.
      const t = i / 8;
      const half = 120 + t * 190;
      const top = y(945) + t * t * 150 * k + t * 62 * k;
      return `<path d="M${c - half} ${top} H${c + half} l10 ${(10 + t * 22) * k} H${c - half - 10}z" fill="${down('#fbf0dc', '#cfae86')}" ${line(3)}/>`;
    })
    .join('');
  const carpet = `<path d="M${c - 54} ${y(940)} H${c + 54} L${c + 170} ${h + raise} H${c - 170}z" fill="${down('#b93424', '#d9523c', '#8b2113')}" ${line(4)}/><path d="M${c - 44} ${y(940)} L${c - 142} ${h + raise} M${c + 44} ${y(940)} L${c + 142} ${h + raise}" ${line(5, '#f3cb66')}/>`;
  // Only the cloth is mirrored by `flip`. The flag gets no word of its own; the word is written
  // outside the mirrored group, since it would otherwise read backwards.
  const banner = (x: number, foot: number, size: number, colour: string, word: string, flip = 1) =>
    at(
      x,
      foot,
      `<g transform="scale(${flip} 1)">${flag(colour, '', 300)}</g>${text(flip * 52, -256, word, { size: 44, title: true, fill: '#fff3c0', stroke: tint(colour, -0.5), width: 7 })}`,
      size,
    );
  // The right file is the mirror image of the left. Further out the soldiers stand lower and grow
  // from 0.4 to 0.61, and being drawn later they cover those behind them.
  const soldiers = [-1, 1]
    .map((s) =>
      range(4)
        .map((i) =>
          at(
            c + s * (150 + i * 52),
            y(1000 + i * 26),
            `<g transform="scale(${-s} 1)">${drawFigure({ ...lookOf('soldier'), camp: 2, job: 1, woman: false, head: 'helmet', beard: 'none', weapon: 'spear', main: '#a8392a', dark: '#5d1f18', cape: '#c8402f', trim: '#e9b949', skin: '#f2c9a5' }, { weapon: -24, arm: 24 })}</g>`,
            (0.4 + i * 0.07) * k,
          ),
        )
        .join(''),
    )
    .join('');
  // Painted from back to front. `raised` opens a group twice, and each needs its closing tag: the
  // first holds the sun, the second everything from the mountains to the torches. The balustrade
  // is drawn once for each side, mirrored on the right, leaving 430 * k open in the middle for the
  // lord.
  return [
    `<rect width="${w}" height="${h}" fill="${down('#3f4f9a', '#a8659e', '#f08a6a', '#ffc778', '#ffdf9a', '#f6b878', '#c27a4c')}"/>`,
    raised,
    circle(c, y(620), 420 * k, glow('#fff6d0', '#ffe29a99', '#ffd08000')),
    rays,
    circle(c, y(600), 150 * k, down('#fffbe6', '#ffe9a0')),
    '</g>',
    clouds(w, y(110), y(300), 9, 4, '#ffd9c0', 0.8),
    geese,
    raised,
    mountains(w, y(880), 400 * k, '#a8719a', '#ffd9a8', 5),
    mist(w, y(690), y(220), '#ffe0b0'),
    mountains(w, y(930), 220 * k, '#8f5a86', '#f6b98a', 14),
    bank(y(800), 1.5 * k, '#ffe6cc', 6),
    at(c, y(952), house({ width: 330, floors: 3, storey: 74, roof: '#c2452f', wall: '#ffe9c0', taper: 74 }), 1.05 * k),
    [-1, 1]
      .map((s) =>
        at(
          c + s * 286 * k,
          y(958),
          house({ width: 132, floors: 2, storey: 56, roof: '#c98a2c', wall: '#ffe9c0' }),
          0.95 * k,
        ),
      )
      .join(''),
    bank(y(916), 1.1 * k, '#fff0dc', 9),
    `<rect y="${y(980)}" width="${w}" height="${h}" fill="${down('#e8b98a', '#c98f5f', '#8a5236', '#5d3020')}"/>`,
    steps,
    carpet,
    soldiers,
    `<g>${balustrade(y(1180), c - 215 * k)}${at(w, 0, `<g transform="scale(-1 1)">${balustrade(y(1180), c - 215 * k)}</g>`)}</g>`,
    banner(44 * k, y(1250), 1.3 * k, '#c8402f', '汉'),
    banner(w - 44 * k, y(1250), 1.3 * k, '#2f7a4c', '义', -1),
    circle(c, y(1000), 330 * k, glow('#fff0c088', '#ffe0a000')),
    at(c - 205 * k, y(1205), drawFigure(brothers.beard, { arm: 30, weapon: -26 }), 1.3 * k),
    at(
      c + 208 * k,
      y(1205),
      `<g transform="scale(-1 1)">${drawFigure(brothers.fierce, { mood: 'fierce', arm: 30, weapon: -26 })}</g>`,
      1.3 * k,
    ),
    at(c, y(1262), drawFigure(brothers.lord, { arm: 138, weapon: -150, other: -30 }), 1.56 * k),
    [70, w - 70].map((x) => at(x, y(1530), torch(1.25 * k))).join(''),
    '</g>',
    petals(w, y(300), h - y(300), 46, '#ffb7c8', 9),
    range(40)
      .map(() =>
        circle(
          next() * w,
          y(700) + next() * y(800),
          1.5 + next() * 3,
          '#fff3b0',
          `opacity="${(0.35 + next() * 0.6).toFixed(2)}"`,
        ),
      )
      .join(''),
    `<rect y="${y(1380)}" width="${w}" height="${h - y(1380)}" fill="${down('#2a120c00', '#2a120cd0')}"/>`,
  ].join('');
}

/** A line of great letters. 三 looks lower than the sign beside it, and is drawn higher. */
function lettering(x: number, y: number, content: string, size: number, style: TextStyle): string {
  // The title's typeface has no traditional signs.
  const title = !content.includes('國');
  // Size and title are set after the style is spread, so a style cannot change them.
  const letter = (place: number, sign: string) => text(place, 0, sign, { ...style, size, title });
  if (!content.startsWith('三')) return at(x, y, letter(0, content));
  // The stretch works upwards from the foot of the sign and the drop lowers that foot a little. At
  // size 100 in the title face, a stroke 50 high rises to 63.5, less 8.4, so about 55. Both halves
  // are placed half a size from `x`, which keeps the name centred only when it has two signs.
  const [drop, stretch] = title ? [0.084, 1.27] : [0.05, 1.12];
  return (
    at(x - size / 2, y + size * drop, letter(0, '三'), `1 ${stretch}`) + at(x, y, letter(size / 2, content.slice(1)))
  );
}

/** The game's name on a golden plate, with a dragon's crest. */
function drawLogo(w: number, h: number, name: string, line2 = ''): string {
  const s = Math.min(w / 480, h / 220);
  // The width at size 1 tells how large the name may be to fit in 400. A width of 8 gives 50, a
  // width of 2 would give 200 and is held at 138.
  const size = Math.min(138, 400 / textWidth(name, 1, 'title'));
  // Between letters, as a share of their size.
  const gap = line2.length > 12 ? 0.1 : 0.2;
  // The gaps grow with the letters, so they count in the width. The English line has 24 characters
  // and adds 2.4 at a gap of 0.1; four Chinese signs add 0.8 at 0.2.
  const small = Math.min(25, 264 / (textWidth(line2, 1, 'title') + line2.length * gap));
  // Three copies on top of each other: a wide dark one 5 lower as a shadow, a red one as the rim,
  // and the golden face last.
  const word = (y: number, content: string, px: number) =>
    lettering(240, y + 5, content, px, { fill: ink, stroke: ink, width: px * 0.3 }) +
    lettering(240, y, content, px, { fill: '#8b2113', stroke: '#8b2113', width: px * 0.2 }) +
    lettering(240, y, content, px, { fill: down('#fffbe0', '#ffd76c', '#e8902a'), stroke: '#fff3c0', width: 2 });
  // The plate is drawn in a box of 480 by 220 and centred in whatever space is left over. Spacing
  // also follows the last letter of the lower line, so half a gap is added to bring it back to the
  // middle.
  return at(
    (w - 480 * s) / 2,
    (h - 220 * s) / 2,
    [
      `<ellipse cx="240" cy="120" rx="232" ry="86" fill="#1a0d06" opacity=".4" ${blur(8)}/>`,
      [-1, 1]
        .map((d) => at(240 + d * 146, 96, `<g transform="scale(${d} 1)">${cloud('#fff0c8', '#b5742a', 3)}</g>`, 0.8))
        .join(''),
      circle(240, 104, 92, down('#e8523c', '#8b2113'), line(6)),
      circle(240, 104, 80, 'none', line(5, '#f3cb66')),
      range(12)
        .map((i) => turn(i * 30, `<path d="M240 8 l9 13 l-9 13 l-9 -13z" fill="${goldDown}" ${line(3)}/>`, 240, 104))
        .join(''),
      word(line2 ? 132 : 146, name, size),
      line2
        ? `<path d="M96 158 H384 L404 178 L384 198 H96 L76 178z" fill="${woodDown}" ${line(4.4)}/><path d="M102 163 H380 L395 178 L380 193 H102 L85 178z" fill="none" ${line(2.2, '#f3cb66')}/>${text(240 + (small * gap) / 2, 178 + small * 0.36, line2, { size: small, fill: '#ffe9a8', title: true, spacing: small * gap })}`
        : '',
    ].join(''),
    s,
  );
}

/**
 * A language may be missing here, but `en` must stay, because the logo falls back on it.
 */
const names: Partial<Record<Language, readonly [name: string, below: string]>> = {
  cn: ['三国', '桃园再聚'],
  tw: ['三國', '桃園再聚'],
  en: ['Three Kingdoms', 'OATH OF THE PEACH GARDEN'],
};
/**
 * The size is that of the plate's own box, so at 480 by 220 nothing is scaled or moved.
 */
export const logo = picture(480, 220, (width, height, language) =>
  drawLogo(width, height, ...(names[language] ?? names.en!)),
);
