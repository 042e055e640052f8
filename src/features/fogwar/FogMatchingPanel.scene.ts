import type { Image } from '../../engine/Image';
import {
  at,
  BEYOND,
  box,
  figure,
  group,
  head,
  image,
  mark,
  middle,
  type Props,
  piece,
  rect,
  scene,
} from '../../gamekit/kit';

const HEIGHT = 360;
const WIDTH = 539;
const CENTRE = { x: 270, y: 170 };

/** Half of the screen, with somebody on it. */
const side = <const N extends string>(name: N, skin: string, effect: string, props: Props<Image>) =>
  group(
    name,
    { width: WIDTH, height: HEIGHT, ...props },
    image({ skin, width: WIDTH, height: HEIGHT }),
    figure({ name: 'light', ...CENTRE, type: 1, body: effect, action: 'animation' }),
    head({ name: 'head', x: CENTRE.x - 72, y: CENTRE.y - 96, scale: 1.3 }),
    mark({ name: 'txtName', ...at(CENTRE.x - 160, CENTRE.y + 56, 320, 46), ...middle, fontSize: 30 }),
    mark({ name: 'txtServer', ...at(CENTRE.x - 160, CENTRE.y + 100, 320, 34), ...middle, color: '#ffe08a' }),
  );

export const FogMatchingPanelScene = scene(
  'fog/FogMatchingPanel',
  box(
    { name: 'screen', left: 0, right: 0, top: 0, bottom: 0, solid: true },
    rect({ left: 0, right: 0, top: -BEYOND, bottom: -BEYOND, fill: '#120d18', alpha: 0.86 }),
    box(
      { width: 720, height: 900, centerY: 0, through: true },
      side('imgLeft', 'res/image/com/fog/side_red.png', 'toukuanghou1', { y: 60 }),
      side('imgRight', 'res/image/com/fog/side_blue.png', 'toukuanghou2', { x: 181, y: 470 }),
      piece('common/vs.png', { name: 'imgVs', x: 360, y: 445, width: 225, height: 180, anchorX: 0.5, anchorY: 0.5 }),
    ),
  ),
);
