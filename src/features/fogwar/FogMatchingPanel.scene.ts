import type { Image } from '../../engine/Image';
import { at, box, figure, group, head, image, mark, middle, type Props, piece, scene } from '../../gamekit/kit';

const HEIGHT = 330;
const WIDTH = 560;
const CENTRE = { x: 280, y: 160 };

/** Half of the screen, with somebody on it. */
const side = <const N extends string>(name: N, colour: 'red' | 'blue', effect: string, props: Props<Image>) =>
  group(
    name,
    { width: WIDTH, height: HEIGHT, ...props },
    image({ skin: `contests/side_${colour}.png`, width: WIDTH, height: HEIGHT }),
    figure({ name: 'light', x: CENTRE.x, y: CENTRE.y - 24, scale: 1.4, type: 1, body: effect, action: 'animation' }),
    head({ name: 'head', x: CENTRE.x - 72, y: CENTRE.y - 96, scale: 1.3 }),
    mark({ name: 'txtName', ...at(CENTRE.x - 160, CENTRE.y + 56, 320, 46), ...middle, fontSize: 30 }),
    mark({ name: 'txtServer', ...at(CENTRE.x - 160, CENTRE.y + 100, 320, 34), ...middle, color: '#ffe08a' }),
  );

export const FogMatchingPanelScene = scene(
  'fog/FogMatchingPanel',
  box(
    { name: 'screen', left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box(
      { width: 720, height: 900, centerY: 0, through: true },
      side('imgLeft', 'red', 'toukuanghou1', { y: 60 }),
      side('imgRight', 'blue', 'toukuanghou2', { y: 470 }),
      piece('common/vs.png', { name: 'imgVs', x: 360, y: 445, width: 225, height: 180, anchorX: 0.5, anchorY: 0.5 }),
    ),
  ),
);
