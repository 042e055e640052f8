import type { Part } from '../../engine/scene';
import { insetDown } from '../../uikit/kit/frames';
import { goods } from '../widgets/goods';
import { eventGround } from './eventGround';

/** What an event sells, on the ground of its pages. Other parts have room from 170 to 300. */
export const eventShop = <const C extends Part[], const L extends Parameters<typeof eventGround>[0]>(
  look: L,
  ...more: C
) =>
  eventGround(look, insetDown(30, 300, 30, 24), goods('goods', { x: 48, width: 624, top: 304, bottom: 28 }), ...more);
