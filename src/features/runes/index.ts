import { DataFuwen } from '../../gamekit/cells/GridData';
import { CraftTab, craftPage } from '../../gamekit/growth/craftTabs';
import { HeroTab, hangInHeroWindow } from '../../gamekit/heroes/heroWindow';
import { openRune } from '../../gamekit/itemInfo/itemEntries';
import { explains } from '../../gamekit/tips/TipRouter';
import { ReceiveOrder } from '../../net/receive';
import { receive } from '../../uikit/panel';
import { HeroMainPanel } from '../heroes/window/HeroMainPanel';
import { SFuwenPanel } from './melting/SFuwenPanel';
import { SmithyRewardPanel } from './melting/SmithyRewardPanel';
import { canActivate, couldFill, RuneSlots, SLOTS } from './RuneSlots';
import { FuwenJinglian } from './refining/FuwenJinglian';
import { FuwenPrePanel } from './skills/FuwenPrePanel';
import { FuwenSkillPanel } from './skills/FuwenSkillPanel';
import { FuWenListPanel } from './wearing/FuWenListPanel';
import { HeroFuWenPanel } from './wearing/HeroFuWenPanel';
import { FuWenDesPanel } from './window/FuWenDesPanel';
import { FuWenLvPanel } from './window/FuWenLvPanel';
import { FuWenPanel } from './window/FuWenPanel';
import { FuWenResetPanel } from './window/FuWenResetPanel';

hangInHeroWindow({
  [HeroTab.FUWEN]: {
    page: () => HeroFuWenPanel.instance,
    hasNews: (hero) => SLOTS.some((slot) => canActivate(hero, slot)),
    hasBetter: (hero) => SLOTS.some((slot) => couldFill(hero, slot)),
  },
});
openRune.fill((rune, list) => FuWenPanel.instance.show(rune, list));
craftPage.fill({ [CraftTab.FUWEN]: () => SFuwenPanel.instance });

// Those that the player has not got.
explains(DataFuwen, (rune) => {
  FuwenPrePanel.instance.show(rune);
  return FuwenPrePanel.instance;
});

receive(RuneSlots, ReceiveOrder.STORES);

const showAgain = () => HeroMainPanel.instance.refreshSoon();
const follow = () => FuWenPanel.instance.follow();
receive({
  GC_HERO_EQUIP_QUERY: follow,
  GC_FUWEN_UNLOCK_GRID() {
    showAgain();
    follow();
  },
  GC_FUWEN_PUTON: showAgain,
  GC_FUWEN_PUTOFF: showAgain,
  GC_FUWEN_REFRESH_QUERY: showAgain,
  GC_FUWEN_LV_UP_QUERY() {
    showAgain();
    FuWenPanel.instance.refreshSoon();
  },
  GC_FUWEN_BAG_CHANGE() {
    showAgain();
    follow();
    FuWenListPanel.instance.refreshSoon();
  },
});
receive(FuWenPanel);
receive(FuWenListPanel);
receive(FuWenDesPanel);
receive(FuWenLvPanel);
receive(FuWenResetPanel);
receive(FuwenJinglian);
receive(FuwenSkillPanel);
receive(SmithyRewardPanel);
receive(SFuwenPanel);
