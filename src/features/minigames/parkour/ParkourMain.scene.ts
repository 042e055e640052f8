/*
 * Builds the same page twice, once for each world.
 */
import { parkourScene } from './pages';

export const ParkourMainScene = parkourScene('Parkour');
export const Parkour2MainScene = parkourScene('Parkour2');
