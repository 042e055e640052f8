import { PanelId } from '../../../data/PanelId';
import { RoleSystemId } from '../../../data/RoleSystemId';

const { ROLE_SYSTEM_ID201: DUNGEONS, ROLE_SYSTEM_ID202: GUILD, ROLE_SYSTEM_ID203: CAMPAIGN } = RoleSystemId;
const { ROLE_SYSTEM_ID204: BAG, ROLE_SYSTEM_ID205: HEROES, ROLE_SYSTEM_ID206: PETS } = RoleSystemId;
const { ROLE_SYSTEM_ID207: HERO_BOOK } = RoleSystemId;

/** Places in the menu, as panels name them: `EventBus.event('open_menu', this, MenuTab.BAG)`. */
export const MenuTab = { HOME: 0, COPY: 1, FAMILY: 2, ZZ: 3, BAG: 4, HERO: 5, PET: 6 } as const;

interface Tab {
  button: `btn${'City' | 'Copy' | 'Family' | 'ZhengZhan' | 'Bag' | 'Hero' | 'Pet'}`;
  panel: PanelId;
  /** What has to be open before the player comes there. */
  gate?: RoleSystemId;
  /** What can have something new there. */
  news: readonly RoleSystemId[];
}

/** By their places. */
export const menuTabs: readonly Tab[] = [
  { button: 'btnCity', panel: PanelId.PANEL_ID_53, news: [] },
  { button: 'btnCopy', panel: PanelId.PANEL_ID_14, gate: DUNGEONS, news: [DUNGEONS] },
  { button: 'btnFamily', panel: PanelId.PANEL_ID_24, gate: GUILD, news: [GUILD] },
  { button: 'btnZhengZhan', panel: PanelId.PANEL_ID_54, news: [CAMPAIGN] },
  { button: 'btnBag', panel: PanelId.PANEL_ID_30, news: [BAG] },
  { button: 'btnHero', panel: PanelId.PANEL_ID_71, news: [HEROES, HERO_BOOK] },
  { button: 'btnPet', panel: PanelId.PANEL_ID_38, news: [PETS] },
];
