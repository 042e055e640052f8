import { medallion, type Pictures, things, title } from '../../../../art/draw';
import { hubGround } from '../hubGround.draw';

const HIGH = 400;
const LOW = 530;

export const pictures: Pictures = {
  'tequan/supreme.jpg': hubGround('treasure', '曹操', 'night', HIGH),
  'tequan/honour.jpg': hubGround('hall', '孙权', 'day', HIGH),
  'tequan/life.jpg': hubGround('garden', '大乔', 'day', LOW),
  'tequan/summons.jpg': hubGround('altar', '诸葛亮', 'night', LOW),
  'tequan/chosen.jpg': hubGround('heaven', '貂蝉', 'dusk', LOW),
  'tequan/sweeps.jpg': hubGround('camp', '马超', 'day', LOW),
  'tequan/grain.jpg': hubGround('river', '甘宁', 'dusk', LOW),
  'tequan/fishing.jpg': hubGround('river', '小乔', 'day', LOW),
  'cn/tequan/supreme.png': title(['至尊终身卡', 'Supreme card']),
  'cn/tequan/honour.png': title(['荣耀终身卡', 'Card of honour']),
  'cn/tequan/life.png': title(['众生卡', 'Life card']),
  'cn/tequan/summons.png': title(['无限召唤', 'Endless summons']),
  'cn/tequan/chosen.png': title(['天选特权', 'The chosen one']),
  'cn/tequan/sweeps.png': title(['快速扫荡', 'Quick sweeps']),
  'cn/tequan/grain.png': title(['漕运特权', 'Grain privilege']),
  'cn/tequan/fishing.png': title(['钓鱼特权', 'Fishing privilege']),
  'yunying/sub/87.png': medallion(things.crown('#ffc53a', '#c8402f'), '#8a5cc0'),
  'yunying/sub/88.png': medallion(things.token('#c8402f', '#ffc53a'), '#3f7fb5'),
  'yunying/sub/158.png': medallion(things.lotus('#ff9ab8', '#ffc53a'), '#3f9c7f'),
  'yunying/sub/3069.png': medallion(things.orb('#7a8cf0', '#ffc53a'), '#553080'),
  'yunying/sub/207.png': medallion(things.talisman('#c8402f', '#ffc53a'), '#b8452f'),
  'yunying/sub/90.png': medallion(things.boots('#d99a4c', '#ffc53a'), '#3f7fb5'),
  'yunying/sub/516.png': medallion(things.sack('#d99a4c', '#c8402f'), '#3f9c7f'),
  'yunying/sub/6001.png': medallion(things.fish('#5ec8f0', '#ffc53a'), '#22527c'),
};
