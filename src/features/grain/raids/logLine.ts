import { Combat } from '../../../data/Combat';
import { type CaoyunLogInfo, Lang } from '../../../uikit/panel';
import { ShipData } from '../ShipData';
import { ownerName } from '../showOwner';

const texts: Readonly<Record<number, string>> = {
  1: '您的{1}，完好无损抵达目的地，获得了{2}。',
  2: '您的{1}，抵达目的地，获得了{2}。（被拦截后无额外奖励）。',
  3: '您拦截了{1}的{2}，对方实力不济，扯旗投降，您获得了{3}',
  4: '您拦截了{1}的{2}，对方实力强横，没占到什么便宜，仅获得了{3}',
  5: '{1}拦截了您的{2}，一番激战过后未能击退来敌！',
  6: '{1}拦截了您的{2}，一番激战过后成功击退来敌，您的部队毫发无损。',
};
const ESCORTS = '您护卫了{1}，进入河道开始运输';
const REPELLED = 4;
const ROBBED = 5;
/** From here on, the line is about another player. */
const MET = 3;

export function logText({ logType, quality, itemDesc, svrName, name }: CaoyunLogInfo) {
  const ship = Lang.getLang(ShipData.nameOf(quality));
  const hasMet = logType >= MET && logType in texts;
  return Lang.fill(texts[logType] ?? ESCORTS, [...(hasMet ? [ownerName(svrName, name)] : []), ship, itemDesc]);
}

/** What the player can still do about it: the words for it, and whom he fights then. */
export function deedOf({ logType, uuid, id, quality }: CaoyunLogInfo) {
  if (logType === REPELLED) return { label: '再次拦截', type: Combat.GRAIN_SHIP, target: String(id) };
  if (logType === ROBBED && uuid) {
    return { label: '点击复仇', type: Combat.GRAIN_REVENGE, target: `${uuid}|${quality}` };
  }
  return undefined;
}
