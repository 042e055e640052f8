import { Combat } from '../../data/Combat';
import { fights } from '../../gamekit/fights/fights';
import { Panel, panel, RoleData, receive, Toast } from '../../uikit/panel';
import { CopyDoor } from './CopyDoor';
import { CopyBuyPanel } from './daily/CopyBuyPanel';
import { CopyDailyPanel } from './daily/CopyDailyPanel';
import { CopyXiuluoPanel } from './weekly/CopyXiuluoPanel';
import { CXiuluoRewardPanel } from './weekly/CXiuluoRewardPanel';

const LEVEL = 20;

fights({
  [Combat.DAILY_DUNGEON]: { outcome: ({ isWon, values: [left] }) => ({ confirm: isWon && left > 0 ? null : '确定' }) },
  [Combat.XIULUO_DUNGEON]: { outcome: ({ isWon }) => ({ isAlwaysWon: true, isBossKilled: isWon }) },
});

panel(CopyDoor, {
  [Panel.DUNGEONS](hall) {
    if (RoleData.roleBase.lv < LEVEL) Toast.show('等级达到20级解锁');
    else hall.show();
  },
});
panel(CopyDailyPanel, {
  [Panel.SILVER_DUNGEON]: (page) => page.show(CopyDailyPanel.TYPE1),
  [Panel.ADVANCEMENT_DUNGEON]: (page) => page.show(CopyDailyPanel.TYPE2),
  [Panel.HERO_DUNGEON]: (page) => page.show(CopyDailyPanel.TYPE3),
  [Panel.RUNE_DUNGEON]: (page) => page.show(CopyDailyPanel.TYPE4),
});
receive(CopyBuyPanel);
panel(CopyXiuluoPanel, { [Panel.WEEKLY_DUNGEON]: (page) => page.open() });
receive(CXiuluoRewardPanel);
