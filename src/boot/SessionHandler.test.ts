import { afterEach, expect, test, vi } from 'vitest';
import { inMemory } from '../../test/connection';
import { prepareGame, startGame } from '../../test/game';
import { memorySource } from '../../test/source';
import { until } from '../../test/time';
import { Global } from '../base/Global';
import { PopupQueue } from '../data/PopupQueue';
import { RoleData } from '../data/RoleData';
import { set } from '../engine/set';
import { setSource } from '../engine/source';
import { Msg } from '../net/Msg';
import { LevelUpInfo, RoleBaseInfo } from '../net/records';
import { CityState, isCityHeld } from './cityEntry';
import { first } from './entry';
import { cityFiles } from './fileLists';
import { LoadingScreen } from './LoadingScreen';
import { PlatformManager } from './PlatformManager';
import { SessionHandler } from './SessionHandler';

let isHeld = false;
const slow: string[] = [];

afterEach(() => {
  isHeld = false;
  slow.length = 0;
  vi.restoreAllMocks();
});

function begin() {
  const game = prepareGame();
  isCityHeld.when(() => isHeld);
  cityFiles.add(() => slow);
  set(Global, { SHOW_DEBUG_LOGIN: false, GLOBAL_IP: 'ws://practice/', GLOBAL_ACCOUNT: 'test' });
  first();
  return game;
}

test('a guide that tells a story first leads into the city itself; pop-ups wait for that', async () => {
  isHeld = true;
  const game = begin();
  await until('the login', () => RoleData.uuid);
  const popup = { open: vi.fn() };
  PopupQueue.push(popup, PopupQueue.ROLE);
  await game.step(1000);
  expect([CityState.isInCity, LoadingScreen.instance.inStage()]).toEqual([false, true]);
  expect(popup.open).not.toHaveBeenCalled();
  SessionHandler.showMain();
  await until('the city', () => !LoadingScreen.instance.inStage());
  expect(popup.open).toHaveBeenCalledOnce();
});

test('the server hears of the first arrival of each connection', async () => {
  const game = await startGame();
  const arrivals = () => game.sent.filter(([name]) => name === 'CG_ENTER_CITY_OK').length;
  await game.step(100);
  SessionHandler.GC_ENTER_CITY();
  await game.step(100);
  expect(arrivals()).toBe(1);
});

test('a connection that is lost while the city loads has its own arrival when it is back', async () => {
  slow.push('res/slow.bin');
  const game = begin();
  let arrive = () => {};
  const bytes = (url: string) =>
    url === slow[0]
      ? new Promise<ArrayBuffer>((done) => (arrive = () => done(new ArrayBuffer(1))))
      : memorySource.bytes(url);
  setSource({ ...memorySource, bytes });
  await until('the city to load', () => CityState.isInCity);
  Msg.transport = () => ({ readyState: 0, send() {}, close() {} });
  Msg.onClose();
  arrive();
  await until('the city', () => CityState.isLoaded);
  expect(Global.isFirst).toBe(false);
  Msg.transport = inMemory;
  await until('the arrival', () => Global.isFirst, 30_000);
  await game.step(100);
  expect(game.sent.filter(([name]) => name === 'CG_ENTER_CITY_OK')).toHaveLength(1);
});

test.each([
  { channel: 'tornveil', lv: 1, isNew: 1, reports: ['reportCreate', 'reportEnterCreate', 'reportLogin'] },
  { channel: 'zuh5hf', lv: 1, isNew: 0, reports: [] },
  { channel: 'zuh5hf', lv: 2, isNew: 0, reports: ['reportLogin'] },
])('a host of $channel hears of a login at level $lv: $reports', ({ channel, lv, isNew, reports }) => {
  prepareGame();
  Global.GAME_PLATFORM = channel;
  const heard = reportsHeard();
  SessionHandler.login(set(new RoleBaseInfo(), { lv }), 0, 1, isNew);
  expect(heard).toEqual(reports);
  expect(Global.noCharge).toBe(1);
});

test('some hosts count a player from level two on', () => {
  prepareGame();
  const heard = reportsHeard();
  const reach = (newLv: number) => SessionHandler.GC_LEVEL_UP(set(new LevelUpInfo(), { newLv }));
  reach(2);
  Global.GAME_PLATFORM = 'zuh5hf';
  reach(2);
  reach(3);
  expect(heard).toEqual(['reportLevelUp', 'reportLogin', 'reportLevelUp', 'reportLevelUp']);
});

function reportsHeard() {
  const heard: string[] = [];
  for (const hook of ['reportCreate', 'reportEnterCreate', 'reportLogin', 'reportLevelUp'] as const) {
    vi.spyOn(PlatformManager, hook).mockImplementation(() => {
      heard.push(hook);
    });
  }
  return heard;
}
