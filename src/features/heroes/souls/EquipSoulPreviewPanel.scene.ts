import { cells, cellsOf, dialog, inset, note, scene, skillCard, text } from '../../../gamekit/kit';

const WIDTH = 568;

export const EquipSoulPreviewPanelScene = scene(
  'heroSystem/EquipSoulPreviewPanel',
  dialog(
    '铸魂总预览',
    640,
    1000,
    inset(26, 72, 588, 896),
    cells(
      'levels',
      { x: 36, y: 80, width: WIDTH, height: 880, ...cellsOf(WIDTH, 186, 1), spacingY: 13, paddingTop: 6 },
      text({ name: 'txtLevel', x: 10, width: 270, height: 40, valign: 'middle', fontSize: 24, color: '#a35610' }),
      note({ text: '装备职业属性', x: 290, width: 160, height: 40, align: 'right', valign: 'middle', fontSize: 20 }),
      text({ name: 'txtValue', x: 458, width: 110, height: 40, valign: 'middle', color: '#24774b' }),
      skillCard('skill', { y: 46, width: WIDTH, height: 140 }),
    ),
  ),
);
