import { HEAD_ROOM, scene, signButton, tabbedPlace } from '../../gamekit/kit';

export const ValhallaMainPanelScene = scene(
  'valhalla/ValhallaMainPanel',
  tabbedPlace(
    {
      title: '英杰殿',
      skin: 'valhalla/img_shenxiang.jpg',
      tabs: ['英杰殿', '共鸣', '灵纹', '奇物'],
    },
    signButton('help', { name: 'btnRule', right: 20, y: HEAD_ROOM + 6 }),
  ),
);
