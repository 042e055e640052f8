import { cells, cellsOf, grid, heading, insetDown } from '../../gamekit/kit';

/** What comes back, in a dialog 640 wide, down to so far above its end. `showRewards` fills `items`. */
export const returned = (bottom: number) =>
  [
    heading({ label: '返还材料预览', x: 80, y: 66 }),
    insetDown(40, 114, 40, bottom),
    cells(
      'items',
      {
        x: 40,
        width: 560,
        top: 128,
        bottom: bottom + 4,
        ...cellsOf(110, 110, 4),
        spacingX: 20,
        spacingY: 12,
        pullsWhenFits: false,
      },
      grid({ name: 'grid' }),
    ),
  ] as const;
