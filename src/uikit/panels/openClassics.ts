import { entry } from '../entry';

/** Battles of old, to be fought once more. */
export const openClassics = entry();
