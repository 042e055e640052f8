// What stands around the city and leads to events, and to places that are open for a while.
import { Register } from '../../src/base/registers';
import type { Panel } from '../../src/data/Panel';
import type { YunyingIconInfo } from '../../src/net/records';
import { type Given, isNewcomer, type Player, role } from '../kit';
import { levelOf } from '../notices/openings';
import { isItsTurn, isOn } from './calendar';
import { iconId } from './iconIds';

export interface IconState {
  isRed?: boolean;
  /** In seconds; 0 for no end. */
  left?: number;
}

interface CityIcon {
  name: string;
  /** The lowest comes first. */
  order: number;
  /** In the column at the right, where there is room for four. */
  isRight?: boolean;
  /** It shows the time that is left. */
  hasTime?: boolean;
  /** New players see it from this level on, if not from that which the table of openings has. */
  lv?: number;
  /** How it stands with what is no event; nothing while it is closed. */
  now?(player: Player): IconState | undefined;
}

const icons = new Register<CityIcon>('the icon of panel id');

/**
 * The way to a panel from the city, for as long as an event runs there: `cityIcons({ [Panel.FESTIVAL]: { name: '节日庆典',
 * order: 5 } })`. Whatever is no event says itself whether it is open. The picture is `yunying/main/`, then the panel id.
 */
export const cityIcons = (entries: Partial<Record<Panel, CityIcon>>) => icons.add(entries);

export const nameOfIcon = (panelID: number) => icons.get(panelID)?.name;
export const panelsWithIcons = icons.list((_, panelID) => Number(panelID));

const [LEFT, RIGHT] = [1, 2];

const isSeen = (player: Player, panelID: number) =>
  !isNewcomer(player) || role(player).lv >= (icons.get(panelID)?.lv ?? levelOf(panelID));

const isThere = (player: Player, panelID: number) =>
  isOn(player, panelID as Panel) && isItsTurn(player, panelID as Panel) && isSeen(player, panelID);
/** Whether the player finds the way to a panel in the city now. */
export function isInCity(player: Player, panelID: number) {
  const icon = icons.get(panelID);
  return !!icon && isThere(player, panelID) && (!icon.now || !!icon.now(player));
}

/** As clients hear of it. `events` is how it stands with those that run there. */
export function iconOf(player: Player, panelID: number, events?: IconState) {
  const icon = icons.get(panelID);
  const state = icon?.now ? icon.now(player) : events;
  if (!icon || !state || !isThere(player, panelID)) return undefined;
  return {
    id: iconId(panelID),
    icon: panelID,
    panelID,
    name: icon.name,
    pos: icon.isRight ? RIGHT : LEFT,
    sortID: 1000 - icon.order,
    red: Number(!!state.isRed),
    leftTime: icon.hasTime ? state.left : 0,
  } satisfies Given<YunyingIconInfo>;
}
