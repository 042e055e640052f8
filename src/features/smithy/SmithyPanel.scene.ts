import {
  at,
  BEYOND,
  box,
  HEAD_ROOM,
  image,
  MENU_ROOM,
  middle,
  moneyBar,
  piece,
  scene,
  signButton,
  storyTitle,
  tabRow,
} from '../../gamekit/kit';
import { freesPicture } from '../../uikit/kit';

/** The beam with the tabs. */
const BEAM = 96;

export const SmithyPanelScene = scene(
  'smithy/SmithyPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image(
      { name: 'imgBg', skin: 'res/image/com/smithy/image_bg.jpg', centerY: 0, width: 720, height: 1575 },
      freesPicture(),
    ),
    storyTitle({ text: '铁匠铺', fontSize: 38, ...at(220, HEAD_ROOM + 6, 280, 54), ...middle }),
    box({ name: 'boxPanel', left: 0, right: 0, top: HEAD_ROOM + 62, bottom: MENU_ROOM + BEAM, through: true }),
    piece('common/bar_bottom.png', { left: 0, right: 0, bottom: MENU_ROOM - BEYOND, height: BEAM + BEYOND }),
    tabRow('btnTab', { x: 128, bottom: MENU_ROOM + 20, width: 568 }, '合成', '强化', '炼宝', '佩饰'),
    signButton('back', { name: 'btnReturn', x: 24, bottom: MENU_ROOM + 18 }),
    moneyBar({ name: 'moneyBar' }),
  ),
);
