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
  pinjie: StarRow;
  txtZdl: Label;
}
export interface Known {
  hero: HeroBriefInfo;
  fixed?: HeroStaticInfo;
  now?: HeroDynamicInfo;
}

/** Name, grade and job stand side by side. */
export function showTipHead({ head, txtName, weightLv, imgJob, pinjie, txtZdl }: Head, { hero, fixed, now }: Known) {
  head.setItemData(hero);
  txtName.text = fixed?.name || hero.name;
  weightLv.skin = heroGradeSkin(fixed?.weightLv ?? hero.weightLv, hero.star);
  weightLv.x = txtName.x + txtName.textWidth + 20;
  imgJob.skin = `res/image/com/grid/icon_zhiye${fixed?.job || hero.job}.png`;
  imgJob.x = weightLv.x + weightLv.width + 18;
  showHeroGrades(pinjie, (now ?? hero).quality, (fixed ?? hero).maxQuality, hero.isGongMing > 0);
  txtZdl.rawText = Math.round((now ?? hero).zhandouli);
}
