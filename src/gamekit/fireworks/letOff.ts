import { skeletonFiles } from '../../base/SkeletonResource';
import { SoundManager } from '../../base/SoundManager';
import { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import { after } from '../../engine/timers';
import { tween } from '../../engine/tweens';
import { Shade } from '../../uikit/DarkMask';
import { inLight } from '../../uikit/figures/inLight';
import { playMagic, playMagicOnce } from '../../uikit/figures/playMagic';

interface Launch {
  /** Where the rockets stand on the page. */
  x: number;
  y: number;
  count?: number;
}

const CLIMB = 850;
const NEXT = 190;
/** From the blow until all has gone out. */
const GLOWS = 2300;
/** Whoever sees it open has seen the best of it. */
const SEEN = 1050;
const NIGHT = 0.5;

/** So many whistle at once; more would be a noise. */
const HEARD = 3;

const kinds = ['fireworks/peony', 'fireworks/ring', 'fireworks/willow'];
const sounds = ['rocket', 'fireworks'];

/** A page that lets them off brings these before: `ResLoader.preLoad(fireworksFiles())`. */
export const fireworksFiles = () => [
  ...['fireworks/rocket', ...kinds].flatMap((body) => skeletonFiles(`res/spine/${body}`)),
  ...sounds.map((sound) => SoundManager.fileOf(`ui/${sound}`)),
];
/** Gold, red, lilac, blue, purple, green: as `inLight` counts colours. */
const colours = [5, 6, 7, 3, 4, 2];
/** Where they open, in shares of the page. A single one has the whole sky. */
const single = [[0.5, 0.32, 1.45]] as const;
const many = [
  [0.5, 0.3, 1.1],
  [0.22, 0.2, 0.8],
  [0.8, 0.24, 0.85],
  [0.32, 0.44, 0.7],
  [0.7, 0.46, 0.75],
  [0.5, 0.14, 0.8],
  [0.16, 0.36, 0.7],
  [0.86, 0.4, 0.7],
  [0.36, 0.24, 0.9],
  [0.6, 0.34, 1.2],
] as const;

let turn = 0;

/**
 * Night falls over a page, rockets climb and open all over it: `letOff(this.ui, { x: 360, y: 900 })`. It ends by itself, also
 * when the page goes. Tells after how many milliseconds what they have brought may be shown: `Gains.waitFor(this.ui, letOff(...))`.
 */
export function letOff(page: Node, { x, y, count = 1 }: Launch): number {
  const sky = page.add(set(new Node(), { ghost: true, width: page.width, height: page.height }));
  const night = sky.add(set(new Shade(), { alpha: 0 }));
  const places = count === 1 ? single : many.slice(0, count);
  const last = (places.length - 1) * NEXT + CLIMB;
  night.cover(page);
  tween(sky, night, { alpha: NIGHT }, 300);
  after(sky, 'dawn', last + SEEN, () => tween(sky, night, { alpha: 0 }, 900));
  places.forEach(([toX, toY, size], i) => {
    const burst = { x: toX * page.width, y: toY * page.height, size, look: turn++ };
    after(sky, `rocket${i}`, 1 + i * NEXT, () => {
      if (sky.live && i % HEARD === 0) SoundManager.playUISound('rocket');
      climb(sky, { x: x + ((i % 5) - 2) * 38, y }, burst);
    });
  });
  after(sky, 'dark', last + GLOWS, () => sky.destroy());
  return last + SEEN;
}

interface Burst {
  x: number;
  y: number;
  size: number;
  look: number;
}

function climb(sky: Node, from: { x: number; y: number }, burst: Burst) {
  if (!sky.live) return;
  const rocket = playMagic(sky, from.x, from.y, 'fireworks/rocket', { loop: true, scale: 0.5 + burst.size * 0.3 });
  rocket.disposeOffStage = true;
  rocket.rotation = (Math.atan2(burst.x - from.x, from.y - burst.y) * 180) / Math.PI;
  const done = () => {
    rocket.dispose();
    open(sky, burst);
  };
  tween(sky, rocket, { x: burst.x, y: burst.y }, CLIMB, { ease: 'quadOut', done });
}

function open(sky: Node, { x, y, size, look }: Burst) {
  if (!sky.live) return;
  const kind = kinds[(look + Math.floor(look / colours.length)) % kinds.length];
  playMagicOnce(sky, x, y, inLight(kind, colours[look % colours.length]), { scale: size });
  SoundManager.playUISound('fireworks');
}
