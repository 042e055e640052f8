import { group, image, text } from '../../../gamekit/kit';

const BONUSES = ['固定值属性+100%', '新增一条百分比属性', '当前兵符全部技能等级+1'];
const LINE = 46;

/** What the three stages of refining bring, each with its light. `showStages` lights them. 420 by 138. */
export const stageLights = <const N extends string>(name: N, x: number, y: number, isDark = false) => {
  const line = <const M extends 1 | 2 | 3>(n: M) =>
    [
      image({ name: `imgIcon${n}`, skin: 'fuwen/stage_off.png', y: (n - 1) * LINE, width: 40, height: 40 }),
      text({
        name: `txtAttr${n}`,
        text: BONUSES[n - 1],
        x: 52,
        y: (n - 1) * LINE,
        width: 368,
        height: 40,
        valign: 'middle',
        ...(isDark && { color: '#fff6dc' }),
      }),
    ] as const;
  return group(name, { x, y, width: 420, height: 3 * LINE, through: true }, ...line(1), ...line(2), ...line(3));
};
