import { at, button, dialog, figure, image, mark, middle, piece, rays, scene } from '../../../gamekit/kit';

const WIDTH = 620;

export const LimitHeroPreViewScene = scene(
  'limitHero/LimitHeroPreView',
  dialog(
    '限时武将',
    WIDTH,
    860,
    image({ skin: 'limitHero/preview.jpg', ...at(36, 34, WIDTH - 72, 786) }),
    rays(560, { name: 'rays', x: WIDTH / 2, y: 390, alpha: 0.6 }),
    figure({ name: 'hero', x: WIDTH / 2, y: 560, type: 2 }),
    piece('common/toast.png', { ...at(60, 576, 500, 110) }),
    image({ name: 'imgCaption', ...at(90, 584, 440, 96) }),
    mark({ name: 'txtEnd', ...at(60, 692, 500, 36), ...middle, fontSize: 24, color: '#9dffc4' }),
    button({ name: 'btnGo', label: '前往获取', x: (WIDTH - 200) / 2, y: 736 }),
  ),
);
