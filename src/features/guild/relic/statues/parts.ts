import { GridPreset } from '../../../../data/GridPreset';
import { at, grid, heading, lineGrids, mark, middle, progress } from '../../../../gamekit/kit';

/** Of the dialogs about those who stand in the way. */
export const WIDTH = 640;

/** The leader, and the life of all: `showGuards` fills it. */
export const guards = (y: number) =>
  [
    grid({ name: 'gridTarget', type: GridPreset.HERO1, x: 70, y }),
    progress({ name: 'jindu', tone: 'red', x: 200, y: y + 36, width: 370, height: 38 }),
    mark({ name: 'txtJindu', ...at(200, y + 36, 370, 36), ...middle, fontSize: 22 }),
  ] as const;

/** What a victory brings, in the middle. */
export const spoils = (y: number) =>
  [
    heading({ label: '战胜奖励', x: (WIDTH - 480) / 2, y }),
    lineGrids({ name: 'rewards', y: y + 52, scale: 0.9, type: GridPreset.ITEM1 }),
  ] as const;
