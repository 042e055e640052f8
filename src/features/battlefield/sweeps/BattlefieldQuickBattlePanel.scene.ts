import {
  at,
  box,
  button,
  buttonRow,
  cells,
  dialog,
  image,
  inset,
  middle,
  piece,
  scene,
  text,
} from '../../../gamekit/kit';

const WIDTH = 660;
const HEIGHT = 640;

export const BattlefieldQuickBattlePanelScene = scene(
  'battlefield/BattlefieldQuickBattlePanel',
  dialog(
    '速战列表',
    WIDTH,
    HEIGHT,
    inset(32, 76, WIDTH - 64, HEIGHT - 220),
    cells(
      'list',
      {
        ...at(40, 84, WIDTH - 80, HEIGHT - 236),
        cellWidth: 130,
        cellHeight: 152,
        columns: 4,
        spacingX: 14,
        spacingY: 12,
        paddingTop: 12,
        paddingLeft: 10,
      },
      box(
        { name: 'face', ...at(10, 0, 110, 110), solid: true },
        piece('common/cell_empty.png', { width: 110, height: 110 }),
        image({ name: 'head', ...at(7, 7, 96, 96) }),
        piece('common/row_on.png', { name: 'mark', width: 110, height: 110, alpha: 0.4 }),
        piece('common/tick.png', { name: 'tick', ...at(26, 30, 62, 52) }),
      ),
      text({ name: 'txtLeft', ...at(0, 114, 130, 32), ...middle, fontSize: 20 }),
    ),
    ...buttonRow(
      HEIGHT - 126,
      WIDTH,
      button({ name: 'btnAll', label: '全部选择', tone: 'blue' }),
      button({ name: 'btnQuick', label: '一键速战' }),
    ),
  ),
);
