/*
 * Lays out the list of guild members who ask for help; FamilyMjAssist fills each row through the
 * names given here.
 */
import { GridPreset } from '../../../../data/GridPreset';
import { at, dialog, emptyState, grid, head, image, press, rows, scene, text } from '../../../../gamekit/kit';

/**
 * The dialog is 660 wide, and 660 - 2 * 38 leaves 584, so the list sits in the middle. At 150 a
 * row, five rows and part of a sixth fit into its height of 850.
 */
const WIDTH = 584;

export const FamilyMjAssistScene = scene(
  'family/familyMj/FamilyMjAssist',
  dialog(
    '助战列表',
    660,
    960,
    rows(
      'list',
      { x: 38, y: 78, width: WIDTH, height: 850, rowHeight: 150 },
      press(),
      head({ name: 'head', x: 20, y: 18, scale: 0.9, through: true }),
      text({ name: 'txtName', ...at(136, 20, 216, 36), valign: 'middle', fontSize: 24 }),
      text({ name: 'txtTime', ...at(136, 56, 216, 30), valign: 'middle', fontSize: 20 }),
      image({ name: 'badge', ...at(132, 92, 40, 40) }),
      text({ name: 'txtKind', ...at(178, 94, 240, 36), valign: 'middle' }),
      grid({ name: 'cell', x: 454, y: 20, type: GridPreset.HERO2, ghost: true }),
    ),
    emptyState('empty', '暂时没有成员需要助战', { x: 130, y: 380 }),
  ),
);
