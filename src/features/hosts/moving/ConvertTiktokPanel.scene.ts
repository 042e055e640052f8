/*
 * Lays out a notice of 640 by 1080, centred on the screen. Its picture gets no skin here, because
 * the panel chooses one each time it is shown; title and text lie over it.
 */
import { at, box, image, mark, middle, piece, scene, signButton } from '../../../gamekit/kit';

const WIDTH = 640;
const HEIGHT = 1080;

export const ConvertTiktokPanelScene = scene(
  'platform/miniGame/ConvertTiktokPanel',
  box(
    { width: WIDTH, height: HEIGHT, centerX: 0, centerY: 0, solid: true },
    image({ name: 'imgNotice', width: WIDTH, height: HEIGHT }),
    piece('common/title.png', { x: 80, y: 60, width: 480 }),
    mark({ text: '我们搬家啦', ...at(140, 66, 360, 56), ...middle, fontSize: 36, stroke: 6 }),
    mark({ text: '新的家园已经备好，欢迎主公移步', ...at(40, 960, 560, 60), ...middle, fontSize: 30 }),
    signButton('close', { name: 'btnClose', x: WIDTH - 58, y: 12 }),
  ),
);
