import { GridPreset } from '../../data/GridPreset';
import { at, button, dialog, heading, image, inset, lineGrids, middle, scene, stamp, text } from '../../gamekit/kit';

/** The row of rewards with its heading, and the stamp for when they are taken. */
export const perks = (y: number, label = '奖励预览') =>
  [
    heading({ label, x: 70, y }),
    inset(50, y + 48, 520, 136),
    lineGrids({ name: 'rewards', y: y + 62, type: GridPreset.ITEM1 }),
    stamp({ name: 'taken', label: '已领取', x: 310, y: y + 116, visible: false }),
  ] as const;

/**
 * What the host rewards, and the one thing to do for it: `showPerks(ui, items, isTaken)`, `this.press('btnDo', ...)`. The
 * picture is 548 by 220.
 */
export const perkDialog = <const P extends string>(
  path: P,
  title: string,
  { picture, label, note = '' }: { picture: string; label: string; note?: string },
) =>
  scene(
    path,
    dialog(
      title,
      620,
      660,
      image({ skin: picture, ...at(36, 60, 548, 220) }),
      ...perks(296),
      text({ name: 'txtNote', text: note, ...at(50, 492, 520, 40), ...middle }),
      button({ name: 'btnDo', label, x: 200, y: 544, width: 220 }),
    ),
  );
