/*
 * Lays out the dialog for the move to the web version: banner, list of days and, at the foot, two
 * sets of controls for the same place. txtDesc and btnCopy overlap btnTiShen, so the panel must
 * show either the pair or the single button.
 */
import {
  at,
  button,
  dialog,
  image,
  inset,
  mark,
  middle,
  rewardRows,
  scene,
  smallButton,
  story,
} from '../../../gamekit/kit';

/**
 * Inner widths follow from this: the banner gets 660 - 72 = 588.
 */
const WIDTH = 660;

export const WxToH5PanelScene = scene(
  'platform/wx/WxToH5Panel',
  dialog(
    '提升攻略',
    WIDTH,
    1100,
    image({ skin: 'platform/wx/move/bg.png', ...at(36, 50, WIDTH - 72, 220) }),
    mark({ text: '5星神将 全套红装', ...at(60, 120, 340, 44), fontSize: 32, valign: 'middle' }),
    mark({ text: '战力提升快人一步', ...at(60, 170, 340, 36), fontSize: 24, valign: 'middle' }),
    inset(36, 280, WIDTH - 72, 652),
    rewardRows('days', { x: 44, y: 288, width: WIDTH - 88, height: 636 }),
    story({
      name: 'txtDesc',
      text: '<span color="#7f553e">充值即得</span><span color="#c75717">丰厚奖励</span><span color="#7f553e">，等你领取</span>',
      ...at(50, 942, WIDTH - 100, 40),
      ...middle,
      fontSize: 24,
    }),
    smallButton({ name: 'btnCopy', label: '复制公众号', x: 245, y: 992, width: 170 }),
    button({ name: 'btnTiShen', label: '立即提升', x: 230, y: 964 }),
  ),
);
