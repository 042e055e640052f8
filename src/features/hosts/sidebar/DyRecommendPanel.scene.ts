/*
 * Lays out a dialog of three steps, with one button to go back and one to go to the side bar.
 * `steps` makes the first and third rows. The middle one is written out by hand, because it holds
 * a large picture and because its text and picture have names, by which the panel replaces them
 * whenever it is shown.
 */
import { at, button, dialog, image, rect, scene, text } from '../../../gamekit/kit';
import { stepGround, steps } from '../steps';

/**
 * The rows keep 8 between them: 64 + 76 = 140, then 148 + 300 = 448, then 456. A taller middle row
 * has to push down whatever follows.
 */
export const DyRecommendPanelScene = scene(
  'platform/DyRecommendPanel',
  dialog(
    '入口有礼',
    620,
    740,
    ...steps(64, ['第一步：点击侧边栏图标', 'dySideBar/menu.png']),
    rect({ ...at(50, 148, 520, 300), ...stepGround }),
    text({
      name: 'txtStep',
      text: '第二步：点击Quorrin',
      ...at(70, 152, 480, 66),
      valign: 'middle',
      wrap: true,
      fontSize: 24,
    }),
    image({ name: 'imgEntry', ...at(70, 222, 480, 212) }),
    ...steps(456, ['第三步：领取奖励', 'dySideBar/ingots.png']),
    text({
      text: '100元宝',
      ...at(330, 456, 150, 76),
      align: 'right',
      valign: 'middle',
      fontSize: 26,
      color: '#a35610',
    }),
    button({ name: 'btnBack', tone: 'blue', label: '返回', x: 66, y: 580, width: 220 }),
    button({ name: 'btnGo', label: '前往侧边栏', x: 334, y: 580, width: 220 }),
  ),
);
