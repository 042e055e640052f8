import { GridPreset } from '../../data/GridPreset';
import {
  allButton,
  at,
  BEYOND,
  box,
  button,
  campFilter,
  cells,
  checkBox,
  countsUp,
  grid,
  image,
  jobFilter,
  largeButton,
  mark,
  middle,
  piece,
  plainButton,
  press,
  scene,
  several,
  signButton,
  tabRow,
  text,
} from '../kit';
import { BOTTOM, GOALS, LIST } from './places';

const icon = <const N extends string>(name: N, x: number) =>
  plainButton(
    { name, skin: 'common/btn_round.png', x, y: 4, width: 88, height: 88 },
    press(),
    image({ name: `${name}Icon`, x: 14, y: 13, width: 60, height: 60 }),
  );

/** Who fights, on the field opposite the others, and from whom the player can choose: a `LineupView` fills it. */
export const lineupScene = (path: string) =>
  scene(
    path,
    box(
      { left: 0, right: 0, top: 0, bottom: 0, solid: true },
      image({ name: 'imgBg', x: 0, centerY: 0 }),
      box(
        { name: 'field', width: 720, height: 660, anchorX: 0.5, anchorY: 1, x: 360, y: 742, through: true },
        signButton('swap', { name: 'btnChangePet', x: 330, y: 190, zOrder: 9999 }),
      ),
      box(
        { name: 'boxTop', width: 720, height: 170, through: true },
        piece('common/bar_top.png', { y: -BEYOND, width: 720, height: 92 + BEYOND }),
        box(
          { name: 'spTopLeft', width: 282, height: 92 },
          icon('btnZF', 2),
          piece('common/icon_power.png', { x: 94, y: 28, width: 32, height: 32 }),
          mark({ name: 'numZDL', ...at(130, 24, 150, 40), valign: 'middle', fontSize: 28 }, countsUp()),
        ),
        box(
          { name: 'spTopRight', x: 438, width: 282, height: 92 },
          icon('btnZFTarget', 192),
          piece('common/icon_power.png', { x: 156, y: 28, width: 32, height: 32 }),
          mark(
            { name: 'numZDLTarget', ...at(2, 24, 150, 40), align: 'right', valign: 'middle', fontSize: 28 },
            countsUp(),
          ),
        ),
        box(
          { name: 'boxName', x: 280, width: 160, height: 92 },
          piece('common/plate_red.png', { y: 8, width: 160, height: 78 }),
          mark({ name: 'txtName', ...at(8, 12, 144, 66), ...middle, fontSize: 26 }),
        ),
      ),
      box(
        { name: 'boxBottom', left: 0, right: 0, bottom: 0, height: BOTTOM, solid: true },
        piece('common/page.png', { left: -20, right: -20, top: 0, bottom: -BEYOND }),
        box(
          { name: 'boxHints', y: -62, width: 720, height: 58, through: true },
          mark({ name: 'txtHint', ...middle, fontSize: 20, wrap: true }),
          mark({ name: 'txtNote1', text: '点击武将上阵或下阵', ...at(20, 30, 330, 26), ...middle, fontSize: 18 }),
          mark({ name: 'txtNote2', text: '上满6名武将可激活阵法', ...at(370, 30, 330, 26), ...middle, fontSize: 18 }),
        ),
        box(
          { name: 'boxStar', y: -GOALS, width: 720, height: GOALS },
          piece('common/tip.png', { x: 70, width: 580, height: 102 }),
          several('goals', 3, (i) =>
            box(
              { x: 110, y: 6 + i * 30, width: 520, height: 30 },
              image({ name: 'star', width: 28, height: 28 }),
              mark({ name: 'text', ...at(38, 0, 480, 28), valign: 'middle', fontSize: 19 }),
            ),
          ),
        ),
        signButton('help', { name: 'btnKeZhi', x: 646, y: -130 }),
        allButton('btnAll', { x: 36, y: 20 }),
        campFilter('camps', { x: 106, y: 20 }, 1, 2, 3, 4, 5, 6, 7),
        signButton('down', { name: 'btnJobs', x: 624, y: 20 }),
        box(
          { name: 'boxJobs', y: 88, width: 720, height: 60 },
          allButton('btnAllJobs', { x: 36 }),
          jobFilter('jobs', { x: 106 }, 1, 2, 5, 4, 3),
        ),
        cells(
          'scroll',
          { left: 34, right: 34, top: LIST, bottom: 136, cellWidth: 118, columns: 5, spacingX: 15, spacingY: 10 },
          grid({ name: 'grid', x: 4, y: 4, type: GridPreset.HERO2 }),
        ),
        signButton('back', { name: 'btnClose', x: 34, bottom: 30 }),
        button({ name: 'btnOneKey', label: '一键上阵', tone: 'gold', x: 134, bottom: 28, width: 172 }),
        box(
          { name: 'boxQuick', x: 314, bottom: 42, width: 150, height: 48 },
          checkBox({ name: 'btnQuick' }),
          text({ text: '跳过战斗', ...at(54, 0, 96, 48), valign: 'middle', fontSize: 20 }),
        ),
        largeButton({ name: 'btnFight', label: '挑战', right: 26, bottom: 20, width: 224 }),
        largeButton({ name: 'btnSave', label: '保存', tone: 'gold', right: 26, bottom: 20, width: 224 }),
        largeButton({ name: 'btnNext', label: '下一队', tone: 'gold', right: 26, bottom: 20, width: 224 }),
        box(
          { name: 'boxTeams', y: -58, width: 720, height: 62, through: true },
          tabRow('tabs', { x: 20, width: 420 }, '第1队', '第2队', '第3队'),
          signButton('swap', { name: 'btnChangeTeam', x: 640, y: -6 }),
        ),
      ),
    ),
  );
