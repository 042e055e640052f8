import { type FuwenInfo, Lang } from '../../../uikit/panel';

const HIGH = 3;
/** Whoever casts again would lose one. */
export const hasHighSkill = ({ skills }: Pick<FuwenInfo, 'skills'>) => skills.some(({ lv }) => lv >= HIGH);

/** How far the lucky cast is. Without a target there is none. */
export function luckOf(casts: number, target: number) {
  if (!target) return { share: 0, isNext: false, hint: '' };
  const left = target - casts;
  return {
    share: Math.min(casts, target) / target,
    isNext: left <= 0,
    hint: left > 0 ? Lang.getLangArg('再重铸{1}次触发幸运重铸', [left]) : Lang.getLang('本次重铸触发幸运重铸'),
  };
}
