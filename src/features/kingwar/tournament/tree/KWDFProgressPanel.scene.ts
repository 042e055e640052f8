import {
  at,
  box,
  figure,
  group,
  middle,
  piece,
  plate,
  scene,
  signButton,
  storyTitle,
  tabRow,
} from '../../../../gamekit/kit';
import { cards, joints, matches, type Point, portraits, type Seat } from './treeParts';

const HEIGHT = 1000;

/** Every two of a column meet, half way to the next one. */
function pairsUp(column: readonly Point[], meet: (a: Point, b: Point) => Point) {
  const joints = column.flatMap((one, i) => (i % 2 ? [] : meet(one, column[i + 1])));
  return { joints, seats: column.map((one, i): Seat => ({ ...one, joint: joints[Math.floor(i / 2)] })) };
}

// A group grows from the left to the right.
const CARD = { width: 160, height: 74 };
const ROW = 98;
const columns = [94, 314, 534].map((x, column) =>
  Array.from({ length: 8 / 2 ** column }, (_, i) => ({ x, y: 204 + ROW * (2 ** column * (i + 0.5) - 0.5) })),
);
const grown = columns.map((column) => pairsUp(column, (a, b) => ({ x: a.x + 110, y: (a.y + b.y) / 2 })));
const groupSeats = grown.flatMap(({ seats }) => seats);

// The last four rise towards the champion.
const FACE = { width: 166, height: 168 };
const semi = pairsUp(
  [96, 272, 448, 624].map((x) => ({ x, y: 888 })),
  (a, b) => ({ x: (a.x + b.x) / 2, y: 760 }),
);
const final = pairsUp(
  semi.joints.map(({ x }) => ({ x, y: 630 })),
  (a, b) => ({ x: (a.x + b.x) / 2, y: 510 }),
);

export const KWDFProgressPanelScene = scene(
  'jingji/kingWar/KWDFProgressPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    box(
      { centerY: 0, width: 720, height: HEIGHT, through: true },
      group(
        'boxGroup',
        { width: 720, height: HEIGHT, through: true },
        plate({ name: 'txtGroup', ...at(270, 84, 180, 50), labelSize: 28 }),
        signButton('left', { name: 'btnLeft', x: 180, y: 72 }),
        signButton('right', { name: 'btnRight', x: 480, y: 72 }),
        joints(groupSeats, false),
        cards(groupSeats, CARD.width, CARD.height),
        matches(grown.flatMap(({ joints }) => joints)),
      ),
      group(
        'boxFinal',
        { width: 720, height: HEIGHT, through: true },
        piece('common/glow.png', at(160, 70, 400, 400)),
        figure({ name: 'champion', x: 360, y: 408, scale: 0.84 }),
        piece('common/ribbon_gold.png', at(210, 408, 300, 56)),
        storyTitle({ name: 'txtChampion', ...at(230, 408, 260, 48), ...middle, fontSize: 28 }),
        joints([...semi.seats, ...final.seats], true),
        portraits([...semi.seats, ...final.seats], FACE.width, FACE.height),
        matches([...semi.joints, ...final.joints]),
      ),
      tabRow('tab', { x: 60, y: 0, width: 600 }, '128强', '16强', '冠军赛'),
    ),
  ),
);
