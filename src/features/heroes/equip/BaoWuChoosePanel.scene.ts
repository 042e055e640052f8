import {
  at,
  button,
  dialog,
  image,
  middle,
  note,
  numberStepper,
  rows,
  scene,
  text,
  thingCard,
} from '../../../gamekit/kit';

export const BaoWuChoosePanelScene = scene(
  'heroSystem/BaoWuChoosePanel',
  dialog(
    '吞噬材料',
    600,
    560,
    thingCard(40, 74, 520),
    rows(
      'attrs',
      { x: 40, y: 220, width: 520, height: 180, rowHeight: 40, spacingY: 4, pullsWhenFits: false },
      image({ name: 'icon', x: 14, y: 4, width: 32, height: 32 }),
      note({ name: 'txtKey', x: 56, width: 220, height: 40, valign: 'middle', fontSize: 22 }),
      text({ name: 'txtValue', x: 270, width: 230, height: 40, valign: 'middle', align: 'right', fontSize: 22 }),
    ),
    note({ name: 'txtDesc', ...at(50, 226, 500, 90), ...middle, fontSize: 22, wrap: true }),
    numberStepper({ name: 'stepper', x: 63, y: 396 }),
    button({ name: 'btnAdd', label: '加入', tone: 'jade', x: 200, y: 466 }),
  ),
);
