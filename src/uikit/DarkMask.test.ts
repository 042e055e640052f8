import { expect, test } from 'vitest';
import { step } from '../../test/time';
import { stage } from '../engine/stage';
import { DarkMask } from './DarkMask';

test('dialogs that lie over each other leave as much light as the darkest alone', async () => {
  const masks = [0.8, 0.5, 0].map((darkness) => new DarkMask(darkness, () => {}));
  const lightAfter = async (change: () => void) => {
    change();
    await step(200);
    const shown = masks.filter((mask) => mask.parent);
    return shown.reduce((light, { alpha }) => light * (1 - alpha), 1);
  };
  const [dark, dim, clear] = masks;
  expect(await lightAfter(() => stage.add(dark))).toBeCloseTo(0.2);
  expect(await lightAfter(() => stage.add(dim))).toBeCloseTo(0.2);
  expect(dim.alpha).toBeCloseTo(0.5);
  expect(await lightAfter(() => stage.add(clear))).toBeCloseTo(0.2);
  expect(await lightAfter(() => dark.remove())).toBeCloseTo(0.5);
  dim.remove();
  clear.remove();
});
