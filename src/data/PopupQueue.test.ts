import { beforeEach, expect, test } from 'vitest';
import { step } from '../../test/time';
import { resetStores } from '../engine/store';
import { areOffersHeld, PopupQueue } from './PopupQueue';

let seen: string[];
beforeEach(() => {
  resetStores();
  seen = [];
});

function popup(name: string) {
  let shown = '';
  return {
    open() {
      this.show(name);
    },
    show(what: string) {
      shown = what;
      seen.push(what);
    },
    inStage: () => !!shown,
    async close() {
      shown = '';
      PopupQueue.closed(this);
      await step(20);
    },
    withdraw() {
      const wasShown = !!shown;
      shown = '';
      return wasShown;
    },
  };
}

test('pop-ups show one after another, by kind and then by age', async () => {
  const [first, system, level, other, income] = ['first', 'system', 'level', 'other', 'income'].map(popup);
  PopupQueue.push(first, PopupQueue.SYSTEM);
  await step(20);
  PopupQueue.push(system, PopupQueue.SYSTEM);
  PopupQueue.push(level, PopupQueue.ROLE);
  PopupQueue.push(level, PopupQueue.ROLE);
  PopupQueue.push(other, PopupQueue.SYSTEM);
  PopupQueue.push(income, PopupQueue.ZZ);
  PopupQueue.open();
  await step(20);
  expect(seen).toEqual(['first']);
  for (const panel of [first, income, level, system, other]) await panel.close();
  expect(seen).toEqual(['first', 'income', 'level', 'system', 'other']);
});

test('one panel may show several things, and leaves out what is not worth it any more', async () => {
  const curio = popup('');
  for (const name of ['sword', '', 'crown']) {
    PopupQueue.push(curio, PopupQueue.GAIN, () => (name ? curio.show(name) : false));
  }
  await step(20);
  expect(seen).toEqual(['sword']);
  await curio.close();
  expect(seen).toEqual(['sword', 'crown']);
});

test('a battle holds them back until the city is entered again, and puts back the one that it finds', async () => {
  const [open, level, late] = ['open', 'level', 'late'].map(popup);
  PopupQueue.push(open, PopupQueue.SYSTEM);
  await step(20);
  PopupQueue.push(level, PopupQueue.ROLE);
  PopupQueue.handup(true);
  PopupQueue.push(late, PopupQueue.ZZ);
  await step(20);
  expect([seen, open.inStage()]).toEqual([['open'], false]);
  PopupQueue.open();
  await step(20);
  for (const panel of [late, level]) await panel.close();
  expect(seen).toEqual(['open', 'late', 'level', 'open']);
});

test('a pop-up that never came onto the stage does not block the others for ever', async () => {
  const level = popup('level');
  PopupQueue.push({ open: () => seen.push('toasts') }, PopupQueue.ZZ);
  PopupQueue.push(level, PopupQueue.ROLE);
  await step(20);
  expect(seen).toEqual(['toasts']);
  PopupQueue.open();
  await step(20);
  expect(seen).toEqual(['toasts', 'level']);
});

test('offers wait while somebody is led, and hold up nobody else', async () => {
  let isLed = true;
  areOffersHeld.when(() => isLed);
  const [offer, level] = ['offer', 'level'].map(popup);
  PopupQueue.push(offer, PopupQueue.OFFER);
  await step(3000);
  expect([seen, PopupQueue.isBusy]).toEqual([[], false]);
  PopupQueue.push(level, PopupQueue.ROLE);
  await step(20);
  expect(seen).toEqual(['level']);
  await level.close();
  isLed = false;
  await step(1000);
  expect(seen).toEqual(['level', 'offer']);
});
