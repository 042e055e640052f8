import { Emitter } from '../engine/Emitter';
import type { Owner } from '../engine/owner';
import type { ItemInfo, UnionWarMemberInfo } from '../net/generated/records';

/**
 * What is told to everybody, and what it carries. A feature that tells more adds its events from its own folder:
 * `declare module '../../data/eventBus' { interface GameEvents { fishCaught: [count: number] } }`
 */
export interface GameEvents {
  /** A full-screen panel wants the menu bar, maybe with one of its tabs. */
  open_menu: [panel: object, tab?: number];
  close_menu: [panel: object];
  /** A full-screen panel wants the head bar. */
  open_head: [panel: object];
  close_head: [panel: object];
  /** An item, a hero or a cell's data is to be explained. */
  open_tip: [thing: object];
  /** Lead to a source of an item, named by its panel. */
  open_tujin: [panelId: number];
  /** Runes were chosen, by their places in the bag. */
  open_fuwen: [indexes: readonly number[]];
  yunying_data_change: [];
  yunying_data_red: [];
  hero_change: [];
  refresh_red: [];
  refresh_head: [];
  refresh_name: [];
  panel_open: [panelId: number];
  panel_close: [panelId: number];
  team_select: [member: UnionWarMemberInfo, wasSelected: number];
  team_yingcang: [uuid: string, hidden: number];
  /** With its place among the chosen teams, from 1; 0 is not chosen. */
  team_change: [member: UnionWarMemberInfo, order: number];
  longyu_select_item: [item?: ItemInfo];
  longyu_choose_job: [job: number];
  /** A dialog was closed by a touch beside it. */
  close_window: [];

  /** A panel came onto the stage. */
  openWindow: [];
  closeWindow: [];
  activeWindow: [];
  updateList: [];

  /** The current step of the guide is done. The guide notices by itself what is pressed: only what it opens says so. */
  nextStep: [];
  guidePanelClose: [];
  dragFightTeam: [];
  showUpRed: [key: string, shown: boolean];
  close_ChooseEnemyPanel: [];
  junzhuBattle: [];
  sevenTargetClose: [];
  close_JingJiDoor: [];
}

type Bus = { [K in keyof GameEvents]: GameEvents[K] };
type EventNamed = keyof GameEvents;

export const EventName = {
  OPEN_MENU: 'open_menu',
  CLOSE_MENU: 'close_menu',
  OPEN_HEAD: 'open_head',
  CLOSE_HEAD: 'close_head',
  OPEN_TIP: 'open_tip',
  OPEN_TUJIN: 'open_tujin',
  OPEN_FUWENSELECT: 'open_fuwen',
  YUNYING_DATA_CHANGE: 'yunying_data_change',
  YUNYING_DATA_RED: 'yunying_data_red',
  HERO_CHANGE: 'hero_change',
  REFRESH_RED: 'refresh_red',
  REFRESH_HEAD: 'refresh_head',
  REFRESH_NAME: 'refresh_name',
  PANEL_OPEN: 'panel_open',
  PANEL_CLOSE: 'panel_close',
  TEAM_SELECT: 'team_select',
  TEAM_YINGCANG: 'team_yingcang',
  Team_CHANGE: 'team_change',
  LONGYU_SELECT_ITEM: 'longyu_select_item',
  LONGYU_CHOOSE_JOB: 'longyu_choose_job',
  CLOSE_WINDOW: 'close_window',
} as const satisfies Record<string, EventNamed>;

/** The entrance of windows and their parts. */
export const WindowEffect = {
  /** Shortens every delay and duration of the entrance effects. */
  playSpeed: 0.2,
  Event_OpenWindow: 'openWindow',
  Event_CloseWindow: 'closeWindow',
  Event_ActiveWindow: 'activeWindow',
  Event_UpdateList: 'updateList',
} as const satisfies Record<string, EventNamed | number>;

/**
 * Lets panels, cells and stores talk that do not know each other. Everybody has heard an event when `event` returns. An
 * owner has one listener for each event; `end(owner)` takes them all away.
 */
export class EventBus {
  static readonly instance = new Emitter<Bus>();

  static event<K extends EventNamed>(name: K, ...args: GameEvents[K]) {
    EventBus.instance.emit(name, ...args);
  }

  static on<K extends EventNamed>(name: K, owner: Owner, run: (...args: GameEvents[K]) => void) {
    EventBus.instance.on(name, owner, run);
  }

  /** Hears the next one only. */
  static once<K extends EventNamed>(name: K, owner: Owner, run: (...args: GameEvents[K]) => void) {
    EventBus.instance.once(name, owner, run);
  }

  static off(name: EventNamed, owner: Owner) {
    EventBus.instance.off(name, owner);
  }

  static hasListener(name: EventNamed) {
    return EventBus.instance.has(name);
  }
}
