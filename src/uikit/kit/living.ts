import { script, widget } from '../../engine/scene';
import type { NodeEffectConfig } from '../effects/NodeEffectConfig';
import type { NumberRoll } from '../effects/NumberRoll';
import type { SkeletonSprite } from '../figures/SkeletonSprite';
import type { LoadResImage } from '../scripts/LoadResImage';

/** A hero or a beast from its feet up, or an effect: `figure({ name: 'hero', x: 360, y: 700 })`, `ui.hero.body = 1011`. */
export const figure = widget<SkeletonSprite>('uikit/figures/SkeletonSprite');

/** How the control around it comes, or its children one after another. Lists take `playEntrance`. */
export const entrance = script<NodeEffectConfig>('utils/uiEffect/NodeEffectConfig');

/** In a text or in painted digits: the number counts up to each new value. */
export const countsUp = script<NumberRoll>('utils/uiEffect/NumberRoll');

/** In a large picture: it is not kept when its panel has gone. */
export const freesPicture = script<LoadResImage>('utils/script/LoadResImage');
