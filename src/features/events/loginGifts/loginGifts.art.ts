import { eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'quanmin/logins165.jpg': eventView('arena', { hero: '关银屏', light: 'day' }),
  'quanmin/logins262.jpg': eventView('garden', { hero: '小乔', light: 'day' }),
  'quanmin/logins400.jpg': eventView('city', { hero: '大乔', light: 'dawn', tone: 'red' }),
  'cn/quanmin/logins165.png': title(['登录好礼', 'Carnival gifts']),
  'cn/quanmin/logins262.png': title(['每日登录', 'Daily login']),
  'cn/quanmin/logins400.png': title(['国庆登录', 'Jubilee gifts']),
  'yunying/sub/165.png': medallion(things.gift('#3f9c7f', '#ffc53a'), '#b8452f'),
  'yunying/sub/262.png': medallion(things.gift('#3f7fb5', '#ffc53a'), '#c8862f'),
  'yunying/sub/400.png': medallion(things.lantern('#e8402a', '#ffc53a'), '#3f9c7f'),
};
