/*
 * Lays out up to three war ships of a lord as cards below each other, with the count of orders
 * beneath. A card shows the ship at its berth, who holds it, and a button with the price of a
 * fight.
 */
import {
  at,
  box,
  dialog,
  gold,
  head,
  image,
  moneyItem,
  piece,
  plate,
  priceButton,
  scene,
  several,
  stamp,
  text,
} from '../../../gamekit/kit';

/**
 * Leaves 38 on both sides of a card of 604.
 */
const WIDTH = 680;
/**
 * The size of berth.jpg. Cards start at 72, 298 and 524; FiefChallengePanel repeats the 72 and the
 * gap of 12 when it stacks them.
 */
const CARD = { width: 604, height: 214 };

export const FiefChallengePanelScene = scene(
  'fief/FiefChallengePanel',
  dialog(
    '战舫',
    WIDTH,
    860,
    several('items', 3, (i) =>
      box(
        { x: 38, y: 72 + i * (CARD.height + 12), ...CARD },
        image({ skin: 'fief/berth.jpg', ...CARD }),
        box({ name: 'hull', x: 118, y: 176, ghost: true }),
        box({ name: 'fire', x: 118, y: 150, ghost: true }),
        plate({ name: 'txtIndex', ...at(14, 12, 120, 36) }),
        box(
          { name: 'holder', ...at(230, 20, 360, 100) },
          piece('common/row.png', { width: 360, height: 100 }),
          head({ name: 'head', x: 10, y: 6, scale: 0.8 }),
          text({ name: 'txtName', ...at(108, 12, 236, 36), valign: 'middle', fontSize: 24 }),
          piece('common/icon_power.png', at(106, 52, 28, 28)),
          text({ name: 'txtPower', ...at(138, 50, 200, 32), valign: 'middle', color: gold }),
          stamp({ name: 'held', label: '已占领', x: 300, y: 68, scale: 0.8 }),
        ),
        priceButton('btnFight', { x: 384, y: 130, tone: 'red' }),
      ),
    ),
    moneyItem({ name: 'orders', x: 255 }),
  ),
);
