/*
 * Lays out the search for war ships: a picture, a list of lords with a button to challenge each,
 * and below it the search button with the time until the next search.
 */
import {
  at,
  button,
  clockLine,
  dialog,
  emptyState,
  gold,
  head,
  image,
  inset,
  piece,
  rows,
  scene,
  smallButton,
  text,
} from '../../../gamekit/kit';

/**
 * The list and the hint for an empty one share the same inset; FiefSearchPanel shows the hint
 * while there are no lords.
 */
export const FiefSearchPanelScene = scene(
  'fief/FiefSearchPanel',
  dialog(
    '搜寻战舫',
    660,
    960,
    image({ skin: 'fief/search.jpg', ...at(36, 58, 588, 150) }),
    inset(34, 220, 592, 570),
    rows(
      'list',
      { ...at(44, 230, 572, 550), rowHeight: 126 },
      head({ name: 'head', x: 14, y: 9 }),
      text({ name: 'txtName', ...at(152, 22, 260, 38), valign: 'middle', fontSize: 26 }),
      piece('common/icon_power.png', at(150, 66, 30, 30)),
      text({ name: 'txtPower', ...at(186, 64, 210, 34), valign: 'middle', color: gold }),
      smallButton({ name: 'btnFight', label: '挑战', x: 424, y: 33 }),
    ),
    emptyState('empty', '四海茫茫，先搜寻战舫', { centerX: 0, y: 420 }),
    clockLine({ name: 'txtTime', ...at(40, 796, 580, 32), align: 'center' }),
    button({ name: 'btnSearch', label: '搜寻', x: 230, y: 838 }),
  ),
);
