import { afterEach, expect, test } from 'vitest';
import { Component } from './Component';
import { Node } from './Node';
import { set } from './set';
import { stage } from './stage';

afterEach(() => {
  stage.pointer.cancel();
  stage.removeChildren();
});

const node = (props: Partial<Node> = {}, ...children: Node[]) => {
  const made = set(new Node(), props);
  for (const child of children) made.add(child);
  return made;
};

function told(name: string, log: string[]) {
  const say = (what: string) => () => log.push(`${name} ${what}`);
  return new (class extends Component {
    override onAwake = say('awakes');
    override onEnable = say('comes');
    override onStart = say('starts');
    override onUpdate = say('moves');
    override onDisable = say('rests');
    override onDestroy = say('ends');
  })();
}

test('components begin once all is awake, rest with their node, and notice no move to another parent', () => {
  const log: string[] = [];
  const take = () => log.splice(0).join(', ');
  const child = node();
  const parent = node({}, child);
  parent.attach(told('parent', log));
  child.attach(told('child', log));
  stage.add(parent);
  expect(take()).toBe('parent awakes, parent comes, child awakes, child comes');
  child.active = false;
  stage.tick(16, 0);
  expect(take()).toBe('child rests, parent starts, parent moves');
  child.active = true;
  stage.tick(16, 0);
  expect(take()).toBe('child comes, parent moves, child starts, child moves');
  stage.add(child);
  parent.add(child, 0);
  expect(take()).toBe('');
  parent.remove();
  parent.destroy();
  expect(take()).toBe('parent rests, child rests, child ends, parent ends');
});

test('a handler may lift the control that was tapped, and those around it still hear the tap', () => {
  const heard: string[] = [];
  const button = node({ width: 50, height: 50 });
  const panel = stage.add(node({ width: 200, height: 200 }, button));
  const overlay = stage.add(node({ x: 500 }));
  button.on('tap', button, () => {
    heard.push('button');
    panel.add(button);
  });
  panel.on('tap', panel, () => heard.push('panel'));
  overlay.add(button);
  panel.add(button);
  for (const [x, end] of [
    [20, 20],
    [20, 120],
    [120, 120],
  ]) {
    stage.pointer.press(x, 20);
    stage.pointer.release(end, 20);
  }
  expect(heard).toEqual(['button', 'panel', 'panel', 'panel']);
});

test('touches meet what lies on top, through what lets them, not through what is disabled', () => {
  const hit: string[] = [];
  const tap = () => {
    hit.length = 0;
    stage.pointer.press(30, 30);
    stage.pointer.release(30, 30);
    return hit.join();
  };
  const [below, above] = ['below', 'above'].map((name) => {
    const one = stage.add(node({ name, width: 60, height: 60 }));
    one.on('tap', hit, () => hit.push(name));
    return one;
  });
  expect(tap()).toBe('above');
  below.zOrder = 1;
  expect(tap()).toBe('below');
  below.zOrder = 0;
  above.disabled = true;
  expect(tap()).toBe('');
  set(above, { disabled: false, locked: true });
  expect(tap()).toBe('');
  set(above, { locked: false, through: true });
  expect(tap()).toBe('below');
  above.add(node({ width: 60, height: 60, solid: true }));
  expect(tap()).toBe('above');
  above.ghost = true;
  expect(tap()).toBe('below');
  above.removeChildren();
  set(above, { ghost: false, through: false, hitArea: { x: 0, y: 0, width: 20, height: 20 } });
  expect(tap()).toBe('below');
  set(above, { scaleX: -1, x: 35, y: 25 });
  expect(tap()).toBe('above');
});

test('a finger meets a small control beside its edge, unless something else lies there', () => {
  const heard: string[] = [];
  const hears = (name: string, props: Partial<Node>, ...children: Node[]) => {
    const one = node(props, ...children);
    one.on('tap', heard, (touch) => {
      heard.push(name);
      touch.stop();
    });
    return one;
  };
  const small = hears('small', { x: 100, y: 100, width: 20, height: 20 });
  const large = hears('large', { x: 125, y: 100, width: 80, height: 80 });
  stage.add(hears('row', { width: 400, height: 200 }, small, large));
  for (const x of [75, 85, 110, 122, 128]) {
    stage.pointer.press(x, 110);
    stage.pointer.release(x, 110);
  }
  expect(heard).toEqual(['row', 'small', 'small', 'small', 'large']);
});

test('a child that was raised goes back to its place among the others', () => {
  const [a, b, c] = ['a', 'b', 'c'].map((name) => stage.add(node({ name })));
  const order = () => stage.children.map(({ name }) => name).join('');
  b.zOrder = 1;
  const d = stage.add(node({ name: 'd' }), 1);
  expect(order()).toBe('adcb');
  b.zOrder = 0;
  expect(order()).toBe('adbc');
  a.zOrder = d.zOrder = 5;
  expect([order(), stage.view.getChildIndex(c.view)]).toEqual(['bcad', 1]);
});

test('a node keeps its distances from its parent, whatever becomes of either', () => {
  const child = node({ width: 100, height: 40, anchorX: 0.5, right: 20, bottom: 10 });
  const middle = node({ width: 30, height: 30, centerX: 5, centerY: 0 });
  const wide = node({ left: 10, right: 10, top: 0, height: 5 });
  const parent = node({ width: 400, height: 200 }, child, middle, wide);
  expect([child.x, child.y, middle.x, middle.y, wide.width]).toEqual([330, 150, 190, 85, 380]);
  set(parent, { width: 300 });
  child.width = 60;
  expect([child.x, middle.x, wide.width]).toEqual([250, 140, 280]);
});

test('a node without a size is as large as what can be seen in it', () => {
  const hidden = node({ x: 200, width: 50, height: 10 });
  const box = node({}, node({ x: 10, width: 50, height: 20, scale: 2 }), hidden);
  const around = node({}, box);
  expect([around.width, around.height]).toEqual([250, 40]);
  hidden.visible = false;
  expect([around.width, around.height]).toEqual([110, 40]);
});
