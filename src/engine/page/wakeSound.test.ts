import { afterEach, expect, test, vi } from 'vitest';
import { stage } from '../stage';
import { wakeSound } from './wakeSound';

afterEach(() => vi.unstubAllGlobals());

test('after a call the game sounds again: with coming back, or with the next touch', async () => {
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  let isCalling = true;
  const context = {
    state: 'running' as AudioContextState,
    async resume() {
      if (isCalling) throw new Error('In a call');
      context.state = 'running';
    },
  };
  wakeSound(context);
  const sleep = () => {
    stage.show(false);
    context.state = 'suspended';
  };

  sleep();
  stage.show(true);
  expect(context.state).toBe('suspended');
  isCalling = false;
  page.dispatchEvent(new Event('pointerup'));
  expect(context.state).toBe('running');

  sleep();
  expect(context.state).toBe('suspended');
  stage.show(true);
  expect(context.state).toBe('running');
});
