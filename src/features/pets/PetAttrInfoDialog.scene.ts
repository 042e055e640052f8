/*
 * Lays out the dialog of all attributes, two to a line, as 240 + 10 + 240 fills the 490 of `rows`;
 * PetAttrInfoDialog sets the height by the number of lines.
 */
import { at, cells, dialog, image, insetDown, note, scene, text } from '../../gamekit/kit';

export const PetAttrInfoDialogScene = scene(
  'pet/PetAttrInfoDialog',
  dialog(
    '总属性',
    600,
    400,
    insetDown(36, 74, 36, 44),
    cells(
      'rows',
      { ...at(56, 86, 490, 240), cellWidth: 240, cellHeight: 48, columns: 2, spacingX: 10, pullsWhenFits: false },
      image({ name: 'icon', y: 4, width: 40, height: 40 }),
      note({ name: 'txtKey', ...at(48, 0, 92, 48), valign: 'middle', fontSize: 21 }),
      text({ name: 'txt', ...at(142, 0, 98, 48), valign: 'middle', fontSize: 23 }),
    ),
  ),
);
