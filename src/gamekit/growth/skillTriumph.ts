import { scene } from '../../engine/scene';
import { middle } from '../../uikit/kit/sizes';
import { mark, story } from '../../uikit/kit/texts';
import { skillGrid } from '../cells/parts';
import { triumph } from './triumph';

/** A skill has been gained: `skillTriumph('heroSystem/GraspSuccessPanel', '领悟成功')`, for a `SkillSuccess`. */
export const skillTriumph = (path: string, title: string) =>
  scene(
    path,
    triumph(
      title,
      360,
      skillGrid({ name: 'skill', x: 264, y: 70, scale: 1.5 }),
      mark({ name: 'txtName', x: 60, y: 214, width: 540, height: 44, ...middle, fontSize: 30, color: '#ffe07a' }),
      story({
        name: 'txtDesc',
        x: 70,
        y: 262,
        width: 520,
        height: 76,
        align: 'center',
        overflow: 'shrink',
        color: '#fff6dc',
      }),
    ),
  );
