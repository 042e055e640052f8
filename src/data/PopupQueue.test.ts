import { beforeEach, expect, test } from 'vitest';
import { resetStores } from '../engine/store';
import { PopupQueue } from './PopupQueue';

let seen: string[];
beforeEach(() => {
  resetStores();
  seen = [];
});

function popup(name: string) {
  let shown = false;
  return {
    open() {
      shown = true;
      seen.push(name);
    },
    inStage: () => shown,
    close() {
      shown = false;
      PopupQueue.open();
    },
    withdraw() {
      const wasShown = shown;
      if (shown) this.close();
      return wasShown;
    },
  };
}

test('pop-ups show one after another, by kind and then by age', () => {
  const [first, system, level, other, income] = ['first', 'system', 'level', 'other', 'income'].map(popup);
  PopupQueue.push(first, PopupQueue.SYSTEM);
  PopupQueue.push(system, PopupQueue.SYSTEM);
  PopupQueue.push(level, PopupQueue.ROLE);
  PopupQueue.push(level, PopupQueue.ROLE);
  PopupQueue.push(other, PopupQueue.SYSTEM);
  PopupQueue.push(income, PopupQueue.ZZ);
  PopupQueue.open();
  expect(seen).toEqual(['first']);
  for (const panel of [first, income, level, system, other]) panel.close();
  expect(seen).toEqual(['first', 'income', 'level', 'system', 'other']);
});

test('a battle holds them back until the city is entered again, and puts back the one that it finds', () => {
  const [open, level, late] = ['open', 'level', 'late'].map(popup);
  PopupQueue.push(open, PopupQueue.SYSTEM);
  PopupQueue.push(level, PopupQueue.ROLE);
  PopupQueue.handup(true);
  PopupQueue.push(late, PopupQueue.ZZ);
  expect([seen, open.inStage()]).toEqual([['open'], false]);
  PopupQueue.open();
  for (const panel of [late, level]) panel.close();
  expect(seen).toEqual(['open', 'late', 'level', 'open']);
});

test('a pop-up that never came onto the stage does not block the others for ever', () => {
  const level = popup('level');
  PopupQueue.push({ open: () => seen.push('toasts') }, PopupQueue.ZZ);
  PopupQueue.push(level, PopupQueue.ROLE);
  expect(seen).toEqual(['toasts']);
  PopupQueue.open();
  expect(seen).toEqual(['toasts', 'level']);
});
