import { clock } from '../../engine/clock';
import { store } from '../../engine/store';
import type { ReceivedFields } from '../../net/generated/received';
import type { DragonLairCityInfo, DragonLairCityOccupyInfo } from '../../net/records';
import { momentIn } from '../../uikit/countdown';

/** The dragon lair as the server has last told it. Moments are on the game's clock. */
export const DragonLairData = store(
  class {
    /** Kinds of cities: a town, and veins from the least to the best. */
    readonly TYPE1 = 1;
    readonly TYPE2 = 2;
    readonly TYPE3 = 3;
    readonly TYPE4 = 4;
    readonly TYPE5 = 5;
    /** Of their names, by type. */
    readonly colors = ['#828291', '#42a46c', '#3892d8', '#9463c2', '#f28d21', '#ee6262'];

    /** By their ids; every zone has the same ones. */
    readonly baseListDatas = new Map<number, DragonLairCityInfo>();
    /** Who holds what, by zone and city. */
    readonly indexCity = new Map<number, Map<number, DragonLairCityOccupyInfo>>();
    uuid = '';
    /** Empty without a guild. */
    unionUuid = '';
    bannerID = 0;
    head = 0;
    /** So many seconds of output a seat can hold. */
    rewardMaxTime = 0;

    /** Where the player stands. */
    zone = 1;
    cityId = 0;
    tiliCnt = 0;
    tiliCntMax = 0;
    /** When there is one more chance to fight. */
    tiliAt = 0;
    /** Until when seats can be taken, and when all is settled. */
    closesAt = 0;
    settlesAt = 0;
    /** Seconds of output that the player's seat had gathered, and when that was told. */
    rewardTime = 0;
    toldAt = 0;
    canBuy = false;

    GC_LONGXUE_ONCE(told: ReceivedFields['GC_LONGXUE_ONCE']) {
      for (const city of told.cities) this.baseListDatas.set(city.id, city);
      this.uuid = told.uuid;
      this.unionUuid = told.unionUuid;
      this.bannerID = told.bannerId;
      this.head = told.head;
      this.rewardMaxTime = told.maxRewardTime;
    }

    GC_LONGXUE_CITY_LIST({ zone, cities }: ReceivedFields['GC_LONGXUE_CITY_LIST']) {
      const known = this.zoneAt(zone);
      for (const city of cities) known.set(city.id, city);
    }

    GC_LONGXUE_CITY_CHANGE({ zoneCnt, zone, city }: ReceivedFields['GC_LONGXUE_CITY_CHANGE']) {
      this.zoneAt(zoneCnt);
      this.zoneAt(zone).set(city.id, city);
    }

    GC_LONGXUE_INFO(info: ReceivedFields['GC_LONGXUE_INFO']) {
      this.zone = info.zone;
      this.cityId = info.cityId;
      this.tiliCnt = info.tili;
      this.tiliCntMax = info.maxTili;
      this.tiliAt = momentIn(info.tiliTime);
      this.closesAt = momentIn(info.leftTime);
      this.settlesAt = momentIn(info.endTime);
      this.rewardTime = info.rewardTime;
      this.toldAt = clock.now;
      this.canBuy = info.canBuy !== 0;
    }

    /** Somebody has driven the player out: he finds himself in the second city. */
    GC_LONGXUE_MOVE({ toZone, toCityId }: ReceivedFields['GC_LONGXUE_MOVE']) {
      this.zone = toZone;
      this.cityId = toCityId;
    }

    private zoneAt(zone: number) {
      let cities = this.indexCity.get(zone);
      if (!cities) {
        cities = new Map();
        this.indexCity.set(zone, cities);
      }
      return cities;
    }

    getLongXueCityUuidList(zone: number, cityId: number) {
      return this.indexCity.get(zone)?.get(cityId);
    }

    /** Seats can still be taken. */
    get isOpen() {
      return this.closesAt > clock.now;
    }

    isHere(zone: number, cityId: number) {
      return zone === this.zone && cityId === this.cityId;
    }
  },
);
