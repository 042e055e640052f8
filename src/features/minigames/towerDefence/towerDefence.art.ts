// The tower defence: fourteen lands, eleven kinds of enemies, and what the page is made of.
import {
  at,
  blur,
  circle,
  down,
  drawBust,
  drawHero,
  fade,
  glow,
  house,
  inside,
  line,
  type Pictures,
  petals,
  picture,
  range,
  rect,
  type Sounds,
  things,
  title,
  turn,
  wall,
} from '../../../../art/draw';
import { BELOW, foeDrawings } from './drawing/foes.draw';
import { drawCity, drawLand, drawStand, HEIGHT, WIDTH } from './drawing/land.draw';
import { FOLDER } from './files';
import { TowerDefenceHeroTable } from './rules/heroes';
import { fields } from './rules/maps';
import { SIGHT } from './rules/siege';

/**
 * Two pictures of each kind, one with the step 1 and one with -1. Kinds and steps count from 1 in
 * the file names, so index 2 with the step -1 becomes dogface_3_2.png. The drawing's origin sits
 * BELOW above the lower edge, which leaves that much room under it. flatMap opens only the outer
 * list, so what remains are pairs of name and picture, as Object.fromEntries needs them further
 * down.
 */
const foes = foeDrawings.flatMap(([width, height, draw], kind) =>
  ([1, -1] as const).map(
    (step, i) =>
      [
        `${FOLDER}/dogface_${kind + 1}_${i + 1}.png`,
        picture(width, height, (w, h) => at(w / 2, h - BELOW, draw(step))),
      ] as const,
  ),
);
/**
 * Takes the kind as the siege counts it, from 1, so foe(1) is the first drawing. It is drawn with
 * the step 1 and comes without a picture of its own, to be set into a larger one.
 */
const foe = (kind: number) => foeDrawings[kind - 1][2](1);
/**
 * Finds a hero's body by his name in the table, so names used here must match the table exactly.
 * The busts are drawn while this module loads, and a name that is not there throws at that moment.
 */
const body = (name: string) => Number(TowerDefenceHeroTable.find((hero) => hero.name === name)!.spineName);

/** A small view in a frame, beside a rule. */
const view = (content: string) =>
  picture(196, 148, (w, h) =>
    [
      inside(
        rect(4, 4, w - 8, h - 8, 16, '#fff'),
        `<rect width="${w}" height="${h}" fill="${down('#b8dc88', '#8cc05c')}"/>${content}`,
      ),
      rect(4, 4, w - 8, h - 8, 16, 'none', line(6, '#5d3a0c')),
      rect(4, 4, w - 8, h - 8, 16, 'none', line(2.6, '#f3cb66')),
    ].join(''),
  );

/**
 * The same line twice: 52 wide in the dark colour, then 42 wide in the light one on top, which
 * leaves a rim of 5 on either side. It runs from -10 to 220, past both edges of a view 196 wide,
 * so that its ends are not seen.
 */
const road = (y: number) =>
  `<path d="M-10 ${y} H220" ${line(52, '#b8925c')}/><path d="M-10 ${y} H220" ${line(42, '#ecd19a')}/>`;
/**
 * All busts share the height 118, so two of them in one view stand level; only x and the size
 * differ.
 */
const bust = (name: string, x: number, size = 0.62) => at(x, 118, drawBust(body(name)), size);

/**
 * The background of the page after a level, for both outcomes. Later entries lie over earlier
 * ones: sky, light, house, wall, figures, petals. The frame comes after the clipped part, so
 * nothing inside can cover it.
 */
const verdict = (isWon: boolean) =>
  picture(640, 440, (w, h) => {
    const sky = isWon ? down('#ffd98a', '#ffefc4', '#c8e08c') : down('#4a4a6c', '#a8625c', '#6b4a44');
    // Twelve rays, 30 degrees apart, make the full circle. Each has its tip at 0,0 and is turned
    // about it, so the whole fan has to be moved to its place afterwards, to the middle at the
    // height 250. They are put into the picture only where the level is won.
    const rays = range(12).map((i) => turn(i * 30, `<path d="M0 0 L-26 -520 H26z" fill="#fff" opacity=".28"/>`));
    return [
      inside(
        rect(6, 6, w - 12, h - 12, 28, '#fff'),
        [
          `<rect width="${w}" height="${h}" fill="${sky}"/>`,
          isWon ? at(w / 2, 250, rays.join('')) : circle(480, 120, 150, glow('#ff8a3caa', '#ff6a2c00')),
          at(
            w / 2,
            330,
            house({ width: 250, floors: 2, storey: 56, roof: isWon ? '#c8402f' : '#5a3a44', lit: isWon, steps: false }),
          ),
          at(w / 2, 350, wall(720, 92, isWon ? '#d8c4a0' : '#7d6a68')),
          isWon
            ? at(170, 424, drawHero('大乔', { mood: 'happy' }), 0.82) +
              at(470, 424, drawHero('曹操', { mood: 'happy' }), 0.86)
            : at(150, 424, foe(2), 2.1) + at(320, 428, foe(6), 1.9) + at(490, 424, foe(9), 2.2),
          isWon ? petals(w, 20, 300, 40, '#e8452e', 4) + petals(w, 20, 300, 30, '#ffd24a', 9) : '',
        ].join(''),
      ),
      rect(6, 6, w - 12, h - 12, 28, 'none', line(10, '#5d3a0c')),
      rect(6, 6, w - 12, h - 12, 28, 'none', line(4.6, '#f3cb66')),
    ].join('');
  });

/** One city, those who want in, and those who stand in their way. */
const home = picture(WIDTH, HEIGHT, (w, h) => {
  // The heroes are placed from the middle of the land and not from its upper edge, so another
  // HEIGHT leaves the group centred. top + 800 is h / 2 + 160, and the third one, at top + 836,
  // stands 36 lower. He is drawn last and so lies in front of the other two.
  const top = h / 2 - 640;
  return [
    drawLand(fields[1], 99),
    `<rect width="${w}" height="${h}" fill="${down('#3a1a2caa', '#3a1a2c00', '#3a1a2c00', '#2a1020cc')}"/>`,
    at(210, top + 800, drawHero('曹操', { mood: 'fierce' }), 1.32),
    at(520, top + 800, drawHero('大乔', { mood: 'happy' }), 1.24),
    at(366, top + 836, drawHero('华佗'), 1.3),
  ].join('');
});

/**
 * Only the drawing, not a picture yet, because it is used twice: in copper.png at its own size
 * and, 1.4 times as large, in the first rule. Everything is centred on 24,24; the square runs from
 * 18 to 30.
 */
const copper =
  circle(24, 24, 20, down('#ffd9a0', '#d8843c', '#9a4f1c'), line(4)) +
  circle(24, 24, 14, 'none', line(2.6, '#8a4418')) +
  `<rect x="18" y="18" width="12" height="12" rx="2" fill="#5f2c10" ${line(2, '#ffd9a0')}/>`;

/**
 * Each key is the path under which the game asks for the picture. Maps are numbered from 1 here,
 * while the siege takes fields[level.map - 1], so map_1.jpg belongs to the first field. Changing
 * the order of the fields changes both together.
 */
export const pictures: Pictures = {
  ...Object.fromEntries(
    fields.map((field, i) => [`${FOLDER}/map_${i + 1}.jpg`, picture(WIDTH, HEIGHT, () => drawLand(field, i + 1))]),
  ),
  ...Object.fromEntries(foes),
  [`${FOLDER}/home.jpg`]: home,
  [`cn/${FOLDER}/title.png`]: title(['群英守城', 'Hold the Gate'], 600, 150),
  [`cn/${FOLDER}/title_win.png`]: title(['守住了', 'The gate holds!'], 500, 120),
  [`cn/${FOLDER}/title_err.png`]: title(['城破了', 'The city has fallen'], 500, 120),
  [`${FOLDER}/bg_win.png`]: verdict(true),
  [`${FOLDER}/bg_err.png`]: verdict(false),
  [`${FOLDER}/copper.png`]: picture(48, 48, () => copper),
  [`${FOLDER}/slot.png`]: picture(108, 150, (w, h) =>
    [
      rect(3, 3, w - 6, h - 6, 16, down('#4a2a1e', '#6b4230'), line(5, '#2b1610')),
      rect(5, 5, w - 10, h - 10, 14, 'none', line(2.4, '#d8a85a')),
      `<ellipse cx="${w / 2}" cy="106" rx="42" ry="14" fill="${down('#c9ac7c', '#8f6a44')}" ${line(3)}/>`,
    ].join(''),
  ),
  // Where the one on the finger can stand, and how far he sees.
  [`${FOLDER}/here.png`]: picture(136, 84, (w, h) =>
    [
      `<ellipse cx="${w / 2}" cy="${h / 2}" rx="62" ry="34" fill="${glow('#fff6a0dd', '#ffe04a88', '#ffe04a00')}"/>`,
      `<ellipse cx="${w / 2}" cy="${h / 2}" rx="52" ry="24" fill="none" ${line(6, '#fff3a0')}/>`,
    ].join(''),
  ),
  [`${FOLDER}/sight.png`]: picture(2 * SIGHT, 2 * SIGHT, (w) =>
    circle(
      w / 2,
      w / 2,
      SIGHT - 4,
      '#fff8c822',
      `stroke="#fffbe0" stroke-width="5" stroke-dasharray="18 12" opacity=".9"`,
    ),
  ),
  [`${FOLDER}/warning.png`]: picture(120, 120, () =>
    [
      circle(60, 60, 56, glow('#ff4a2c00', '#ff4a2c88', '#ff4a2c00')),
      circle(60, 60, 47, down('#fff6dc', '#ffd8a8'), line(8, '#8e1f18')),
      circle(60, 60, 47, 'none', line(4, '#f0503a')),
    ].join(''),
  ),
  [`${FOLDER}/info_1.png`]: view(bust('乔国老', 62) + at(104, 42, copper, 1.4)),
  [`${FOLDER}/info_2.png`]: view(
    road(34) + at(98, 120, drawStand) + at(98, 118, drawHero('大乔', { shadow: false }), 0.36),
  ),
  [`${FOLDER}/info_3.png`]: view(
    bust('华佗', 54) + bust('曹彰', 142) + at(74, 8, things.pendant('#e8452e', '#ffd24a'), 0.5),
  ),
  [`${FOLDER}/info_4.png`]: view(road(122) + at(136, 112, drawCity('#c8402f'), 0.82) + at(44, 134, foe(1), 0.9)),
  // What moves over the land.
  [`${FOLDER}/cloud.png`]: picture(500, 240, () =>
    fade(
      0.16,
      `<g ${blur(16)}>${[
        [130, 130, 90],
        [240, 110, 84],
        [350, 136, 80],
      ]
        .map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r! * 1.2}" ry="${r! * 0.7}" fill="#1a2a4c"/>`)
        .join('')}</g>`,
    ),
  ),
  [`${FOLDER}/bird.png`]: picture(
    56,
    34,
    () =>
      `<path d="M3 8 Q16 4 26 18 Q36 2 53 4 Q42 12 32 26 Q26 32 20 26 Q14 14 3 8z" fill="#fffdf6" ${line(3)}/><path d="M22 24 L10 28" ${line(4, '#e8823a')}/>`,
  ),
  [`${FOLDER}/petal.png`]: picture(
    20,
    16,
    () => `<path d="M2 8 Q10 -1 18 7 Q10 16 2 8z" fill="#ffd0de" ${line(1.4, '#e88aa4')}/>`,
  ),
  [`${FOLDER}/leaf.png`]: picture(
    24,
    18,
    () =>
      `<path d="M2 9 Q12 -2 22 8 Q12 19 2 9z" fill="#e8682e" ${line(1.6, '#9a3a18')}/><path d="M4 9 H18" ${line(1.4, '#9a3a18')}/>`,
  ),
  [`${FOLDER}/flake.png`]: picture(16, 16, () => circle(8, 8, 6, '#ffffff', line(1.2, '#b8d0e4'))),
  [`${FOLDER}/ember.png`]: picture(16, 16, () => circle(8, 8, 8, glow('#fff0a0', '#ff8a2caa', '#ff6a2c00'))),
};

/**
 * In the calls on a track the first number is the moment at which a tone begins. Whoever moves a
 * tone later has to see that it still fits into the first number of its entry.
 */
export const sounds: Sounds = {
  // Ten heroes strike once a second: it is short, and dry.
  'miniGame/attack2': [
    0.2,
    (track) => {
      // All three begin at 0, so they are heard as one blow and not as a row.
      track.noise(0, 0.06, 0.5, 2600, 900, 0.03);
      track.drum(0, 150, 0.6, 0.12);
      track.pluck(0, 440, 0.12, 0.08);
    },
    0.5,
  ],
  'miniGame/upgrade': [
    0.8,
    (track) => {
      // Four notes of a C major chord, going up, at 0, 0.06, 0.12 and 0.18.
      for (const [i, frequency] of [523, 659, 784, 1046].entries()) track.bell(i * 0.06, frequency, 0.24, 0.5);
      track.drum(0, 90, 0.5, 0.2);
    },
    0.6,
  ],
  'miniGame/win': [
    2,
    (track) => {
      // Seven notes, 0.13 apart, so the last and highest one begins at 6 * 0.13 = 0.78.
      for (const [i, frequency] of [523, 659, 784, 1046, 784, 1046, 1318].entries())
        track.pluck(i * 0.13, frequency, 0.36, 0.9);
      // One beat under every second note. The last falls on 0.78, together with the highest note
      // and the gong, so a change of the 0.13 above has to be made here and below as well.
      for (const time of [0, 0.26, 0.52, 0.78]) track.drum(time, 84, 0.7, 0.3);
      track.gong(0.78, 262, 0.3, 1.1);
    },
    0.75,
  ],
  'miniGame/err': [
    1.8,
    (track) => {
      // Four notes going down, 0.3 apart. The lowest begins at 3 * 0.3 = 0.9, and the drum below
      // falls on the same moment.
      for (const [i, frequency] of [392, 330, 294, 220].entries())
        track.breath(i * 0.3, frequency, 0.34, 0.32, { air: 0.06 });
      track.drum(0.9, 52, 0.9, 0.7);
    },
    0.65,
  ],
};
