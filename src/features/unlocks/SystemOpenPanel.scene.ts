import { box, cream, image, mark, middle, piece, rays, scene, story, storyTitle, strokeDark } from '../../gamekit/kit';

const LIGHT = { color: cream, stroke: 5, strokeColor: strokeDark } as const;
export const SystemOpenPanelScene = scene(
  'guide/SystemOpenPanel',
  box(
    { name: 'bg', width: 720, height: 860, centerX: 0, centerY: 0, solid: true },
    rays(720, { name: 'bgEffect', x: 360, y: 360 }),
    piece('common/title.png', { x: 130, y: 60, width: 460 }),
    mark({ text: '新功能开启', x: 200, y: 66, width: 320, height: 54, fontSize: 34, ...middle }),
    image({ name: 'imgIcon', x: 360, y: 340, anchorX: 0.5, anchorY: 0.5, width: 280, height: 280 }),
    storyTitle({ name: 'txtTitle', x: 60, y: 510, width: 600, height: 70, fontSize: 52, ...middle }),
    story({ name: 'txtDes', x: 90, y: 600, width: 540, height: 120, fontSize: 26, ...LIGHT, ...middle }),
    mark({ text: '点击任意位置关闭', x: 160, y: 780, width: 400, height: 40, ...middle }),
  ),
);
