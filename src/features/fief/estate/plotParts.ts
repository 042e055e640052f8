/*
 * Describes one plot as nested boxes and pictures, and keeps no state itself. Everything lies
 * within `all`, so the contents can be shifted as one against the plot. The ground, the building's
 * picture and the bubble take presses, while the decoration around them is marked as ghost. The
 * names given here are those of the fields in `PlotView`, so a part renamed here must be renamed
 * there too.
 */
import { at, box, image, middle, note, piece, press, text } from '../../../gamekit/kit';
import { PLOT } from './buildings';

/**
 * The picture is 86 high but the box named `bubble` only 68, so the lowest 18 hang out below it.
 */
const BUBBLE = { width: 84, height: 86 };
const SIGN = { width: 136, height: 74 };

/** What can be seen of a plot, measured from its corner: `showPlot` fills it. */
export const plotParts = () =>
  [
    box(
      { name: 'all', ...PLOT, through: true },
      image({ name: 'ground', ...at(-42, 78, 164, 96) }, press()),
      image({ name: 'terrace', anchorX: 0.5, anchorY: 0.5, ghost: true }),
      image({ name: 'imgIcon', anchorX: 0.5, anchorY: 0.5 }, press()),
      box({ name: 'light', ghost: true }),
      box(
        { name: 'hammer', ...at(-2, 12, BUBBLE.width, BUBBLE.height), ghost: true },
        image({ skin: 'fief/bubble.png', ...BUBBLE }),
        piece('common/icon_build.png', at(22, 8, 40, 40)),
        text({ text: '建造', ...at(4, 46, 76, 22), ...middle, fontSize: 18 }),
      ),
      box(
        { name: 'sign', ...at(-28, 14, SIGN.width, SIGN.height), ghost: true },
        image({ skin: 'fief/sign.png', ...SIGN }),
        note({ name: 'txtName', ...at(10, 7, SIGN.width - 20, 24), ...middle }),
        text({ name: 'txtUnlock', ...at(10, 31, SIGN.width - 20, 26), ...middle, fontSize: 20 }),
      ),
      box(
        { name: 'bubble', width: BUBBLE.width, height: 68, solid: true },
        press(),
        box({ name: 'glow', x: BUBBLE.width / 2, y: 36, ghost: true }),
        image({ skin: 'fief/bubble.png', ...BUBBLE, through: true }),
        image({ name: 'imgOutput', ...at(15, 8, 54, 54), through: true }),
      ),
    ),
  ] as const;
