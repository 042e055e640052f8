import { at, box, button, image, mark, middle, piece, rays, scene } from '../../../gamekit/kit';

export const QwzActivePanelScene = scene(
  'valhalla/QwzActivePanel',
  box(
    { name: 'box', width: 720, height: 640, centerX: 0, centerY: 0, through: true },
    rays(700, { name: 'rays', x: 360, y: 240 }),
    image({ skin: 'cn/valhalla/found.png', x: 150 }),
    box({ name: 'effBox', x: 360, y: 250 }),
    image({ name: 'icon', ...at(270, 160, 180, 180) }),
    piece('common/toast.png', { x: 40, y: 372, width: 640, height: 110 }),
    mark({ name: 'txtName', ...at(60, 378, 600, 56), ...middle, fontSize: 40 }),
    mark({ name: 'txtOwner', ...at(60, 434, 600, 38), ...middle, fontSize: 24 }),
    image({ name: 'head', ...at(500, 240, 90, 90) }),
    button({ name: 'btnGo', label: '前往查看', tone: 'gold', x: 250, y: 520, width: 220 }),
  ),
);
