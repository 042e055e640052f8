import { at, cells, dialog, heading, image, insetDown, mark, note, piece, scene, text } from '../../gamekit/kit';

const lines = <const N extends string>(name: N, y: number, height: number) =>
  cells(
    name,
    { x: 44, y, width: 552, height, cellWidth: 270, cellHeight: 46, columns: 2, spacingX: 12 },
    image({ name: 'icon', y: 5, width: 36, height: 36 }),
    note({ name: 'txtKey', ...at(42, 0, 136, 46), valign: 'middle', fontSize: 20, wrap: true, leading: 0 }),
    text({ name: 'txtValue', ...at(180, 0, 90, 46), valign: 'middle', align: 'right' }),
  );

export const ShenBingInfoDialogScene = scene(
  'weapons/ShenBingInfoDialog',
  dialog(
    '神兵总属性',
    640,
    748,
    piece('common/plate.png', { x: 190, y: 62, width: 260, height: 48 }),
    piece('common/icon_power.png', { x: 226, y: 65, width: 42, height: 42 }),
    mark({ name: 'txtZdl', ...at(276, 62, 160, 46), valign: 'middle', fontSize: 32, color: '#ffe07a' }),
    heading({ label: '基础属性', x: 80, y: 124 }),
    insetDown(32, 170, 32, 284),
    lines('list1', 178, 282),
    heading({ label: '无双属性', x: 80, y: 478 }),
    insetDown(32, 524, 32, 50),
    lines('list2', 532, 158),
  ),
);
