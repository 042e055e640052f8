import { GridPreset } from '../../../data/GridPreset';
import { dialog, heading, lineGrids, scene, scrollPanel, showsMore, story } from '../../../gamekit/kit';

const WIDTH = 640;

export const AbsHeroDetailPanelScene = scene(
  'limitHero/AbsHeroDetailPanel',
  dialog(
    '奖励详情',
    WIDTH,
    780,
    heading({ label: '本期活动英雄', x: 80, y: 70 }),
    lineGrids({ name: 'heroes', x: 40, y: 126, type: GridPreset.HERO1 }),
    heading({ label: '内容详情', x: 80, y: 270 }),
    scrollPanel(
      { name: 'panel', x: 52, y: 326, width: 536, height: 400, pullsWhenFits: false, ...showsMore },
      story({ name: 'txtRules', width: 536 }),
    ),
  ),
);
