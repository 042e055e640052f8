import { widget } from '../../engine/scene';
import type { HeroStand } from './HeroStand';

/** A hero on the dais of a camp: `heroStand({ name: 'stand', width: 720, height: 600 })`, `ui.stand.show(hero)`. */
export const heroStand = widget<HeroStand>('gamekit/stand/HeroStand');
