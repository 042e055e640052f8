import { at, button, dialog, field, figure, image, middle, note, scene, signButton } from '../../gamekit/kit';

export const ChangeName1stScene = scene(
  'roleInfo/ChangeName1st',
  dialog(
    '敢问英雄名号',
    640,
    672,
    image({ skin: 'changeName/frame_chuangjianjuese.png', x: 34, y: 60, width: 572, height: 380 }),
    figure({ name: 'boxHero', x: 320, y: 424, scale: 0.9, body: 405010 }),
    field({ name: 'txtInput', x: 74, y: 464, width: 420, prompt: '请输入新的名字（最长六个字）' }),
    signButton('refresh', { name: 'btnRadom', x: 506, y: 464 }),
    note({ text: '右边的按钮会另取一个名字', ...at(74, 530, 492, 28), ...middle }),
    button({ name: 'btnConfirm', label: '确认', x: 220, y: 566 }),
  ),
);
