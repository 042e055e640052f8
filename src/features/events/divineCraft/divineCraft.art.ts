/*
 * Draws the art of these pages as code, mostly as strings of SVG. Small functions each build one
 * picture, and the two tables at the end tie them to the names by which scenes and pages ask for
 * them. Measures come from the same sizes and floor modules that the scenes use, so a changed
 * door, palace or wheel alters picture and layout together. In each drawing the order of the
 * pieces matters, as later ones are painted over earlier ones.
 */
import {
  across,
  at,
  breathe,
  circle,
  down,
  eventView,
  type Figures,
  figure,
  glow,
  goldDown,
  halo,
  inside,
  line,
  loop,
  medallion,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  rise,
  roof,
  spark,
  things,
  tint,
  title,
  turn,
  view,
} from '../../../../art/draw';
import { COLUMNS, ROWS } from './floor';
import { DOOR, PALACE, STEP, WHEEL } from './sizes';

const { width: WIDTH, height: HEIGHT, doors: DOORS } = PALACE;
const MIDDLE = WIDTH / 2;
/**
 * The lower end of the door rows. Columns end and stairs begin just below it, so more rows make
 * the wall longer without further changes.
 */
const WALL = DOORS + ROWS * STEP;
/**
 * The width of one leaf, the same as in the palace scene.
 */
const HALF = DOOR / 2;
const studs = '#ffd76c';

/** A broad roof, red columns, and below them the stairs. */
const palace = () => {
  // The space left and right of the grid of doors. Beam, columns, stairs and wall are measured
  // from it, so they stay centred when the number of columns changes.
  const left = (WIDTH - COLUMNS * STEP) / 2;
  // A bar that reaches 14 beyond the grid on both sides, with twelve studs 56 apart. The last sits
  // at left + 26 + 11 * 56 = left + 642, so a different number of columns needs another count or
  // spacing here.
  const beam = (y: number, h: number) =>
    rect(left - 14, y, WIDTH - 2 * left + 28, h, 4, down('#3f8f7c', '#24605a'), line(4)) +
    range(12)
      .map((i) => circle(left + 26 + i * 56, y + h / 2, h / 4, goldDown, line(2)))
      .join('');
  const column = (x: number) =>
    rect(x - 10, DOORS - 12, 20, WALL - DOORS + 22, 4, down('#e8503c', '#a3241a', '#7c1a14'), line(4)) +
    rect(x - 14, WALL + 2, 28, 14, 4, '#cfc4b4', line(3.4));
  // Each step lies 14 lower and is 12 wider than the one above, 6 on either side. At 17 high they
  // overlap by 3, which leaves no gap between them.
  const stairs = range(3).map((i) =>
    rect(
      left - 18 - i * 6,
      WALL + 14 + i * 14,
      WIDTH - 2 * left + 36 + i * 12,
      17,
      4,
      down('#f0e6d4', tint('#cbbda8', -0.08 * i)),
      line(3.6),
    ),
  );
  // From back to front: shadow, stairs, wall, beam, columns, roof and name board. The roof comes
  // after the columns to cover their tops. The board reaches from y 36 to y 96, which leaves room
  // for the floor's name that the scene puts at y 44 to 92.
  return [
    `<ellipse cx="${MIDDLE}" cy="${HEIGHT - 8}" rx="350" ry="12" fill="#1a0d0655"/>`,
    stairs.join(''),
    rect(left - 6, DOORS - 16, WIDTH - 2 * left + 12, WALL - DOORS + 30, 6, down('#8a3426', '#5e2018'), line(4.6)),
    beam(DOORS - 22, 20),
    [left - 6, WIDTH - left + 6].map(column).join(''),
    at(MIDDLE, DOORS - 20, roof(WIDTH + 6, 92, '#e0a02e', 0.72)),
    at(
      MIDDLE,
      46,
      `<path d="M-132 -10 H132 L124 50 H-124z" fill="${goldDown}" ${line(5)}/><path d="M-120 0 H120 L114 41 H-114z" fill="${down('#24605a', '#173f40')}" ${line(3)}/>`,
    ),
  ].join('');
};

/** One of two leaves of red lacquer. */
const leaf = (isLeft: boolean) => {
  // The ring sits 10 from the edge where the leaves meet: near the right edge of the left leaf and
  // near the left edge of the right one. Closed, the two rings hang side by side.
  const x = isLeft ? HALF - 10 : 10;
  // Six studs in three rows of two, at x 12 and 32 and y 18, 31 and 44, which keeps them within
  // the upper panel.
  const knobs = range(3).flatMap((row) =>
    range(2).map((i) => circle(12 + i * 20, 18 + row * 13, 3.4, studs, line(1.6))),
  );
  return [
    rect(2, 2, HALF - 3, DOOR - 4, 4, down('#e2543f', '#c13427', '#8f2018'), line(3.6)),
    rect(7, 8, HALF - 13, 40, 3, 'none', line(2, '#8a1f16')),
    knobs.join(''),
    rect(7, 54, HALF - 13, 27, 3, down('#b02c20', '#92231a'), line(2, '#7a1a12')),
    circle(x, 56, 7, goldDown, line(2.6)),
    circle(x, 62, 6, 'none', line(5)) + circle(x, 62, 6, 'none', line(2.4, studs)),
  ].join('');
};

/** What the leaves hide: lamplight on a wall. */
const room = () =>
  [
    rect(2, 2, DOOR - 4, DOOR - 4, 4, glow('#fff3c4', '#f3c66c', '#a8642c'), line(3.6)),
    `<path d="M5 ${DOOR - 18} H${DOOR - 5} V${DOOR - 5} H5z" fill="#8a4f26" opacity=".6"/>`,
  ].join('');

const way = () => {
  // Used three times: once as the shape that cuts out the light and the steps, and twice as an
  // outline. The outlines are made by replacing the closing characters with attributes, so the
  // string has to stay a single self-closed element without a fill of its own.
  const arch = `<path d="M10 ${DOOR - 5} V38 Q10 8 ${HALF} 6 Q${DOOR - 10} 8 ${DOOR - 10} 38 V${DOOR - 5}z"/>`;
  // Each step is 12 higher and 10 narrower than the last, and starts 5 further right, which keeps
  // it centred. The first begins at x 14 and the fifth at x 34, so the stairs seem to lead away.
  const steps = range(5).map((i) =>
    rect(14 + i * 5, DOOR - 18 - i * 12, DOOR - 28 - i * 10, 13, 2, down('#fff6dc', '#d8b06a'), line(2.4, '#8a5a1c')),
  );
  // The wide outline goes below the narrow golden one, so that the gold has a rim on both sides.
  return [
    rect(2, 2, DOOR - 4, DOOR - 4, 4, down('#24605a', '#173f40'), line(3.6)),
    inside(arch, `${rect(0, 0, DOOR, DOOR, 0, glow('#ffffff', '#fff0a8', '#e8a83c'))}${steps.join('')}`),
    arch.replace('/>', ` fill="none" ${line(6)}/>`) + arch.replace('/>', ` fill="none" ${line(3, studs)}/>`),
  ].join('');
};

const chain = () => {
  // One chain of eight links, 14.5 apart, drawn flat through the middle of the door and then
  // turned around its centre. Each link is stroked twice, wide and then narrow in grey, which
  // gives it an edge.
  const links = (turned: number) =>
    `<g transform="rotate(${turned} ${HALF} ${HALF})">${range(8)
      .map((i) => {
        const x = -10 + i * 14.5;
        return `<ellipse cx="${x + 4}" cy="${HALF}" rx="9" ry="5.4" fill="none" ${line(6)}/><ellipse cx="${x + 4}" cy="${HALF}" rx="9" ry="5.4" fill="none" ${line(2.8, '#c9d2dc')}/>`;
      })
      .join('')}</g>`;
  // The links run past the door, so all is cut to a square 3 inside its edges. The lock comes last
  // and covers the point where the two chains cross.
  return inside(
    `<rect x="3" y="3" width="${DOOR - 6}" height="${DOOR - 6}" rx="4"/>`,
    [
      rect(0, 0, DOOR, DOOR, 0, '#2a1712', 'opacity=".42"'),
      links(45),
      links(-45),
      `<path d="M${HALF - 9} 40 v-8 q0 -11 9 -11 q9 0 9 11 v8" fill="none" ${line(8)}/><path d="M${HALF - 9} 40 v-8 q0 -11 9 -11 q9 0 9 11 v8" fill="none" ${line(3.4, '#c9d2dc')}/>`,
      rect(HALF - 16, 38, 32, 27, 5, goldDown, line(3.6)),
      circle(HALF, 49, 4.4, '#4b2e0a') + rect(HALF - 2, 50, 4, 9, 1, '#4b2e0a'),
    ].join(''),
  );
};

/** Where the chosen thing lies until it is found. */
const cushion = () =>
  [
    circle(125, 84, 84, glow('#fff6d0dd', '#ffe08a66', '#ffe08a00')),
    `<path d="M6 146 Q125 118 244 146 L232 190 Q125 200 18 190z" fill="${down('#8a5cc0', '#553080')}" ${line(4.6)}/>`,
    `<path d="M18 152 Q125 128 232 152" fill="none" ${line(3, studs)}/>`,
    [8, 242].map((x) => `${circle(x, 152, 8, goldDown, line(3))}<path d="M${x} 160 v20" ${line(5, studs)}/>`).join(''),
  ].join('');

/** A gear of bronze around glowing coals, with a place for each prize. */
const wheel = () => {
  const center = WHEEL / 2;
  // Twenty teeth, 18 degrees apart, make the full circle. Each reaches from y 4 to y 48, and the
  // disc painted over them begins at y 24, so 20 of each tooth stands out.
  const tooth = (i: number) =>
    turn(i * 18, rect(center - 24, 4, 48, 44, 8, down('#f0c070', '#b87a34'), line(4.6)), center, center);
  // The eight rivets are shifted by half a step and share their angles with the spokes. They sit
  // at 44 from the top, on the bronze rim between its edge at 24 and the golden ring at 66.
  const rivet = (i: number) => turn(i * 45 + 22.5, circle(center, 44, 8, goldDown, line(3)), center, center);
  // The shift of 22.5 leaves the angles 0, 45, 90 and so on free, in the middle between two
  // spokes.
  const spoke = (i: number) =>
    turn(i * 45 + 22.5, rect(center - 6, 66, 12, 178, 4, down('#c98a4f', '#7d4a24'), line(3.4)), center, center);
  // The rim covers the inner ends of the teeth, and the hub comes after the spokes to cover
  // theirs.
  return [
    circle(center, center + 8, center - 20, '#1a0d0666'),
    range(20).map(tooth).join(''),
    circle(center, center, center - 24, down('#e8b060', '#a8692c', '#7a4418'), line(5)),
    range(8).map(rivet).join(''),
    circle(center, center, center - 66, goldDown, line(4)),
    circle(center, center, center - 74, glow('#ffe08a', '#ff8a3c', '#a83018', '#3a1410'), line(4)),
    range(8).map(spoke).join(''),
    circle(center, center, 62, down('#e8b060', '#8a5224'), line(4.6)),
    circle(center, center, 46, glow('#fff6d0', '#ffb03a', '#c8402f'), line(3.6)),
  ].join('');
};

/**
 * The shadow lies 2 lower than the plate and ends at 64 + 58 = 122, just inside the picture of
 * 124.
 */
const plate = () =>
  [
    circle(62, 64, 58, '#1a0d0666'),
    circle(62, 62, 57, down('#fff0b8', '#d89a3c', '#8a5224'), line(4.4)),
    circle(62, 62, 47, glow('#6e4a34', '#3f2a20', '#2a1a14'), line(3)),
  ].join('');

/** It lies on its back, its point up, and turns around 45,140. */
const sword = () =>
  [
    `<path d="M45 2 L61 30 L58 146 H32 L29 30z" fill="${across('#ffffff', '#cfdcea', '#8fa4bc')}" ${line(4.4)}/><path d="M45 14 V140" ${line(3, '#7d92aa')}/>`,
    `<path d="M8 140 Q45 126 82 140 L76 160 Q45 150 14 160z" fill="${goldDown}" ${line(4.4)}/>`,
    circle(45, 147, 8, glow('#ffd0b0', '#e8402a'), line(3)),
    rect(37, 158, 16, 48, 5, down('#c8402f', '#7c1a14'), line(4)),
    [168, 180, 192].map((y) => `<path d="M38 ${y} l14 6" ${line(3, '#ffd76c')}/>`).join(''),
    circle(45, 214, 12, goldDown, line(4)),
  ].join('');

/**
 * The keys have to match what the pages ask for: 10491 is WAY_ON in ShenGongPanel, and the embers
 * are named as the body of a figure in the wheel's scene, which also asks for the action called
 * animation.
 */
export const figures: Figures = {
  // Shines down the stairs.
  10491: () =>
    figure(
      { glow: halo(palettes.gold, 130), spark: spark(palettes.gold, 34) },
      { animation: loop(1800, breathe('glow'), rise('spark', 6, 110, 190)) },
    ),
  'zhuanpan/embers': () =>
    figure(
      { glow: halo(palettes.fire, 120), spark: spark(palettes.fire, 14) },
      { animation: loop(2400, breathe('glow'), rise('spark', 14, 190, 260)) },
    ),
};

/**
 * The keys are the paths that scenes and pages use as skins, grounds and titles, so renaming one
 * means changing both sides. Sizes should agree with the places in the scenes: the sword is 90 by
 * 230 and the cushion 250 by 196 in both. The leaves are wrapped in small functions because leaf
 * needs to be told its side, while the other drawings are passed as they are.
 */
export const pictures: Pictures = {
  'zhuanpan/bg.jpg': view('forge', { width: 720, height: 1200, light: 'fire', horizon: 0.34 }),
  'zhuanpan/wheel.png': picture(WHEEL, WHEEL, wheel),
  'zhuanpan/plate.png': picture(124, 124, plate),
  'zhuanpan/sword.png': picture(90, 230, sword),
  'cn/zhuanpan/title.png': title(['神奇转盘', 'Forge wheel']),
  'fuli/sgshop_bg.jpg': eventView('forge', { hero: '黄月英', light: 'dusk' }),
  'cn/fuli/sgshop.png': title(['神工商店', 'Forge shop']),
  'fuli/dhjn_bg.jpg': eventView('market', { hero: '小乔', light: 'dawn' }),
  'cn/fuli/h_image_dhjn.png': title(['兑换嘉年华', 'Exchange fair']),
  'fuli/fbss_bg.jpg': eventView('dungeon', { hero: '张飞', light: 'night' }),
  'cn/fuli/h_image_fbss.png': title(['副本赏赐', 'Dungeon gifts']),
  'fuli/dbyl_bg.jpg': eventView('camp', { hero: '貂蝉', light: 'dusk' }),
  'cn/fuli/h_image_dbyl.png': title(['达标有礼', 'Wheel gifts']),
  'yunying/sub/204.png': medallion(things.chest('#d99a4c', '#ffc53a'), '#8a5cc0'),
  'yunying/sub/296.png': medallion(things.coins('#ffc53a', '#ffd76c'), '#3f7fb5'),
  'yunying/sub/297.png': medallion(things.shield('#c8402f', '#ffc53a'), '#553080'),
  'yunying/sub/298.png': medallion(things.gift('#d8432f', '#ffc53a'), '#3f9c7f'),
  'yunying/sub/205.png': medallion(things.hammer('#ffc53a', '#d8432f'), '#c8402f'),
  'shengong/bg.jpg': view('heaven', { width: 720, height: 1200, light: 'dusk', horizon: 0.24 }),
  'shengong/palace.png': picture(WIDTH, HEIGHT, palace),
  'shengong/leaf_left.png': picture(HALF, DOOR, () => leaf(true)),
  'shengong/leaf_right.png': picture(HALF, DOOR, () => leaf(false)),
  'shengong/room.png': picture(DOOR, DOOR, room),
  'shengong/way.png': picture(DOOR, DOOR, way),
  'shengong/chain.png': picture(DOOR, DOOR, chain),
  'shengong/cushion.png': picture(250, 196, cushion),
  'cn/shengong/title.png': title(['神宫寻宝', 'Divine palace']),
  'yunying/sub/201.png': medallion(things.key('#ffc53a', '#d8432f'), '#3f9c7f'),
  'yunying/main/289.png': medallion(things.key('#ffc53a', '#d8432f'), '#b8452f'),
};
