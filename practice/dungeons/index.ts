// The hall of the dungeons: a door for each of them.
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { RoleSystemId } from '../../src/data/RoleSystemId';
import { System } from '../../src/data/System';
import type { CopyDoorInfo } from '../../src/net/records';
import { answer, day, type Given, itemInfo, type Player, week } from '../kit';
import { dotAt, opensAt } from '../notices';
import { dailyLeft } from './daily';
import { freeFights } from './weekly';

const LEVEL = 20;
const OPEN = 1;
const CLOSED = 0;

const hasDaily = (player: Player) => dailyLeft(player).some((left) => left > 0);

/** These dungeons are still to come. */
function later(
  player: Player,
  id: number,
  panelID: Panel,
  roleSystemID: RoleSystemId,
  desc: string,
  rewards: readonly number[],
): Given<CopyDoorInfo> {
  const { openLv: lv, openSvrDay: openDay } = opensAt(player, roleSystemID);
  const showReward = rewards.map((item) => itemInfo(item, 1));
  return { id, bg: id, panelID, roleSystemID, desc, lv, openDay, state: CLOSED, showReward };
}

const { ROLE_SYSTEM_ID10014, ROLE_SYSTEM_ID10015, ROLE_SYSTEM_ID10016 } = RoleSystemId;
const { ITEM_GOLD, ITEM_JINJIEGUO, ITEM_YINGHUN, ITEM_ZHAOJINLIN, ITEM_ZUANSHI } = ItemConst;

answer({
  CG_COPY_LIST_QUERY(player) {
    const daily: Given<CopyDoorInfo> = {
      id: 1,
      bg: 1,
      panelID: Panel.SILVER_DUNGEON,
      roleSystemID: System.DUNGEONS,
      desc: '每日可战，银两、仙果、将魂取之不尽。',
      lv: LEVEL,
      showReward: [ITEM_GOLD, ITEM_JINJIEGUO, ITEM_YINGHUN].map((item) => itemInfo(item, 1)),
      isRed: Number(hasDaily(player)),
      startLefTime: day(player).left,
      state: OPEN,
    };
    const weekly: Given<CopyDoorInfo> = {
      id: 3,
      bg: 3,
      panelID: Panel.WEEKLY_DUNGEON,
      roleSystemID: System.DUNGEONS,
      desc: '七座星宫，七位魔将，一周一次的试炼。',
      lv: LEVEL + 5,
      showReward: [ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_JINJIEGUO].map((item) => itemInfo(item, 1)),
      isRed: Number(freeFights(player) > 0),
      startLefTime: week(player).left,
      state: OPEN,
    };
    player.send.GC_COPY_LIST_QUERY({
      doors: [
        daily,
        weekly,
        later(player, 2, Panel.DRILL, ROLE_SYSTEM_ID10014, '五关六将，一路斩过去。', [
          ITEM_GOLD,
          ItemConst.ITEM_PATH_107,
        ]),
        later(player, 5, Panel.PRISON, ROLE_SYSTEM_ID10015, '单人独骑，杀出重围。', [ITEM_YINGHUN, ITEM_ZUANSHI]),
        later(player, 4, Panel.WORLD_WAR, ROLE_SYSTEM_ID10016, '全服并肩，共讨国贼。', [
          ItemConst.ITEM_WORLDMARKET,
          ITEM_ZUANSHI,
        ]),
      ],
    });
  },
});

dotAt(System.DUNGEONS, hasDaily);
