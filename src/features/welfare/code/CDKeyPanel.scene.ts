/*
 * Lays out the page on which a gift code is typed in: a story text left open, a card with a fixed
 * hint, the input and the button that sends it. CDKeyPanel reaches the parts by the names given
 * here.
 */
import { at, eventGround, field, largeButton, middle, piece, scene, story, text } from '../../../gamekit/kit';

export const CDKeyPanelScene = scene(
  'yuying/welfare/CDKeyPanel',
  eventGround(
    { ground: 'center/code.jpg' },
    story({
      name: 'txtDesc',
      ...at(20, 40, 420, 130),
      align: 'center',
      fontSize: 36,
      color: '#ffffff',
      stroke: 8,
      strokeColor: '#7c2418',
    }),
    piece('common/card.png', at(50, 380, 620, 400)),
    text({ text: '兑换成功后前往邮箱领取', ...at(90, 420, 540, 40), ...middle, fontSize: 24 }),
    field({ name: 'inputCDKey', prompt: '请输入正确的兑换码', ...at(100, 490, 520, 74), fontSize: 26, maxLength: 64 }),
    largeButton({ name: 'btnSend', label: '立即兑换', x: 210, y: 620 }),
  ),
);
