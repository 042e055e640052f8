import type { ViewOf } from '../../engine/scene';
import type { PetMainPanelScene } from './PetMainPanel.scene';
import { partsOf } from './petTabs';

/** Shows what belongs to a tab, and hides all else. */
export function showParts(ui: ViewOf<typeof PetMainPanelScene>, ...standing: Parameters<typeof partsOf>) {
  const { attr, lv, star, boxTunshi, btnActive, btnSoul, btnRule, btnAll, redSoul, passives } = ui;
  const { boxNoActive, petNoActive } = ui;
  const { upLv, boxLvMax } = lv;
  const { starAttr, upStar, boxStarMax } = star;
  const nodes = {
    ...{ attr, lv, star, boxTunshi, btnActive, btnSoul, btnRule, btnAll, passives, boxNoActive, petNoActive },
    ...{ upLv, boxLvMax, starAttr, upStar, boxStarMax },
  };
  const shown = partsOf(...standing);
  for (const [name, node] of Object.entries(nodes)) node.visible = shown.has(name as keyof typeof nodes);
  redSoul.visible &&= btnSoul.visible;
}
