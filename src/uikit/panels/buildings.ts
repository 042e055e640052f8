import { Moment } from '../../base/moments';
import { condition } from '../../base/registers';
import { Panel } from '../../data/Panel';
import { RoleFunc } from '../../data/RoleFunc';
import { System } from '../../data/System';
import { Toast } from '../Toast';
import { PanelManager } from './PanelManager';

export interface Building {
  /** The system that it stands for. */
  id: number;
  name: string;
  /** Where its sign hangs on the city's ground. */
  x: number;
  y: number;
  panel: Panel;
  /** The house beside the sign: it opens under the finger as well. */
  house: readonly [x: number, y: number, width: number, height: number];
  /** How far from the middle of the door the sign hangs in languages with letters, so that no button lies on it. */
  aside: readonly [x: number, y: number];
  /** Tells of a contest across servers. */
  hasContest?: boolean;
}

const building = (
  id: number,
  name: string,
  x: number,
  y: number,
  panel: Panel,
  house: Building['house'],
  more: Partial<Pick<Building, 'aside' | 'hasContest'>> = {},
): Building => ({ id, name, x, y, panel, house, aside: [0, 0], ...more });

/**
 * By their ids, which is also the order in which the signs are made. When the player comes into the city, each sign hangs
 * beside all buttons, or out of sight.
 */
export const buildings: readonly Building[] = [
  building(System.ARENA, '竞技场', 863, 962, Panel.ARENA, [950, 1010, 170, 110], { aside: [50, 0], hasContest: true }),
  building(System.WISHING_POOL, '许愿池', 557, 974, Panel.WISHING_POOL, [611, 985, 175, 135]),
  building(System.FIEF, '封地', 973, 657, Panel.FIEF, [1040, 720, 180, 100]),
  building(System.BOUNTIES, '悬赏', 77, 1095, Panel.BOUNTIES, [131, 1120, 190, 150]),
  building(System.RECRUITING, '招将', 720, 776, Panel.RECRUITING, [774, 800, 130, 160]),
  building(System.HERO_PROMOTION, '神将阁', 110, 760, Panel.HERO_PROMOTION, [164, 750, 190, 195], { aside: [-76, 0] }),
  building(System.SHOP, '杂货铺', 1129, 1040, Panel.SHOP, [960, 1150, 166, 120], { aside: [52, 0] }),
  building(System.SMITHY, '铁匠铺', 301, 985, Panel.SMITHY, [355, 1010, 170, 150]),
  building(System.TOWERS, '通天塔', 303, 682, Panel.TOWERS, [357, 470, 120, 390]),
  building(System.ORIGIN_SUMMONS, '登台拜将', 542, 736, Panel.ORIGIN_SUMMONS, [598, 640, 120, 196]),
  building(System.EXCHANGE_SHOP, '兑换商店', 538, 1269, Panel.EXCHANGE_SHOP, [594, 1400, 170, 115], {
    aside: [0, -28],
  }),
  building(System.HALL_OF_HEROES, '英杰殿', 1060, 781, Panel.HALL_OF_HEROES, [1114, 800, 164, 165]),
  building(System.DIVINE_WEAPONS, '神兵', 793, 1190, Panel.DIVINE_WEAPONS, [848, 1290, 140, 165], { aside: [-90, 0] }),
];

/** Nothing opens in the city: `areBuildingsHeld.when(() => Guide.isRunning)` */
export const areBuildingsHeld = condition();

const BuildingOrder = { PANEL: 10 } as const;

/** The player goes to a building. Those without an order hear of it when its panel has opened, or it is clear why not. */
export const buildingEntered = new Moment<[id: number], typeof BuildingOrder>();

buildingEntered.add((id) => {
  const place = buildings.find((one) => one.id === id);
  if (!place) return;
  if (id === System.HALL_OF_HEROES && !RoleFunc.isOpen(RoleFunc.HALL_OF_HEROES)) Toast.show('正在建设中，敬请期待……');
  else PanelManager.open(place.panel);
}, BuildingOrder.PANEL);

export function enterBuilding(id: number) {
  if (!areBuildingsHeld()) buildingEntered.come(id);
}
