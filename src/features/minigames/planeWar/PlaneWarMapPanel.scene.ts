/*
 * Lays out the map on which a level is chosen: a background, four spots with hero figure, name
 * plate and marks, a row of tabs for the regions, and a skip button. Only the layout stands here;
 * the parts have names by which they can be found and filled. Spots and tabs are built from their
 * lists, so their number follows from these.
 */
import {
  box,
  figure,
  image,
  mark,
  middle,
  piece,
  plainButton,
  press,
  scene,
  several,
  tabs,
} from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { regions } from './regions';

/** From the first level of a region to its last, upwards. */
const spots = [
  [337, 1000],
  [32, 864],
  [373, 609],
  [35, 489],
] as const;

/**
 * A spot's box begins 110 above its given y and its picture 140 below that: for the first one the
 * box starts at 890 and the picture at 1030. Tabs stand 115 apart and are 114 wide, so 690 has
 * room for six.
 */
export const PlaneWarMapPanelScene = scene(
  'planeWar/PlaneWarMapPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'planeWar/imageMapBg.jpg', centerX: 0, centerY: 0 }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0 },
      image({ skin: 'cn/planeWar/title.png', x: 120, y: 128 }),
      several('spots', spots.length, (i) =>
        box(
          // Whoever stands there can be touched as well.
          { x: spots[i][0], y: spots[i][1] - 110, width: 310, height: 330 },
          image({ name: 'bg', skin: `planeWar/imageLevel${i ? 2 : 1}.png`, y: 140 }),
          figure({ name: 'ruler', x: 155, y: 210 }),
          box(
            { name: 'plate', x: 62, y: 222, width: 186, height: 46 },
            piece('common/ribbon_gold.png', { width: 186, height: 46 }),
            mark({ name: 'labName', x: 20, width: 146, height: 46, fontSize: 26, ...middle }),
          ),
          image({ name: 'imgSelect', skin: 'planeWar/imgSelect.png', x: 226, y: 196 }),
          box({ name: 'hand', x: 176, y: 130 }),
        ),
      ),
      tabs(
        { name: 'regions', x: 15, y: 268, width: 690, height: 64 },
        ...regions.map(({ name }, i) =>
          plainButton(
            {
              name: `item${i}`,
              x: i * 115,
              width: 114,
              height: 64,
              skin: 'planeWar/btn_normal.png',
              skinOn: 'planeWar/btn_down.png',
              label: name,
              labelSize: 26,
              labelColor: '#f4fbff',
              labelColorOn: '#6b3208',
              labelMargin: 3,
            },
            press({ sound: 'page' }),
          ),
        ),
      ),
    ),
    skipButton({ isAtOnce: true }),
  ),
);
