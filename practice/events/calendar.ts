// What is on when. Whoever has played for long finds the great feasts and the first days as well, whatever the date.
import { DAY } from '../../src/base/durations';
import { groupsOf } from '../../src/data/eventGroups';
import { Panel } from '../../src/data/Panel';
import { first, numberOf, visit } from '../frame/calendar';
import { roundsBy } from '../frame/rounds';
import { isNewcomer, type Player, type Rounds, rounds, switches } from '../kit';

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
interface Feast {
  month: number;
  date: number;
  days: number;
}
const feasts: Partial<Record<Panel, readonly Feast[]>> = {
  [Panel.EVENTS_410]: [{ month: 10, date: 1, days: 7 }],
  [Panel.EVENTS_5000]: [{ month: 12, date: 20, days: 8 }],
  // When the moon is full in autumn, and the new year.
  [Panel.EVENTS_5050]: [
    { month: 9, date: 20, days: 7 },
    { month: 12, date: 28, days: 9 },
  ],
};

const WEEK = 7;
const days = rounds(1);
const week = rounds(WEEK);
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

/** Whoever has played for long finds everything. */
const isAlwaysOn = (player: Player) => !isNewcomer(player) || calendar.off;

/** On a day of the player's: the feast that is on, or the next one. */
function feastAt(player: Player, feast: readonly Feast[], day: number) {
  const date = first(player).date + day;
  const year = new Date(date * 1000 * DAY).getUTCFullYear();
  const times = [year - 1, year, year + 1].flatMap((one) =>
    feast.map(({ month, date, days }) => ({ begins: numberOf(one, month - 1, date), days })),
  );
  const { begins, days } = times.find((one) => date < one.begins + one.days)!;
  return { begins, days, isOn: date >= begins, date };
}
/** Between two feasts is a round as well, in which nothing goes on; a week where they are always on. */
const feastRound = (panel: Panel, feast: readonly Feast[]) =>
  roundsBy(`of feast ${panel}`, feast[0].days, (player, day) => {
    const { begins, days, isOn, date } = feastAt(player, feast, day);
    if (isOn) return { passed: begins, today: date - begins, of: days };
    if (isAlwaysOn(player)) {
      const today = day % WEEK;
      return { passed: Math.floor(day / WEEK), today, of: Math.min(WEEK, today + begins - date) };
    }
    return { passed: begins - 1, today: 0, of: begins - date };
  });

/** As long as all is kept that players do on a page: what is on, what counts and what pays goes by the same days. */
export function roundOf(page: Panel): Rounds {
  const feast = groupsOf(page).find((group) => feasts[group as Panel]) as Panel | undefined;
  return feast ? feastRound(feast, feasts[feast]!) : week;
}

/** Of several that are much alike, the city shows one. */
export function isItsTurn(player: Player, panel: Panel) {
  const row = rows.find((events) => events.includes(panel));
  return !row || calendar.off || row[week(player).passed % row.length] === panel;
}

/** Whether an event, or a group of them, is on now. What is named nowhere here always is. */
export function isOn(player: Player, panel: Panel) {
  if (isAlwaysOn(player)) return true;
  const row = rows.findIndex((events) => events.includes(panel));
  if (row >= 0) return isItsTurn(player, panel) && week(player).today >= row;
  const feast = feasts[panel];
  if (feast) return feastAt(player, feast, visit(player).season).isOn;
  if (mergers.includes(panel)) return calendar.merged;
  return days(player).passed < (opening[panel] ?? Number.POSITIVE_INFINITY);
}
