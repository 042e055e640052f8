import type { UnionSkillInfo } from '../../../net/records';

export const STEPS = 8;

/** A level whose steps are all done is shown until the first step of the next one. */
export function progressOf({ lv, maxLv, exp }: Pick<UnionSkillInfo, 'lv' | 'maxLv' | 'exp'>) {
  const isWhole = lv > 0 && exp === 0;
  return { full: isWhole ? STEPS : exp, text: `${isWhole && lv < maxLv ? lv - 1 : lv}/${maxLv}` };
}
