import {
  at,
  button,
  checkBox,
  dialog,
  gold,
  group,
  image,
  inset,
  piece,
  press,
  scene,
  signButton,
  text,
} from '../../../../gamekit/kit';
import { teamRows } from './teamRow';

const WIDTH = 700;
const HEIGHT = 1130;

export const GuildBattleSetTeamScene = scene(
  'guildBattle/GuildBattleSetTeam',
  dialog(
    '设置阵容',
    WIDTH,
    HEIGHT,
    text({ text: '公会队伍', ...at(48, 66, 150, 46), valign: 'middle', fontSize: 24 }),
    text({ name: 'txtCnt', ...at(200, 66, 130, 46), valign: 'middle', fontSize: 24, color: gold }),
    piece('common/icon_power.png', at(430, 72, 34, 34)),
    text({ name: 'txtZdl', ...at(472, 66, 180, 46), valign: 'middle', fontSize: 26, color: gold }),
    inset(34, 114, WIDTH - 68, HEIGHT - 260),
    teamRows(
      'list',
      { x: 44, y: 122, height: HEIGHT - 276 },
      signButton('swap', { name: 'btnChange', ...at(416, 4, 60, 60) }),
      group('btnYinCang', at(480, 4, 60, 60), press(), image({ name: 'eye', width: 60, height: 60 })),
      checkBox({ name: 'btnSelect', ...at(545, 4, 60, 60) }),
    ),
    button({ name: 'btnSave', label: '保存阵容', x: (WIDTH - 240) / 2, y: HEIGHT - 126, width: 240 }),
  ),
);
