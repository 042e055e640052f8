import { GridType } from '../../data/GridPreset';
import { at, button, dialog, note, scene, text } from '../../uikit/kit';
import { heroChoice } from './heroChoice';

export const CailiaoChoosePanelScene = scene(
  'dianjiangtai/CailiaoChoosePanel',
  dialog(
    '材料选择',
    660,
    880,
    text({ name: 'txtCount', ...at(40, 64, 580, 36), align: 'center', fontSize: 24 }),
    ...heroChoice(106, 616, GridType.GRID_TYPE2 | GridType.GRID_TYPE3),
    note({ name: 'txtNote', ...at(40, 728, 580, 30), align: 'center', fontSize: 20 }),
    button({ name: 'btnSure', label: '确认', x: 230, y: 768 }),
  ),
);
