/** The rune window, and where its pages begin in it. */
export const WINDOW = { width: 640, height: 1112, pages: 128 };
/** They are 600 wide. Above them lies the altar with the rune, which refining takes for itself. */
export const ALTAR = 258;
export const PAGE = WINDOW.height - WINDOW.pages - 36;
