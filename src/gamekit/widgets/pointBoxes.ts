import { box, image } from '../../engine/parts';
import { group, several } from '../../engine/scene';
import { press } from '../../uikit/kit/buttons';
import { progress, redDot } from '../../uikit/kit/lines';
import { figure } from '../../uikit/kit/living';
import { at, middle } from '../../uikit/kit/sizes';
import { text } from '../../uikit/kit/texts';

const CHEST = 84;
const BAR = 96;
const USUAL = { y: 0, width: 72, height: 68 };
const GREAT = { y: -12, width: 88, height: 82 };

interface Place {
  x?: number;
  y?: number;
  width?: number;
  /** What the points are. Without it they are not told there, and the bar takes the whole width. */
  label?: string;
  /** How many boxes. */
  count: number;
  /** The last one is larger. */
  endsGreat?: boolean;
}

/**
 * Points that add up along a bar, with boxes that open on the way: `pointBoxes('activity', { label: '活跃值', count: 4 })`, 116
 * high. Each box stands at the end of a segment of the bar. `showPointBoxes` fills it.
 */
export const pointBoxes = <const N extends string>(
  name: N,
  { width = 620, label, count, endsGreat = false, ...place }: Place,
) => {
  const from = label ? BAR : 0;
  const bar = width - from - 46;
  const chest = Math.min(CHEST, bar / count);
  const inMiddle = (size: typeof USUAL) => ({ ...size, x: (chest - size.width) / 2 });
  return group(
    name,
    { width, height: 116, ...place },
    text({ name: 'txtPoints', ...at(0, 26, 88, 36), ...middle, fontSize: 30, visible: !!label }),
    text({ text: label ?? '', ...at(0, 62, 88, 28), ...middle, fontSize: 18 }),
    progress({ name: 'bar', tone: 'gold', x: from, y: 56, width: bar }),
    several('boxes', count, (i) =>
      box(
        at(from + (bar / count) * (i + 1) - chest / 2, 0, chest, 112),
        press(),
        figure({ name: 'light', x: chest / 2, y: 40, type: 1, action: 'animation', body: 10420, visible: false }),
        image({ name: 'chest', ...inMiddle(endsGreat && i === count - 1 ? GREAT : USUAL) }),
        text({ name: 'txtNeed', ...at(0, 84, chest, 28), ...middle, fontSize: 20 }),
        redDot({ name: 'dot', x: chest - 26, y: -6 }),
      ),
    ),
  );
};
