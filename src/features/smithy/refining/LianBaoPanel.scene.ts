import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  bonuses,
  box,
  button,
  emptyState,
  grid,
  group,
  heading,
  mark,
  materialSlot,
  middle,
  note,
  piece,
  plate,
  scene,
  several,
  signButton,
  tabRow,
} from '../../../gamekit/kit';
import { gemPlaces, gemRing, RING_HEIGHT } from '../gemRing';
import { heroStrip } from '../heroStrip';
import { nextStep } from '../nextStep';
import { soulLines } from './soulLines';

const PAPER = 404;
const LABEL = 150;

/** With what its gem brings below it. */
const hole = (i: number) =>
  box(
    { ...gemPlaces[i], width: 110, height: 146 },
    grid({ name: 'cell', type: GridPreset.ITEM2 }),
    plate({ name: 'bonus', tone: 'jade', x: 55 - LABEL / 2, y: 112, width: LABEL, height: 34 }),
  );

export const LianBaoPanelScene = scene(
  'smithy/LianBaoPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    ...heroStrip,

    // The treasure, and the gems around it.
    box(
      { name: 'boxEquip', left: 0, right: 0, top: 130, bottom: PAPER, through: true },
      box(
        { name: 'boxEquipNode', width: 720, height: RING_HEIGHT, centerY: 0, through: true },
        ...gemRing('center'),
        mark({ name: 'txtWenHao', text: '?', ...at(277, 64, 165, 165), ...middle, fontSize: 90, font: 'title' }),
        several('holes', gemPlaces.length, hole),
        plate({ name: 'imgLianbaoLv', x: 250, y: 252, width: 220, height: 42, labelSize: 24 }),
        box({ name: 'boxEffectNode', x: 360, y: 146, width: 0, height: 0 }),
        box({ name: 'gains', x: 360, y: 146, width: 0, height: 0 }),
      ),
    ),

    box(
      { name: 'bench', left: 0, right: 0, bottom: 0, height: PAPER, solid: true },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: -20 }),
      signButton('help', { name: 'btnRule', x: 626, y: 30 }),

      group(
        'spRefine',
        { width: 720, height: PAPER, through: true },
        tabRow('btnType', { x: 50, y: 30, width: 500 }, '炼宝加成', '宝石之魂'),
        signButton('refresh', { name: 'btnReset', x: 558, y: 30 }),
      ),

      bonuses('listAttr', { x: 56, y: 104, height: 132 }),

      nextStep('spLbCost', 'btnUpgrade', { material: '升级材料', label: '升级', y: 252 }),
      heading({ name: 'boxFullLv', label: '恭喜！炼宝已达到满级！', x: 120, y: 284 }),

      group(
        'spBaoshi',
        { y: 102, width: 720, height: 270, through: true },
        soulLines('soul', { x: 86 }),
        button({ name: 'btnPre', label: '组合预览', tone: 'blue', x: 120, y: 158, width: 220 }),
        button({ name: 'btnRemake', label: '重铸', x: 380, y: 158, width: 220 }),
      ),

      group(
        'spUnlock',
        { width: 720, height: PAPER, through: true },
        heading({ label: '解锁加成', x: 120, y: 42 }),
        materialSlot('gridUnlockCost', { x: 70, y: 234 }),
        note({
          text: '解锁宝石槽位，可装备宝石并提供组合效果加成',
          ...at(196, 232, 250, 120),
          wrap: true,
          valign: 'middle',
        }),
        button({ name: 'btnUnlock', label: '解锁', x: 460, y: 256 }),
      ),
    ),
    emptyState('empty', '没有合适的武将', { x: 160, y: 240 }),
  ),
);
