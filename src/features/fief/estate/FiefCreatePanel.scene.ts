import { at, button, cells, dialog, heading, image, middle, piece, scene, text } from '../../../gamekit/kit';
import { materials } from './materials';

const WIDTH = 660;
const CARD = { width: 284, height: 236 };

export const FiefCreatePanelScene = scene(
  'fief/FiefCreatePanel',
  dialog(
    '封地建筑',
    WIDTH,
    966,
    cells(
      'list',
      {
        ...at(40, 74, 580, 560),
        cellWidth: CARD.width,
        cellHeight: CARD.height,
        columns: 2,
        spacingX: 12,
        spacingY: 14,
        paddingTop: 6,
      },
      piece('common/card.png', { name: 'card', ...CARD }),
      image({ name: 'imgIcon', x: 142, y: 104, anchorX: 0.5, anchorY: 0.5 }),
      text({ name: 'txtName', ...at(14, 170, 176, 30), valign: 'middle', fontSize: 24 }),
      text({ name: 'txtCnt', ...at(190, 170, 80, 30), align: 'right', valign: 'middle' }),
      text({ name: 'txtDesc', ...at(14, 198, 256, 28), valign: 'middle', fontSize: 20 }),
    ),
    heading({ label: '所需材料', x: 90, y: 648 }),
    materials('materials', 200, 704),
    button({ name: 'btnBuild', label: '建造', x: 230, y: 852 }),
    text({ name: 'txtFull', text: '已达建造上限', ...at(40, 740, 580, 40), ...middle, visible: false }),
  ),
);
