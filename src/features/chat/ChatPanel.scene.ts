import { GridPreset } from '../../data/GridPreset';
import {
  at,
  box,
  cells,
  chenghao,
  dialog,
  field,
  gold,
  grid,
  group,
  head,
  image,
  insetDown,
  middle,
  note,
  piece,
  plate,
  press,
  scene,
  smallButton,
  story,
  tabRow,
  text,
} from '../../gamekit/kit';
import { CARD_TEXT, LINE_WIDTH, NOTICE_TEXT, TALK_TEXT } from './sizes';

const WIDTH = 676;
const list = { x: 42, top: 146, bottom: 156, width: LINE_WIDTH, isPlaySound: false };

export const ChatPanelScene = scene(
  'chat/ChatPanel',
  dialog(
    '聊天',
    WIDTH,
    1130,
    tabRow('tab', { x: 40, y: 70, width: 596 }, '系统', '世界', '公会', '招募'),
    insetDown(36, 132, 36, 146),
    image({ skin: 'chat/ground.png', x: 44, bottom: 154, width: 588, height: 412 }),
    // What players say.
    cells(
      'panel',
      { ...list, cellWidth: LINE_WIDTH, cellHeight: 120 },
      note({ name: 'timeText', ...at(0, 4, LINE_WIDTH, 28), ...middle }),
      group(
        'said',
        { width: LINE_WIDTH, height: 110 },
        head({ name: 'head', y: 4, scale: 0.8 }),
        // What no name can look like: a player may call himself "GM".
        plate({ name: 'official', label: '官方', tone: 'jade', width: 84, height: 28, labelSize: 16 }),
        plate({ name: 'boxVip', tone: 'red', width: 56, height: 28, labelSize: 16 }),
        text({ name: 'txtName', width: 330, height: 30, valign: 'middle', fontSize: 20, overflow: 'clip' }),
        group(
          'bg',
          { y: 34, width: 100, height: 60 },
          press({ downscale: 1.02 }),
          image({ name: 'bubble', y: 16, width: 16, height: 24 }),
          piece('common/row.png', { name: 'ground', left: 0, right: 0, top: 0, bottom: 0 }),
          story({ name: 'txtContent', x: 20, y: 15, width: TALK_TEXT, leading: 5 }),
          group(
            'boxSupport',
            { x: 15, y: 15, width: CARD_TEXT + 120, height: 108 },
            grid({ name: 'support', type: GridPreset.ITEM2 }),
            image({ name: 'monster', width: 110, height: 110 }),
            text({ name: 'txtSuppTitle', ...at(122, 0, CARD_TEXT, 28), valign: 'middle', color: gold }),
            story({ name: 'txtSuppContent', x: 122, y: 30, width: CARD_TEXT, leading: 3, fontSize: 20 }),
            piece('common/line.png', { name: 'line', x: 122, width: CARD_TEXT, height: 4 }),
            note({ name: 'txtSuppName', x: 122, width: 180, height: 26, valign: 'middle' }),
            text({
              name: 'txtSuppStatu',
              x: 302,
              width: 120,
              height: 26,
              align: 'right',
              valign: 'middle',
              fontSize: 20,
            }),
          ),
        ),
        chenghao({ name: 'title' }),
      ),
    ),
    // What the game tells.
    cells(
      'notices',
      { ...list, cellWidth: LINE_WIDTH, cellHeight: 60, spacingY: 8 },
      piece('common/row.png', { name: 'ground', width: LINE_WIDTH }),
      plate({ name: 'labType', x: 12, y: 11, width: 88 }),
      story({ name: 'txtContent', x: 114, y: 14, width: NOTICE_TEXT, leading: 5 }),
    ),
    box(
      { name: 'boxInput', x: 40, bottom: 72, width: 596, height: 60 },
      field({ name: 'txtInput', width: 450, prompt: '我也来说两句...' }),
      smallButton({ name: 'btnSend', label: '发送', x: 464 }),
    ),
    note({ name: 'txtNoSay', left: 40, right: 40, bottom: 82, height: 40, ...middle, fontSize: 22 }),
    note({ text: '点击任意位置关闭', left: 40, right: 40, bottom: 40, height: 26, ...middle }),
  ),
);
