/*
 * Lays out a solid, centred box with the gift's picture before the rays, a title, a line of text
 * and the button. Only the rays and the button are used by the panel's code.
 */
import { at, box, button, image, mark, middle, piece, rays, scene, storyTitle } from '../../gamekit/kit';

export const GuideGiftPanelScene = scene(
  'guide/GuideGiftPanel',
  box(
    { name: 'box', width: 640, height: 720, centerX: 0, centerY: 0, solid: true },
    rays(760, { name: 'rays', x: 320, y: 300 }),
    image({ skin: 'guide/gift.png', x: 110, y: 110, width: 420, height: 400 }),
    piece('common/title.png', { x: 110, y: 20, width: 420 }),
    storyTitle({ text: '新手礼包', ...at(110, 26, 420, 56), ...middle, fontSize: 40 }),
    mark({ text: '十枚招将令，助主公广纳贤才', ...at(40, 520, 560, 44), ...middle, fontSize: 26 }),
    button({ name: 'btnGet', label: '领取', x: 220, y: 596 }),
  ),
);
