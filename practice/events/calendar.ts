// What is on when. Whoever has played for long finds the great feasts and the first days as well, whatever the date.
import { Panel } from '../../src/data/Panel';
import { lastHere } from '../frame/calendar';
import { isNewcomer, type Player, rounds, switches } from '../kit';

const calendar = switches('calendar', {
  merged: { about: 'Two servers have become one, and new players celebrate that as well', value: false },
  off: { about: 'All events are on at once, whatever the date', value: false },
});

/** Of a new server, for so many days. */
const opening: Partial<Record<Panel, number>> = {
  [Panel.LOGIN_GIFTS]: 14,
  [Panel.SEVEN_DAY_TARGETS]: 7,
  [Panel.KING_ROAD]: 7,
  [Panel.EVENTS_300]: 7,
  [Panel.EVENTS_304]: 7,
  [Panel.DAY_GIFTS]: 7,
  [Panel.THOUSAND_DRAWS]: 6,
};
const mergers: readonly Panel[] = [Panel.EVENTS_3090, Panel.MERGE_PRESENTS, Panel.EVENTS_412];
/** From and to, as month and day. */
const feasts: Partial<Record<Panel, readonly [from: number, to: number]>> = {
  [Panel.EVENTS_410]: [1001, 1007],
  [Panel.EVENTS_5000]: [1220, 1227],
  [Panel.EVENTS_5050]: [1228, 105],
};

const days = rounds(1);
const week = rounds(7);
/** Much the same events take turns, a week each. The first row begins with the week, every other one a day later. */
const rows: readonly (readonly Panel[])[] = [
  [Panel.EVENTS, Panel.EVENTS_3080, Panel.EVENTS_4301, Panel.EVENTS_4401],
  [Panel.EVENTS_289, Panel.EVENTS_409],
  [Panel.EVENTS_159, Panel.EVENTS_108, Panel.EVENTS_302, Panel.EVENTS_105, Panel.EVENTS_301, Panel.EVENTS_303],
  [Panel.FESTIVAL, Panel.FESTIVAL_3770, Panel.FESTIVAL_3780],
  [Panel.TRIAL_EVENT],
  [Panel.RECHARGE_RANKING],
  [Panel.EVENTS_411],
];

const dateOf = (moment: number) => {
  const date = new Date(moment);
  return 100 * (date.getMonth() + 1) + date.getDate();
};
const isWithin = (date: number, [from, to]: readonly [number, number]) =>
  from <= to ? date >= from && date <= to : date >= from || date <= to;

/** Of several that are much alike, the city shows one. */
export function isItsTurn(player: Player, panel: Panel) {
  const row = rows.find((events) => events.includes(panel));
  return !row || calendar.off || row[week(player).passed % row.length] === panel;
}

/** Whether an event, or a group of them, is on now. What is named nowhere here always is. */
export function isOn(player: Player, panel: Panel) {
  if (!isNewcomer(player) || calendar.off) return true;
  const row = rows.findIndex((events) => events.includes(panel));
  if (row >= 0) return isItsTurn(player, panel) && week(player).today >= row;
  const feast = feasts[panel];
  if (feast) return isWithin(dateOf(lastHere(player)), feast);
  if (mergers.includes(panel)) return calendar.merged;
  return days(player).passed < (opening[panel] ?? Number.POSITIVE_INFINITY);
}
