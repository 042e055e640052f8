import type { ViewOf } from '../../../engine/scene';
import { tween } from '../../../engine/tweens';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { showHeroHead, showPower } from '../../../gamekit/heroes/showHero';
import { Lang } from '../../../uikit/panel';
import type { HeroMainPanelScene } from './HeroMainPanel.scene';

const COUNTING = 500;

/** Whose power is in sight, and how far it has counted. */
export interface CountedPower {
  index: number;
  value: number;
}

/** Who the hero is, and how strong. */
export function showHead(
  { headBox, rankBox, imgTai }: ViewOf<typeof HeroMainPanelScene>,
  hero: DataHero,
  power: CountedPower,
) {
  const { now } = HeroWatch;
  const { zhandouli } = now ?? hero;
  // It counts on from what it was, but not from another hero's.
  if (power.index !== hero.index) Object.assign(power, { index: hero.index, value: zhandouli });
  showHeroHead(headBox, hero, power.value);
  const step = () => showPower(headBox, power.value);
  tween(headBox, power, { value: zhandouli }, COUNTING, { ease: 'quadOut', step });

  rankBox.visible = !!now?.rank;
  rankBox.label = Lang.getLangArg('全服第{1}', [now?.rank ?? 0]);

  const { isPuppet, camp, star, body } = hero;
  imgTai.show({ body: now?.skin[0]?.body || body || hero.id, camp, star, isPuppet: isPuppet > 0 });
}
