import { beforeEach, expect, test, vi } from 'vitest';
import { Global } from '../base/Global';
import { resized, touched } from '../base/moments';
import { SkeletonCache } from '../base/SkeletonCache';
import { clock } from '../engine/clock';
import { stage } from '../engine/stage';
import { resetStores } from '../engine/store';
import { Msg } from '../net/Msg';
import { LoadingScreen } from './LoadingScreen';
import { StageManager } from './StageManager';

beforeEach(() => {
  stage.fitScreen(720, 1280);
  resetStores();
});

test.each([
  { screen: [1080, 2400], isMiniGame: false, seen: 1440, y: 80 },
  { screen: [1080, 2400], isMiniGame: true, seen: 1440, y: 135 },
  { screen: [1080, 2160], isMiniGame: true, seen: 1440, y: 0 },
  { screen: [1000, 3000], isMiniGame: false, seen: 1575, y: 292.5 },
  { screen: [1000, 1000], isMiniGame: false, seen: 1280, y: 0 },
])('a screen of $screen shows $seen px of the stage (mini-game: $isMiniGame)', ({ screen, isMiniGame, seen, y }) => {
  Global.GLOBAL_PF = isMiniGame ? 'wx' : '';
  StageManager.init();
  const heard = vi.fn();
  resized.add(() => heard(Global.SIGHT_HEIGHT));
  stage.fitScreen(screen[0], screen[1]);
  stage.tick(16, 1000);
  expect(Global.SIGHT_HEIGHT).toBeCloseTo(seen);
  expect(stage.y).toBeCloseTo(y);
  expect(heard).toHaveBeenLastCalledWith(Global.SIGHT_HEIGHT);
});

test.each([
  // An island above the stage, and a bar below it that leaves less of it than there would be.
  { screen: [393, 852], edges: [59, 34], y: 108.1, seen: 1390.5 },
  // Without its edges this one is too low for the whole width.
  { screen: [375, 667], edges: [20, 0], y: 0, seen: 1280 },
])('the edges of a phone of $screen stay free', ({ screen: [width, height], edges: [top, bottom], y, seen }) => {
  StageManager.init();
  stage.fitScreen(width, height, top, bottom);
  stage.tick(16, 1000);
  expect([stage.y, Global.SIGHT_HEIGHT]).toEqual([expect.closeTo(y, 1), expect.closeTo(seen, 1)]);
  expect(stage.toPage(0, 0).y).toBeGreaterThanOrEqual(top);
  expect(stage.toPage(0, Global.SIGHT_HEIGHT).y).toBeLessThanOrEqual(height - bottom + 0.01);
});

test('every touch is told at its place on the stage, wherever the stage lies', () => {
  StageManager.init();
  stage.fitScreen(1080, 2400);
  const heard = vi.fn();
  touched.add(heard);
  const { x, y } = stage.fromPage(540, 1200);
  stage.pointer.press(x, y);
  stage.pointer.release(x, y);
  expect(heard).toHaveBeenCalledExactlyOnceWith(360, Global.SIGHT_HEIGHT / 2);
});

test('the server hears of the client every thirty seconds, on both connections', () => {
  const sent: string[] = [];
  vi.spyOn(Msg, 'CG_HEART_BEAT').mockImplementation(() => !!sent.push('main'));
  vi.spyOn(Msg, 'CG_HEART_BEAT_M').mockImplementation(() => !!sent.push('middle'));
  clock.time = 0;
  stage.tick(60_000, 0);
  expect(sent).toEqual([]);
  Msg.isConnect = true;
  stage.tick(1, 0);
  stage.tick(30_000, 0);
  expect(sent).toEqual(['main']);
  Msg.isConnectM = true;
  stage.tick(1, 0);
  expect(sent).toEqual(['main', 'main', 'middle']);
  StageManager.init();
  stage.show(false);
  stage.show(true);
  stage.tick(16, 0);
  expect(sent).toHaveLength(5);
});

test('what a hidden page did not show is not swept away when it comes back', () => {
  const sweep = vi.spyOn(SkeletonCache, 'update');
  StageManager.init();
  stage.tick(16, 1_000_000);
  stage.tick(16, 1_000_016);
  expect(sweep).toHaveBeenCalledOnce();
  stage.show(false);
  stage.show(true);
  stage.tick(16, 1_060_000);
  expect(sweep).toHaveBeenCalledOnce();
  expect(SkeletonCache.stamp).toBe(1_060_000);
});

test('the loading screen shows how far it is, while it shows that at all', () => {
  StageManager.init();
  stage.fitScreen(720, 1480);
  const screen = LoadingScreen.instance;
  const [ground, fill] = screen.children.slice(2);
  screen.open('资源加载中...');
  screen.progValue = 0.456;
  expect(fill.width).toBeCloseTo(328.32);
  expect(screen.find('txtProgress')).toMatchObject({ text: '45%' });
  expect([ground.y, screen.find('txtTip')?.y]).toEqual([Global.SIGHT_HEIGHT - 11, Global.SIGHT_HEIGHT - 39]);
  screen.open('', '', false);
  screen.progValue = 0.7;
  expect([screen.progValue, ground.visible]).toEqual([0, false]);
  expect(stage.children.filter((child) => child === screen)).toHaveLength(1);
});
