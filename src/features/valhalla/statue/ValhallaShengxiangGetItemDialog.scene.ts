import { GridPreset } from '../../../data/GridPreset';
import { at, button, cells, dialog, grid, image, inset, note, scene, text } from '../../../gamekit/kit';

export const ValhallaShengxiangGetItemDialogScene = scene(
  'valhalla/ValhallaShengxiangGetItemDialog',
  dialog(
    '获取道具',
    620,
    650,
    note({ text: '武将升星时，为神像留下了英灵。', ...at(40, 66, 540, 32), align: 'center', fontSize: 20 }),
    inset(36, 106, 548, 350),
    cells(
      'list',
      {
        ...at(40, 110, 540, 342),
        cellWidth: 120,
        cellHeight: 152,
        columns: 4,
        spacingX: 10,
        spacingY: 8,
        paddingLeft: 15,
        paddingTop: 12,
        paddingBottom: 12,
      },
      grid({ name: 'hero', x: 5, type: GridPreset.HERO2 }),
      image({ name: 'icon', x: 22, y: 114, width: 34, height: 34 }),
      text({ name: 'count', ...at(60, 114, 60, 34), valign: 'middle' }),
    ),
    text({
      name: 'txtTotal',
      text: '共计：',
      ...at(190, 470, 110, 44),
      align: 'right',
      valign: 'middle',
      fontSize: 26,
    }),
    image({ name: 'iconTotal', ...at(308, 470, 44, 44) }),
    text({ name: 'total', ...at(358, 470, 160, 44), valign: 'middle', fontSize: 28 }),
    button({ name: 'btnYes', label: '确定', x: 210, y: 532 }),
  ),
);
