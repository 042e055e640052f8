import { firstPages } from '../../../data/eventGroups';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { Panel, RoleData } from '../../../uikit/panel';

/** The group of the great events of the season. */
const SEASON = Panel.EVENTS_110;
/** Their groups change with the year, and the server says each time what they look like. */
const changing: readonly number[] = [
  Panel.EVENTS_5000,
  Panel.CHRISTMAS,
  Panel.PREMIUM_GIFTS_5002,
  Panel.EVENTS_5050,
  Panel.NEW_YEAR,
  Panel.PREMIUM_GIFTS_5052,
];

/** These pages have lights on their tabs, if the server wants that. */
const lit: readonly number[] = [
  Panel.WELFARE,
  Panel.WELFARE_3742,
  Panel.RV_WELFARE,
  Panel.RECHARGE_EVENTS,
  Panel.FESTIVAL,
  Panel.FESTIVAL_3770,
  Panel.FESTIVAL_3780,
];
const SEASON_LIGHT = 10504;

export function effectOf({ group, effect }: EventTab, isChosen: boolean) {
  if (group === SEASON) return isChosen ? SEASON_LIGHT : 0;
  return lit.includes(group) ? effect : 0;
}

export function pictureOf({ group, icon, panelID }: EventTab) {
  if (group === SEASON) return `absActivity/${icon}.png`;
  return `yunying/sub/${changing.includes(panelID) ? icon : panelID}.png`;
}

/** Where prices are no money, this name would be wrong. */
export const nameOf = ({ name, panelID }: EventTab) =>
  panelID === Panel.FESTIVAL_SHOP && RoleData.showPriceType === 1 ? '特惠礼包' : name;

/** What a group shows first: the page that is asked for, the event that it has shown last, or where it begins. */
export function tabToShow(tabs: readonly EventTab[], group: number, page: number, lastEvent: number) {
  const places = [
    tabs.findIndex(({ panelID }) => panelID === page),
    tabs.findIndex(({ id }) => id === lastEvent),
    tabs.findIndex(({ panelID }) => panelID === firstPages[group]),
  ];
  return places.find((place) => place >= 0) ?? 0;
}
