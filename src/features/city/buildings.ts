import { Moment } from '../../base/moments';
import { condition } from '../../base/registers';
import { RoleFunc } from '../../data/RoleFunc';
import { RoleSystemId } from '../../data/RoleSystemId';
import { PanelId, PanelManager, Toast } from '../../uikit/panel';

export interface Building {
  /** The system that it stands for. */
  id: number;
  name: string;
  /** Where its sign hangs on the city's ground. */
  x: number;
  y: number;
  panel: PanelId;
  /** The house beside the sign: it opens under the finger as well. */
  house: readonly [x: number, y: number, width: number, height: number];
  /** Tells of a contest across servers. */
  hasContest?: boolean;
}

const {
  ROLE_SYSTEM_ID301: ARENA,
  ROLE_SYSTEM_ID302: POOL,
  ROLE_SYSTEM_ID303: FIEF,
  ROLE_SYSTEM_ID304: BOUNTIES,
  ROLE_SYSTEM_ID305: RECRUITING,
  ROLE_SYSTEM_ID306: GENERALS,
  ROLE_SYSTEM_ID307: GROCERY,
  ROLE_SYSTEM_ID308: SMITHY,
  ROLE_SYSTEM_ID309: TOWER,
  ROLE_SYSTEM_ID310: PLATFORM,
  ROLE_SYSTEM_ID311: EXCHANGE,
  ROLE_SYSTEM_ID312: HEROES,
  ROLE_SYSTEM_ID10010: WEAPONS,
} = RoleSystemId;

const building = (
  id: number,
  name: string,
  x: number,
  y: number,
  panel: PanelId,
  house: Building['house'],
  hasContest = false,
): Building => ({ id, name, x, y, panel, house, hasContest });

/** By their ids, which is also the order in which the signs are made. */
export const buildings: readonly Building[] = [
  building(ARENA, '竞技场', 896, 876, PanelId.PANEL_ID_13, [950, 1010, 170, 110], true),
  building(POOL, '许愿池', 557, 974, PanelId.PANEL_ID_10, [611, 985, 175, 135]),
  building(FIEF, '封地', 973, 657, PanelId.PANEL_ID_12, [1040, 720, 180, 100]),
  building(BOUNTIES, '悬赏', 77, 1095, PanelId.PANEL_ID_4, [131, 1120, 190, 150]),
  building(RECRUITING, '招将', 720, 776, PanelId.PANEL_ID_1, [774, 800, 130, 160]),
  building(GENERALS, '神将阁', 110, 760, PanelId.PANEL_ID_33, [164, 750, 190, 195]),
  building(GROCERY, '杂货铺', 1129, 1040, PanelId.PANEL_ID_2, [960, 1150, 166, 120]),
  building(SMITHY, '铁匠铺', 301, 985, PanelId.PANEL_ID_9, [355, 1010, 170, 150]),
  building(TOWER, '通天塔', 303, 682, PanelId.PANEL_ID_246, [357, 470, 120, 390]),
  building(PLATFORM, '登台拜将', 542, 650, PanelId.PANEL_ID_119, [598, 640, 120, 196]),
  building(EXCHANGE, '兑换商店', 538, 1269, PanelId.PANEL_ID_170, [594, 1400, 170, 115]),
  building(HEROES, '英杰殿', 1060, 781, PanelId.PANEL_ID_268, [1114, 800, 164, 165]),
  building(WEAPONS, '神兵', 793, 1190, PanelId.PANEL_ID_313, [848, 1290, 140, 165]),
];

/** Nothing opens in the city: `areBuildingsHeld.when(() => Guide.isRunning)` */
export const areBuildingsHeld = condition();

/** In this place of the order the panel opens. */
export const OPENING = 0;

/**
 * The player goes to a building: `buildingEntered.add(OPENING - 1, (id) => ...)` readies what the panel needs to know,
 * and `OPENING + 1` is when it has opened, or the player was told why not.
 */
export const buildingEntered = new Moment<[id: number]>();

buildingEntered.add(OPENING, (id) => {
  const place = buildings.find((one) => one.id === id);
  if (!place) return;
  if (id === HEROES && !RoleFunc.isOpen(RoleFunc.ROLE_FUNC_ID4)) Toast.show('正在建设中，敬请期待……');
  else PanelManager.open(place.panel);
});

export function enterBuilding(id: number) {
  if (!areBuildingsHeld()) buildingEntered.come(id);
}
