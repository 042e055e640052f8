import { box, button, image, largeButton, mark, piece, rays, scene } from '../../gamekit/kit';

const BUTTON_ROW = 100;

export const RewardSuccessPanelScene = scene(
  'commonpanel/RewardSuccessPanel',
  box(
    { name: 'stageBox', width: 720, centerX: 0, centerY: 0, through: true },
    box(
      { name: 'box', width: 720, through: true },
      rays(600, { name: 'rays', x: 360, y: 118, alpha: 0.6 }),
      piece('common/panel_dark.png', { name: 'board', left: 14, right: 14, top: 118 }),
      box({ name: 'boxMagics' }),
      box({ name: 'boxCards', through: true }),
      image({
        name: 'imgTitle',
        skin: 'cn/commonpanel/font_gongxihuode.png',
        x: 360,
        y: 110,
        anchorX: 0.5,
        anchorY: 0.5,
      }),
    ),
    box(
      { name: 'boxAgain', width: 720, height: BUTTON_ROW, through: true },
      button({ name: 'btnOK', label: '确定', tone: 'blue', x: 100, y: 12 }),
      largeButton({ name: 'btnAgain', tone: 'gold', x: 350, labelSize: 28, labelY: 10 }),
      box(
        { name: 'againCost', x: 350, width: 300, height: 44 },
        image({ name: 'againIcon', x: 114, y: 7, width: 34, height: 34 }),
        mark({ name: 'againCnt', x: 154, y: 6, width: 120, height: 36, valign: 'middle' }),
      ),
    ),
    box(
      { name: 'boxDraw', width: 720, height: BUTTON_ROW, through: true },
      button({ name: 'btnDrawOK', label: '确定', x: 260, y: 12 }),
    ),
    box(
      { name: 'boxQianChou', width: 720, height: BUTTON_ROW, through: true },
      mark({ name: 'cnt_label', y: -34, width: 720, height: 34, align: 'center', valign: 'middle', fontSize: 24 }),
      button({ name: 'btnclose', label: '关闭', tone: 'blue', x: 40, y: 12 }),
      button({ name: 'btnSave', label: '选定', tone: 'jade', x: 260, y: 12 }),
      button({ name: 'btnAgain1', label: '重新召唤', x: 480, y: 12 }),
    ),
    mark({
      name: 'txtHint',
      text: '点击任意位置关闭',
      width: 720,
      height: 40,
      align: 'center',
      fontSize: 20,
    }),
  ),
  box(
    { name: 'opening', width: 0, height: 0, centerX: 0, centerY: 0 },
    rays(600, { name: 'omen' }),
    image({ name: 'fate', skin: 'draws/card_back.png', anchorX: 0.5, anchorY: 0.5 }),
  ),
);
