import { at, attrItem, cells, dialog, heading, inset, middle, scene, skillGrid, text } from '../../../gamekit/kit';

export const LianbaoPreviewScene = scene(
  'smithy/LianbaoPreview',
  dialog(
    '组合预览',
    640,
    760,
    heading({ label: '2颗宝石组合加成', x: 80, y: 66 }),
    inset(36, 112, 568, 220),
    cells(
      'listPanel',
      { ...at(56, 124, 540, 196), cellWidth: 256, cellHeight: 40, spacingX: 16, spacingY: 12 },
      attrItem({ name: 'attr' }),
    ),
    heading({ label: '4颗宝石组合加成', x: 80, y: 350 }),
    inset(36, 396, 568, 312),
    cells(
      'listSkill',
      { ...at(48, 408, 544, 288), cellWidth: 128, cellHeight: 136, spacingX: 10, spacingY: 8 },
      skillGrid({ name: 'skill', x: 20 }),
      text({ name: 'txtName', ...at(0, 92, 128, 40), ...middle, fontSize: 20 }),
    ),
  ),
);
