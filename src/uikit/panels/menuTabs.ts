import { Panel } from '../../data/Panel';
import { System } from '../../data/System';

/** Places in the menu, as panels name them: `EventBus.event('open_menu', this, MenuTab.BAG)`. */
export const MenuTab = { HOME: 0, COPY: 1, FAMILY: 2, ZZ: 3, BAG: 4, HERO: 5, PET: 6 } as const;

interface Tab {
  button: `btn${'City' | 'Copy' | 'Family' | 'ZhengZhan' | 'Bag' | 'Hero' | 'Pet'}`;
  panel: Panel;
  /** What has to be open before the player comes there. */
  gate?: System;
  /** What can have something new there. */
  news: readonly System[];
}

/** By their places. */
export const menuTabs: readonly Tab[] = [
  { button: 'btnCity', panel: Panel.MAIN_SCREEN, news: [] },
  { button: 'btnCopy', panel: Panel.DUNGEONS, gate: System.DUNGEONS, news: [System.DUNGEONS] },
  { button: 'btnFamily', panel: Panel.GUILD, gate: System.GUILD, news: [System.GUILD] },
  { button: 'btnZhengZhan', panel: Panel.CAMPAIGN, news: [System.CAMPAIGN] },
  { button: 'btnBag', panel: Panel.BAG, news: [System.BAG] },
  { button: 'btnHero', panel: Panel.HEROES, news: [System.HEROES, System.HERO_BOOK] },
  { button: 'btnPet', panel: Panel.PETS, news: [System.PETS] },
];
