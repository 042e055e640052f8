import type { Image } from '../../engine/Image';
import { box, image } from '../../engine/parts';
import { group, type Props, several } from '../../engine/scene';
import { smallButton } from '../../uikit/kit/buttons';
import { plate } from '../../uikit/kit/plates';
import { at, middle } from '../../uikit/kit/sizes';
import { mark } from '../../uikit/kit/texts';
import { poser } from '../heroes/heroParts';

const WIDTH = 224;

/** The first in the middle, and above the others. */
const steps = [
  { x: 248, y: 330, size: 1.12 },
  { x: 16, y: 410, size: 0.92 },
  { x: 480, y: 440, size: 0.92 },
] as const;

/**
 * The three best of a contest in person, each on a step of 224: `honoured('best', { y: 150 })`, 720 by 710. `showHonoured`
 * fills it, and `this.ask(ui.best.steps[i].worship.btnGood, ...)` bows to one of them.
 */
export const honoured = <const N extends string>(name: N, props: Props<Image>) =>
  group(
    name,
    { width: 720, height: 710, through: true, ...props },
    several('steps', 3, (i) =>
      box(
        { x: steps[i].x, y: steps[i].y, width: WIDTH, height: 260, through: true },
        image({ skin: `contests/step${i + 1}.png`, y: -24, width: WIDTH, height: 284 }),
        poser({
          name: 'hero',
          x: WIDTH / 2,
          y: 4,
          scaleX: i === 2 ? -steps[i].size : steps[i].size,
          scaleY: steps[i].size,
        }),
        plate({ name: 'title', tone: 'red', ...at(32, 10, 160, 36), visible: false }),
        mark({ name: 'txtName', ...at(22, 46, WIDTH - 44, 34), ...middle, fontSize: 24 }),
        mark({ name: 'txtValue', ...at(22, 78, WIDTH - 44, 30), ...middle, fontSize: 20, color: '#ffe08a' }),
        group(
          'worship',
          { x: 46, y: 114, width: 132, height: 96 },
          smallButton({ name: 'btnGood', label: '膜拜', tone: 'gold' }),
          image({ skin: 'common/icon_thumb.png', x: 22, y: 62, width: 30, height: 30 }),
          mark({ name: 'txtCnt', ...at(58, 62, 74, 32), valign: 'middle', fontSize: 20 }),
        ),
      ),
    ),
  );
