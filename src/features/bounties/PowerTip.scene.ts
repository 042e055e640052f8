import { at, gain, group, piece, scene, smallButton, story, text, tip } from '../../gamekit/kit';

const WIDTH = 520;

const power = <const N extends string>(name: N, title: string, y: number) =>
  group(
    name,
    at(34, y, WIDTH, 196),
    piece('common/row.png', { width: WIDTH, height: 196 }),
    text({ text: title, ...at(20, 12, 300, 40), valign: 'middle', fontSize: 26 }),
    text({ name: 'txtActive', text: '已激活', ...at(340, 12, 160, 40), align: 'right', valign: 'middle', color: gain }),
    story({ name: 'txtDesc', ...at(20, 58, 480, 66), fontSize: 20, leading: 4 }),
    smallButton({ name: 'btnGo', label: '去激活', x: 368, y: 126 }),
  );

/** What the two privileges bring, and the way to them. */
export const PowerTipScene = scene(
  'rewardNotices/PowerTip',
  tip(588, 476, power('refresh', '悬赏刷新特权', 34), power('master', '悬赏大师特权', 242)),
);
