import { HEAD_ROOM, MENU_ROOM } from '../../../uikit/kit/room';

/** How high the pages below the hero are. The way back stands at their bottom left: keep 120 by 90 free. */
export const PAGE_HEIGHT = 424;

/** What the window's bars take of a page that covers the hero. */
export const BARS = HEAD_ROOM + MENU_ROOM;
