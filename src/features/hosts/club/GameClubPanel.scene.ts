import { at, box, button, dialog, image, middle, note, scene, text } from '../../../gamekit/kit';

export const GameClubPanelScene = scene(
  'platform/GameClubPanel',
  dialog(
    '关注游戏圈',
    620,
    660,
    image({ skin: 'gameClub/bg.png', ...at(36, 60, 548, 220) }),
    text({
      text: '点击“立即去关注”按钮进入游戏圈，点击游戏圈右上角“加圈”即可。',
      ...at(60, 304, 500, 110),
      ...middle,
      wrap: true,
      fontSize: 24,
    }),
    image({ skin: 'gameClub/sign.png', ...at(112, 444, 150, 150) }),
    // The app's own button lies over this one, and is as large as this box.
    box(
      { name: 'club', ...at(343, 450, 246, 140) },
      button({ name: 'btnGo', label: '立即前往', x: 8, y: 32, width: 220 }),
    ),
    note({ text: '点击任意位置关闭', ...at(60, 592, 500, 28), ...middle, fontSize: 20 }),
  ),
);
