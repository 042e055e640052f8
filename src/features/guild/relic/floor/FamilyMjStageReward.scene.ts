/*
 * Lays out the sheet that tells what a cleared floor has brought: a ribbon, a line of text, two
 * rows of rewards and a foot with the energy gained. The heights given here are only a start. When
 * shown, the panel places both rows and moves the foot, then fits the paper and the outer box to
 * them.
 */
import { GridPreset } from '../../../../data/GridPreset';
import { at, box, image, lineGrids, mark, middle, note, piece, ribbon, scene, text } from '../../../../gamekit/kit';
import { SHEET } from './sizes';

/**
 * Everything on the sheet is centred by it: the ribbon of 320, for example, begins at (620 - 320)
 * / 2 = 150.
 */
const WIDTH = 620;

export const FamilyMjStageRewardScene = scene(
  'family/familyMj/FamilyMjStageReward',
  box(
    { name: 'boxmain', width: WIDTH, height: 470, centerX: 0, centerY: 0, solid: true },
    piece('common/panel_slim.png', { name: 'paper', width: WIDTH, height: SHEET.height }),
    ribbon({ label: '通关奖励', tone: 'gold', x: (WIDTH - 320) / 2, y: -30, width: 320, height: 74, labelSize: 34 }),
    text({
      name: 'clearedLevel',
      text: '今日已完成全部的遗迹探索！',
      ...at(40, 60, WIDTH - 80, 40),
      ...middle,
      fontSize: 26,
    }),
    lineGrids({ name: 'rewards', type: GridPreset.ITEM1 }),
    lineGrids({ name: 'more', type: GridPreset.ITEM1 }),
    box(
      { name: 'foot', y: SHEET.foot, width: WIDTH, height: 204, through: true },
      box(
        { name: 'energy', ...at((WIDTH - 190) / 2, 0, 190, 64) },
        piece('common/plate.png', { x: 20, y: 6, width: 170, height: 52 }),
        image({ skin: 'familyMj/icon_shandianqiu.png', width: 64, height: 64 }),
        mark({ name: 'txtEnergy', ...at(70, 6, 110, 50), ...middle, fontSize: 30 }),
      ),
      note({
        name: 'spReward',
        text: '每日通关第一层获得公会宝藏能量',
        ...at(40, 74, WIDTH - 80, 34),
        ...middle,
        fontSize: 20,
      }),
      mark({ text: '点击任意位置关闭', ...at(40, 168, WIDTH - 80, 36), ...middle, fontSize: 20 }),
    ),
  ),
);
