import { AttrId } from '../../../data/attributes';
import type { ProgressBar } from '../../../engine/controls/ProgressBar';
import type { Owner } from '../../../engine/owner';
import type { Label } from '../../../engine/text/Label';
import { tween } from '../../../engine/tweens';
import { numberFix } from '../../../uikit/numbers';
import { Lang, RoleData } from '../../../uikit/panel';

/** How far the player is. `max` is 0 on the highest level. */
export interface Exp {
  lv: number;
  exp: number;
  max: number;
}

export const expNow = (): Exp => ({
  lv: RoleData.roleBase.lv,
  exp: RoleData.getAttr(AttrId.EXP),
  max: RoleData.getAttr(AttrId.EXP_MAX),
});

/** How long the bar runs. */
const WITHIN_LEVEL = 1000;
const ACROSS_LEVELS = 800;

/** What the bar shows on its way, `share` from 0 to 1. However many levels there were, it runs full once. */
export function expAt(before: Exp, now: Exp, share: number): Exp {
  if (!now.max || share >= 1) return now;
  if (now.lv <= before.lv) return { ...now, exp: before.exp + (now.exp - before.exp) * share };
  const missing = Math.max(0, before.max - before.exp);
  const gained = (missing + now.exp) * share;
  return gained < missing ? { ...before, exp: before.exp + gained } : { ...now, exp: gained - missing };
}

interface View {
  txtLv: Label;
  expBar: ProgressBar;
  txtExp: Label;
}

/** Runs from what the player had to what he has now. */
export function runExpBar(owner: Owner, ui: View, before: Exp, levelText: (lv: number) => string) {
  const now = expNow();
  const show = (share: number) => {
    const { lv, exp, max } = expAt(before, now, share);
    ui.txtLv.rawText = levelText(lv);
    ui.expBar.value = max ? exp / max : 1;
    ui.txtExp.rawText = max ? `${Math.round(exp)}/${max}` : `${numberFix(exp)}/${Lang.getLang('已满级')}`;
  };
  show(0);
  if (!now.max) return;
  tween(owner, { share: 0 }, { share: 1 }, now.lv > before.lv ? ACROSS_LEVELS : WITHIN_LEVEL, { step: show });
}
