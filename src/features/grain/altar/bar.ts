/** How the steps stand along the bar of an altar. */
export const BAR = { x: 70, width: 520 };
export const STEP = 150;
/** The middle of a step that needs so much. */
export const stepAt = (needed: number, cap: number) => BAR.x + (cap > 0 ? (BAR.width * needed) / cap : 0);
