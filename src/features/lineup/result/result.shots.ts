import { Combat } from '../../../data/Combat';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { CombatFinishInfo, ItemInfo } from '../../../net/records';
import { RoleData } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { BattleEndPanel } from './BattleEndPanel';

const result = (type: number, more: Partial<CombatFinishInfo>) =>
  Object.assign(new CombatFinishInfo(), { type, self: RoleData.roleBase, target: RoleData.roleBase, ...more });
const things = (count: number) =>
  [...ItemBag.datas.values()].flatMap(({ source }) => (source instanceof ItemInfo ? source : [])).slice(0, count);

const ended = (type: number, more: () => Partial<CombatFinishInfo>) => () =>
  opened(BattleEndPanel.instance, (end) => end.show(result(type, more())), 2500);

shots({
  won: ended(Combat.CAMPAIGN, () => ({ ret: 1, param: '0', items: things(4) })),
  lost: ended(Combat.CAMPAIGN, () => ({ ret: 0 })),
});
