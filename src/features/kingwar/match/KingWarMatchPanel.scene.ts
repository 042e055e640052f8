/*
 * Lays out the two opponents before their fight, the other one above in red and the player below
 * in blue, with the sign between them and a line for the countdown. One function builds both
 * strips with the same names inside, which lets the panel fill them in a single loop.
 */
import {
  at,
  box,
  figure,
  group,
  head,
  image,
  mark,
  middle,
  piece,
  scene,
  story,
  storyTitle,
} from '../../../gamekit/kit';

const WIDTH = 560;
/**
 * The strips run from 40 to 370 and from 420 to 750. The sign is centred at 394, in the gap
 * between them, and overlaps both.
 */
const HEIGHT = 330;

/** Somebody with his rank, behind him the colour of his side. `x` is where he stands in it. */
const side = <const N extends string>(name: N, colour: 'red' | 'blue', y: number, x: number) =>
  group(
    name,
    { y, width: WIDTH, height: HEIGHT },
    image({ skin: `contests/side_${colour}.png`, width: WIDTH, height: HEIGHT }),
    figure({ name: 'hero', x: x + 350, y: 296 }),
    box({ name: 'light', x: x + 55, y: 89 }),
    head({ name: 'head', x, y: 34 }),
    storyTitle({ name: 'txtName', ...at(x - 20, 152, 260, 44), valign: 'middle', fontSize: 32 }),
    mark({ name: 'txtLv', ...at(x + 122, 50, 110, 34), valign: 'middle', fontSize: 24 }),
    image({ name: 'rank', ...at(x - 26, 200, 84, 84) }),
    mark({ name: 'txtRank', ...at(x + 62, 204, 190, 36), valign: 'middle', fontSize: 26, color: '#ffe07a' }),
    piece('common/icon_power.png', at(x + 62, 246, 32, 32)),
    mark({ name: 'txtPower', ...at(x + 100, 244, 150, 36), valign: 'middle', fontSize: 24 }),
  );

/**
 * The last number of `side` moves the contents and not the strip: the other's hero stands at 44 +
 * 350 = 394, the player's at 130 + 350 = 480. The picture behind stays at the strip's edge.
 */
export const KingWarMatchPanelScene = scene(
  'jingji/kingWar/KingWarMatchPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box(
      { name: 'box', width: 720, height: 900, centerX: 0, centerY: 0, through: true },
      side('other', 'red', 40, 44),
      side('own', 'blue', 420, 130),
      image({ name: 'vs', skin: 'common/vs.png', ...at(360, 394, 220, 176), anchorX: 0.5, anchorY: 0.5 }),
      story({
        name: 'txtWait',
        ...at(110, 790, 500, 80),
        ...middle,
        fontSize: 24,
        color: '#fff6dc',
        stroke: 5,
        solid: true,
      }),
    ),
  ),
);
