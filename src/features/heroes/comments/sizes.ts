export const ROW = 612;
export const LEAST_ROW = 108;
/** How a comment is set. */
export const WORDS = { width: 470, fontSize: 24, leading: 4, wrap: true } as const;
/** Above and below it. */
export const AROUND_WORDS = 64;
