import { box, image } from '../../engine/parts';
import type { Part } from '../../engine/scene';
import { inset, piece } from '../../uikit/kit/frames';
import { oldPrice, priceButton } from '../../uikit/kit/rewards';
import { at, middle } from '../../uikit/kit/sizes';
import { mark, text } from '../../uikit/kit/texts';
import { packRows } from '../widgets/packRows';
import { type EventLook, eventGround } from './eventGround';

/** Three packs that cost less when they are bought together: `TogetherPage` shows them. */
export const packsTogether = <const C extends Part[], const L extends EventLook>(look: L, ...more: C) =>
  eventGround(
    look,
    piece('common/toast.png', at(4, 124, 440, 42)),
    mark({ text: '每日刷新 优惠不停', ...at(14, 124, 420, 40), ...middle, fontSize: 26, color: '#9dffc4' }),
    inset(30, 300, 660, 614),
    packRows(
      'packs',
      { left: 42, width: 636, top: 312, height: 470, before: 92, elastic: 0 },
      image({ name: 'icon', ...at(16, 36, 80, 80) }),
    ),
    box(
      { name: 'boxOne', left: 42, top: 796, width: 636, height: 108 },
      piece('common/row_gold.png', { width: 636, height: 108 }),
      text({ text: '一键购买所有礼包', ...at(24, 0, 380, 108), valign: 'middle', fontSize: 26 }),
      oldPrice('old', { x: 270, y: 39 }),
      priceButton('all', { x: 416, y: 16, tone: 'red' }),
    ),
    ...more,
  );
