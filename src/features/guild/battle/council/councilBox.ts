import {
  at,
  button,
  entryButton,
  gold,
  group,
  image,
  inset,
  mark,
  middle,
  piece,
  redDot,
  smallButton,
  teamCells,
  text,
} from '../../../../gamekit/kit';
import { FOOT, ROOM, TOP } from '../sizes';
import { teamRows } from './teamRow';

const HEAD = 160;
const OWN = TOP + HEAD + 8;
const LIST = OWN + 208;

/** How the guild stands, who fights for it, and with whom the player does. */
export const councilBox = group(
  'yiShiBox',
  { width: 700, height: 1190, through: true },
  image({ skin: 'guildBattle/council.jpg', ...at(ROOM.x, TOP, ROOM.width, HEAD) }),
  image({ name: 'imgHuangZhang', ...at(ROOM.x + 22, TOP + 22, 108, 126) }),
  mark({ name: 'txtGuildName', ...at(190, TOP + 18, 270, 44), valign: 'middle', fontSize: 30 }),
  mark({ name: 'txtRank', ...at(190, TOP + 64, 180, 38), valign: 'middle', fontSize: 24, color: '#ffe07a' }),
  mark({ name: 'txtScore', ...at(190, TOP + 102, 180, 38), valign: 'middle', fontSize: 24, color: '#ffe07a' }),
  piece('common/toast.png', at(428, TOP + 72, 240, 84)),
  mark({ text: '本阶段剩余', ...at(446, TOP + 78, 204, 34), ...middle, fontSize: 20 }),
  mark({ name: 'txtTime', ...at(446, TOP + 110, 204, 40), ...middle, fontSize: 28, color: '#fff283' }),
  text({ text: '我的排位', ...at(46, OWN, 130, 56), valign: 'middle', fontSize: 24 }),
  text({ name: 'txtIndex', ...at(178, OWN, 80, 56), valign: 'middle', fontSize: 28, color: gold }),
  smallButton({ name: 'btnTiaoZheng', label: '调整', tone: 'gold', x: 522, y: OWN }),
  redDot({ name: 'imgRed', x: 636, y: OWN - 8 }),
  teamCells('myGridPanel', { x: 46, y: OWN + 60, scale: 0.76 }),
  text({ text: '公会队伍', ...at(46, LIST - 48, 120, 44), valign: 'middle', fontSize: 24 }),
  text({ name: 'txtDuiWu', ...at(168, LIST - 48, 80, 44), valign: 'middle', fontSize: 24, color: gold }),
  piece('common/icon_power.png', at(262, LIST - 42, 32, 32)),
  text({ name: 'txtZdl', ...at(300, LIST - 48, 150, 44), valign: 'middle', fontSize: 24, color: gold }),
  smallButton({ name: 'btnSetting', label: '设置阵容', x: 502, y: LIST - 58, width: 152 }),
  inset(ROOM.x, LIST + 8, ROOM.width, FOOT - LIST - 20),
  teamRows('teamPanel', { x: 44, y: LIST + 16, height: FOOT - LIST - 36 }),
  entryButton('btnTixing', 'notice', '邀请', { x: 38, y: FOOT }),
  entryButton('btnReward', 'gift', '奖励', { x: 139, y: FOOT }),
  entryButton('btnRank', 'rank', '排行', { x: 240, y: FOOT }),
  entryButton('btnLuxiang', 'report', '录像', { x: 341, y: FOOT }),
  button({ name: 'btnBaoMing', label: '公会战报名', x: 440, y: FOOT + 6, width: 216 }),
);
