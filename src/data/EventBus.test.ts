import { afterEach, expect, test } from 'vitest';
import { end } from '../engine/owner';
import { EventBus, EventName } from './EventBus';

afterEach(() => EventBus.instance.silence());

test('everybody has heard an event when it returns, in the order in which they came', () => {
  const heard: string[] = [];
  EventBus.on(EventName.OPEN_TUJIN, {}, (id) => heard.push(`first ${id}`));
  EventBus.once(EventName.OPEN_TUJIN, {}, (id) => heard.push(`once ${id}`));
  EventBus.on(EventName.HERO_CHANGE, {}, () => heard.push('another event'));
  EventBus.event(EventName.OPEN_TUJIN, 54);
  EventBus.event('open_tujin', 200);
  expect(heard).toEqual(['first 54', 'once 54', 'first 200']);
});

test('a view that listens anew on every show hears an event once, until it ends', () => {
  const view = {};
  const heard: string[] = [];
  for (const show of ['first', 'second']) EventBus.on('showUpRed', view, (key) => heard.push(`${show} ${key}`));
  EventBus.event('showUpRed', 'LvUp', true);
  end(view);
  EventBus.event('showUpRed', 'LvUp', false);
  expect(heard).toEqual(['second LvUp']);
  expect(EventBus.hasListener('showUpRed')).toBe(false);
});

test('an event that nobody hears changes nothing, and a wrong one does not compile', () => {
  expect(() => {
    EventBus.event(EventName.PANEL_OPEN, 53);
    // @ts-expect-error no such event
    EventBus.event('open_tips');
    // @ts-expect-error an id is a number
    EventBus.event(EventName.OPEN_TUJIN, '54');
    // @ts-expect-error it carries nothing
    EventBus.on(EventName.HERO_CHANGE, {}, (hero: object) => hero);
  }).not.toThrow();
});
