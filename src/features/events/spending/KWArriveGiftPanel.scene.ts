/*
 * Lays out the page of spending gifts: the amount spent, a tip on a dark strip and a help button
 * above the tasks. The strip runs from 246 to 290, and the tip at 253 lies within it.
 */
import { at, eventTasks, mark, middle, piece, richText, scene, signButton, strokeDark } from '../../../gamekit/kit';

export const KWArriveGiftPanelScene = scene(
  'kingwarAct/KWArriveGiftPanel',
  eventTasks(
    { ground: 'fuli/xfyl_bg.jpg', title: 'cn/fuli/h_image_xfyl.png' },
    mark({ name: 'txtSpent', ...at(14, 160, 420, 34), ...middle }),
    piece('common/toast.png', at(-20, 246, 560, 44)),
    richText({
      name: 'txtTip',
      ...at(30, 253, 460, 36),
      ...middle,
      fontSize: 22,
      color: '#ffffff',
      stroke: 4,
      strokeColor: strokeDark,
    }),
    signButton('help', { name: 'btnHelp', x: 440, y: 176 }),
  ),
);
