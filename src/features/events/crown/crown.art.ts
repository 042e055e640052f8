/*
 * Draws the pictures of the crown event by path. Paths such as kfcrown/ground.jpg are written
 * again in crown.scene or KFCrownEnterPanel and must match there.
 */
import { medallion, type Pictures, things, title, view } from '../../../../art/draw';

export const pictures: Pictures = {
  'kfcrown/ground.jpg': view('arena', { horizon: 0.4, light: 'night' }),
  'cn/kfcrown/title.png': title(['跨服大奖赛', 'The great prize']),
  'kfcrown/kgdjs_icon_kfdj.png': medallion(things.crown('#ffc53a', '#d8432f'), '#b8452f'),
  'kfcrown/kgdjs_icon_kfcz.png': medallion(things.ingot('#ffd35c'), '#3f9c7f'),
  'yunying/sub/1116.png': medallion(things.scroll('#3f7fb5', '#ffc53a'), '#8a5cc0'),
  'yunying/main/4100.png': medallion(things.crown('#ffc53a', '#3f7fb5'), '#d8432f'),
};
