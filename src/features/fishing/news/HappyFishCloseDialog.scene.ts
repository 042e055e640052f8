import { at, button, dialog, gold, image, inset, middle, note, scene, text } from '../../../gamekit/kit';
import { basket } from '../basket';

const WIDTH = 640;

export const HappyFishCloseDialogScene = scene(
  'happyFish/HappyFishCloseDialog',
  dialog(
    '今日渔获',
    WIDTH,
    680,
    image({ skin: 'happyFish/night.jpg', ...at(38, 58, 564, 210) }),
    inset(38, 282, WIDTH - 76, 126),
    basket('rewards', { x: 50, y: 294, width: WIDTH - 100 }),
    text({ name: 'txtPoint', ...at(50, 418, 270, 44), ...middle, fontSize: 26, color: gold }),
    text({ name: 'txtRank', ...at(320, 418, 270, 44), ...middle, fontSize: 26, color: gold }),
    note({ text: '鱼篓中的鱼已通过邮件发送', ...at(50, 468, WIDTH - 100, 40), ...middle, fontSize: 20 }),
    button({ name: 'btnSure', label: '确定', x: (WIDTH - 200) / 2, y: 552 }),
  ),
);
