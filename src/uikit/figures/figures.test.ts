/*
 * Runs sprites and effects on the stage with files from a memory source, letting time pass with
 * `step` between an action and its result. Setting a body asks the cache for its skeleton, later
 * frames build it, and the end of an animation that does not repeat reaches `onEndEvent`. From
 * there an effect disposes of itself, into its pool or for good, or stays and only tells its end.
 * Pools and stage are shared, so each test begins with a reset.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { memorySource } from '../../../test/source';
import { step } from '../../../test/time';
import { Global } from '../../base/Global';
import { SkeletonCache } from '../../base/SkeletonCache';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { setSource } from '../../engine/source';
import { stage } from '../../engine/stage';
import { resetStores } from '../../engine/store';
import { Label } from '../../engine/text/Label';
import { panelEvents } from '../BasePanel';
import { clareRoleFly, type FlyTarget, roleSetFlyHit } from './flyHit';
import { MagicEffect } from './MagicEffect';
import { playMagic, playMagicOnce } from './playMagic';
import { SkeletonSprite } from './SkeletonSprite';
import { getSkeAniDuration, getSkeEvents, getSkeletonEventTime, hasSkeletonAni } from './skeletonUtil';

// The source is set again as well, because the test of missing bodies puts one in its place that
// rejects.
beforeEach(() => {
  resetStores();
  setSource(memorySource);
});

const HERO = 1011;
const EFFECT = 10210;

/**
 * The props go in before the body: its setter works out the path from `type` and `isCg` at once,
 * so a later change would not reach it. The wait gives the skeleton time to load and be built.
 */
async function hero(props: Partial<SkeletonSprite> = {}) {
  const sprite = stage.add(set(new SkeletonSprite(), props));
  sprite.body = HERO;
  await step(50);
  return sprite;
}
const effectsIn = (node: Node) => node.children.filter((child) => child instanceof MagicEffect);

test('a body stands on the stage as soon as its skeleton has come, and what is missing shows nothing', async () => {
  const bytes = (url: string) => (url.includes('none') ? Promise.reject(new Error(url)) : memorySource.bytes(url));
  setSource({ ...memorySource, bytes });
  const ended = vi.fn();
  class Waiting extends SkeletonSprite {
    protected override onEndEvent() {
      ended(this.bodyID);
    }
  }
  const sprites = [HERO, 'none'].map((body) => {
    const sprite = stage.add(new Waiting());
    // Played before there is a body, so the action is only remembered. The hero gets a skeleton
    // that lacks this animation, 'none' never gets one and ends through the `missing` timer
    // instead.
    sprite.play('no such animation', false);
    sprite.body = body;
    return sprite;
  });
  await step(10_000);
  expect(sprites.map(({ skeleton }) => !!skeleton)).toEqual([true, false]);
  // Whoever waits goes on in both cases, once.
  expect(ended.mock.calls.flat().sort()).toEqual([String(HERO), 'none']);
});

test('whoever is seen stays, however few frames a phone draws', async () => {
  const { res } = await hero();
  for (let second = 0; second < 60; second++) {
    // A frame of 1000 ms is longer than the 500 ms of `KEEPING`, so each tick renews the use of
    // the skeleton before the cache is updated.
    stage.tick(1000, Global.now + 1000);
    SkeletonCache.update();
    expect(res?.isReady).toBe(true);
  }
});

test('the folder of a body follows from its type, language and story', () => {
  const pathOf = (type: ConstructorParameters<typeof SkeletonSprite>[0], isCg = false) => {
    const sprite = set(new SkeletonSprite(type), { isCg });
    sprite.body = 1001;
    return sprite.res?.path;
  };
  // Language 'hk' reads its texts from the folder 'tw'. `TYPE_MAGIC` has no folder of its own, and
  // `isCg` only exchanges 'spine' for 'cg'.
  Global.GLOBAL_LANG = 'hk';
  expect(pathOf(SkeletonSprite.TYPE_LANG)).toBe('res/spine/tw/1001.sk');
  expect(pathOf(SkeletonSprite.TYPE_ROLE_UI)).toBe('res/spine/hero/1001.sk');
  expect(pathOf(SkeletonSprite.TYPE_MAGIC, true)).toBe('res/cg/1001.sk');
});

test('heroes stand on a shadow only where that is asked for', async () => {
  const shadows = (sprite: SkeletonSprite) =>
    sprite.skeleton?.slots.filter(({ bone }) => bone === 'bone_Shadow').length;
  const sprite = stage.add(new SkeletonSprite());
  // Said before there is a skeleton: the flag is kept, and building then leaves the shadow's slot
  // in. Without it the slot is removed right after building, as with the last hero here.
  sprite.showShadow();
  sprite.body = HERO;
  await step(50);
  expect(shadows(sprite)).toBe(1);
  sprite.showShadow(false);
  expect(shadows(sprite)).toBe(0);
  expect(shadows(await hero())).toBe(0);
});

test('the same body keeps its colours until it is built anew', async () => {
  const dark = [0.5, 0, 0, 0, 0, 0, 0.5, 0, 0, 0, 0, 0, 0.5, 0, 0, 0, 0, 0, 1, 0];
  const sprite = await hero();
  // The array joins itself with commas, which gives "1011|0.5,0,0,...". The id is unchanged, so
  // the setter stores the colours and returns before they reach the skeleton; 1012 is a new id and
  // has its skeleton built with them.
  sprite.body = `${HERO}|${dark}`;
  expect(sprite.skeleton?.colors).toBeNull();
  sprite.body = `1012|${dark}`;
  await step(50);
  expect(sprite.skeleton?.colors).toEqual(dark);
});

test('an effect goes back to its pool at its end and is used again, with its body', async () => {
  const box = stage.add(new Node());
  playMagicOnce(box, 10, 20, EFFECT);
  await step(50);
  const [effect] = effectsIn(box);
  const { skeleton } = effect as MagicEffect;
  // The number has to go when the effect is freed, or its next user would show a 7 that nobody
  // asked for.
  (effect as MagicEffect).setZLNum(7);
  await step(5000);
  expect(effect.findOf(Label)).toBeUndefined();
  expect(effectsIn(box)).toEqual([]);
  playMagicOnce(box, 10, 20, EFFECT);
  expect(effectsIn(box)).toEqual([effect]);
  expect((effect as MagicEffect).skeleton).toBe(skeleton);
  // Its second end is heard too.
  await step(5000);
  expect(MagicEffect.pool.get(String(EFFECT))).toEqual([effect]);
  // Disposing of an effect that already waits must not put it in twice, or two users would get the
  // same one.
  (effect as MagicEffect).dispose();
  expect(MagicEffect.pool.get(String(EFFECT))).toHaveLength(1);
  // A hidden panel empties the pools: `isPool` is switched off first, so that this time `dispose`
  // destroys the skeleton.
  panelEvents.emit('hidden', undefined as never);
  expect([MagicEffect.pool.size, (effect as MagicEffect).skeleton]).toEqual([0, undefined]);
});

test('an effect that leaves the stage is free one frame later, unless it is back by then', async () => {
  const box = stage.add(new Node());
  playMagicOnce(box, 0, 0, EFFECT);
  const [effect] = effectsIn(box) as MagicEffect[];
  // Away and back without a frame between: the check one frame later finds the effect live and
  // leaves it alone. The second time nobody brings the box back.
  box.remove();
  stage.add(box);
  await step(20);
  expect(effect.isUse).toBe(true);
  box.remove();
  await step(20);
  expect([effect.isUse, effect.parent]).toEqual([false, null]);
});

test('a kept effect tells its end, and battles take theirs away themselves', async () => {
  const told: unknown[] = [];
  const play = (parent: Node, id: number) => {
    const effect = playMagic(parent, 0, 0, EFFECT);
    set(effect, { id, onEnd: (one: MagicEffect) => told.push(one) });
    return effect;
  };
  stage.add(Global.unitLayer);
  // An id above 0 keeps an effect only on `unitLayer`. The one on the panel has the same id, yet
  // is disposed of, and `onEnd` is told after it was removed.
  const inBattle = play(Global.unitLayer, 1001);
  const onPanel = play(stage.add(new Node()), 1001);
  await step(5000);
  expect(told).toEqual([inBattle, onPanel]);
  expect([inBattle.parent, onPanel.parent]).toEqual([Global.unitLayer, null]);
  expect(MagicEffect.pool.size).toBe(0);
});

test('what an animation lasts and holds can be asked before it plays, and of nobody', async () => {
  const early = new SkeletonSprite();
  // Without a skeleton there are fallbacks: 100 for the duration and an empty list of events. In
  // the same way the last argument below, 7, is the answer when the animation lacks the event.
  expect([getSkeAniDuration(early, 'idle'), getSkeEvents(undefined, 'idle')]).toEqual([100, []]);
  const sprite = await hero();
  expect(getSkeAniDuration(sprite, 'attack1')).toBeGreaterThan(300);
  expect([hasSkeletonAni(sprite, 'skill1'), hasSkeletonAni(sprite, 'none')]).toEqual([true, false]);
  expect(getSkeletonEventTime(sprite, 'skill1', 'Fly_Over')).toBeGreaterThan(0);
  expect(getSkeletonEventTime(sprite, 'idle', 'Fly_Over', 7)).toBe(7);
});

test('thrown targets follow the attacker, then stand or die, and a new frame lets go of them', async () => {
  const target = (hp: number) => {
    const did: string[] = [];
    const one: FlyTarget = {
      isDead: false,
      hp,
      play: (action) => did.push(action),
      dead: (action) => did.push(`dead ${action}`),
      // Notes in one word whether there are more than ten frames with six numbers each, so the
      // lists below need no exact path.
      setFlyData: (frames) => did.push(`follows ${frames.length > 10 && frames.every((frame) => frame.length === 6)}`),
      endFlyEffect: () => did.push('free'),
    };
    return { one, did };
  };
  const [alive, dying] = [target(5), target(0)];
  const attacker = await hero();
  // The gap in the list is passed over. At the end 5 hp leads to 'idle' and 0 hp to 'dead die',
  // and both are let go afterwards.
  roleSetFlyHit(attacker, [alive.one, undefined, dying.one]);
  await step(5000);
  expect(alive.did).toEqual(['follows true', 'idle', 'free']);
  expect(dying.did).toEqual(['follows true', 'dead die', 'free']);
  roleSetFlyHit(attacker, [alive.one]);
  // Letting go early frees the target at once without 'idle', and the five seconds after it show
  // that nothing of the throw is left to come. `slice(3)` skips the entries of the first throw.
  clareRoleFly();
  await step(5000);
  expect(alive.did.slice(3)).toEqual(['follows true', 'free']);
});
