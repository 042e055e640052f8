import type { Node } from '../../engine/Node';
import { group, type Props } from '../../engine/scene';
import { piece } from '../../uikit/kit/frames';
import { progress } from '../../uikit/kit/lines';
import { figure } from '../../uikit/kit/living';
import { campSign } from '../../uikit/kit/plates';
import { at, middle } from '../../uikit/kit/sizes';
import { mark } from '../../uikit/kit/texts';

/** A boss on its rock, 480 by 560, with what is left of its life: `showBoss(ui.boss, monsters)`. */
export const bossOnRock = <const N extends string>(name: N, props: Props<Node>) =>
  group(
    name,
    { width: 480, height: 560, ...props },
    piece('common/glow.png', { ...at(-10, 120, 500, 400), alpha: 0.55 }),
    figure({ name: 'hero', x: 240, y: 524, scale: 1.24 }),
    campSign('camp', { x: 40, y: 0 }),
    mark({ name: 'txtLv', ...at(106, 2, 280, 34), valign: 'middle', fontSize: 26 }),
    progress({ name: 'bar', tone: 'red', ...at(106, 38, 340, 28) }),
    mark({ name: 'txtLife', ...at(106, 36, 340, 30), ...middle, fontSize: 20 }),
  );
