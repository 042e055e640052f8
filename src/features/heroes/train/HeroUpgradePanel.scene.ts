import { box, button, costLine, dialog, growth, inset, note, scene, skillGrid } from '../../../gamekit/kit';

export const HeroUpgradePanelScene = scene(
  'heroSystem/train/HeroUpgradePanel',
  dialog(
    '进阶',
    600,
    620,
    inset(36, 74, 528, 244),
    growth('growth', 470, { x: 66, y: 86 }),
    box(
      { name: 'boxSkill', x: 36, y: 330, width: 528, height: 118 },
      note({ text: '解锁：', x: 130, width: 90, height: 88, valign: 'middle', fontSize: 24 }),
      skillGrid({ name: 'skill', x: 230 }),
    ),
    box(
      { name: 'boxBottom', y: 456, width: 600, height: 140 },
      costLine({ name: 'gold' }),
      costLine({ name: 'fruit', showsHeld: true }),
      button({ name: 'btnUp', label: '进阶', tone: 'jade', x: 200, y: 50 }),
    ),
  ),
);
