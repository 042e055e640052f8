/*
 * Checks contact reports by moving real bodies on the shared stage, which is emptied after each
 * test. The scripts write down the names they are told, and ticks drive the movement.
 */
import { afterEach, expect, test } from 'vitest';
import { Node } from './Node';
import { Body } from './overlap';
import { set } from './set';
import { stage } from './stage';

afterEach(() => stage.removeChildren());

class Told extends Body {
  met: string[] = [];
  override onContact(other: Node) {
    this.met.push(other.name);
  }
}

function body<B extends Body>(script: B, name: string, y: number, speedY: number): B {
  const node = new Node();
  set(node, { name, width: 40, height: 40, y });
  node.attach(Object.assign(script, { speedY }));
  stage.add(node);
  return script;
}

test('a contact is told once to both, however slow the frame, and again after the two were apart', () => {
  const bullet = body(new Told(), 'bullet', 400, -20);
  const monster = body(new Told(), 'monster', 0, 6);
  // The gap closes by 26 pixels a step, so the boxes overlap in steps 14 to 16 and are apart from
  // step 17.
  for (let i = 0; i < 3; i++) stage.tick(300, 0);
  expect(bullet.met).toEqual(['monster']);
  expect(monster.met).toEqual(['bullet']);
  bullet.node.y = monster.node.y;
  stage.tick(17, 0);
  expect(monster.met).toEqual(['bullet', 'bullet']);
});

test('a body that leaves on its first contact has no second one', () => {
  class Bullet extends Told {
    override onContact(other: Node) {
      super.onContact(other);
      this.node.remove();
    }
  }
  const bullet = body(new Bullet(), 'bullet', 0, 0);
  const monsters = [body(new Told(), 'left', 10, 0), body(new Told(), 'right', 20, 0)];
  // Kind 2 and meets 1 share no bit, so the monsters ignore each other, while both overlap the
  // bullet in the same step.
  for (const monster of monsters) set(monster, { kind: 2, meets: 1 });
  stage.tick(17, 0);
  expect(bullet.met).toEqual(['left']);
  expect(monsters.map((monster) => monster.met)).toEqual([['bullet'], []]);
});
