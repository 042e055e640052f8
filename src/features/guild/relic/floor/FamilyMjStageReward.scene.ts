import { GridPreset } from '../../../../data/GridPreset';
import { at, box, image, lineGrids, mark, middle, note, piece, ribbon, scene, text } from '../../../../gamekit/kit';

const WIDTH = 620;

export const FamilyMjStageRewardScene = scene(
  'family/familyMj/FamilyMjStageReward',
  box(
    { name: 'boxmain', width: WIDTH, height: 470, centerX: 0, centerY: 0, solid: true },
    piece('common/panel_slim.png', { width: WIDTH, height: 420 }),
    ribbon({ label: '通关奖励', tone: 'gold', x: (WIDTH - 320) / 2, y: -30, width: 320, height: 74, labelSize: 34 }),
    text({
      name: 'clearedLevel',
      text: '今日已完成全部的遗迹探索！',
      ...at(40, 60, WIDTH - 80, 40),
      ...middle,
      fontSize: 26,
    }),
    lineGrids({ name: 'rewards', y: 120, type: GridPreset.ITEM1 }),
    box(
      { name: 'energy', ...at((WIDTH - 190) / 2, 262, 190, 64) },
      piece('common/plate.png', { x: 20, y: 6, width: 170, height: 52 }),
      image({ skin: 'familyMj/icon_shandianqiu.png', width: 64, height: 64 }),
      mark({ name: 'txtEnergy', ...at(70, 6, 110, 50), ...middle, fontSize: 30 }),
    ),
    note({
      name: 'spReward',
      text: '每日通关第一层获得公会宝藏能量',
      ...at(40, 336, WIDTH - 80, 34),
      ...middle,
      fontSize: 20,
    }),
    mark({ text: '点击任意位置关闭', ...at(40, 430, WIDTH - 80, 36), ...middle, fontSize: 20 }),
  ),
);
