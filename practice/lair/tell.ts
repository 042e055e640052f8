// What the map is told: everything when the player comes, and then what has changed.
import { HALF_HOUR } from '../../src/base/durations';
import type { DragonLairCityOccupyInfo } from '../../src/net/records';
import { roleAt } from '../arena/people';
import { guildAt, guildOf } from '../guild/guild';
import { itemInfo } from '../items/catalogue';
import type { Given, Player } from '../kit';
import { regrowing } from '../kit';
import { serverOf } from '../people/crowd';
import { role } from '../role';
import { cities, citiesOf, cityAt, outputs, SEATS, ZONES } from './land';
import { tellBest, tellDots } from './rewards';
import { timesOf } from './season';
import { bonusIn, holdersIn, MOST, outputTime, own, type Place } from './seats';

const MOST_FIGHTS = 5;
export const fights = regrowing('lairFights', { most: MOST_FIGHTS, each: () => HALF_HOUR });

const occupied = (player: Player, place: Place): Given<DragonLairCityOccupyInfo> => ({
  id: place.city,
  uuidList: holdersIn(player, place).map(({ index, uuid }) => ({
    subID: index,
    uuid,
    unionUuid: guildAt(player, uuid)?.uuid,
  })),
});

export function tellInfo(player: Player) {
  const { zone, city } = own(player);
  const { count, next } = fights(player);
  player.send.GC_LONGXUE_INFO({
    zone,
    cityId: city,
    tili: count,
    maxTili: MOST_FIGHTS,
    tiliCost: 1,
    tiliTime: next,
    ...timesOf(player),
    rewardTime: outputTime(player),
    canBuy: 1,
  });
}

export function tellCity(player: Player, place: Place) {
  player.send.GC_LONGXUE_CITY_CHANGE({ zoneCnt: ZONES, zone: place.zone, city: occupied(player, place) });
}

/** The last message opens the map. */
export function tellAll(player: Player) {
  for (let zone = 1; zone <= ZONES; zone++) {
    player.send.GC_LONGXUE_CITY_LIST({
      zone,
      cities: citiesOf(zone).map(({ id: city }) => occupied(player, { zone, city })),
    });
  }
  tellInfo(player);
  tellBest(player);
  tellDots(player);
  const { uuid, flag } = guildOf(player);
  player.send.GC_LONGXUE_ONCE({
    cities: cities.map((city) => ({ ...city, maxCnt: SEATS })),
    uuid: player.account,
    unionUuid: uuid,
    bannerId: uuid ? flag : 0,
    head: role(player).head,
    maxRewardTime: MOST,
  });
}

export function tellDetail(player: Player, place: Place) {
  const city = cityAt(place.city);
  if (!city) return;
  player.send.GC_LONGXUE_DETAIL({
    zone: place.zone,
    cityId: place.city,
    outputs: outputs[city.type].map(({ item, count, sec }) => ({ sec, item: itemInfo(item, count) })),
    seats: holdersIn(player, place).map(({ index, uuid }) => {
      const guild = guildAt(player, uuid);
      const { name, zhandouli } = roleAt(player, uuid);
      return {
        subID: index,
        uuid,
        name,
        zhandouli,
        unionUuid: guild?.uuid,
        unionName: guild?.name,
        bannerID: guild?.flag,
        svrName: serverOf(uuid),
        rewardTime: uuid === player.account ? outputTime(player) : 0,
      };
    }),
    unionBonus: Math.round(bonusIn(player, place) * 10_000),
  });
}
