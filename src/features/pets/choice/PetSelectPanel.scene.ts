/*
 * Lays out the dialog in which a pet is picked for battle: a framed list with one template row.
 * The panel fills the rows through the names given here, so a renamed part must be renamed there
 * too.
 */
import { GridType } from '../../../data/GridPreset';
import { at, dialog, grid, inset, note, rows, scene, signButton, smallButton, stamp, text } from '../../../gamekit/kit';

/**
 * `btnFight`, `btnFightYet` and `txtNoActive` share the right end of a row, because the panel
 * shows exactly one of them for a pet.
 */
export const PetSelectPanelScene = scene(
  'zhengzhan/PetSelectPanel',
  dialog(
    '神仙更换',
    680,
    930,
    inset(32, 74, 616, 816),
    rows(
      'list',
      { ...at(40, 82, 600, 800), rowHeight: 146 },
      grid({ name: 'cell', type: GridType.GRID_TYPE2, x: 16, y: 18 }),
      text({ name: 'txtName', ...at(140, 12, 230, 36), valign: 'middle', fontSize: 26 }),
      note({ name: 'txtSkill', ...at(140, 48, 232, 30), valign: 'middle', fontSize: 20, color: '#a35610' }),
      note({ name: 'txtDesc', ...at(140, 78, 300, 58), wrap: true, fontSize: 19 }),
      signButton('search', { name: 'imgSearch', x: 376, y: 8 }),
      smallButton({ name: 'btnFight', label: '出战', x: 450, y: 42 }),
      stamp({ name: 'btnFightYet', label: '已上阵', x: 516, y: 72, through: false }),
      stamp({ name: 'txtNoActive', label: '未激活', x: 516, y: 72 }),
    ),
  ),
);
