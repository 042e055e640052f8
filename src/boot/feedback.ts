// What touches are answered with, wherever they land.

import { Global } from '../base/Global';
import { tapped, touched } from '../base/moments';
import { ResLoader } from '../base/ResLoader';
import { SoundManager } from '../base/SoundManager';
import { EventBus, EventName } from '../data/EventBus';
import { clock } from '../engine/clock';
import type { Node } from '../engine/Node';
import { playMagicOnce } from '../uikit/figures/playMagic';

const SPARK = 10000;

/** What can be tapped anywhere is no control: a page, or the dark around a dialog. */
function isOnControl(target: Node) {
  let control: Node | null = target;
  while (control && !control.has('tap')) control = control.parent;
  return !!control && control.width < Global.STAGE_WIGTH;
}

let pressed = 0;

touched.add((x, y) => {
  pressed = clock.time;
  if (ResLoader.isInit) playMagicOnce(Global.broadcastLayer, x, y, SPARK);
});
tapped.add((target) => {
  if (SoundManager.answered < pressed && isOnControl(target)) SoundManager.playOnClickSound();
});
EventBus.on(EventName.CLOSE_WINDOW, SoundManager, () => SoundManager.playUISound('back'));
