import { box, dialog, image, note, piece, press, scene, several, smallButton, story, text } from '../../gamekit/kit';

const ways = [
  { title: '挂机收益', icon: 'campaign' },
  { title: '征战扫荡', icon: 'attack' },
  { title: '通天塔', icon: 'tower' },
];

const way = ({ title, icon }: (typeof ways)[number], i: number) =>
  box(
    { x: 42, y: 72 + 144 * i, width: 556, height: 132, solid: true },
    piece('common/row.png', { width: 556, height: 132 }),
    image({ skin: `common/icon_${icon}.png`, x: 24, y: 30 }),
    text({ text: title, x: 120, y: 24, width: 260, height: 40, valign: 'middle', fontSize: 26 }),
    note({ name: 'txtDesc', x: 120, y: 70, width: 260, height: 34, valign: 'middle', fontSize: 22 }),
    smallButton({ name: 'btnSkip', label: '前往', tone: 'jade', x: 400, y: 36 }),
    piece('common/lock.png', { name: 'imgMask', x: 444, y: 18, visible: false }),
    note({ name: 'txtLock', text: '15级解锁', visible: false, x: 386, y: 76, width: 160, height: 32, align: 'center' }),
    press(),
  );

export const PlayRecommendDialogScene = scene(
  'zhengzhan/PlayRecommendDialog',
  dialog(
    '变强之路',
    640,
    640,
    several('ways', ways.length, (i) => way(ways[i], i)),
    story({ name: 'txtDesc', x: 52, y: 508, width: 536, height: 100, align: 'center', valign: 'middle', fontSize: 24 }),
  ),
);
