// What touches are answered with, wherever they land.
import { EventBus, EventName } from '../data/eventBus';
import { playMagicOnce } from '../uikit/figures/playMagic';
import { Global } from './base/global';
import { touched } from './base/moments';
import { ResLoader } from './base/resLoader';
import { SoundManager } from './base/soundManager';

const SPARK = 10000;

touched.add(0, (x, y) => {
  if (ResLoader.isInit) playMagicOnce(Global.broadcastLayer, x, y, SPARK);
});
EventBus.on(EventName.CLOSE_WINDOW, SoundManager, () => SoundManager.playUISound('back'));
