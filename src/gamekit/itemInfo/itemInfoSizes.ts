/** Of the whole dialog. */
export const WIDTH = 600;
/** Height of a block's heading, and of one line in it. */
export const HEAD = 44;
export const LINE = 44;
export const SKILL = 96;
