import { dialog, note, scene, scrollPanel, showsMore, story } from '../../uikit/kit';

export const CommonHelpPanelScene = scene(
  'tip/CommonHelpPanel',
  dialog(
    '帮助',
    620,
    780,
    scrollPanel(
      { name: 'panel', x: 50, y: 80, width: 520, height: 580, pullsWhenFits: false, ...showsMore },
      story({ name: 'txtHtml', width: 520, leading: 10 }),
    ),
    note({ text: '点击任意位置关闭', left: 50, right: 50, bottom: 46, height: 28, align: 'center', valign: 'middle' }),
  ),
);
