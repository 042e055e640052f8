import { widget } from '../../engine/scene';
import type { Grid } from './Grid';

/** A cell for anything, 110 by 110: `grid({ name: 'reward', x: 40, y: 90, type: GridPreset.ITEM1 })`. */
export const grid = widget<Grid>('module/grid/Grid');
