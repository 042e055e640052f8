// Sixteen guilds of several servers, with twenty members each.

/** In Chinese and in English. */
export const guildNames = [
  ['青龙会', 'Azure Dragons'],
  ['赤兔营', 'Red Hare Camp'],
  ['桃园结义', 'Peach Garden Oath'],
  ['卧龙书院', 'Dragon Academy'],
  ['虎豹骑', 'Tiger Cavalry'],
  ['白马义从', 'White Horses'],
  ['江东子弟', 'Sons of Jiangdong'],
  ['西凉铁骑', 'Iron Riders'],
  ['黄天当立', 'Yellow Sky'],
  ['铜雀台', 'Bronze Terrace'],
  ['五斗米', 'Five Pecks of Rice'],
  ['荆襄水师', 'Jingxiang Fleet'],
  ['陷阵营', 'The Breachers'],
  ['丹阳精兵', 'Danyang Guards'],
  ['南蛮象兵', 'Southern Elephants'],
  ['天下归心', 'All Hearts United'],
] as const;

/** These are of the player's own server. */
export const OWN_GUILDS = 6;
export const OWN_SERVER = 'S1';
const SERVERS = 5;

export const uuidOfGuild = (place: number) => `guild${place}`;
/** The number of a server is the same in every language. */
export const serverOfGuild = (place: number) =>
  place < OWN_GUILDS ? OWN_SERVER : `S${2 + ((place - OWN_GUILDS) % SERVERS)}`;
