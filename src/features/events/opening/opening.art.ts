import { eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'kaifu/bg_11602.jpg': eventView('plain', { hero: '孙策', light: 'dawn' }),
  'kaifu/bg_11603.jpg': eventView('river', { hero: '甘宁', light: 'day' }),
  'kaifu/bg_11606.jpg': eventView('forest', { hero: '马超', light: 'autumn' }),
  'kaifu/bg_11608.jpg': eventView('city', { hero: '曹操', light: 'dusk' }),
  'kaifu/bg_11610.jpg': eventView('mountain', { hero: '赵云', light: 'dawn' }),
  'cn/kaifu/img_11602.png': title(['开服达标', 'First goals']),
  'cn/kaifu/img_11603.png': title(['招贤纳士', 'Call to arms']),
  'cn/kaifu/img_11606.png': title(['厉兵秣马', 'Getting ready']),
  'cn/kaifu/img_11608.png': title(['全民福利', 'For everybody']),
  'cn/kaifu/img_11610.png': title(['等级礼包', 'Level gifts']),
  'yunying/sub/242.png': medallion(things.drum('#d8432f', '#ffc53a'), '#3f9c7f'),
  'yunying/sub/405.png': medallion(things.scroll('#3f7fb5', '#ffc53a'), '#b8452f'),
  'yunying/sub/408.png': medallion(things.feather('#5ec8f0', '#ffc53a'), '#8a5cc0'),
  'yunying/sub/418.png': medallion(things.ticket('#ffc53a', '#c8402f'), '#3f7fb5'),
  'yunying/sub/419.png': medallion(things.shield('#8fa8c4', '#ffc53a'), '#3f9c7f'),
  'yunying/main/300.png': medallion(things.drum('#d8432f', '#ffc53a'), '#b8452f'),
};
