import { button, dialog, growth, heading, inset, materialSlot, middle, note, scene } from '../../../gamekit/kit';

export const TacticsUnlockPanelScene = scene(
  'heroSystem/tactics/TacticsUnlockPanel',
  dialog(
    '战法',
    600,
    700,
    note({
      text: '解锁战法，武将可领悟、 升级战法技能',
      x: 40,
      y: 66,
      width: 520,
      height: 40,
      ...middle,
      fontSize: 21,
    }),
    heading({ label: '解锁加成', x: 60, y: 112 }),
    inset(60, 160, 480, 190),
    growth('growth', 380, { x: 130, y: 168 }),
    heading({ label: '所需材料', x: 60, y: 362 }),
    materialSlot('material', { x: 245, y: 416 }),
    button({ name: 'btnUnlock', label: '解锁', tone: 'jade', x: 200, y: 580 }),
  ),
);
