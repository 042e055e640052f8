import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import { DataEquip } from '../../../gamekit/cells/GridData';
import { heroSkill, raiseTreasure, replaceWorn } from '../../../gamekit/itemInfo/itemEntries';
import { receive } from '../../../uikit/panel';
import { BaoWuPanel } from './BaoWuPanel';
import { EquipSelectPanel } from './EquipSelectPanel';

replaceWorn.fill((item, { index }) => {
  const hero = HeroBag.getGridDataByIndex(index);
  if (hero && item instanceof DataEquip) EquipSelectPanel.instance.show(hero, item.pos, item.source);
});
raiseTreasure.fill((treasure, { id, index }) => {
  if (treasure instanceof DataEquip) BaoWuPanel.instance.show(treasure, id, index);
});
heroSkill.fill((id) => {
  const { now } = HeroWatch;
  return now && [now.skillID, ...now.beSkill].find((skill) => skill.id === id);
});

receive(BaoWuPanel);
