import {
  at,
  box,
  freesPicture,
  honoured,
  image,
  mark,
  middle,
  piece,
  scene,
  signButton,
  storyTitle,
  titleBar,
} from '../../gamekit/kit';

export const FogRankPanelScene = scene('fog/FogRankPanel', {
  ...box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'fog/hall_bg.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    titleBar(),
    storyTitle({ text: '名将阁', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    piece('common/toast.png', { ...at(60, 96, 600, 44) }),
    mark({ text: '本期沙场点将胜场排行', ...at(60, 100, 600, 36), ...middle, color: '#fff283' }),
    honoured('best', { centerY: 110 }),
    signButton('back', { name: 'btnClose', x: 20, bottom: 22 }),
  ),
  kind: 'page' as const,
});
