import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  bonuses,
  box,
  button,
  costs,
  emptyState,
  entryButton,
  grid,
  group,
  heading,
  image,
  mark,
  middle,
  note,
  piece,
  rays,
  redDot,
  scene,
  several,
  signButton,
  smallButton,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { heroStrip } from '../heroStrip';
import { nextStep } from '../nextStep';

const PAPER = 404;
const GARLAND = 330;
const CELL = 110;

/** The pendants hang from a cord below the accessory. */
const places = [
  { x: 28, y: 92 },
  { x: 162, y: 170 },
  { x: 305, y: 204 },
  { x: 448, y: 170 },
  { x: 582, y: 92 },
];
/** From one pendant to the next: the right half is the mirror of the left one. */
const cord = (i: number) => {
  const [left, right] = [places[i], places[i + 1]];
  const isMirrored = i >= 2;
  return image({
    skin: `smithy/cord_${i % 3 ? 'inner' : 'outer'}.png`,
    x: (isMirrored ? right : left).x + CELL / 2,
    y: Math.min(left.y, right.y) + CELL / 2,
    scaleX: isMirrored ? -1 : 1,
  });
};

export const PeiShiPanelScene = scene(
  'smithy/peishi/PeiShiPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    ...heroStrip,

    box(
      { name: 'boxEquip', left: 0, right: 0, top: 130, bottom: PAPER, through: true },
      box(
        { width: 720, height: GARLAND, centerY: 4, through: true },
        rays(400, { name: 'rays', x: 360, y: 76 }),
        several('cords', 4, cord),
        grid({ name: 'grid', type: GridPreset.ITEM2, scale: 1.3, x: 288, y: 4 }),
        several('holes', places.length, (i) => grid({ type: GridPreset.ITEM2, ...places[i] })),
        group(
          'boxLv',
          { ...at(160, 156, 400, 40), through: true },
          mark({ name: 'txtPeiShiLv', height: 40, valign: 'middle', fontSize: 24 }),
          mark({ name: 'txtLimit', height: 40, valign: 'middle', fontSize: 25, color: '#ff8a78' }),
        ),
        entryButton('btnSuit', 'jade', '套装属性', { x: 152, y: 16 }),
        entryButton('btnMix', 'fire', '熔炼', { x: 484, y: 16 }),
        box({ name: 'boxEffectNode', x: 360, y: 76, width: 0, height: 0 }),
        box({ name: 'gains', x: 360, y: 120, width: 0, height: 0 }),
      ),
    ),

    box(
      { name: 'bench', left: 0, right: 0, bottom: 0, height: PAPER, solid: true },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: -20 }),
      tabRow('tabs', { x: 50, y: 30, width: 500 }, '佩饰升级', '佩玉强化'),
      heading({ name: 'txtUnlock', label: '解锁加成', x: 60, y: 42 }),
      signButton('refresh', { name: 'btnReset', x: 558, y: 30 }),
      signButton('help', { name: 'btnHelp', x: 626, y: 30 }),
      bonuses('listAttr', { x: 56, y: 104, height: 132 }),

      group(
        'boxUnlock',
        { y: 236, width: 720, height: 160, through: true },
        costs('costs', { x: 56, y: 4 }),
        note({ text: '解锁佩饰，围绕饰品进一步提升武将战力', ...at(60, 108, 360, 34), valign: 'middle' }),
        button({ name: 'btnUnlock', label: '解锁', x: 458, y: 24 }),
        redDot({ name: 'redUnlockbtn', x: 636, y: 18 }),
      ),
      nextStep('boxUp', 'btnUpgrade', { material: '升级材料', label: '升级', y: 252 }),
      heading({ name: 'imgFullLv', label: '恭喜！佩饰已达到满级！', x: 120, y: 284 }),
      group(
        'boxStrength',
        { y: 196, width: 720, height: 190, through: true },
        note({ text: '等级上限:', ...at(60, 0, 120, 44), valign: 'middle', fontSize: 20 }),
        text({ name: 'txtLv', ...at(184, 0, 130, 44), valign: 'middle', fontSize: 24 }),
        smallButton({ name: 'btnChange', label: '更换', tone: 'gold', x: 526, y: -8 }),
        nextStep('boxCost', 'btnStrength', { material: '强化材料', label: '强化', y: 62 }),
        heading({ name: 'imgFullStrength', label: '佩玉已达到等级上限', x: 120, y: 92 }),
      ),
      group(
        'boxUnPut',
        { y: 130, width: 720, height: 240, through: true },
        text({ text: '请镶嵌佩玉后再进行强化操作！', ...at(60, 40, 600, 50), ...middle, fontSize: 24 }),
        button({ name: 'btnPut', label: '镶嵌', x: 260, y: 112 }),
      ),
    ),
    emptyState('empty', '没有合适的武将', { x: 160, y: 240 }),
  ),
);
