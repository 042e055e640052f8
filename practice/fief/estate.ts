// The estate: an office that opens plots, workshops that fill their stores, and halls that make heroes stronger.
import { ItemConst } from '../../src/data/ItemConst';
import { Plot } from '../../src/features/fief/kinds';
import type { FiefBuildAttrInfo } from '../../src/net/records';
import { changeAll } from '../heroes/heroes';
import { shares } from '../heroes/shared';
import {
  answer,
  type Given,
  type Goods,
  give,
  type Player,
  playersHere,
  reward,
  seconds,
  switches,
  take,
} from '../kit';
import { listOf } from '../role';
import { aDay, bodyOf, costAt, HIGHEST, MOST_OF_A_KIND, OFFICE, roomOf, type Works, works, worksOf } from './buildings';
import { mostOrders, stationAt } from './orders';
import { shipsAt } from './ships';
import { allBuilt, type Built, builtAt, empty, estate, keyOf, storedIn } from './state';
import { FREE, opensAt, placeOf, sendEstate } from './tell';

/** Whoever builds a workshop finds something in it: a part of its room. */
const BEGINNING = 0.25;
/** Whoever comes for the first time can build, and have the office grow. */
const dowry: Goods = { [ItemConst.ITEM_HONGNI]: 40 };

/** The first one is the level itself. */
function attributesAt(player: Player, one: Works, lv: number): Given<FiefBuildAttrInfo>[] {
  const level = { name: '等级', num: lv };
  if (one === OFFICE) {
    const opened = (type: Plot) => opensAt[type].filter((needed) => needed <= lv).length;
    const orders = mostOrders(player) + lv - estate(player).lv;
    const lines = [opened(Plot.GARDEN_MINE), opened(Plot.GARDEN_BUILD), shipsAt(lv), lv, orders];
    return [level, ...lines.map((num) => ({ num }))];
  }
  if (one.yields) return [level, { name: '产出速度', num: aDay(one, lv) }, { name: '库存上限', num: roomOf(one, lv) }];
  if (one.bonus) return [level, { name: one.bonus.name, num: one.bonus.gain * lv }];
  const { every, room } = stationAt(lv);
  return [level, { name: '军令补给', time: every }, { name: '军令上限', num: room }];
}

function sendDetails(player: Player, type: number, index: number) {
  const built = builtAt(player, type, index);
  if (!built) return;
  const { kind, lv } = built;
  const one = worksOf(kind);
  const isTop = lv >= HIGHEST;
  player.send.GC_GARDEN_BUILD_UP_INFO({
    buildType: kind,
    needCityLv: one === OFFICE ? 0 : lv + 1,
    outputId: one.yields?.item,
    output: storedIn(built),
    maxOutput: roomOf(one, lv),
    body: bodyOf(one, lv),
    attrs: attributesAt(player, one, lv),
    nextAttrs: isTop ? [] : attributesAt(player, one, lv + 1),
    materials: isTop ? [] : listOf(costAt(one, lv)),
  });
}

function harvested(stores: readonly Built[]) {
  const gains: Goods = {};
  for (const built of stores) {
    const item = worksOf(built.kind).yields?.item;
    if (!item || !storedIn(built)) continue;
    gains[item] = (gains[item] ?? 0) + empty(built);
  }
  return gains;
}

function harvest(player: Player, stores: readonly Built[]) {
  const gains = harvested(stores);
  if (!Object.keys(gains).length) {
    player.refuse('还没有可以收取的产出');
    return;
  }
  reward(player, gains);
  sendEstate(player);
}

const countOfKind = (player: Player, kind: number) => allBuilt(player).filter((built) => built.kind === kind).length;

/** What one of them does on its first level. The client looks up what stands before the colon. */
function worthOf({ bonus, yields }: Works) {
  const [what, value] = bonus
    ? [bonus.name, `+${bonus.gain / 100}${bonus.unit}`]
    : yields
      ? ['每日产出', yields.aDay]
      : ['军令上限', `+${stationAt(1).room}`];
  return `${what}：${value}`;
}

answer({
  CG_GARDEN_QUERY(player) {
    const mine = estate(player);
    if (!mine.isSettled) give(player, dowry);
    mine.isSettled = true;
    sendEstate(player);
  },
  CG_GARDEN_BUILD_INFO: (player, buildType) =>
    player.send.GC_GARDEN_BUILD_INFO({
      buildType,
      builds: works
        .filter(({ on }) => on === buildType)
        .map((one) => ({
          id: one.kind,
          type: one.kind,
          name: one.name,
          body: bodyOf(one, 1),
          have: countOfKind(player, one.kind),
          max: MOST_OF_A_KIND,
          desc: worthOf(one),
          need: listOf(one.price),
        })),
    }),
  CG_GARDEN_BUILD(player, id, type, index) {
    const one = works.find(({ kind, on }) => kind === id && on === type);
    if (!one || !opensAt[type]?.[index - 1] || placeOf(player, type, index).id !== FREE) return;
    if (countOfKind(player, one.kind) >= MOST_OF_A_KIND) player.refuse('已达建造上限');
    else if (take(player, one.price)) {
      const since = seconds() - Math.round((one.yields?.room ?? 0) * BEGINNING);
      changeAll(player, () => {
        estate(player).built[keyOf(type, index)] = { kind: one.kind, lv: 1, since };
      });
      sendEstate(player);
    }
  },
  CG_GARDEN_BUILD_UP_INFO: sendDetails,
  CG_GARDEN_LV_UP(player, type, index) {
    const mine = estate(player);
    const built = builtAt(player, type, index);
    if (!built || built.lv >= HIGHEST) return;
    const isOffice = type === Plot.GARDEN_CITY;
    if (!isOffice && built.lv >= mine.lv) player.refuse('府衙等级不足');
    else if (take(player, costAt(worksOf(built.kind), built.lv))) {
      if (isOffice) mine.lv++;
      else changeAll(player, () => built.lv++);
      player.send.GC_GARDEN_LV_UP();
      sendEstate(player);
    }
  },
  CG_GARDEN_DEL_BULID(player, type, index) {
    const built = estate(player).built[keyOf(type, index)];
    const gains = built ? harvested([built]) : {};
    if (Object.keys(gains).length) reward(player, gains);
    changeAll(player, () => {
      delete estate(player).built[keyOf(type, index)];
    });
    sendEstate(player);
  },
  CG_GARDEN_GET_OUTPUT(player, type, index) {
    const built = builtAt(player, type, index);
    harvest(player, built ? [built] : []);
  },
  CG_GARDEN_GET_ALL_OUT: (player) => harvest(player, allBuilt(player)),
  CG_GARDEN_GET_ALL_BUILD_ATTR(player) {
    const sum = (kind: number) =>
      allBuilt(player).reduce((all, built) => (built.kind === kind ? all + built.lv : all), 0);
    player.send.GC_GARDEN_GET_ALL_BUILD_ATTR({
      lines: [
        ...works.filter(({ yields }) => yields).map((one) => ({ key: one.name, val: `${aDay(one, sum(one.kind))}` })),
        { key: '军令上限', val: String(mostOrders(player)) },
        ...works.flatMap(({ kind, bonus }) =>
          bonus?.unit ? [{ key: bonus.name, val: `+${(bonus.gain * sum(kind)) / 100}%` }] : [],
        ),
      ],
    });
  },
});

shares({
  attributes: (player) =>
    allBuilt(player).flatMap(({ kind, lv }) => {
      const { bonus } = worksOf(kind);
      return bonus ? [{ key: bonus.attribute, value: bonus.gain * lv }] : [];
    }),
});

const each = (run: (player: Player) => void) => () => {
  for (const player of playersHere()) {
    run(player);
    sendEstate(player);
  }
};

switches('fief', {
  fill: {
    about: 'All stores of everybody are full',
    run: each((player) => {
      for (const built of allBuilt(player)) built.since = 0;
    }),
  },
  grow: {
    about: 'Everybody has built all that there is, some of it larger and some smaller',
    run: each((player) => {
      const mine = estate(player);
      mine.lv = HIGHEST;
      for (const type of [Plot.GARDEN_MINE, Plot.GARDEN_BUILD]) {
        const fitting = works.filter(({ on }) => on === type);
        opensAt[type].forEach((_, i) => {
          const since = i % 3 ? seconds() - 7200 : 0;
          mine.built[keyOf(type, i + 1)] = { kind: fitting[i % fitting.length].kind, lv: 1 + ((i * 3) % 8), since };
        });
      }
    }),
  },
});
