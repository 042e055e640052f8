// Whoever stays over midnight sees the new day, whatever he looks at.
import { afterEach, beforeAll, expect, test, vi } from 'vitest';
import { playerOf, turn } from '../practice/frame';
import { day } from '../practice/frame/calendar';
import { newDay } from '../src/base/moments';
import { PopupQueue } from '../src/data/PopupQueue';
import { clock } from '../src/engine/clock';
import { Wheel } from '../src/features/draws/wishes/prizes';
import { XuyuanPanel } from '../src/features/draws/wishes/XuyuanPanel';
import { FriendPanel } from '../src/features/friends/FriendPanel';
import { SmithyPanel } from '../src/features/smithy/SmithyPanel';
import { ShilianTowerPanel } from '../src/features/towers/trial/ShilianTowerPanel';
import { Msg } from '../src/net/Msg';
import { PanelStack } from '../src/uikit/PanelStack';
import { startGame } from './game';
import { lookAt, shotViews, type View } from './views';

/** On the night between two days in the middle of a week. */
const MIDNIGHT = new Date(2024, 0, 10).getTime();
afterEach(() => vi.restoreAllMocks());

/** Clients don't all ask in the same second, and then the answers have to come. */
const MORNING = 12_000;

let views: readonly View[] = [];
beforeAll(async () => {
  views = await shotViews((error) => {
    throw error;
  });
});

async function evening() {
  const game = await startGame({ now: MIDNIGHT - 14 * 3600_000 });
  PopupQueue.handup(true);
  return {
    ...game,
    async sleepOverMidnight() {
      clock.now = MIDNIGHT - 3000;
      await game.step(3000 + MORNING);
    },
  };
}

/** Whatever the server counts for one day only is not as it was in the morning. */
function spendTheDay() {
  for (const kept of Object.values(playerOf('test').saved)) {
    const counts = kept as Record<string, unknown>;
    // What was used and what was bought must not make up for each other.
    let more = 0;
    if (!(kept instanceof Object && 'season' in kept)) continue;
    for (const [name, value] of Object.entries(counts)) {
      if (['season', 'since'].includes(name)) continue;
      if (typeof value === 'number') counts[name] = value ? value - 1 : ++more;
      if (typeof value === 'boolean') counts[name] = !value;
      if (Array.isArray(value) && !value.length) counts[name] = [1];
    }
  }
}

const times = /\d+天\d+小?时|\d+时\d+分|\d+分\d+秒|\d\d:\d\d(:\d\d)?|\d+(秒|分钟?|小时)/g;
/** There is an envelope to grab: members send them at any hour. */
const ENVELOPE = '抢';
const linesIn = (text: string) =>
  [...new Set(text.replace(times, '').split('\n'))].filter((line) => line !== ENVELOPE).sort();

test.each([
  'bank',
  'bounties',
  'dailyPhoneBinding',
  'dailyShare',
  'exchange',
  'festivalGoals',
  'fiefKing',
  'fogHall',
  'friendBoss',
  'grain',
  'grainAltar',
  'grocery',
  'guildDungeonBuying',
  'guildSending',
  'guildTasks',
  'heroReset',
  'kingWarRewards',
  'moonFair',
  'passTasks',
  'prayerChoice',
  'rechargeRace',
  'relic',
  'signIn',
  'spendingGifts',
  'tactics',
  'tasks',
  'trialEventTasks',
  'trialTowerFloor',
  'wishes',
])('%s, open over midnight, says the same as when it is opened then', async (name) => {
  const view = views.find((one) => one.name === name)!;
  const game = await evening();
  const open = async () => {
    PanelStack.clear();
    await lookAt(view);
    return linesIn(game.text());
  };
  await open();
  spendTheDay();
  const before = await open();
  await game.sleepOverMidnight();
  const stayed = linesIn(game.text());
  const anew = await open();
  expect(stayed).toEqual(anew);
  expect(before).not.toEqual(anew);
});

test('rewards for staying begin anew in the city', async () => {
  const game = await evening();
  const first = game.text('onlineIconBox.txtOnlineNum');
  spendTheDay();
  Msg.CG_ONLINE_REWARD_QUERY();
  await game.step(100);
  expect(game.text('onlineIconBox.txtOnlineNum')).not.toBe(first);
  await game.sleepOverMidnight();
  expect(game.text('onlineIconBox.txtOnlineNum')).toBe(first);
});

test('a server in another time zone has its own midnight, and not everybody asks in its first second', async () => {
  const game = await startGame({ now: MIDNIGHT - 150_000 });
  turn('day.lasts', '290');
  const begun = clock.time / 1000;
  const mornings: number[] = [];
  newDay.add(() => mornings.push(clock.time / 1000));
  await game.step(600_000);
  const late = mornings.map((morning, i) => morning - begun - (i + 1) * 290);
  expect(late).toEqual([expect.any(Number), expect.any(Number)]);
  expect(Math.min(...late)).toBeGreaterThan(0);
  expect(Math.max(...late)).toBeLessThan(8);
});

/** Before a tower in which he has swept a floor today. */
async function afterSweep(game: Awaited<ReturnType<typeof evening>>) {
  await game.open(ShilianTowerPanel);
  spendTheDay();
  ShilianTowerPanel.instance.close();
  await game.open(ShilianTowerPanel);
  expect(sweepsLeft(game.text())).toBe('4');
}
const sweepsLeft = (text: string) => text.match(/今日剩余速战次数：(\d)/)?.[1];

test('a day that the practice server ends before its time is over for its players as well', async () => {
  const game = await evening();
  await afterSweep(game);
  day.next();
  await game.step(MORNING);
  expect(sweepsLeft(game.text())).toBe('5');
});

test('a page that was covered at midnight is new when it comes back', async () => {
  const game = await evening();
  await afterSweep(game);
  await game.open(SmithyPanel);
  await game.sleepOverMidnight();
  SmithyPanel.instance.close();
  await game.step(500);
  expect(sweepsLeft(game.text())).toBe('5');
});

test('nothing changes before somebody who is in the middle of something', async () => {
  vi.spyOn(clock, 'random').mockReturnValue(0);
  const game = await evening();
  const asked = (question: string) => game.sent.filter(([name]) => name === question).length;

  let newDays = 0;
  newDay.add(() => newDays++);

  // He writes.
  const { txtInput } = (await game.open(FriendPanel)).ui.boxAdd;
  txtInput.focus();
  const lists = asked('CG_FRIEND_LIST');
  await game.sleepOverMidnight();
  expect(asked('CG_FRIEND_LIST')).toBe(lists);
  txtInput.blur();
  await game.step(1000);
  expect(asked('CG_FRIEND_LIST')).toBe(lists + 1);
  FriendPanel.instance.close();

  // He waits for the carp to bring his prize.
  await game.give({ 120: 1 });
  await game.open(XuyuanPanel, (pool) => pool.show(Wheel.ORDINARY));
  const pools = asked('CG_ZHUANPAN_QUERY');
  clock.now = MIDNIGHT + 24 * 3600_000 - 500;
  await game.press('btnOne.press');
  await game.step(3500);
  expect([newDays, asked('CG_ZHUANPAN_QUERY')]).toEqual([2, pools]);
  await game.step(5000);
  expect(asked('CG_ZHUANPAN_QUERY')).toBe(pools + 1);
});
