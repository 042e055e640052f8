import { font } from '../../../uikit/markup';
import { type DragonLairLogInfo, Lang } from '../../../uikit/panel';
import { DragonLairData } from '../DragonLairData';

interface Line {
  text: string;
  /** Whether it names the other player, and a city. */
  hasPlayer?: boolean;
  hasCity?: boolean;
}
const lines: Readonly<Record<number, Line>> = {
  1: { text: '{1}攻击你的{2}成功，退至{3}', hasPlayer: true, hasCity: true },
  2: { text: '{1}攻击你的{2}失败', hasPlayer: true, hasCity: true },
  3: { text: '我占领{1}的{2}成功，开始挖掘', hasPlayer: true, hasCity: true },
  4: { text: '我占领{1}的{2}失败', hasPlayer: true, hasCity: true },
  5: { text: '我占领{1}，开始挖掘', hasCity: true },
  6: { text: '我对{1}进行复仇，复仇成功，获得奖励', hasPlayer: true },
  7: { text: '我对{1}进行复仇，复仇失败', hasPlayer: true },
};
const LOST = 1;

const marked = (words: string) => font(words, '#de764d', 24);
const nameOf = (cityId: number) => Lang.getLang(DragonLairData.baseListDatas.get(cityId)?.name ?? '');

/** What has happened, as markup; nothing for kinds that nobody knows yet. */
export function logText({ logType, svrName, name, id, newId }: DragonLairLogInfo): string {
  const line = lines[logType];
  if (!line) return '';
  return Lang.fill(line.text, [
    ...(line.hasPlayer ? [marked(`[${svrName}]${name}`)] : []),
    ...(line.hasCity ? [marked(`[${nameOf(id)}]`)] : []),
    nameOf(newId),
  ]);
}

/** Somebody has driven the player out. */
export const wasLost = ({ logType }: DragonLairLogInfo) => logType === LOST;
