import { box, group, image, several, text } from '../../../gamekit/kit';

const BONUSES = ['固定值属性+100%', '新增一条百分比属性', '当前兵符全部技能等级+1'];
const LINE = 46;

/** What the three stages of refining bring, each with its light. `showStages` lights them. 420 by 138. */
export const stageLights = <const N extends string>(name: N, x: number, y: number, isDark = false) => {
  const words = { x: 52, width: 368, height: 40, valign: 'middle', ...(isDark && { color: '#fff6dc' }) } as const;
  return group(
    name,
    { x, y, width: 420, height: 3 * LINE, through: true },
    several('stages', BONUSES.length, (i) =>
      box(
        { y: i * LINE },
        image({ name: 'light', skin: 'fuwen/stage_off.png', width: 40, height: 40 }),
        text({ name: 'bonus', text: BONUSES[i], ...words }),
      ),
    ),
  );
};
