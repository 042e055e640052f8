import { GridPreset } from '../../data/GridPreset';
import { at, button, dialog, grid, growth, heading, inset, middle, note, scene, text } from '../../gamekit/kit';

const slot = <const N extends number>(n: N, x: number, y: number) =>
  [
    grid({ name: `slot${n}`, type: GridPreset.ITEM2, x, y }),
    text({ name: `txtItemName${n}`, ...at(x + 120, y + 4, 156, 60), fontSize: 22, wrap: true, valign: 'middle' }),
    note({ name: `txtItemLv${n}`, ...at(x + 120, y + 70, 150, 36), fontSize: 24 }),
  ] as const;

export const SQianghuaMasterPanelScene = scene(
  'smithy/SQianghuaMasterPanel',
  dialog(
    '强化大师',
    660,
    740,
    heading({ name: 'txtLv', x: 90, y: 76 }),
    inset(36, 130, 588, 290),
    ...slot(1, 56, 146),
    ...slot(2, 346, 146),
    ...slot(3, 56, 290),
    ...slot(4, 346, 290),
    note({ name: 'txtLv1', ...at(60, 436, 250, 40), ...middle, fontSize: 24 }),
    text({ name: 'txtLv2', ...at(350, 436, 250, 40), ...middle, fontSize: 24 }),
    growth('growth', 560, { x: 60, y: 486 }),
    heading({ name: 'txtMaxLvDesc', label: '恭喜您，毕业了！', x: 90, y: 582 }),
    button({ name: 'btnUp', label: '确定', x: 220, y: 630, width: 220 }),
  ),
);
