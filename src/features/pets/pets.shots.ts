import { Combat } from '../../data/Combat';
import { opened, passed, shots } from '../../uikit/shots';
import { PetSelectPanel } from './choice/PetSelectPanel';
import { PetCailiaoChoose } from './devouring/PetCailiaoChoose';
import { PetActivePanel } from './egg/PetActivePanel';
import { PetMaxDailog } from './fullGrown/PetMaxDailog';
import { PetMaxSelectDailog } from './fullGrown/PetMaxSelectDailog';
import { PetAttrInfoDialog } from './PetAttrInfoDialog';
import { PetMainPanel } from './PetMainPanel';
import { PetTab } from './petTabs';
import { PetSkinPanel } from './skins/PetSkinPanel';
import { PetSoulPanel } from './skins/PetSoulPanel';

/** The beasts' page with one of them, by its place, and a tab. */
async function pets(place: number, tab: PetTab = PetTab.INFO) {
  const panel = PetMainPanel.instance;
  await opened(panel, (one) => one.show(), 800);
  panel.ui.list.rows[place].bg.emit('tap', {} as never);
  await passed(500);
  panel.ui.tab.choose(tab);
  panel.ui.tab.emit('tap', {} as never);
  await passed(500);
}

shots({
  pets: () => pets(0),
  petsAsleep: () => pets(3),
  petsLevel: () => pets(0, PetTab.LVUP),
  petsBreak: () => pets(1, PetTab.LVUP),
  petsStar: () => pets(0, PetTab.STAR),
  petsLast: () => pets(2, PetTab.STAR),
  petsMeal: () => pets(0, PetTab.TUNSHI),
  petFull: () => opened(PetMaxDailog.instance, (one) => one.show(3), 800),
  petNow: async () => {
    await opened(PetSelectPanel.instance, (one) => one.showType(Combat.CAMPAIGN, () => {}), 500);
    await opened(
      PetMaxSelectDailog.instance,
      () => PetSelectPanel.instance.ui.list.rows[1].imgSearch.emit('tap', {} as never),
      800,
    );
  },
  petTotal: async () => {
    await pets(0);
    await opened(PetAttrInfoDialog.instance, (one) => one.show(PetMainPanel.instance.totalAttrs));
  },
  petSkins: () => opened(PetSkinPanel.instance, (one) => one.open(), 800),
  petCrystals: () => opened(PetSoulPanel.instance, (one) => one.open(), 500),
  petEgg: () => opened(PetActivePanel.instance, (one) => one.show(), 800),
  petChoice: () => opened(PetSelectPanel.instance, (one) => one.showType(Combat.CAMPAIGN, () => {}), 500),
  petMaterials: () => opened(PetCailiaoChoose.instance, (one) => one.show(3, 2, () => {}), 500),
});
