import { turn } from '../../../practice/frame';
import { Combat } from '../../data/Combat';
import { Shop } from '../../data/Shop';
import { Touch } from '../../engine/Touch';
import { Match } from '../../gamekit/fights/Match';
import { CombatFinishInfo, KingBattleMatchInfo, Msg, RoleBaseInfo, RoleData, set } from '../../uikit/panel';
import { opened, passed, shots } from '../../uikit/shots';
import { KingWarMainPanel } from './main/KingWarMainPanel';
import { KingWarEndPanel } from './match/KingWarEndPanel';
import { KingWarJinjiPanel } from './match/KingWarJinjiPanel';
import { KingWarMatchPanel } from './match/KingWarMatchPanel';
import { KingWarOrderBuyPanel } from './order/KingWarOrderBuyPanel';
import { KingWarOrderPanel } from './order/KingWarOrderPanel';
import { KingWarRecordPanel } from './rewards/KingWarRecordPanel';
import { KingWarRewardPanel } from './rewards/KingWarRewardPanel';
import { kingwarShopPanel } from './shop/kingwarShopPanel';

const ANSWER = 400;
const other = set(new RoleBaseInfo(), {
  ...{ uuid: 'crowd130', lv: 61, name: '长河老翁', head: 203001, body: '203001', headFrame: 4, zhandouli: 412_300 },
});

const main = () => opened(KingWarMainPanel.instance, (one) => one.show(), ANSWER);
const tab = async (index: number) => {
  await main();
  const { tabs } = KingWarMainPanel.instance.ui;
  tabs.choose(index);
  tabs.emit('tap', new Touch());
  await passed(ANSWER);
};

/** Two of three fights were won. */
function endOf(param: string, ...wins: number[]) {
  Match.joined(Combat.LADDER, '1', wins.length);
  Match.championIndex = wins.length;
  Match.COMBAT_FINISH_DATA = wins.map((ret) =>
    set(new CombatFinishInfo(), { ret, param, type: Combat.LADDER, self: RoleData.roleBase, target: other }),
  );
  return opened(KingWarEndPanel.instance, (end) => end.show(), 2400);
}

function promoted(isPromoted: boolean) {
  Match.JinjiSuccess = isPromoted;
  return opened(
    KingWarJinjiPanel.instance,
    (one) => one.show(isPromoted ? 7 : 6, isPromoted ? '黄金1阶' : '白银3阶'),
    1200,
  );
}

/** The last match, with all its fights. */
async function fought() {
  const [first, second, third] = [1, 2, 3].map((index) => `${index}|0|0|0|0|0`);
  Msg.CG_COMBAT_POS_UPDATE(Combat.LADDER_LINEUP, [first, second, third].join(), -1, '');
  await main();
}

shots({
  kingWar: main,
  async kingWarProving() {
    await fought();
    turn('kingwar.promotion', '');
    await passed(ANSWER);
  },
  kingWarTournament: () => tab(1),
  async kingWarMatch() {
    const side = (roleBase: RoleBaseInfo, lvIcon: number, lvName: string) =>
      set(new KingBattleMatchInfo(), { roleBase, lvIcon, lvName });
    await opened(
      KingWarMatchPanel.instance,
      (match) => match.start(side(RoleData.roleBase, 9, '黄金3阶'), side(other, 8, '黄金2阶')),
      900,
    );
  },
  kingWarWon: () => endOf('1|60|45|40|-40', 1, 0, 1),
  kingWarLost: () => endOf('0|20|85|-20|20', 0),
  kingWarPromoted: () => promoted(true),
  kingWarStayed: () => promoted(false),
  kingWarOrder: () => opened(KingWarOrderPanel.instance, (one) => one.show(), ANSWER),
  kingWarOrderBuy: () => opened(KingWarOrderBuyPanel.instance, (one) => one.open(), ANSWER),
  kingWarRewards: () => opened(KingWarRewardPanel.instance, (one) => one.show(5), ANSWER),
  kingWarRecords: () => opened(KingWarRecordPanel.instance, (one) => one.open(), ANSWER),
  kingWarShop: () => opened(kingwarShopPanel.instance, (one) => one.show(Shop.KING_WAR), ANSWER),
});
