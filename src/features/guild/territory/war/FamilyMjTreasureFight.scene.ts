import {
  at,
  BEYOND,
  box,
  button,
  entryButton,
  figure,
  freesPicture,
  group,
  image,
  mark,
  middle,
  piece,
  plate,
  press,
  rect,
  resultMark,
  scene,
  several,
  signButton,
  storyTitle,
  timeline,
} from '../../../../gamekit/kit';
import { wayNames } from '../Territory';
import { CHEST, GROUND, ROAD, TOWN } from '../sizes';

const WIDTH = 720;
const FIGHTER = 0.56;
/** From the middle of the road to a fighter. */
export const REACH = 76;
export const BALANCE = 268;

const town = <const N extends string>(name: N, side: 'our' | 'enemy', x: number) =>
  group(
    name,
    { x, y: TOWN.y, width: TOWN.width, height: TOWN.height },
    press(),
    image({ skin: `familyMj/town_${side}.png`, width: TOWN.width, height: TOWN.height }),
    box({ name: 'smoke', x: TOWN.width / 2, y: TOWN.height * 0.62, ghost: true }),
  );

const chest = <const N extends string>(name: N, x: number) =>
  group(
    name,
    { x, ...CHEST, visible: false },
    press(),
    image({ name: 'picture', width: CHEST.width, height: CHEST.height }),
  );

const road = (i: number) =>
  box(
    { y: ROAD.top + i * ROAD.height, width: WIDTH, height: ROAD.height, through: true },
    town('btnTown', 'our', 4),
    town('enemyTown', 'enemy', WIDTH - 4 - TOWN.width),
    image({ name: 'fog', skin: 'familyMj/fog.png', x: 392, y: 18, width: 340, height: 252, ghost: true }),
    plate({ label: wayNames[i], ...at(300, 8, 120, 38) }),
    group(
      'balance',
      { x: (WIDTH - BALANCE - 12) / 2, y: 50, width: BALANCE + 12, height: 26 },
      piece('common/progress.png', { width: BALANCE + 12, height: 26 }),
      rect({ ...at(6, 6, BALANCE, 14), fill: '#4a8fd6' }),
      rect({ name: 'ours', ...at(6, 6, BALANCE / 2, 14), fill: '#e0533c' }),
    ),
    chest('btnOurBox', 166),
    chest('btnEnemyBox', WIDTH - 166 - CHEST.width),
    figure({ name: 'leftHero', x: WIDTH / 2 - REACH, y: GROUND, scale: FIGHTER, visible: false }),
    figure({ name: 'rightHero', x: WIDTH / 2 + REACH, y: GROUND, scaleX: -FIGHTER, scaleY: FIGHTER, visible: false }),
    box({ name: 'leftMagic', x: WIDTH / 2 - REACH, y: GROUND, ghost: true }),
    box({ name: 'rightMagic', x: WIDTH / 2 + REACH, y: GROUND, ghost: true }),
    box({ name: 'clash', x: WIDTH / 2, y: GROUND - 70, ghost: true }),
    resultMark('result', { x: WIDTH / 2 - 28, y: 112 }),
    group(
      'way',
      { x: 196, y: 126, width: 230, height: 92 },
      press(),
      image({ skin: 'familyMj/way.png', width: 230, height: 92 }),
      mark({ text: '可派遣队伍', ...at(16, 22, 170, 44), ...middle, fontSize: 24 }),
      timeline({ name: 'bobbing', steps: [{ x: 196 }, { x: 208 }, { x: 196 }], ms: 700, ease: 'sineInOut' }),
    ),
    plate({ name: 'txtOurs', tone: 'red', ...at(16, 236, 124, 38) }),
    plate({ name: 'txtEnemies', tone: 'blue', ...at(WIDTH - 140, 236, 124, 38) }),
  );

/** Around the place where the magnifier began. */
const circle = Array.from({ length: 13 }, (_, i) => ({
  x: 264 + 20 * Math.sin((i * Math.PI) / 6),
  y: 36 - 20 * Math.cos((i * Math.PI) / 6),
}));

const guild = <const N extends string>(name: N, isOurs: boolean) => {
  const x = isOurs ? 104 : 4;
  const side = { x, width: 186, align: isOurs ? 'left' : 'right', valign: 'middle' } as const;
  return group(
    name,
    { x: isOurs ? 0 : WIDTH - 294, width: 294, height: 124 },
    image({ name: 'flag', ...at(isOurs ? 14 : 196, 10, 84, 98) }),
    mark({ name: 'txtName', ...side, y: 10, height: 38, fontSize: 26 }),
    mark({ name: 'txtServer', ...side, y: 48, height: 28, fontSize: 20, color: '#ffe6b8' }),
    mark({ name: 'txtPower', ...side, y: 76, height: 32, fontSize: 22, color: '#ffe07a' }),
  );
};

export const FamilyMjTreasureFightScene = scene(
  'family/familyMj/FamilyMjTreasureFight',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'imgBg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box({ name: 'field', centerY: 0, width: 720, height: 1280, through: true }, several('roads', 3, road)),
    piece('common/title_page.png', { width: 720, y: -BEYOND, height: 92 + BEYOND }),
    storyTitle({ text: '宝藏争夺', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHelp', x: 640, y: 14 }),
    group(
      'downTimeBox',
      { x: 110, y: 118, width: 500, height: 116 },
      piece('common/dim.png', { width: 500, height: 116 }),
      mark({ name: 'stateFont', ...at(20, 8, 460, 44), ...middle, fontSize: 28 }),
      mark({ name: 'downTime', ...at(20, 52, 460, 52), ...middle, fontSize: 38, color: '#fff283' }),
    ),
    group(
      'bothUnionDataBox',
      { y: 98, width: 720, height: 176 },
      image({ skin: 'familyMj/guilds.png', width: 720, height: 128 }),
      guild('ours', true),
      guild('enemies', false),
      mark({ name: 'txtRoads', ...at(290, 26, 140, 70), ...middle, fontSize: 50, stroke: 7 }),
      piece('common/dim.png', at(210, 124, 300, 42)),
      mark({ name: 'txttime2', ...at(216, 124, 288, 42), ...middle, fontSize: 24, color: '#fff283' }),
    ),
    group(
      'pipaiEnemyBox',
      { centerX: 0, centerY: 60, width: 600, height: 300 },
      piece('common/tip.png', { width: 600, height: 300 }),
      group(
        'seekImg',
        { x: 264, y: 36, width: 72, height: 72 },
        image({ skin: 'common/icon_scout.png', width: 72, height: 72 }),
        timeline({ name: 'search', steps: circle, ms: 110 }),
      ),
      storyTitle({ text: '正在匹配对手', ...at(30, 124, 540, 50), ...middle, fontSize: 34 }),
      mark({ text: '兄弟们,战胜他们,抢夺他们的宝藏！', ...at(30, 176, 540, 40), ...middle, fontSize: 22 }),
      mark({ name: 'pipeiDownTime', ...at(30, 220, 540, 56), ...middle, fontSize: 38, color: '#fff283' }),
    ),
    box(
      { bottom: 0, width: 720, height: 126, through: true },
      piece('common/shade.png', { y: 20, width: 720, height: 106 + BEYOND, alpha: 0.55 }),
      signButton('back', { name: 'btnClose', x: 24, y: 34 }),
      entryButton('btnUnionTeam', 'team', '公会队伍', { x: 138, y: 24 }),
      plate({ name: 'txtUnionTeamCnt', tone: 'jade', ...at(138, 2, 84, 30) }),
      entryButton('btnClock', 'notice', '邀请', { x: 246, y: 24 }),
      entryButton('btn_Imformation', 'report', '战况', { x: 354, y: 24 }),
      button({ name: 'btnMyTeam', label: '我的队伍', ...at(474, 34, 226, 80) }),
    ),
  ),
);
