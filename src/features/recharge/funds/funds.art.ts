import { banner, each, medallion, type Pictures, things, title } from '../../../../art/draw';
import { hubGround } from '../hubGround.draw';

const FOOT = 338;
const sweeps = medallion(things.map('#e8d3a0', '#c8402f'), '#3f7fb5');

export const pictures: Pictures = {
  'superfund/ingots.jpg': hubGround('treasure', '刘备', 'day', FOOT),
  'superfund/gods.jpg': hubGround('heaven', '玄女', 'night', FOOT),
  'superfund/supreme1.jpg': hubGround('hall', '袁绍', 'dusk', FOOT),
  'superfund/supreme2.jpg': hubGround('altar', '吕布', 'night', FOOT),
  'superfund/bg1.jpg': hubGround('plain', '马岱', 'day', FOOT),
  'superfund/bg2.jpg': hubGround('forest', '关银屏', 'autumn', FOOT),
  'superfund/everybody.jpg': banner('city', { hero: '孙权', light: 'night', width: 600, height: 190 }),
  'cn/superfund/ingots.png': title(['元宝基金', 'Ingot fund']),
  'cn/superfund/gods.png': title(['大神基金', 'Fund of gods']),
  'cn/superfund/supreme1.png': title(['超值基金', 'Super fund']),
  'cn/superfund/supreme2.png': title(['至尊基金', 'Supreme fund']),
  'cn/superfund/sweeps.png': title(['扫荡基金', 'Sweep fund']),
  'yunying/sub/89.png': medallion(things.ingot('#ffc53a'), '#3f9c7f'),
  'yunying/sub/171.png': medallion(things.feather('#dfe8f2', '#ffc53a'), '#553080'),
  'yunying/sub/67.png': medallion(things.coins('#ffc53a', '#ffd76c'), '#b8452f'),
  'yunying/sub/68.png': medallion(things.crown('#ffc53a', '#c8402f'), '#22527c'),
  ...each('yunying/sub/*.png', [227, 228], () => sweeps),
};
