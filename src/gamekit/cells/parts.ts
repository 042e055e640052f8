import { widget } from '../../engine/scene';
import type { Grid } from './Grid';
import type { SkillGrid } from './SkillGrid';
import type { SkillGrid1 } from './SkillGrid1';
import type { StarRow } from './StarRow';

/** A cell for anything, 110 by 110: `grid({ name: 'reward', x: 40, y: 90, type: GridPreset.ITEM1 })`. */
export const grid = widget<Grid>('module/grid/Grid');

/** A skill, 88 by 88: `skillGrid({ name: 'skill1', x: 40, y: 90 })`. */
export const skillGrid = widget<SkillGrid>('module/grid/SkillGrid');
/** A skill of a pet or a divine weapon, 90 by 90. */
export const skillGrid1 = widget<SkillGrid1>('module/grid/SkillGrid1');

/**
 * The stars of a hero, around a point: `box({ x: 360, y: 90 }, starRow({ name: 'stars' }))`, `ui.stars.setCount(hero.star,
 * true)`. With other skins it shows grades over their slots.
 */
export const starRow = widget<StarRow>('module/grid/StarRow');
