import { at, button, cells, dialog, group, heading, image, middle, piece, scene, text } from '../../../gamekit/kit';
import { materials } from './materials';

const WIDTH = 660;
const CARD = { width: 284, height: 232 };

export const FiefCreatePanelScene = scene(
  'fief/FiefCreatePanel',
  dialog(
    '封地建筑',
    WIDTH,
    1100,
    cells(
      'list',
      {
        ...at(40, 72, 580, 740),
        cellWidth: CARD.width,
        cellHeight: CARD.height,
        columns: 2,
        spacingX: 12,
        spacingY: 12,
        pullsWhenFits: false,
      },
      piece('common/row.png', { name: 'card', ...CARD }),
      image({ name: 'imgIcon', x: 142, y: 86, anchorX: 0.5, anchorY: 0.5 }),
      text({ name: 'txtName', ...at(18, 158, 178, 32), valign: 'middle', fontSize: 24 }),
      text({ name: 'txtCnt', ...at(186, 158, 80, 32), align: 'right', valign: 'middle' }),
      text({ name: 'txtDesc', ...at(18, 190, 250, 28), valign: 'middle', fontSize: 20 }),
    ),
    group(
      'order',
      { width: WIDTH, height: 270, through: true },
      heading({ label: '所需材料', x: 90 }),
      materials('materials', 200, 48),
      button({ name: 'btnBuild', label: '建造', x: 230, y: 190 }),
      text({ name: 'txtFull', text: '已达建造上限', ...at(40, 90, 580, 40), ...middle, visible: false }),
    ),
  ),
);
