import type { DragonLairCityInfo, DragonLairSeatInfo } from '../../net/records';
import { DragonLairData } from './DragonLairData';

const { TYPE1, TYPE2, TYPE3, TYPE4, TYPE5 } = DragonLairData;
const kinds: Readonly<Record<number, string>> = {
  [TYPE2]: '初级龙脉',
  [TYPE3]: '中级龙脉',
  [TYPE4]: '高级龙脉',
  [TYPE5]: '至尊龙脉',
};

/** Towns have names of their own, veins are called what they are. */
export const titleOf = ({ type, name }: Pick<DragonLairCityInfo, 'type' | 'name'>) => kinds[type] ?? name;

/** There is one palace, and it stands in the first zone. */
export const citiesIn = (zone: number) =>
  [...DragonLairData.baseListDatas.values()]
    .filter(({ type }) => type !== TYPE5 || zone === 1)
    .sort((a, b) => a.id - b.id);

export const zones = () => [...DragonLairData.indexCity.keys()].sort((a, b) => a - b);

const isTaken = ({ uuid }: DragonLairSeatInfo) => uuid !== '';
export const holdersOf = (zone: number, cityId: number) =>
  DragonLairData.getLongXueCityUuidList(zone, cityId)?.uuidList.filter(isTaken) ?? [];

export const isGuildMate = ({ unionUuid }: { unionUuid: string }) =>
  DragonLairData.unionUuid !== '' && unionUuid === DragonLairData.unionUuid;

/** How many seats of a zone the player's guild holds. */
export const guildSeatsIn = (zone: number) =>
  citiesIn(zone).flatMap(({ id }) => holdersOf(zone, id).filter(isGuildMate)).length;

/** Others of his guild dig there. */
export const hasMatesIn = (zone: number, cityId: number) =>
  holdersOf(zone, cityId).some((holder) => isGuildMate(holder) && holder.uuid !== DragonLairData.uuid);

/** A town feeds whoever is there; in a vein only those dig who hold a seat. */
export function isDigging() {
  const { zone, cityId, uuid, baseListDatas } = DragonLairData;
  return baseListDatas.get(cityId)?.type === TYPE1 || holdersOf(zone, cityId).some((holder) => holder.uuid === uuid);
}
