// What stands around the city and leads to events, and to places that are open for a while.
import { Register } from '../../src/base/registers';
import type { Panel } from '../../src/data/Panel';
import type { YunyingIconInfo } from '../../src/net/records';
import { day, type Given, isNewcomer, type Player, role } from '../kit';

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
  /** New players see it from this level on. Without one it comes in its turn. */
  lv?: number;
  /** Where clients know it by heart. */
  id?: number;
  /** Events that are much alike take turns: it is there in the first (0), second or third of three weeks. */
  week?: 0 | 1 | 2;
  /** How it stands with what is no event; nothing while it is closed. */
  now?(player: Player): IconState | undefined;
}

const icons = new Register<CityIcon>('the icon of panel id');

/**
 * The way to a panel from the city, for as long as an event runs there: `cityIcons({ [Panel.FESTIVAL]: { name: '节日庆典',
 * order: 5 } })`. Whatever is no event says itself whether it is open. The picture is `yunying/main/`, then the panel id.
 */
export const cityIcons = (entries: Partial<Record<Panel, CityIcon>>) => icons.add(entries);

export const panelsWithIcons = () => icons.names.map(Number);

/** Of the icon itself. */
export const iconId = (panelID: number) => icons.get(panelID)?.id ?? panelID;

const [LEFT, RIGHT] = [1, 2];

/** Whoever has just begun finds a few. With every second level comes one more. */
const LEVELS = 2;
const ALL_AT = 30;
function levelOf(panelID: number) {
  const inTurn = panelsWithIcons()
    .filter((id) => !icons.get(id)!.lv)
    .sort((a, b) => icons.get(a)!.order - icons.get(b)!.order);
  return icons.get(panelID)?.lv ?? Math.min(ALL_AT, 1 + LEVELS * inTurn.indexOf(panelID));
}
const isSeen = (player: Player, panelID: number) => !isNewcomer(player) || role(player).lv >= levelOf(panelID);
const isItsWeek = (player: Player, week?: number) =>
  week === undefined || week === Math.floor(day(player).passed / 7) % 3;

/** As clients hear of it. `events` is how it stands with those that run there. */
export function iconOf(player: Player, panelID: number, events?: IconState) {
  const icon = icons.get(panelID);
  const state = icon?.now ? icon.now(player) : events;
  if (!icon || !state || !isSeen(player, panelID) || !isItsWeek(player, icon.week)) return undefined;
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
