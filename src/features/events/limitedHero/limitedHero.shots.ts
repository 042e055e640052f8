import { Panel, PanelManager, SummonElitePopoutInfo, set } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { AbsHeroUpgradePanel } from '../goals/AbsHeroUpgradePanel';
import { ArriveGiftPanel } from '../goals/ArriveGiftPanel';
import { hostOf } from '../host/hosts';
import { PremiumGiftPanel } from '../premiumGifts/PremiumGiftPanel';
import { AbsHeroDetailPanel } from './AbsHeroDetailPanel';
import { LimitHeroPanel } from './LimitHeroPanel';
import { LimitHeroPreView } from './LimitHeroPreView';
import { LimitHeroSelectPanel } from './LimitHeroSelectPanel';

const summon = (group: Panel) => async () => {
  await opened(LimitHeroPanel.instance, () => PanelManager.open(group), 600);
  // The server has a question first.
  LimitHeroSelectPanel.instance.close();
};
const event = async (run: () => unknown) => {
  await summon(Panel.EVENTS_3080)();
  return run();
};
const popout = (body: string) =>
  set(new SummonElitePopoutInfo(), { body, leftTime: 200_000, panelID: Panel.LIMITED_HERO });

shots({
  limitedHero: summon(Panel.EVENTS),
  limitedHeroByNight: summon(Panel.EVENTS_3080),
  limitedHeroDetail: () =>
    event(() => opened(AbsHeroDetailPanel.instance, (dialog) => dialog.showOver(LimitHeroPanel.instance))),
  limitedHeroNews: () => opened(LimitHeroPreView.instance, (view) => view.show([popout('401001')]), 500),
  limitedHeroWish: () =>
    event(() => opened(LimitHeroSelectPanel.instance, (dialog) => dialog.show(LimitHeroPanel.instance.tab?.id ?? 0))),
  heroUpgrades: () =>
    event(() => opened(AbsHeroUpgradePanel.instance, () => hostOf(Panel.EVENTS_3080).show(Panel.HERO_UPGRADES_3083))),
  eventGoals: () =>
    event(() => opened(ArriveGiftPanel.instance, () => hostOf(Panel.EVENTS_3080).show(Panel.EVENT_GOALS_3084))),
  premiumGifts: () =>
    event(() => opened(PremiumGiftPanel.instance, () => hostOf(Panel.EVENTS_3080).show(Panel.PREMIUM_GIFTS_3082), 300)),
});
