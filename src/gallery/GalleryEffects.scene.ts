import {
  box,
  button,
  countsUp,
  entrance,
  heading,
  ink,
  label,
  type Props,
  page,
  piece,
  scene,
  text,
} from '../gamekit/kit';
import type { NodeEffectConfig } from '../uikit/effects/NodeEffectConfig';

/** Four cells that come in one way, slowly enough to be seen. */
const comes = <const N extends string>(
  name: N,
  caption: string,
  x: number,
  y: number,
  settings: Props<Omit<NodeEffectConfig, 'node'>>,
) =>
  box(
    { x, y },
    text({ text: caption, width: 310, height: 30, align: 'center', fontSize: 20 }),
    box(
      { name, y: 32, width: 310, height: 70 },
      entrance({
        when: 'shoudong',
        activeChiren: true,
        duration: 4500,
        chirenDelay: 700,
        ease: 'quadOut',
        ...settings,
      }),
      ...([2, 3, 4, 5] as const).map((rare, i) =>
        piece(`common/cell_${rare}.png`, { x: 35 + i * 80, y: 35, width: 70, height: 70, anchorX: 0.5, anchorY: 0.5 }),
      ),
    ),
  );

/** Effects that go on, effects that play once, and the ways in which things come. */
export const GalleryEffectsScene = scene(
  'gallery/GalleryEffects',
  page(
    '特效',
    {},
    heading({ label: '循环', x: 150, y: 104, width: 420 }),
    piece('common/inset_dark.png', { x: 36, y: 150, width: 648, height: 300 }),
    box({ name: 'loops', x: 36, y: 150 }),
    heading({ label: '一次', x: 150, y: 458, width: 420 }),
    piece('common/inset_dark.png', { x: 36, y: 504, width: 648, height: 250 }),
    box({ name: 'bursts', x: 36, y: 504 }),
    heading({ label: '出场', x: 150, y: 762, width: 420 }),
    comes('boxSlide', '滑入', 40, 808, { xoff: -1, alphaOff: 1 }),
    comes('boxDrop', '落下', 370, 808, { yoff: -1, alphaOff: 1, ease: 'bounceOut' }),
    comes('boxGrow', '放大', 40, 918, { scaleXOff: 1, scaleYOff: 1, ease: 'backOut' }),
    comes('boxTurn', '旋转', 370, 918, { rotationOff: 180, alphaOff: 1 }),
    label(
      { name: 'txtPower', x: 40, y: 1036, width: 310, height: 60, align: 'center', fontSize: 44, color: ink },
      countsUp(),
    ),
    button({ name: 'btnAgain', label: '再来', x: 420, y: 1030, tone: 'gold' }),
  ),
);
