/*
 * Plays the server through its own messages and checks that events begin anew when their round
 * ends. `begin` starts it with a saved player and `come` logs him in; `ask` then sends one
 * question and returns the replies that `hear` has read into `told`. The clock is `seconds`, which
 * the tests move by hand. The long test fills every event, then compares its pages after a round
 * with those of a newcomer. The others follow the mails for places, and saves that hold counts
 * without an end.
 */
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { Panel } from '../../src/data/Panel';
import { Shop } from '../../src/data/Shop';
import { received } from '../../src/net/generated/received';
import { schema } from '../../src/net/generated/schema';
import { Reader } from '../../src/net/Reader';
import { playerOf, resetSwitches, start, turn } from '../frame';
import { answerTo } from '../frame/answer';
import { day } from '../frame/calendar';
import { Deed, deed } from '../frame/deeds';
import { addHero, heroBag } from '../heroes';
import { changeAll } from '../heroes/heroes';
import { catalogue } from '../items/catalogue';
import { offersFor } from '../purchases';
import { role } from '../role';

/** A Wednesday, ten in the morning. */
const BEGINNING = new Date(2024, 4, 15, 10).getTime() / 1000;

/**
 * In seconds, while `now` hands the server milliseconds. Time stands still until a test changes
 * this.
 */
let seconds = BEGINNING;
const me = () => playerOf('me');

type Fields = Record<string, unknown>;
type Told = [name: string, fields: Fields];
const told: Told[] = [];
/**
 * Turned round from name to id, because a message on the line carries only its id.
 */
const replies = new Map(Object.entries(received).map(([name, [id, read]]) => [id, { name, read }]));
const reader = new Reader();
/**
 * The first short is skipped and the second is the id of the message. An id that `received` does
 * not list throws here.
 */
function hear(message: Uint8Array) {
  reader.open(message).readShort();
  const { name, read } = replies.get(reader.readShort())!;
  told.push([name, read(reader) as unknown as Fields]);
}

/**
 * The save is cloned, so the same object can start several games and stays as it was. Errors are
 * thrown on, so that they fail the test, and `after` does nothing, so a new day must be told by
 * calling `day`.
 */
function begin(saved: Fields = {}) {
  start({
    address: '',
    saved: new Map([['me', structuredClone(saved)]]),
    now: () => 1000 * seconds,
    after() {},
    failed(error) {
      throw error;
    },
  });
  come();
}
/**
 * `told` is emptied first, so that messages sent outside a question are not taken for its replies.
 * Only what is sent before the handler returns is caught, and a name without a handler gives an
 * empty list.
 */
function ask(name: string, ...fields: unknown[]) {
  told.length = 0;
  answerTo(name)?.(me(), ...(fields as never[]));
  return told.splice(0);
}
/**
 * The line must stand before the login is asked, or its replies would not reach `hear`. After
 * `hangUp` this brings the player back without a new start.
 */
function come() {
  me().line = { send: hear, close() {} };
  ask('CG_ASK_LOGIN');
}

beforeEach(() => {
  seconds = BEGINNING;
  resetSwitches();
  turn('newcomers.rich', 'false');
  turn('calendar.off', 'true');
});

// What can be asked and done in events

/** The questions about an event, with how much more they tell. */
const questions = Object.entries(schema).flatMap(([name, { kind, fields }]) => {
  // A question belongs to events if its first field is `activityId` and a handler exists. With two
  // fields after that one, `more` is 2.
  const [first, ...others] = Object.keys(fields);
  return kind === 'sent' && first === 'activityId' && answerTo(name) ? [{ name, more: others.length }] : [];
});
type Question = (typeof questions)[number];
const TAKE = 'CG_ABS_ACT_GET';
const SHOW = 'CG_ABS_ACT_DETAIL_QUERY';
const isLook = ({ name }: Question) => /QUERY|VIEW|LIST|PREVIEW|INFO/.test(name);

/**
 * `id` is what questions are asked with, `panelID` tells events apart, and `leftTime` is in
 * seconds, 0 where nothing is counted down.
 */
interface Tab {
  id: number;
  panelID: number;
  leftTime: number;
}
interface Event extends Tab {
  /** That belong to it. */
  questions: readonly Question[];
}
/**
 * Silence, or the broadcast that the event is over, means that the question is not for this event.
 */
const isMeant = (answer: readonly Told[]) =>
  answer.length > 0 && !answer.some(([name, { content }]) => name === 'GC_BROADCAST' && content === '活动已结束');
/**
 * An event can stand in several groups, so tabs are kept once by `panelID`. Which questions fit is
 * found by asking each with ones as its fields; `TAKE` counts for every event without a try.
 */
function eventsNow(): Event[] {
  const tabs = Object.values(Panel)
    .flatMap((panel) => ask('CG_YUNYING_GROUP_LIST', panel))
    .flatMap(([, { tabs }]) => tabs as Tab[]);
  return [...new Map(tabs.map((tab) => [tab.panelID, tab])).values()].map((tab) => ({
    ...tab,
    questions: questions.filter(({ name }) => name === TAKE || isMeant(ask(name, tab.id, 1, 1, 1))),
  }));
}

/** What can be taken or chosen by its number. */
function idsIn(value: unknown, key = ''): number[] {
  // A number counts only under `id`, `index` or a key that ends in `ID`, and only above 0: `{
  // gifts: [{ id: 4, cnt: 2 }] }` gives `[4]`.
  if (typeof value === 'number') return /^(id|index)$|ID$/.test(key) && value > 0 ? [value] : [];
  if (!value || typeof value !== 'object') return [];
  // Members of an array are judged by the key of the array, as their own keys are mere places.
  return Object.entries(value).flatMap(([name, one]) => idsIn(one, Array.isArray(value) ? key : name));
}

/** Takes, draws and opens whatever there is. */
function play({ id, questions }: Event) {
  // 1, 2 and 3 are tried even where the page shows no ids.
  const ids = new Set([1, 2, 3, ...idsIn(ask(SHOW, id))]);
  for (const { name, more } of questions.filter(({ more }) => more)) {
    for (const one of ids) {
      ask(name, id, one, 1, 1);
      // With two more fields the second may be a choice too, so 2 to 19 are tried; 1 was asked
      // just before.
      if (more === 2) for (let other = 2; other < 20; other++) ask(name, id, one, other);
    }
  }
}

/** Fights of events, and what shows how they stand. */
const fights = [Combat.FAMOUS_GENERALS, Combat.TRIAL_EVENT, Combat.FANTASY_TOWER];
const contests = [
  ...['CG_HEROSHILIAN_QUERY', 'CG_HEROSHILIAN_BOARD', 'CG_HEROSHILIAN_TASK'],
  ...['CG_TPHUANJING_QUERY', 'CG_TPHUANJING_BOARD_QUERY', 'CG_TPHUANJING_REWARD_QUERY'],
];

/** How something looks for the player, but for who the others are. */
const others = ['roleBase', 'svrName'];
/**
 * The replacer drops these keys at any depth, so two starts do not differ by their other players.
 */
const lookAt = (name: string, ...fields: unknown[]) =>
  JSON.stringify(ask(name, ...fields), (key, value) => (others.includes(key) ? undefined : value));
/**
 * Pages that take a further field are seen with 1, 2 and 3 in it, the others once.
 */
const looksOf = ({ id, questions }: Event) =>
  questions.filter(isLook).flatMap(({ name, more }) => (more ? [1, 2, 3] : [0]).map((kind) => lookAt(name, id, kind)));

/** So rich and strong that he can do everything. */
function grow() {
  for (const hero of [201003, 401001]) addHero(me(), hero, 9);
  changeAll(me(), () => {
    for (const hero of heroBag(me()).owned) hero.lv = 200;
  });
  const items = Object.fromEntries([...catalogue.keys()].map((id) => [id, 1e6]));
  Object.assign(role(me()), { lv: 100, gold: 1e9, diamonds: 1e9, items });
}

function doAll(events: readonly Event[]) {
  for (const what of Object.values(Deed)) deed(me(), what, 300);
  for (const kind of Object.values(Combat)) deed(me(), Deed.FIGHT, 300, kind);
  deed(me(), Deed.EXCHANGE, 300, Shop.DISCOUNT);
  for (const kind of fights) ask('CG_COMBAT_BEGIN', '1', kind);
  // Offers are gathered anew in each of the five passes, because buying one can use it up or
  // change what is left.
  for (let i = 0; i < 5; i++) for (const offer of offersFor(me()).keys()) ask('CG_BUY_VOUCHER', offer);
  for (const event of events) play(event);
  // Hundreds have been drawn, and others count with them for long.
  heroBag(me()).owned.length = 3;
}

/** What is bought or reached there is so once and for all. */
const forEver = [
  ...[Panel.RECHARGE, Panel.FIRST_RECHARGE_GIFT, Panel.SECOND_RECHARGE_GIFT, Panel.RECHARGE_DAYS],
  ...[Panel.SUPREME_CARD, Panel.HONOUR_CARD, Panel.LIFE_CARD, Panel.SWEEP_PRIVILEGE, Panel.CHOSEN_PRIVILEGE],
  ...[Panel.ENDLESS_SUMMONS, Panel.GRAIN_PRIVILEGE, Panel.FISHING_PRIVILEGE],
  ...[Panel.INGOT_FUND, Panel.GOD_FUND, Panel.SUPER_FUND, Panel.SUPER_FUND_68, Panel.SWEEP_FUND, Panel.SWEEP_FUND_228],
  // For those who have just begun.
  ...[Panel.DRAW_BONUS, Panel.LOGIN_GIFTS, Panel.DAY_GIFTS, Panel.SEVEN_DAY_TARGETS, Panel.KING_ROAD],
  ...[Panel.MERGE_LOGIN_GIFTS, Panel.MERGE_DAY_GIFTS],
  // Each star of a hero is celebrated once.
  ...[Panel.HERO_UPGRADES, Panel.HERO_UPGRADES_3083],
  // The first card costs less.
  Panel.BLESSING_CARD,
  // It has other goods each week.
  Panel.OWN_SHOP,
];
/** Days, weeks and months that a page does not count down end with it as well. */
const LONG = 210;

test('whoever has done everything finds each event as a newcomer does when it begins anew', () => {
  turn('contests.kind', 'fantasy');
  // When one begins, all its matches are fought.
  turn('tournament.lasts', `${2 * LONG * DAY}`);
  begin();
  grow();
  const events = eventsNow();
  doAll(events);
  const { saved } = me();

  // At ten in the morning a week has 6 days and 14 hours left, which rounds up to 7. Without a
  // countdown it is `LONG`: 210 is a multiple of 5, 6, 7 and 30, so rounds of those lengths end on
  // that day too.
  const lengthOf = ({ leftTime }: Tab) => Math.ceil(leftTime / DAY) || LONG;
  const old = new Set<number | string>();
  for (const length of new Set(events.map(lengthOf))) {
    // Functions and not results, because each page is looked at twice, in two different games.
    const looks = new Map<number | string, () => unknown>(
      events.filter((event) => lengthOf(event) === length).map((event) => [event.panelID, () => looksOf(event)]),
    );
    if (length === 7) for (const name of contests) looks.set(name, () => lookAt(name));
    // Counted from `BEGINNING`, so the lengths do not add up from one pass to the next.
    seconds = BEGINNING + length * DAY;
    begin(saved);
    // All looks are taken before the next `begin`, which replaces the player.
    const now = new Map([...looks].map(([name, look]) => [name, look()]));
    // The newcomer keeps strength, heroes, first day and seed, so what still differs comes from
    // what the events have kept.
    const { role, heroes, beginning, seed } = me().saved;
    begin({ role, heroes, beginning, seed });
    for (const [name, look] of looks) if (JSON.stringify(look()) !== JSON.stringify(now.get(name))) old.add(name);
  }
  // It fails both ways: for an event that keeps something and is not listed, and for a listed one
  // that begins anew.
  expect([...old].sort()).toEqual([...forEver].sort());
});

const mailsOf = (title: string) =>
  (me().saved.mail as { mails: { title: string }[] }).mails.filter((one) => one.title === title).length;
const TRIAL = '名将试炼奖励';

// `paid` counts the two mails of the tower and then that of the trial. After a day online it is 1,
// 1, 0; the trial follows once the player returns after 30 days, and a further week adds nothing.
test('a place is paid once by mail, for those who stay over midnight and for those who are away for weeks', () => {
  turn('contests.kind', 'fantasy');
  begin();
  grow();
  for (let floor = 1; floor < 9; floor++) ask('CG_COMBAT_BEGIN', `${floor}`, Combat.FANTASY_TOWER);
  ask('CG_COMBAT_BEGIN', '', Combat.TRIAL_EVENT);
  const paid = () => ['太平幻境奖励', '幻境每日排名奖励', TRIAL].map(mailsOf);
  seconds += DAY;
  day(me());
  expect(paid()).toEqual([1, 1, 0]);
  me().hangUp();
  seconds += 30 * DAY;
  come();
  expect(paid()).toEqual([1, 1, 1]);
  seconds += 7 * DAY;
  day(me());
  expect(paid()).toEqual([1, 1, 1]);
});

test('what a file has kept without an end, ends with the round in which the player was last', () => {
  begin();
  seconds += 8 * DAY;
  come();
  const kept = structuredClone(me().saved);
  // These families go, so that the save holds only the counts put in below.
  for (const family of Object.keys(kept)) if (/^(deeds in|goals)/.test(family)) delete kept[family];
  Object.assign(kept, {
    role: { ...(kept.role as object), lv: 60 },
    trialEvent: { hurt: 1e7 },
    'race trialEvent': { round: 1, before: {}, since: seconds },
    directPacks: { bought: [1, 2, 2, 3] },
    goals: { by: { [Panel.INGOT_FUND]: [1], [Panel.LEVEL_GIFTS]: [1] } },
    privileges: { bought: [Panel.INGOT_FUND], taken: {} },
  });
  const packs = () => ask(SHOW, 10_000 + Panel.TIMED_RECHARGE)[0][1].gifts as { cnt: number }[];
  begin(kept);
  // The four packs allow 1, 2, 2 and 3, just what the save has as bought, so none is left. A week
  // later the full counts are back.
  expect(packs().map(({ cnt }) => cnt)).toEqual([0, 0, 0, 0]);
  seconds += 7 * DAY;
  begin(kept);
  expect([mailsOf(TRIAL), ...packs().map(({ cnt }) => cnt)]).toEqual([1, 1, 2, 2, 3]);
  const [[, { fund }]] = ask(SHOW, 10_000 + Panel.INGOT_FUND) as [
    string,
    { fund: { lvRewardMsg: { state: number }[] } },
  ][];
  // The fund is listed in `forEver`: what was bought and taken there outlasts the round that
  // renews the packs.
  expect(fund.lvRewardMsg[0].state).toBe(2);
});
