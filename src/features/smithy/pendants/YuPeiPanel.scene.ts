import {
  at,
  box,
  footBar,
  freesPicture,
  image,
  middle,
  scene,
  signButton,
  storyTitle,
  tabRow,
  titleBar,
} from '../../../gamekit/kit';

const HEAD = 84;
const BEAM = 108;

export const YuPeiPanelScene = scene('smithy/peishi/YuPeiPanel', {
  ...box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'smithy/tjp_ps_bg.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box({ name: 'boxPanel', left: 0, right: 0, top: HEAD, bottom: BEAM, through: true }),
    titleBar(HEAD),
    storyTitle({ name: 'txtTitle', ...at(160, 10, 400, 58), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHelp', x: 640, y: 10 }),
    footBar(BEAM),
    tabRow('tabs', { x: 150, bottom: 24, width: 420 }, '熔炼', '重置'),
    signButton('back', { name: 'btnClose', x: 24, bottom: 22 }),
  ),
  kind: 'page',
});
