/*
 * Lays out the full-screen entrance to the relic: a cave, and on it four large pictures that act
 * as buttons. Their places and sizes come from the shared table of ways, which also sizes the
 * drawings, so that a picture and its button agree. Notices that depend on the state of the event
 * start hidden, and clocks and counts start without text; FamilyMjMain fills them when it shows.
 */
import {
  at,
  box,
  freesPicture,
  group,
  image,
  mark,
  middle,
  type Part,
  piece,
  press,
  ribbon,
  scene,
  signButton,
  stamp,
  storyTitle,
  titleBar,
} from '../../../../gamekit/kit';
import { ways } from './places';

const SIGN = { width: 230, height: 58, labelSize: 28 };

/**
 * Builds one pressable picture with its name on a ribbon. The const type parameters keep the
 * literal names of the group and its extra parts, so that the panel can reach ui.btnSearch.spTili
 * with its type known.
 */
const way = <const N extends keyof typeof ways, const C extends Part[]>(
  name: N,
  skin: string,
  label: string,
  tone: 'gold' | 'jade' | 'blue' | undefined,
  ...more: C
) => {
  // For btnTreasureFight the height of 300 puts the ribbon at 244; being 58 high, it ends at 302,
  // just over the lower edge.
  const { width, height } = ways[name];
  return group(
    name,
    ways[name],
    press(),
    image({ skin: `familyMj/${skin}.png`, width, height }),
    ribbon({ label, tone, ...SIGN, centerX: 0, y: height - 56 }),
    ...more,
  );
};

/**
 * The name differs for each use, since the panel shows the two stamps independently.
 */
const over = <const N extends string>(name: N, x: number, y: number) =>
  stamp({ name, label: '活动结束', x, y, scale: 1.3, visible: false });

/**
 * The background is 1575 high and the stage for the buttons 1280, both centred, so the cave
 * reaches 147.5 beyond the stage above and below and fills taller screens. The outer box follows
 * the screen's edges, which keeps the title bar at the top and btnClose at the bottom.
 */
export const FamilyMjMainScene = scene(
  'family/familyMj/FamilyMjMain',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'imgBg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box(
      { centerY: 0, width: 720, height: 1280, through: true },
      box({ name: 'speff', x: 206, y: 1010, ghost: true }),
      way(
        'btnTreasureFight',
        'contest',
        '宝藏争夺',
        undefined,
        piece('common/tip.png', { name: 'timeGround', x: 90, y: 196, width: 280, height: 44 }),
        mark({ name: 'txtTreasureFightTime', ...at(96, 196, 134, 42), align: 'right', valign: 'middle', fontSize: 24 }),
        mark({ name: 'txtEndOrBegin', ...at(236, 196, 128, 42), valign: 'middle', fontSize: 20, color: '#ffe08a' }),
        over('activeOver2', 230, 120),
      ),
      way(
        'btnSearch',
        'search',
        '秘境探险',
        'jade',
        group(
          'spTili',
          at(150, 276, 200, 56),
          piece('common/plate.png', { x: 16, y: 4, width: 180, height: 48 }),
          image({ name: 'imageTili', width: 56, height: 56 }),
          mark({ name: 'txtSearchProg', ...at(58, 4, 132, 46), ...middle, fontSize: 26 }),
        ),
        mark({ name: 'txtSearchTime', ...at(150, 240, 200, 34), ...middle, fontSize: 22, color: '#9dffc4' }),
        stamp({ name: 'imgPassYet', label: '已通关', x: 250, y: 84, scale: 1.3, visible: false }),
        over('activeOver1', 250, 176),
      ),
      way('btnTreasureBox', 'treasure', '公会宝藏', 'gold'),
      way('btnRank', 'ranks', '秘境周榜', 'blue'),
      mark({ name: 'txtNote', ...at(40, 1162, 330, 32), ...middle, fontSize: 20 }),
    ),
    titleBar(),
    storyTitle({ text: '公会秘境', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHelp', x: 640, y: 14 }),
    signButton('back', { name: 'btnClose', x: 24, bottom: 22 }),
  ),
);
