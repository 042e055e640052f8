import { box, image } from '../../engine/parts';
import { group, several } from '../../engine/scene';
import { press } from '../../uikit/kit/buttons';
import { progress, redDot } from '../../uikit/kit/lines';
import { figure } from '../../uikit/kit/living';
import { at, middle } from '../../uikit/kit/sizes';
import { text } from '../../uikit/kit/texts';

const CHEST = 84;
const BAR = 96;
const USUAL = at(6, 0, 72, 68);
const GREAT = at(-2, -12, 88, 82);

interface Place {
  x?: number;
  y?: number;
  width?: number;
  /** What the points are. */
  label: string;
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
  const bar = width - BAR - 46;
  return group(
    name,
    { width, height: 116, ...place },
    text({ name: 'txtPoints', ...at(0, 26, 88, 36), ...middle, fontSize: 30 }),
    text({ text: label, ...at(0, 62, 88, 28), ...middle, fontSize: 18 }),
    progress({ name: 'bar', tone: 'gold', x: BAR, y: 56, width: bar }),
    several('boxes', count, (i) =>
      box(
        at(BAR + (bar / count) * (i + 1) - CHEST / 2, 0, CHEST, 112),
        press(),
        figure({ name: 'light', x: CHEST / 2, y: 40, type: 1, action: 'animation', body: 10420, visible: false }),
        image({ name: 'chest', ...(endsGreat && i === count - 1 ? GREAT : USUAL) }),
        text({ name: 'txtNeed', ...at(0, 84, CHEST, 28), ...middle, fontSize: 20 }),
        redDot({ name: 'dot', x: 58, y: -6 }),
      ),
    ),
  );
};
