import {
  at,
  button,
  dialog,
  emptyState,
  group,
  head,
  image,
  inset,
  note,
  piece,
  press,
  rows,
  scene,
  text,
} from '../../../gamekit/kit';

/** A button with a sign on it. */
const decision = <const N extends string>(name: N, tone: 'jade' | 'grey', sign: 'yes' | 'no', x: number) =>
  group(
    name,
    { x, y: 22, width: 84, height: 60 },
    press(),
    piece(`common/btn_${tone}_small.png`, { width: 84, height: 60 }),
    image({ skin: `family/${sign}.png`, ...at(24, 10, 36, 36) }),
  );

export const FamilyShenqingDialogScene = scene(
  'family/familydetail/FamilyShenqingDialog',
  dialog(
    '申请列表',
    640,
    880,
    inset(36, 70, 568, 690),
    rows(
      'list',
      { x: 46, y: 80, width: 548, height: 670, rowHeight: 104 },
      head({ name: 'head', x: 18, y: 8, scale: 0.8 }),
      text({ name: 'txtName', ...at(122, 14, 210, 40), valign: 'middle', fontSize: 24 }),
      image({ skin: 'common/icon_power.png', ...at(122, 58, 28, 28) }),
      note({ name: 'txtPower', ...at(156, 56, 170, 32), valign: 'middle', fontSize: 20 }),
      decision('btnYes', 'jade', 'yes', 346),
      decision('btnNo', 'grey', 'no', 446),
    ),
    emptyState('empty', '暂无申请', { centerX: 0, y: 340 }),
    button({ name: 'btnRefuseAll', label: '一键拒绝', tone: 'blue', x: 220, y: 776 }),
  ),
);
