import type { ViewOf } from '../../../engine/scene';
import { tween } from '../../../engine/tweens';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import { heroGradeSkin } from '../../../gamekit/bags/heroRules';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { getCampStr, getCampTextOutlineColor } from '../../../uikit/names';
import { Lang } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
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
  const { imgCamp, txtCamp, txtName, weightLv, stars, iconPower, txtZdl } = headBox;
  imgCamp.skin = hero.getImage1();
  txtCamp.rawText = getCampStr(hero.camp);
  txtCamp.strokeColor = getCampTextOutlineColor(hero.camp) ?? '';
  txtName.text = hero.name;
  weightLv.skin = heroGradeSkin(hero.weightLv, hero.star);
  centerRow([imgCamp, txtName, weightLv], headBox.width, 10);
  txtCamp.x = imgCamp.x;
  stars.setCount(hero.star, true);

  const write = () => {
    txtZdl.rawText = Math.round(power.value);
    centerRow([iconPower, txtZdl], headBox.width, 6);
  };
  const { zhandouli } = now ?? hero;
  // It counts on from what it was, but not from another hero's.
  if (power.index === hero.index)
    tween(txtZdl, power, { value: zhandouli }, COUNTING, { ease: 'quadOut', step: write });
  else Object.assign(power, { index: hero.index, value: zhandouli });
  write();

  rankBox.visible = !!now?.rank;
  rankBox.label = Lang.getLangArg('全服第{1}', [now?.rank ?? 0]);

  const { isPuppet, camp, star, body } = hero;
  imgTai.show({ body: now?.skin[0]?.body || body || hero.id, camp, star, isPuppet: isPuppet > 0 });
}
