import { beforeEach, expect, test } from 'vitest';
import { step } from '../../test/time';
import { Global } from '../base/Global';
import { pageSource } from '../engine/page/source';
import { setSource } from '../engine/source';
import { stage } from '../engine/stage';
import { resetStores } from '../engine/store';
import { RichText } from '../engine/text/RichText';
import { MarqueeManager } from './MarqueeManager';

beforeEach(() => {
  resetStores();
  setSource({ ...pageSource, sizeOf: () => ({ width: 100, height: 40 }) });
  stage.add(Global.broadcastLayer).removeChildren();
});

test('announcements run through one after another, then the bar is gone', async () => {
  const seen = () => Global.broadcastLayer.findOf(RichText)?.text;
  MarqueeManager.show('一');
  MarqueeManager.show('二');
  await step(2000);
  expect(seen()).toBe('一');
  const text = Global.broadcastLayer.findOf(RichText)!;
  expect(text.x + text.width / 2).toBe(360);
  MarqueeManager.show('三');
  await step(5100);
  expect(seen()).toBe('二');
  await step(5100);
  expect(seen()).toBe('三');
  await step(5100);
  expect(Global.broadcastLayer.children).toEqual([]);
  MarqueeManager.show('四');
  expect(seen()).toBe('四');
});
