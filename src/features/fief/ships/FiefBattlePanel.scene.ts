/*
 * Lays out the dialog about a single war ship: the ship on its deck with the card of a lord, then
 * the line-up that defends it, the rewards and a row of two buttons. FiefBattlePanel reaches the
 * parts by their names and fills them.
 */
import {
  at,
  box,
  button,
  buttonRow,
  dialog,
  gold,
  head,
  heading,
  image,
  inset,
  mark,
  middle,
  note,
  piece,
  scene,
  stamp,
  text,
} from '../../../gamekit/kit';
import { foeRow } from '../foeRow';
import { drops } from '../sea/raidParts';

/**
 * Also the width of the `deeds` row, in which the panel centres its buttons; the deck picture
 * leaves 36 on either side of its 644.
 */
const WIDTH = 716;

/**
 * The height of 960 is only a start, as the panel sets it anew from where `deeds` ends.
 */
export const FiefBattlePanelScene = scene(
  'fief/FiefBattlePanel',
  dialog(
    '战舫',
    WIDTH,
    960,
    image({ skin: 'fief/deck.jpg', ...at(36, 58, 644, 210) }),
    box({ name: 'hull', x: 180, y: 232, ghost: true }),
    box({ name: 'fire', x: 180, y: 200, ghost: true }),
    piece('common/row.png', at(318, 78, 344, 120)),
    head({ name: 'head', x: 328, y: 88, scale: 0.9 }),
    text({ name: 'txtName', ...at(446, 84, 208, 34), valign: 'middle', fontSize: 24 }),
    image({ name: 'flag', ...at(446, 120, 30, 35) }),
    note({ name: 'txtUnion', ...at(480, 122, 174, 30), valign: 'middle', fontSize: 20 }),
    piece('common/icon_power.png', at(446, 158, 28, 28)),
    text({ name: 'txtPower', ...at(480, 156, 170, 32), valign: 'middle', color: gold }),
    stamp({ name: 'held', x: 596, y: 212 }),
    mark({ name: 'txtAttack', ...at(56, 200, 260, 30), ...middle, fontSize: 20 }),
    mark({ name: 'txtEnd', ...at(56, 232, 260, 30), ...middle, fontSize: 20 }),
    heading({ label: '防守阵容', x: 118, y: 280 }),
    inset(28, 324, 660, 142),
    foeRow('foes', { x: 40, y: 334 }),
    ...drops('奖励', WIDTH, 478),
    box(
      { name: 'deeds', y: 664, width: WIDTH, height: 76, through: true },
      ...buttonRow(
        0,
        WIDTH,
        button({ name: 'btnGiveUp', label: '放弃占领', tone: 'blue', width: 240 }),
        button({ name: 'btnFight', label: '战斗', width: 240 }),
      ),
    ),
  ),
);
