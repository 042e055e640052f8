export const COLLAPSED = 216;
/** Around the description: what stands below it. */
export const BELOW_WORDS = 108;
export const CHEST = 96;
export const WORDS = { width: 580, fontSize: 20, leading: 6 };
