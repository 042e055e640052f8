/*
 * Gives each world's first page, fetched only when asked for.
 */
import { Parkour2Main, ParkourMain } from './ParkourMain';

export const maples = { firstPage: () => ParkourMain.instance };
export const ghosts = { firstPage: () => Parkour2Main.instance };
