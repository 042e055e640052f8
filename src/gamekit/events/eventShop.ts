import type { Part, Props } from '../../engine/scene';
import { insetDown } from '../../uikit/kit/frames';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { goods } from '../widgets/goods';
import { packRows } from '../widgets/packRows';
import { rewardRows } from '../widgets/rewardRows';
import { type EventLook, eventGround } from './eventGround';

// What most events are: a list on the ground of their pages. Other parts have room from 170 to 300.

const ground = () => insetDown(30, 300, 30, 24);
const list: Props<ScrollViewRoll> = { left: 42, width: 636, top: 312, bottom: 36 };

/** What an event sells, one by one: `showGoods`. */
export const eventShop = <const C extends Part[], const L extends EventLook>(look: L, ...more: C) =>
  eventGround(look, ground(), goods('goods', { x: 48, width: 624, top: 304, bottom: 28 }), ...more);

/** What an event sells in packs of several things: `showPack`. */
export const eventPacks = <const C extends Part[], const L extends EventLook & { isNamed?: boolean }>(
  { isNamed, ...look }: L,
  ...more: C
) => eventGround(look as L, ground(), packRows('packs', { ...list, isNamed }), ...more);

/** What can be done while an event runs, and what that brings: `TasksPage` shows it. */
export const eventTasks = <const C extends Part[], const L extends EventLook>(look: L, ...more: C) =>
  eventGround(look, ground(), rewardRows('tasks', list), ...more);
