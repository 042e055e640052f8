import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { Global } from '../../../base/Global';
import { Node } from '../../../engine/Node';
import { stage } from '../../../engine/stage';
import { resetStores } from '../../../engine/store';
import { CityScene } from '../CityScene';
import { MapCamera } from './MapCamera';
import { ShakeEffect } from './ShakeEffect';

const frame = (ms = 16) => stage.tick(ms, 0);

describe('a shake', () => {
  let node: Node;
  let shake: ShakeEffect;
  /** Where the node is in every frame until it rests. */
  const course = (ms = 16.7) => {
    const places: number[] = [];
    while (shake.isPlaying) {
      shake.onUpdate(ms);
      places.push(node.x);
    }
    return places;
  };
  const turns = (places: number[]) => places.filter((x, i) => i > 0 && x * places[i - 1] < 0).length;

  beforeEach(() => {
    node = new Node();
    shake = node.attach(new ShakeEffect());
  });

  test.each([
    ['without a time takes 100 ms and swings once', {}, 6, 1],
    ['swings five times at most', { time: 1000 }, 60, 5],
    ['swings as often as it is told', { time: 1000, cycles: 2 }, 60, 2],
  ])('%s', (_, more, frames, cycles) => {
    shake.doShake({ x: 10, ...more });
    const places = course();
    expect(places.length).toBe(frames);
    expect(turns(places)).toBe(cycles * 2 - 1);
    expect(Math.max(...places.map(Math.abs))).toBeLessThanOrEqual(10);
    expect([node.x, node.y]).toEqual([0, 0]);
  });

  test.each([
    ['takes as long on a fast screen', 1000 / 120, 120],
    ['is seen in as many places on a slow phone', 50, 60],
  ])('%s', (_, ms, frames) => {
    shake.doShake({ x: 10, time: 1000 });
    expect(course(ms).length).toBe(frames);
  });

  test('dies down to the share that is to be left', () => {
    const widest = (damping: number) => {
      shake.doShake({ x: 100, time: 1000, cycles: 5, damping });
      return Math.max(...course().slice(-10));
    };
    expect(widest(0)).toBeLessThan(20);
    expect(widest(0.8)).toBeGreaterThan(75);
  });

  test('that follows another begins where that one ends', () => {
    node.x = 40;
    shake.doShake({ x: 10 });
    shake.onUpdate(16.7);
    expect(node.x).not.toBe(40);
    shake.doShake({ x: 20 });
    expect(node.x).toBe(40);
    shake.stopAll();
    expect(node.x).toBe(40);
  });
});

describe('in a battle', () => {
  beforeEach(() => {
    resetStores();
    stage.add(Global.shakeLayer);
    for (const layer of [Global.mapLayer, Global.unitLayer, Global.unitMiddleLayer]) Global.shakeLayer.add(layer);
    CityScene.initCamera();
  });
  afterEach(() => resetStores());

  test('the camera moves all layers to the other side, in less time when the battle runs faster', () => {
    Global.playSpeed = 2;
    CityScene.moveCamera(120);
    frame();
    frame(150);
    expect(Global.shakeLayer.children.map(({ x }) => x)).toEqual([-120, -120, -120]);
    CityScene.resetCamera();
    expect(Global.shakeLayer.children.map(({ x }) => Math.abs(x))).toEqual([0, 0, 0]);
  });

  test('nothing disturbs the last move until the camera is reset', () => {
    CityScene.moveCameraNoTimeScale(50);
    CityScene.moveCamera(300);
    CityScene.scaleCamera(2, { time: 100 });
    for (let i = 0; i < 30; i++) frame();
    expect([CityScene.mapView!.viewX, CityScene.mapView!.zoom, CityScene.camScale]).toEqual([50, 1, 2]);
    CityScene.resetCamera();
    CityScene.scaleCamera(2, { time: 100 });
    for (let i = 0; i < 10; i++) frame();
    expect(Global.shakeLayer.scale).toBe(2);
  });

  test('a locked move keeps the map where it is when the screen changes', () => {
    Global.SIGHT_HEIGHT = 1280;
    CityScene.onResize();
    CityScene.scaleCamera(1.5, { time: 200, delay: 100, lock: true });
    Global.SIGHT_HEIGHT = 1500;
    CityScene.onResize();
    expect(Global.mapLayer.y).toBe(-295);
    frame(320);
    CityScene.onResize();
    expect([Global.mapLayer.y, Global.unitLayer.y]).toEqual([-75, -75]);
  });

  test('the field stays in the middle of a screen that changes, the city on its lower edge', () => {
    const placeAt = (height: number) => {
      Global.SIGHT_HEIGHT = height;
      CityScene.onResize();
      return Global.unitLayer.y;
    };
    expect(placeAt(1280)).toBe(-295);
    CityScene.enterBattle(1);
    expect([placeAt(1500), placeAt(1280)]).toEqual([-295 + 110, -295]);
    CityScene.enterCity();
    expect(placeAt(1500)).toBe(-75);
  });

  test('a field that is shaken while the camera moves ends up where the camera is', () => {
    CityScene.moveCamera(0, { time: 200, y: -400 });
    for (let i = 0; i < 8; i++) frame();
    CityScene.quake({ x: 8, y: 12, time: 300 });
    const swings = new Set<number>();
    CityScene.moveCamera(0, { time: 100, y: 0 });
    for (let i = 0; i < 30; i++) {
      frame();
      swings.add(Math.round(Global.shakeLayer.y - CityScene.mapView!.y));
    }
    expect([Global.shakeLayer.x, Global.shakeLayer.y]).toEqual([0, 0]);
    expect(swings.size).toBeGreaterThan(3);
  });

  test('every second quake begins to the other side', () => {
    const begin = (index: number) => {
      CityScene.quake({ x: 20, index });
      frame();
      const { x } = Global.shakeLayer;
      CityScene.stopQuake();
      return Math.sign(x);
    };
    expect([0, 1, 2, 3].map(begin)).toEqual([1, -1, 1, -1]);
    expect(Global.shakeLayer.x).toBe(0);
    expect(CityScene.mapView).toBeInstanceOf(MapCamera);
  });
});
