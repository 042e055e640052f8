import { GridPreset } from '../../../data/GridPreset';
import { cellLayers } from '../../../gamekit/cells/layers';
import { at, button, buttonRow, cells, dialog, heading, inset, middle, scene, text } from '../../../gamekit/kit';

export const EquipHechengDialogScene = scene(
  'smithy/EquipHechengDialog',
  dialog(
    '一键合成',
    640,
    680,
    heading({ label: '合成装备预览', x: 80, y: 70 }),
    inset(40, 120, 560, 350),
    cells(
      'list',
      { x: 54, y: 134, width: 532, height: 322, cellWidth: 110, cellHeight: 110, spacingX: 28, spacingY: 16 },
      ...cellLayers(GridPreset.ITEM1),
    ),
    text({ name: 'txtTip', ...at(50, 482, 540, 70), ...middle, fontSize: 24, wrap: true }),
    ...buttonRow(
      564,
      640,
      button({ name: 'btnCancel', label: '取消', tone: 'blue', width: 200 }),
      button({ name: 'btnComfirm', label: '确定', width: 200 }),
    ),
  ),
);
