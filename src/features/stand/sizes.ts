/** How high the pages below the hero are. The way back stands at their bottom left: keep 120 by 90 free. */
export const PAGE_HEIGHT = 510;
/** What stands above a page that needs all the room: the head bar, the title and the tabs. */
export const ABOVE = 214;
