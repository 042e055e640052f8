import { box, growth, mark, middle, scene, skillGrid, triumph } from '../../../gamekit/kit';

export const HeroUpgradeSuccessScene = scene(
  'heroSystem/train/HeroUpgradeSuccess',
  triumph(
    '进阶成功',
    460,
    growth('growth', 500, { x: 80, y: 76, isDark: true }),
    box(
      { name: 'boxSkill', y: 316, width: 660, height: 120 },
      mark({
        name: 'txtNew',
        text: '解锁技能',
        x: 130,
        width: 150,
        height: 88,
        ...middle,
        fontSize: 26,
        color: '#ffe07a',
      }),
      skillGrid({ name: 'skill', x: 300 }),
    ),
  ),
);
