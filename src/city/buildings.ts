import { Moment } from '../boot/base/moments';
import { PanelId } from '../data/panelId';
import { RoleFunc } from '../data/roleFunc';
import { RoleSystemId } from '../data/roleSystemId';
import { PanelManager } from '../uikit/panels/panelManager';
import { Toast } from '../uikit/toast';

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
  building(ARENA, '竞技场', 896, 876, PanelId.PANEL_ID_13, [950, 940, 180, 150], true),
  building(POOL, '许愿池', 557, 974, PanelId.PANEL_ID_10, [600, 1000, 160, 160]),
  building(FIEF, '封地', 973, 657, PanelId.PANEL_ID_12, [1030, 690, 180, 130]),
  building(BOUNTIES, '悬赏', 77, 1095, PanelId.PANEL_ID_4, [125, 1130, 190, 160]),
  building(RECRUITING, '招将', 720, 776, PanelId.PANEL_ID_1, [770, 800, 140, 160]),
  building(GENERALS, '神将阁', 110, 760, PanelId.PANEL_ID_33, [150, 730, 180, 210]),
  building(GROCERY, '杂货铺', 1129, 1040, PanelId.PANEL_ID_2, [960, 1080, 170, 150]),
  building(SMITHY, '铁匠铺', 301, 985, PanelId.PANEL_ID_9, [350, 1010, 180, 160]),
  building(TOWER, '通天塔', 303, 682, PanelId.PANEL_ID_246, [350, 470, 130, 380]),
  building(PLATFORM, '登台拜将', 542, 650, PanelId.PANEL_ID_119, [590, 640, 130, 190]),
  building(EXCHANGE, '兑换商店', 538, 1269, PanelId.PANEL_ID_170, [590, 1300, 170, 160]),
  building(HEROES, '英杰殿', 1060, 781, PanelId.PANEL_ID_268, [1110, 800, 160, 160]),
  building(WEAPONS, '神兵', 793, 1190, PanelId.PANEL_ID_313, [840, 1200, 170, 180]),
];

const holders: (() => boolean)[] = [];

/** Nothing opens in the city as long as it answers true. */
export const holdBuildings = (isHeld: () => boolean) => {
  holders.push(isHeld);
};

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
  if (!holders.some((isHeld) => isHeld())) buildingEntered.come(id);
}
