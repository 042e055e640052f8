// What touches are answered with, wherever they land.

import { Global } from '../base/Global';
import { touched } from '../base/moments';
import { ResLoader } from '../base/ResLoader';
import { SoundManager } from '../base/SoundManager';
import { EventBus, EventName } from '../data/EventBus';
import { playMagicOnce } from '../uikit/figures/playMagic';

const SPARK = 10000;

touched.add((x, y) => {
  if (ResLoader.isInit) playMagicOnce(Global.broadcastLayer, x, y, SPARK);
});
EventBus.on(EventName.CLOSE_WINDOW, SoundManager, () => SoundManager.playUISound('back'));
