import { ItemConst } from '../../data/ItemConst';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { HeroGear } from '../../gamekit/bags/HeroGear';
import { RuneBag } from '../../gamekit/bags/RuneBag';
import { CraftTab } from '../../gamekit/growth/craftTabs';
import { SmithyTab } from '../../gamekit/growth/smithyTabs';
import { HeroTab } from '../../gamekit/heroes/heroWindow';
import { opened, passed, shots, until } from '../../uikit/shots';
import { HeroMainPanel } from '../heroes/window/HeroMainPanel';
import { SHeChenPanel } from '../smithy/gear/SHeChenPanel';
import { SmithyPanel } from '../smithy/SmithyPanel';
import { FuwenSelectPanel } from './melting/FuwenSelectPanel';
import { SFuwenPanel } from './melting/SFuwenPanel';
import { SmithyRewardPanel } from './melting/SmithyRewardPanel';
import { FuWenJinglianSuccess } from './refining/FuWenJinglianSuccess';
import { FuwenJinglian } from './refining/FuwenJinglian';
import { FuwenSelectJinglianPanel } from './refining/FuwenSelectJinglianPanel';
import { wornRune } from './runePlace';
import { FuwenPrePanel } from './skills/FuwenPrePanel';
import { FuwenSkillPanel } from './skills/FuwenSkillPanel';
import { FuWenListPanel } from './wearing/FuWenListPanel';
import { FuWenPanel } from './window/FuWenPanel';
import { FuWenResetPanel } from './window/FuWenResetPanel';

const greatest = () => HeroBag.getActiveHeros().toSorted((a, b) => b.star - a.star)[0];
const ofHero = () => opened(HeroMainPanel.instance, (one) => one.show(greatest(), [], HeroTab.FUWEN), 1200);
const ofBag = (tab: number, id = RuneBag.getDatasByType()[0].id) => {
  const list = RuneBag.getDatasByType();
  return opened(FuWenPanel.instance, (one) => one.show(list.find((rune) => rune.id === id)!, list, 0, tab), 1200);
};
const tap = { emit: (node: { emit(name: 'tap', touch: never): void }) => node.emit('tap', {} as never) }.emit;

async function worn() {
  await ofHero();
  await until(() => HeroGear.of(greatest()));
  await opened(FuWenPanel.instance, (one) => one.show(wornRune(greatest(), 1)!, [], 1), 800);
}
async function melting() {
  SHeChenPanel.instance.choose(CraftTab.FUWEN);
  await opened(SFuwenPanel.instance, () => SmithyPanel.instance.show(SmithyTab.EQUIP), 500);
}

shots({
  runeSkillTiers: () =>
    opened(FuwenSkillPanel.instance, (one) => one.show(FuwenSkillPanel.FUWEN, FuwenSkillPanel.HEIGHT)),
  runesOfHero: ofHero,
  runeWorn: worn,
  rune: () => ofBag(FuWenPanel.TYPE_DES),
  runeLevel: () => ofBag(FuWenPanel.TYPE_LV),
  runeCast: () => ofBag(FuWenPanel.TYPE_RESET),
  async runeRecast() {
    await ofBag(FuWenPanel.TYPE_RESET);
    tap(FuWenResetPanel.instance.ui.btnRefresh);
    await passed(3000);
  },
  runeRefining: () => ofBag(FuWenPanel.TYPE_JINGLIAN, ItemConst.ITEM_DRAGON_RUNE),
  async runeRefined() {
    await ofBag(FuWenPanel.TYPE_JINGLIAN, ItemConst.ITEM_DRAGON_RUNE);
    const { ui } = FuwenJinglian.instance;
    tap(ui.costGrid1);
    await passed(500);
    tap(FuwenSelectJinglianPanel.instance.ui.list.rows[0].bg);
    tap(FuwenSelectJinglianPanel.instance.ui.btnConfirm);
    await opened(FuWenJinglianSuccess.instance, () => tap(ui.btnJinglian), 800);
  },
  runeChoice: () => opened(FuWenListPanel.instance, (one) => one.show(greatest(), 1), 500),
  async runeMelting() {
    await melting();
    tap(SFuwenPanel.instance.ui.btnAutoAdd);
    await passed(600);
  },
  runeMaterials: () => opened(FuwenSelectPanel.instance, (one) => one.show([1, 7]), 500),
  runeReward: () => opened(SmithyRewardPanel.instance, (one) => one.show(1200), 300),
  runePreview: () => opened(FuwenPrePanel.instance, (one) => one.show(RuneBag.getDatasByType()[0]), 300),
});
