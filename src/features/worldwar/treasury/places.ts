export const SLOT = 136;

/** Three beside each other, from 0 on. */
export const placeOf = (slot: number) => ({ x: 96 + (slot % 3) * 156, y: 270 + Math.floor(slot / 3) * 156 });
