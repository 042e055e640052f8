/*
 * Lays out the dialog of a statue in both its forms at once. The two pictures lie on the same
 * spot, as do `btnFight` and `btnCallHero`, and the panel shows one of each pair. The parts in the
 * group are reached through `skip`, as in `skip.btnSkip`.
 */
import {
  at,
  button,
  dialog,
  group,
  image,
  mark,
  middle,
  moneyItem2,
  piece,
  scene,
  story,
  text,
} from '../../../../gamekit/kit';
import { WIDTH } from './parts';

/**
 * The width of both ways past the statue: the button on the left and the group for skipping on the
 * right.
 */
const WAY = 250;
/**
 * Where something 200 wide would be centred: (640 - 200) / 2 = 220. The left buttons start at 220
 * - 125 - 25 = 70 and end at 320, and the skip group starts at 342, so there are 22 between them.
 */
const MIDDLE = (WIDTH - 200) / 2;

export const FamilyMjSelectEventScene = scene(
  'family/familyMj/FamilyMjSelectEvent',
  dialog(
    '雕像事件',
    WIDTH,
    760,
    image({ name: 'img1', skin: 'familyMj/statue_1.jpg', ...at(36, 60, 568, 420) }),
    image({ name: 'img2', skin: 'familyMj/statue_2.jpg', ...at(36, 60, 568, 420) }),
    moneyItem2({ name: 'tokens', x: 424, y: 76 }),
    piece('common/tip.png', { x: 60, y: 404, width: 520, height: 60 }),
    mark({ name: 'txtPoem', ...at(70, 404, 500, 58), ...middle, font: 'title', fontSize: 30, color: '#ffe9b0' }),
    story({
      text: '将军，进入下一层只需完成我的任意一个条件即可',
      ...at(44, 496, 552, 64),
      ...middle,
      fontSize: 22,
    }),
    button({ name: 'btnFight', label: '直接挑战', x: MIDDLE - WAY / 2 - 25, y: 576, width: WAY }),
    button({ name: 'btnCallHero', label: '派遣武将', tone: 'jade', x: MIDDLE - WAY / 2 - 25, y: 576, width: WAY }),
    group(
      'skip',
      at(WIDTH / 2 + 22, 576, WAY, 130),
      button({ name: 'btnSkip', label: '跳过', tone: 'gold', width: WAY }),
      image({ name: 'Itemicon', ...at(82, 84, 40, 40) }),
      text({ name: 'txtCost', ...at(128, 84, 80, 40), valign: 'middle', fontSize: 26 }),
    ),
  ),
);
