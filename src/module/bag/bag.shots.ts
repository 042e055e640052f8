import { Touch } from '../../engine/touch';
import { RuneBag } from '../../runes/RuneBag';
import type { BasePanel } from '../../uikit/basePanel';
import { shots } from '../../uikit/shots';
import { TipRouter } from '../tip/tipRouter';
import { BagExchangePanel } from './BagExchangePanel';
import { BagPanel } from './BagPanel';
import { BagSalePanel } from './BagSalePanel';
import { BoxDetailPanel } from './BoxDetailPanel';
import { ItemBag } from './ItemBag';
import { ItemInfoPanel } from './ItemInfoPanel';
import { FuwenAttrSelect } from './runes/FuwenAttrSelect';
import { FuwenCustomizePanel } from './runes/FuwenCustomizePanel';
import { FuwenSkillSelect } from './runes/FuwenSkillSelect';

const opened = (panel: BasePanel) => new Promise<void>((resolve) => panel.pushShowedCallback(resolve));
/** For what the server has still to tell. */
const aMoment = () => new Promise((resolve) => setTimeout(resolve, 500));
const bag = (tab: number) => async () => {
  const isOpen = opened(BagPanel.instance);
  BagPanel.instance.show(tab);
  await isOpen;
  await aMoment();
};

/** As the practice server numbers its goods. */
const [HEROES, GEAR, WINE, CUSTOM_RUNE] = [60006, 60007, 61001, 30900];
const held = (id: number) => ItemBag.getGridDataByID(id)!;

/** Uses a box and chooses the second thing that it offers. */
const choosing = (box: number) => async () => {
  ItemInfoPanel.instance.useItem(held(box));
  await opened(BagExchangePanel.instance);
  await aMoment();
  BagExchangePanel.instance.ui.list.rowOf(1)?.emit('tap', new Touch());
};

shots({
  bag: bag(BagPanel.MAIN_TYPE_1),
  bagItems: bag(BagPanel.MAIN_TYPE_2),
  bagFragments: bag(BagPanel.MAIN_TYPE_3),
  bagTreasures: bag(BagPanel.MAIN_TYPE_4),
  bagRunes: bag(BagPanel.MAIN_TYPE_5),
  sale: () => BagSalePanel.instance.show(held(WINE)),
  heroChoice: choosing(HEROES),
  gearChoice: choosing(GEAR),
  async boxDetail() {
    BagPanel.instance.show();
    await opened(BagPanel.instance);
    BoxDetailPanel.instance.show(
      ItemBag.getDatasByBagMainIndex(2).map(({ source }) => source),
      held(HEROES),
    );
  },
  runeTip: () => TipRouter.show(RuneBag.getDatasByType()[0]),
  async customRune() {
    FuwenCustomizePanel.instance.show(held(CUSTOM_RUNE));
    await opened(FuwenCustomizePanel.instance);
    await aMoment();
  },
  async runeAttributes() {
    FuwenAttrSelect.instance.show(CUSTOM_RUNE, 1);
    await opened(FuwenAttrSelect.instance);
    await aMoment();
  },
  async runeSkills() {
    FuwenSkillSelect.instance.show(CUSTOM_RUNE, 0);
    await opened(FuwenSkillSelect.instance);
    await aMoment();
  },
});
