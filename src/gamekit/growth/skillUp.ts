import { scene, several } from '../../engine/scene';
import { button } from '../../uikit/kit/buttons';
import { dialog, piece } from '../../uikit/kit/frames';
import { heading } from '../../uikit/kit/plates';
import { middle } from '../../uikit/kit/sizes';
import { text } from '../../uikit/kit/texts';
import { materialSlot } from './materialSlot';
import { skillCard } from './skillCard';
import { SKILL_UP } from './skillUpSizes';

/**
 * A skill, what it becomes, and what that takes: `skillUp(path, '天赋升级', { more: '查看', full: '...' })`. `showSkillUp`
 * fills it.
 */
export const skillUp = (path: string, title: string, { more, full }: { more: string; full: string }) =>
  scene(
    path,
    dialog(
      title,
      640,
      SKILL_UP.growing,
      skillCard('now', { x: 36, y: 76, width: 568 }),
      text({ name: 'txtFull', text: full, x: 40, y: 218, width: 560, height: 44, ...middle, fontSize: 26 }),
      piece('common/arrow_down.png', { name: 'arrow', x: 304, y: 206 }),
      skillCard('next', { x: 36, y: 246, width: 568 }),
      heading({ name: 'headCosts', label: '升级消耗', x: 80, y: 390 }),
      several('slots', 3, (_, name) => materialSlot(name, { y: 450 })),
      button({ name: 'btnMore', label: more, tone: 'blue', bottom: 40 }),
      button({ name: 'btnUp', label: '升级', tone: 'jade', bottom: 40 }),
    ),
  );
