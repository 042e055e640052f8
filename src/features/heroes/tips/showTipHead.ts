import type { Image } from '../../../engine/Image';
import type { Label } from '../../../engine/text/Label';
import { heroGradeSkin } from '../../../gamekit/bags/heroRules';
import type { Grid } from '../../../gamekit/cells/Grid';
import type { StarRow } from '../../../gamekit/cells/StarRow';
import { showHeroGrades } from '../../../gamekit/heroes/showHero';
import type { HeroBriefInfo, HeroDynamicInfo, HeroStaticInfo } from '../../../net/records';

interface Head {
  head: Grid;
  txtName: Label;
  weightLv: Image;
  imgJob: Image;
  txtGrade: Label;
  pinjie: StarRow;
  iconPower: Image;
  txtZdl: Label;
}
export interface Known {
  hero: HeroBriefInfo;
  fixed?: HeroStaticInfo;
  now?: HeroDynamicInfo;
}

/** Name, grade and job stand side by side. What nobody has told has no line. */
export function showTipHead(view: Head, { hero, fixed, now }: Known) {
  const { head, txtName, weightLv, imgJob, txtGrade, pinjie, iconPower, txtZdl } = view;
  const job = fixed?.job || hero.job;
  const power = Math.round((now ?? hero).zhandouli);
  const { quality } = now ?? hero;
  head.setItemData(hero);
  txtName.text = fixed?.name || hero.name;
  weightLv.skin = heroGradeSkin(fixed?.weightLv ?? hero.weightLv, hero.star);
  weightLv.x = txtName.x + txtName.textWidth + 20;
  imgJob.skin = job ? `grid/icon_zhiye${job}.png` : '';
  imgJob.x = weightLv.x + weightLv.width + 18;
  txtGrade.visible = pinjie.visible = !!now || quality > 0 || hero.maxQuality > 0;
  showHeroGrades(pinjie, quality, (fixed ?? hero).maxQuality, hero.isGongMing > 0);
  iconPower.visible = txtZdl.visible = power > 0;
  txtZdl.rawText = power;
}
