/*
 * Draws a plot anew from its record on each call: it resets what an earlier call may have left,
 * then adds what fits `info.id`. Above 0 a building stands there, at 0 the ground is free, and
 * below 0 it is closed. A building ordered a moment ago appears from a timer kept on the plot,
 * once the dust has had its time; others appear at once.
 */
import { SoundManager } from '../../../base/SoundManager';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import type { Label } from '../../../engine/text/Label';
import { after, stop } from '../../../engine/timers';
import { stopTweens, tween } from '../../../engine/tweens';
import type { FiefPlaceInfo } from '../../../net/records';
import { keepMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { setShake } from '../../../uikit/motion';
import { itemPicture } from '../../../uikit/pictures';
import { Plot } from '../kinds';
import { opensAt } from '../opensAt';
import { buildImgMap, buildPosMap, frameOf } from './buildings';
import { showStanding } from './showStanding';

export interface PlotView extends Node {
  all: Node;
  ground: Image;
  terrace: Image;
  imgIcon: Image;
  light: Node;
  hammer: Node;
  sign: Node;
  txtName: Label;
  txtUnlock: Label;
  bubble: Node & { glow?: Node };
  glow: Node;
  imgOutput: Image;
}

/** The middle of the ground. */
const FOOT = { x: 40, y: 125 };
/** Of ground on which nothing can be built yet. */
const CLOSED = 0.6;
const FREE_LIGHT = 10514;
const DUST = 10513;
/** Until the dust has settled. */
const BUILDING = 1200;
const GROWING = 320;
const READY = 2001;
const FULL = 2002;
const HARVEST = 10515;

const emptyGround = (type: Plot) => `fief/fd_kongdi_${type === Plot.GARDEN_MINE ? 'zyjz' : 'gnjz'}.png`;

interface Shown {
  type: Plot;
  /** The building was ordered a moment ago. */
  isNew: boolean;
  /** The office opens it next, and tells so there. */
  opens?: string;
}

/** Fills `plotParts`. */
export function showPlot(plot: PlotView, info: FiefPlaceInfo, origin: { x: number; y: number }, how: Shown) {
  const { all, ground, hammer, sign } = plot;
  const { x, y, width, height } = frameOf(info.id > 0 ? info.body : 0);
  set(plot, { x: origin.x + x, y: origin.y + y, width, height });
  // Takes the frame's offset back, so that the contents stay at the origin whatever the frame:
  // with origin 100 and x -20 the plot lies at 80 and `all` at 20, together 100.
  set(all, { x: -x, y: -y });
  ground.visible = info.id <= 0 || how.isNew;
  ground.skin = emptyGround(how.type);
  ground.alpha = info.id < 0 ? CLOSED : 1;
  keepMagic(plot.light, 0, 0, 0);
  // A timer left from an earlier call would otherwise show the building of an old record on a plot
  // that has been filled anew since.
  stop(plot, 'building');
  hammer.visible = info.id === 0;
  setShake(hammer, hammer.visible);
  sign.visible = !!how.opens && info.id < 0;
  if (how.opens) {
    plot.txtName.text = how.opens;
    plot.txtUnlock.rawText = opensAt(info.needLv);
  }
  hideBuilding(plot);
  if (info.id === 0) keepMagic(plot.light, FOOT.x, FOOT.y, FREE_LIGHT);
  else if (info.id > 0 && how.isNew) {
    playMagicOnce(all, FOOT.x, FOOT.y, DUST);
    after(plot, 'building', BUILDING, () => {
      ground.visible = false;
      showBuilding(plot, info);
      grow(plot.imgIcon);
    });
  } else if (info.id > 0) showBuilding(plot, info);
}

function hideBuilding({ imgIcon, terrace, bubble, glow }: PlotView) {
  // A growth that is cut short leaves the swell wherever it had got to, so it is put back to 1
  // after the stop.
  stopTweens(imgIcon);
  imgIcon.swell = 1;
  imgIcon.visible = terrace.visible = bubble.visible = false;
  keepMagic(glow, 0, 0, 0);
}

const grow = (building: Image) => {
  SoundManager.playUISound('breakout');
  building.swell = 0.3;
  tween<Image>(building, building, { swell: 1 }, GROWING, { ease: 'backOut' });
};

function showBuilding({ imgIcon, terrace, bubble, glow, imgOutput, light }: PlotView, info: FiefPlaceInfo) {
  const standing = buildPosMap[buildImgMap(info.body)];
  // For a body without a known place `standing` is undefined, and leaving here keeps it from being
  // taken apart below.
  if (!showStanding(imgIcon, info.body, undefined, terrace)) return;
  const { x, y, height, touch = null } = standing;
  set(imgIcon, { x, y });
  // Null is set as well, or a building without a touch area would keep that of the one shown
  // before it.
  imgIcon.hitArea = touch;
  set(terrace, { x, y: y + height / 2 - 14 });
  bubble.visible = info.resource > 0;
  if (!bubble.visible) return;
  const isFull = info.haveMax === 1;
  // The 68 is the height of the bubble's box, so its lower edge meets the top of the building:
  // with y 0 and height 200 it reaches from -168 to -100.
  set(bubble, { x: x - bubble.width / 2, y: y - height / 2 - 68 });
  imgOutput.skin = itemPicture(info.resource);
  keepMagic(glow, 0, 0, isFull ? FULL : READY, { speed: 0.3 });
  if (isFull) keepMagic(light, FOOT.x, FOOT.y, HARVEST);
}
