import { eventPage } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { AbsHeroUpgradePanel } from './AbsHeroUpgradePanel';
import { ArriveGiftPanel } from './ArriveGiftPanel';

eventPage(() => AbsHeroUpgradePanel.instance, {
  ids: [Panel.HERO_UPGRADES, Panel.HERO_UPGRADES_3083, Panel.HERO_UPGRADES_4304, Panel.HERO_UPGRADES_4404],
  answers: ['GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY'],
});
eventPage(() => ArriveGiftPanel.instance, {
  ids: [Panel.EVENT_GOALS, Panel.EVENT_GOALS_3084, Panel.EVENT_GOALS_4305, Panel.EVENT_GOALS_4405],
  answers: ['GC_ABS_ACT_SUMMON_WIN_SCORE_QUERY'],
  takesOthers: true,
});
