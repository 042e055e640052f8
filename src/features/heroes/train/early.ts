import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import { HeroTab, hangInHeroWindow } from '../../../gamekit/heroes/heroWindow';
import { Panel, panel, receive } from '../../../uikit/panel';
import { showBest } from '../list/showBest';
import { hasGearNews } from '../window/gearNews';
import { HeroTrainPanel } from './HeroTrainPanel';
import { HeroUpgradePanel } from './HeroUpgradePanel';
import { canPay } from './trainingState';

panel(HeroTrainPanel, { [Panel.HERO_TRAINING]: () => showBest(HeroTab.TRAIN) });
receive(HeroUpgradePanel);

hangInHeroWindow({
  [HeroTab.TRAIN]: {
    page: () => HeroTrainPanel.instance,
    hasBetter: (hero) => hasGearNews(hero) || (!!HeroWatch.now && canPay(HeroWatch.now, hero.maxQuality)),
  },
});
