import { beforeEach, describe, expect, test, vi } from 'vitest';
import { notices } from '../../../practice/notices';
import { startGame } from '../../../test/game';
import { Global } from '../../base/Global';
import { disconnected } from '../../base/moments';
import { ResLoader } from '../../base/ResLoader';
import { CityState, cityEntered } from '../../boot/cityEntry';
import { RoleFunc } from '../../data/RoleFunc';
import { clock } from '../../engine/clock';
import type { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { returnTo, SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import { CombatFinishInfo } from '../../net/records';
import type { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import { areBuildingsHeld, buildingEntered, buildings } from '../../uikit/panels/buildings';
import { PanelManager } from '../../uikit/panels/PanelManager';
import { SystemOpen } from '../../uikit/panels/SystemOpen';
import { CityScene } from './CityScene';
import { MainScreen } from './main/MainScreen';
import { moveRoleList } from './view/townspeople';

let isHeld = false;

/** Without the main screen, whose buttons lie over some of the signs. */
async function cityAlone() {
  const game = await startGame();
  areBuildingsHeld.when(() => isHeld);
  for (const layer of [Global.uiBottomLayer, Global.uiLayer, Global.topuiLayer]) layer.visible = false;
  return game;
}

describe('a building', () => {
  const opened: unknown[] = [];
  beforeEach(() => {
    isHeld = false;
    opened.length = 0;
    vi.spyOn(PanelManager, 'open').mockImplementation((id) => opened.push(id) > 0);
    return () => vi.restoreAllMocks();
  });

  test('opens its panel at its sign and at its house', async () => {
    const game = await cityAlone();
    const ids = [13, 10, 12, 4, 1, 33, 2, 9, 246, 119, 170, 268, 313];
    for (const { id } of buildings) {
      CityScene.watchCenter(id);
      await game.press(`title${id}`);
    }
    expect(opened).toEqual(ids);
    opened.length = 0;
    for (const { id } of buildings) {
      CityScene.watchCenter(id);
      await game.press(`house${id}`);
    }
    expect(opened).toEqual(ids);
  });

  test('stays shut when the city is dragged by its sign, or the guide forbids it', async () => {
    const game = await cityAlone();
    await game.drag('title302', -80, 0);
    expect(CityScene.cityLayer!.scrollX).toBeGreaterThan(350);
    isHeld = true;
    await game.press('title302');
    expect(opened).toEqual([]);
  });

  test('tells others when it has opened, also when it is not finished', async () => {
    const game = await cityAlone();
    buildingEntered.add((id) => opened.push(`at ${id}`));
    CityScene.watchCenter(312);
    await game.press('title312');
    expect(opened.splice(0)).toEqual([268, 'at 312']);
    RoleFunc.list = [RoleFunc.HALL_OF_HEROES];
    await game.press('title312');
    expect(opened).toEqual(['at 312']);
    expect(game.text()).toContain('正在建设中');
  });
});

test('signs tell what is new, of the contest, and hang only where the server knows the system', async () => {
  const game = await startGame();
  const arena = CityScene.getBuildingTitle(301)!;
  const look = () => [arena.visible, arena.redDot.visible, arena.saiIcon!.visible];
  expect(look()).toEqual([true, false, false]);
  SystemOpen.getData(10009)!.dot = 1;
  SystemOpen.GC_KFEXTACT_STATE_QUERY({ actType: 1 });
  SystemOpen.refresh();
  CityScene.refreshIconSai();
  expect(look()).toEqual([true, true, true]);
  SystemOpen.id2data.delete(301);
  SystemOpen.refresh();
  expect(arena.visible).toBe(false);
  notices.systems();
  await game.step(100);
  expect(arena.visible).toBe(true);
});

test('far things pass slowly and near ones fast, and the city ends with its picture', async () => {
  const game = await cityAlone();
  const city = CityScene.cityLayer!;
  expect(city.scrollX).toBe(306);
  const painted = city.content.children[0].children;
  const places = () => painted.map((layer) => layer.toStage(0, 0).x);
  const before = places();
  city.scrollX = 406;
  const moved = places().map((x, i) => Math.round(before[i] - x));
  expect(moved).toEqual([100, 5, 5, 18, 30, 42, 100, 100, 100, 122]);

  await game.drag('city', -5000, 0);
  await game.step(2000);
  expect(city.scrollX).toBe(1278 - 720);
  // Every layer still reaches the edge of the screen.
  for (const layer of painted) {
    const { x } = layer.toStage(0, 0);
    if (layer.width) expect(x + layer.width * layer.scaleX * 0.77, layer.constructor.name).toBeGreaterThanOrEqual(719);
  }
  await game.drag('city', 5000, 0);
  await game.step(2000);
  expect(city.scrollX).toBe(0);
});

test('people come one after another while the player is there, and walk to and fro', async () => {
  clock.random = () => 0.5;
  const game = await startGame();
  const { life } = CityScene.cityLayer!;
  const named = (name: string) => life.children.find((one: Node) => one.name === name);
  await game.step(600);
  const { name, ways } = moveRoleList[0];
  const walker = named(name) as SkeletonSprite;
  expect(life.children.filter((one) => one.name.includes('role')).length).toBe(16);
  const seen: string[] = [];
  for (let i = 0; i < 80; i++) {
    await game.step(500);
    const place = ways.findIndex(({ x, y }) => x === walker.x && y === walker.y);
    const now = `${place < 0 ? 'between' : place} ${walker.action} ${walker.scaleX}`;
    if (now !== seen.at(-1)) seen.push(now);
  }
  const round = ['0 idle_B -1', 'between walk_F -1', '1 idle_F -1', 'between walk_B -1'];
  const first = round.indexOf(seen[0]);
  expect(seen.slice(0, 5)).toEqual([0, 1, 2, 3, 4].map((i) => round[(first + i) % 4]));
  clock.random = Math.random;
});

test('whoever looks elsewhere meanwhile finds the city full of life all the same', async () => {
  const loads: (() => void)[] = [];
  const preLoad = vi.spyOn(ResLoader, 'preLoad').mockImplementation((_files, { done } = {}) => {
    if (done) loads.push(done);
  });
  await startGame();
  CityScene.showMapLayer(false);
  for (const done of loads.splice(0)) done();
  expect(loads).toEqual([]);
  CityScene.showMapLayer(true);
  expect(loads).toHaveLength(1);
  preLoad.mockRestore();
});

describe('after a battle', () => {
  const fight = (lookType: number, panelIDs: number[] = []) => {
    CityState.isInCity = false;
    SceneSwitcher.enterBattle();
    CityScene.enterBattle(2);
    SceneSwitcher.combateEndData = set(new CombatFinishInfo(), { lookType });
    SceneSwitcher.lastPanels = panelIDs;
  };
  const home = () => {
    CityState.isInCity = true;
    cityEntered.come(false);
  };

  test('the player is back where it began, and only once', async () => {
    const game = await startGame();
    const open = vi.spyOn(PanelManager, 'open').mockReturnValue(true);
    fight(0, [30, 20]);
    expect([MainScreen.instance.inStage(), CityScene.cityLayer!.live]).toEqual([false, false]);
    home();
    await game.step(100);
    expect([MainScreen.instance.inStage(), CityScene.cityLayer!.live]).toEqual([true, true]);
    expect(open.mock.calls.map(([id]) => id)).toEqual([30, 20]);
    home();
    expect(open).toHaveBeenCalledTimes(2);
    open.mockRestore();
  });

  test('whoever knows another way back shows it, unless the connection was lost', async () => {
    await startGame();
    const shown = vi.fn();
    returnTo.fill({ 7: shown });
    fight(7, [30]);
    home();
    expect(shown).toHaveBeenCalledTimes(1);
    expect(SceneSwitcher.lastPanels).toEqual([30]);
    fight(7);
    disconnected.come();
    home();
    expect(shown).toHaveBeenCalledTimes(1);
  });
});

test('the guide can keep all touches from the screen, and gives them back at once', async () => {
  const game = await startGame();
  SceneSwitcher.showMaskClick(true);
  SceneSwitcher.showMaskClick(true);
  await expect(game.press('btnCity')).rejects.toThrow("can't be pressed");
  SceneSwitcher.showMaskClick(false);
  await game.press('btnCity');
});
