import { HeroWatch } from '../../gamekit/bags/HeroWatch';
import { CraftTab } from '../../gamekit/growth/craftTabs';
import { SmithyTab } from '../../gamekit/growth/smithyTabs';
import { opened, passed, shots } from '../../uikit/shots';
import { EquipHechengDialog } from './gear/EquipHechengDialog';
import { SHeChenPanel } from './gear/SHeChenPanel';
import { GemFenjiePanel } from './gems/GemFenjiePanel';
import { GemSelectPanel } from './gems/GemSelectPanel';
import { gemsInBag } from './gems/gems';
import { SGemPanel } from './gems/SGemPanel';
import { BaoshiSelectPanel } from './refining/BaoshiSelectPanel';
import { BaoshiZhiHun } from './refining/BaoshiZhiHun';
import { LianBaoPanel } from './refining/LianBaoPanel';
import { LianbaoPreview } from './refining/LianbaoPreview';
import { LianbaoResetPanel } from './refining/LianbaoResetPanel';
import { SmithyPanel } from './SmithyPanel';
import { SQianghuaMasterDailog } from './strengthening/SQianghuaMasterDailog';
import { SQianghuaMasterPanel } from './strengthening/SQianghuaMasterPanel';
import { SQianghuaPanel } from './strengthening/SQianghuaPanel';

async function smithy() {
  HeroWatch.herIndex = 1;
  await opened(SmithyPanel.instance, (one) => one.show(SmithyTab.QIANGHUA));
  await passed(1500);
}

const refine = () => opened(SmithyPanel.instance, (one) => one.show(SmithyTab.LIANBAO), 1500);
const gems = () =>
  opened(
    SGemPanel.instance,
    () => {
      SHeChenPanel.instance.choose(CraftTab.GEM);
      SmithyPanel.instance.show(SmithyTab.EQUIP);
    },
    500,
  );

shots({
  smithy,
  smithyCraft: () => opened(SmithyPanel.instance, (one) => one.show(SmithyTab.EQUIP), 1500),
  smithyRefine: () => refine(),
  async smithyLocked() {
    await refine();
    LianBaoPanel.instance.ui.heroList.rows[1].bg.emit('tap', {} as never);
    await passed(1000);
  },
  async smithySoul() {
    await refine();
    LianBaoPanel.instance.ui.spRefine.btnType.choose(1);
  },
  async gemHole() {
    await refine();
    await opened(BaoshiSelectPanel.instance, () => LianBaoPanel.instance.ui.holes[0].cell.emit('tap', {} as never));
  },
  async gemSoul() {
    await refine();
    await opened(
      BaoshiZhiHun.instance,
      () => LianBaoPanel.instance.ui.spBaoshi.btnRemake.emit('tap', {} as never),
      500,
    );
    BaoshiZhiHun.instance.ui.btnRemake.emit('tap', {} as never);
    await passed(1500);
  },
  async gemCraft() {
    await gems();
    SGemPanel.instance.ui.btnAdd.emit('tap', {} as never);
    await passed(500);
  },
  async gemChoice() {
    await gems();
    await opened(GemSelectPanel.instance, () => SGemPanel.instance.ui.gems[0].emit('tap', {} as never));
  },
  gemSouls: () => opened(LianbaoPreview.instance, (one) => one.open()),
  async gemReset() {
    await refine();
    await opened(LianbaoResetPanel.instance, () => LianBaoPanel.instance.ui.spRefine.btnReset.emit('tap', {} as never));
  },
  gemSplit: () => opened(GemFenjiePanel.instance, (one) => one.show(gemsInBag()[0])),
  async smithyMaster() {
    await smithy();
    await opened(SQianghuaMasterPanel.instance, () => SQianghuaPanel.instance.ui.btnQianghua.emit('tap', {} as never));
  },
  async smithyCraftAll() {
    await opened(SmithyPanel.instance, (one) => one.show(SmithyTab.EQUIP), 1000);
    await opened(EquipHechengDialog.instance, (one) => one.show(1), 500);
  },
  async smithyStep() {
    await smithy();
    await opened(
      SQianghuaMasterDailog.instance,
      () => SQianghuaPanel.instance.ui.btnStrength.emit('tap', {} as never),
      1800,
    );
  },
});
