import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import { heroChanged, makesHeroes } from '../../../gamekit/bags/heroMessages';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { HeroTab, hangInHeroWindow, heroLookedAt } from '../../../gamekit/heroes/heroWindow';
import { empowerments } from '../../../gamekit/tips/SkillTip';
import { Msg, Panel, panel, receive, Toast } from '../../../uikit/panel';
import { showBest } from '../list/showBest';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { HeroStarPanel } from './HeroStarPanel';
import { HeroStarSuccessDialog } from './HeroStarSuccessDialog';
import { StarUps } from './starUps';

/** Some heroes have come to their end with them. */
const LAST_STARS = 5;
const isAtEnd = ({ star, up }: DataHero) => star === LAST_STARS && !up;

const isKnown = (hero: DataHero) => isAtEnd(hero) || !!StarUps.nextOf(hero) || !!StarUps.maxOf(hero);
const ask = ({ id, index }: DataHero) => Msg.CG_HERO_JUEXING_QUERY(id, index);

panel(HeroStarPanel, { [Panel.HERO_STARS]: () => showBest(HeroTab.STAR) });

hangInHeroWindow({
  [HeroTab.STAR]: {
    page: () => HeroStarPanel.instance,
    ask,
    isKnown,
    hasNews: (hero) => StarUps.nextOf(hero)?.canUp === 1,
    isRefused(hero) {
      const isRefused = isAtEnd(hero);
      if (isRefused) Toast.show('该武将星级已经升到最高');
      return isRefused;
    },
  },
});

empowerments.add(() => HeroStarPanel.instance.skillList);

heroLookedAt.add((hero) => isKnown(hero) || ask(hero));
// Whatever changes a hero may change what the next star asks for.
heroChanged.add(() => {
  const { hero } = HeroWatch;
  if (hero && HeroMainPanel.instance.inStage()) ask(hero);
});

receive(StarUps);
receive({
  GC_HERO_JUEXING_QUERY: () => HeroMainPanel.instance.refreshSoon(),
  GC_HERO_JUEXING_QUERY_MAX: () => HeroMainPanel.instance.refreshSoon(),
  GC_HERO_JUEXING_DO(star) {
    if (makesHeroes(star.heroIndex)) return;
    HeroStarSuccessDialog.instance.show(star);
    Msg.CG_HERO_JUEXING_QUERY(star.heroId, star.heroIndex);
  },
});
