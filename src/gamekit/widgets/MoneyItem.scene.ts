import { image, mark, piece, scene, signButton } from '../../uikit/kit';

/** As wide as its widget. */
export const MoneyItemScene = scene(
  'component/MoneyItem',
  piece('common/money.png', { name: 'bg', left: 14, right: 10, y: 10, height: 40 }),
  image({ name: 'icon', y: 6, width: 48, height: 48 }),
  mark({ name: 'txtMoney', left: 48, right: 42, height: 58, align: 'center', valign: 'middle' }),
  signButton('plus', { name: 'btnAdd', right: 0, y: 10, width: 40, height: 40 }),
);
