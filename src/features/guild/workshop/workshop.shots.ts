import { ItemConst } from '../../../data/ItemConst';
import { ItemInfo, Msg, Panel, set } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { inHall } from '../hall/hall.shots';
import { UnionTaskDoneTip } from './UnionTaskDoneTip';
import { UnionWorkshop } from './UnionWorkshop';

const workshop = (panel: number) => async () => {
  await inHall();
  await opened(UnionWorkshop.instance, (one) => one.show(panel), 300);
};

shots({
  guildWorkshopEmpty: workshop(Panel.GUILD_WORKSHOP),
  async guildWorkshop() {
    await workshop(Panel.GUILD_WORKSHOP)();
    Msg.CG_UNION_MILL_TASK_GET();
    await passed(400);
    Msg.CG_UNION_TASK_START(1);
    await passed(400);
  },
  guildWorkshopLevel: workshop(Panel.GUILD_WORKSHOP_LEVEL),
  async guildOrderDone() {
    await workshop(Panel.GUILD_WORKSHOP)();
    const items = [ItemConst.ITEM_GOLD, ItemConst.ITEM_UNION_COIN].map((id) =>
      set(new ItemInfo(), { id, icon: id, rare: 3, cnt: 800 }),
    );
    await opened(UnionTaskDoneTip.instance, (tip) => tip.show(items), 600);
  },
  async guildDonors() {
    await workshop(Panel.GUILD_WORKSHOP)();
    UnionWorkshop.instance.ui.tabs.choose(2);
  },
});
