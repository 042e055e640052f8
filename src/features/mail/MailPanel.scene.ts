import {
  at,
  button,
  buttonRow,
  dialog,
  emptyState,
  gain,
  image,
  inset,
  note,
  piece,
  redDot,
  rows,
  scene,
  tabRow,
  text,
} from '../../gamekit/kit';

const ROW = 104;
const WIDTH = 568;

export const MailPanelScene = scene(
  'mail/MailPanel',
  dialog(
    '邮件',
    660,
    1060,
    image({ skin: 'mail/post.jpg', ...at(36, 62, 588, 150) }),
    tabRow('btnSelect', { x: 40, y: 224, width: 580 }, '系统', '玩家'),
    inset(36, 286, 588, 650),
    rows(
      'listPanel',
      { x: 46, y: 294, width: WIDTH, height: 634, rowHeight: ROW, paddingTop: 5, paddingBottom: 2 },
      piece('common/row_on.png', { name: 'imgNew', width: WIDTH, height: ROW }),
      image({ name: 'imgLetter', x: 22, y: 26, width: 64, height: 52 }),
      redDot({ name: 'imgRed', x: 74, y: 14 }),
      text({ name: 'txtName', ...at(110, 16, 320, 38), valign: 'middle', fontSize: 24 }),
      note({ name: 'txtDate', ...at(110, 58, 200, 28), valign: 'middle' }),
      image({ name: 'imgBox', x: 466, y: 18, width: 76, height: 70 }),
      note({
        name: 'txtLingqu',
        text: '已领取',
        ...at(340, 58, 116, 28),
        align: 'right',
        valign: 'middle',
        color: gain,
      }),
    ),
    emptyState('boxNoMail', '邮箱空空如也~', { x: 130, y: 530 }),
    ...buttonRow(
      948,
      660,
      button({ name: 'btnDelete', label: '删除已读', tone: 'blue', width: 230 }),
      button({ name: 'btnAutoGet', label: '一键领取', width: 230 }),
    ),
  ),
);
