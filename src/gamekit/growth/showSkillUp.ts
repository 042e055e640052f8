/*
 * Fills the dialog of a skill from its present and next level; whether there is a `next` decides
 * which parts are seen and how high the box is.
 */
import type { ViewOf } from '../../engine/scene';
import type { ItemInfo, SkillInfo } from '../../net/records';
import { centerRow } from '../../uikit/places';
import { setDot } from '../../uikit/rewards';
import { hasItems, showNeededItems } from './neededItems';
import { type Ability, showSkillCard } from './showSkillCard';
import type { skillUp } from './skillUp';
import { SKILL_UP } from './skillUpSizes';

/** A skill without a next level has its highest. Hide `btnMore` before, where that leaves nothing to do. */
export function showSkillUp(
  ui: ViewOf<ReturnType<typeof skillUp>>,
  [now, next]: readonly (SkillInfo | Ability)[],
  costs: readonly ItemInfo[],
) {
  const { box, txtFull, arrow, headCosts, slots, btnUp, btnMore } = ui;
  ui.now.visible = !!now;
  if (now) showSkillCard(ui.now, now);
  if (next) showSkillCard(ui.next, next);
  ui.next.visible = arrow.visible = headCosts.visible = btnUp.visible = !!next;
  txtFull.visible = !next;
  // Costs that come without a `next` are dropped here, and the dot below ignores them too.
  showNeededItems(slots, next ? costs : []);
  centerRow(slots, box.width, 30);
  // `btnMore.visible` is only read here. Without a `next` the box is 390 high if that button
  // shows, otherwise 300.
  box.height = next ? SKILL_UP.growing : btnMore.visible ? SKILL_UP.full : SKILL_UP.bare;
  centerRow([btnMore, btnUp], box.width);
  setDot(btnUp, !!next && hasItems(costs));
}
