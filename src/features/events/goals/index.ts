/*
 * Binds both goal pages to their panel ids, four for each, so one panel serves every run of its
 * kind of event.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { AbsHeroUpgradePanel } from './AbsHeroUpgradePanel';
import { ArriveGiftPanel } from './ArriveGiftPanel';

eventPage(AbsHeroUpgradePanel, {
  ids: [Panel.HERO_UPGRADES, Panel.HERO_UPGRADES_3083, Panel.HERO_UPGRADES_4304, Panel.HERO_UPGRADES_4404],
});
eventPage(ArriveGiftPanel, {
  ids: [Panel.EVENT_GOALS, Panel.EVENT_GOALS_3084, Panel.EVENT_GOALS_4305, Panel.EVENT_GOALS_4405],
  takesOthers: true,
});
