import { Combat } from '../../../data/Combat';

/** What a seat is asked about for. */
export const TAKES = Combat.DRAGON_LAIR_SEAT;
/** Under which the server knows a seat. */
export const seatText = (zone: number, cityId: number, index: number) => `${zone}|${cityId}|${index}`;
