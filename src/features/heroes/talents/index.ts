import { Panel, receive, receiver } from '../../../uikit/panel';
import { isPanelClosed } from '../../../uikit/panels/registry';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { hangInHeroWindow } from '../window/heroWindow';
import { HeroTalentActive } from './HeroTalentActive';
import { HeroTalentPanel } from './HeroTalentPanel';
import { HeroTalentPreview } from './HeroTalentPreview';
import { HeroTalentUp } from './HeroTalentUp';
import { HerotalentUnlock } from './HerotalentUnlock';
import { TalentNews } from './talents';

hangInHeroWindow({
  btnTalent: {
    press: (hero) => HeroTalentPanel.instance.show(hero),
    isShown: (hero) => !!TalentNews.of(hero) && !isPanelClosed(Panel.HERO_TALENTS),
    hasNews: (hero) => !!TalentNews.of(hero)?.isRed,
  },
});

receive(receiver(() => TalentNews, 'GC_HERO_BAG_DYNAMIC', 'GC_TIANFU_BTN'));
receive({ GC_TIANFU_BTN: () => HeroMainPanel.instance.refreshSoon() });
receive(receiver(() => HeroTalentPanel.instance, 'GC_TIANFU_QUERY'));
receive(receiver(() => HerotalentUnlock.instance, 'GC_TIANFU_LOCK_QUERY', 'GC_TIANFU_LOCK_DO'));
receive(receiver(() => HeroTalentActive.instance, 'GC_TIANFU_ON_QUERY', 'GC_TIANFU_ON_DO'));
receive(receiver(() => HeroTalentUp.instance, 'GC_TIANFU_UP_QUERY', 'GC_TIANFU_UP_DO'));
receive(receiver(() => HeroTalentPreview.instance, 'GC_TIANFU_PREVIEW'));
