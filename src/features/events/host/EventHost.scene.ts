/*
 * Builds the two frames in which events open, one filling the screen and one a dialog. Both have
 * the same three parts: `tabs` to choose an event, `place` to hold its page, and `empty` for when
 * there is none. `eventTabs` describes a single tab and leaves position and width to the caller.
 */
import {
  at,
  backdrop,
  box,
  cells,
  dialog,
  emptyState,
  HEAD_ROOM,
  image,
  inset,
  MENU_ROOM,
  mark,
  middle,
  type Props,
  piece,
  press,
  redDot,
  scene,
  signButton,
} from '../../../gamekit/kit';
import type { ScrollViewRoll } from '../../../uikit/scroll/ScrollViewRoll';

/**
 * `place` starts right below this height. The page behind begins 24 higher and the rail's picture
 * is 12 taller, so they overlap and no gap shows.
 */
const RAIL = 134;
/**
 * Spread into the cells, and its height also sizes the dialog's inset.
 */
const TAB = { cellWidth: 116, cellHeight: 116 };

/** One for each event of the group: its sign, its name, and whether something waits there. */
const eventTabs = (props: Props<ScrollViewRoll>) =>
  cells(
    'tabs',
    { direction: 'horizontal', height: TAB.cellHeight, ...TAB, elastic: 60, ...props },
    image({ name: 'light', skin: 'events/tab_on.png', ...at(3, 0, 110, 110) }),
    image({ name: 'icon', ...at(58, 46, 84, 84), anchorX: 0.5, anchorY: 0.5 }),
    box({ name: 'effect', x: 58, y: 46 }),
    mark({ name: 'txtName', ...at(2, 84, TAB.cellWidth - 4, 30), ...middle, fontSize: 20, even: true }),
    redDot({ name: 'dot', x: 84, y: 4 }),
    press({ sound: 'page' }),
  );

/**
 * Comes before `place` in both frames, so an opened page lies over it.
 */
const nothing = (y: number) => emptyState('empty', '功能尚未开放，敬请期待', { centerX: 0, y });

/** Events bring their own pictures: around them there are only their tabs. */
export const eventHost = () =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#2a1712'),
    piece('common/page.png', { left: 0, right: 0, top: HEAD_ROOM + RAIL - 24, bottom: MENU_ROOM }),
    nothing(560),
    box({ name: 'place', left: 0, right: 0, top: HEAD_ROOM + RAIL, bottom: MENU_ROOM, clip: true }),
    box(
      { ...at(0, HEAD_ROOM, 720, RAIL), solid: true },
      image({ skin: 'events/rail.png', width: 720, height: RAIL + 12 }),
      eventTabs({ x: 12, y: 8, width: 612 }),
      signButton('close', { name: 'btnClose', x: 640, y: 30 }),
    ),
  );

export const EventHostScene = scene('events/EventHost', eventHost());

/**
 * With HEIGHT this fixes the room for pages: 690 - 72 is 618, and 1080 - 248 is 832.
 */
const WIDTH = 690;
const HEIGHT = 1080;

/** Privileges open over whatever the player does. Their pages are 618 wide and 832 high. */
export const PrivilegeHubScene = scene(
  'events/PrivilegeHub',
  dialog(
    '荣耀终身卡',
    WIDTH,
    HEIGHT,
    inset(36, 66, WIDTH - 72, TAB.cellHeight + 14),
    eventTabs({ x: 44, y: 74, width: WIDTH - 88 }),
    nothing(520),
    box({ name: 'place', ...at(36, 208, WIDTH - 72, HEIGHT - 248), clip: true }),
  ),
);
