/*
 * Lays out the guild war: three roads over one landscape, a title, the boxes for the stages and a
 * row of buttons below. The helper road builds one road from two towns, two chests, fog, balance,
 * fighters and labels, and the scene repeats it three times as roads. The panel finds the parts by
 * their names, fills in what changes and decides by the stage what is seen; fighters and chests
 * start hidden.
 */
import {
  at,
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
  resultMark,
  scene,
  several,
  signButton,
  storyTitle,
  timeline,
  titleBar,
} from '../../../../gamekit/kit';
import { bothGuilds } from '../bothGuilds';
import { BALANCE, CHEST, GROUND, ROAD, TOWN } from '../sizes';

/**
 * Places on the enemy's side are counted back from this width, so that they mirror the own side:
 * the town at 720 - 4 - 176 = 540, the chest at 720 - 166 - 84 = 470.
 */
const WIDTH = 720;
/**
 * Taken as a negative scaleX for the right fighter, which turns him towards the left one.
 */
const FIGHTER = 0.54;
/** From the middle of the road to a fighter. */
const REACH = 88;

/**
 * The smoke is an empty box, into which the panel puts the burning once the town is lost and from
 * which it takes it again.
 */
const town = <const N extends string>(name: N, side: 'our' | 'enemy', x: number) =>
  group(
    name,
    { x, y: TOWN.y, width: TOWN.width, height: TOWN.height },
    press(),
    image({ skin: `familyMj/town_${side}.png`, width: TOWN.width, height: TOWN.height }),
    box({ name: 'smoke', x: TOWN.width / 2, y: TOWN.height * 0.62, ghost: true }),
  );

/**
 * The picture has no skin here: the panel sets the closed or the open one with the results, and
 * shows the chests once the guilds have met.
 */
const chest = <const N extends string>(name: N, x: number) =>
  group(
    name,
    { x, ...CHEST, visible: false },
    press(),
    image({ name: 'picture', width: CHEST.width, height: CHEST.height }),
  );

/**
 * The roads start at 282, 568 and 854. Later children lie over earlier ones, so the fog covers the
 * enemy's town while fighters and results stand above it. In the balance, blue fills the full 404
 * and red lies on top from the left, at first 202 wide; the panel changes only the red width, and
 * what stays blue is the enemy's share.
 */
const road = (i: number) =>
  box(
    { y: ROAD.top + i * ROAD.height, width: WIDTH, height: ROAD.height, through: true },
    town('btnTown', 'our', 4),
    town('enemyTown', 'enemy', WIDTH - 4 - TOWN.width),
    image({ name: 'fog', skin: 'familyMj/fog.png', x: 392, y: 18, width: 340, height: 252, ghost: true }),
    plate({ name: 'txtWay', ...at(18, 16, 136, 38) }),
    group(
      'balance',
      { x: (WIDTH - BALANCE - 8) / 2, y: 242, width: BALANCE + 8, height: 26 },
      piece('common/progress.png', { width: BALANCE + 8, height: 26 }),
      piece('common/progress_blue.png', { ...at(4, 4, BALANCE, 18) }),
      piece('common/progress_red.png', { name: 'ours', ...at(4, 4, BALANCE / 2, 18) }),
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

/**
 * Field and landscape are both centred in height, which keeps the roads on the painted ground on
 * screens higher than 1280. downTimeBox and bothUnionDataBox take up the same place, which works
 * because the panel shows the first only during preparation and the second only after the guilds
 * have met.
 */
export const FamilyMjTreasureFightScene = scene(
  'family/familyMj/FamilyMjTreasureFight',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'imgBg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box({ name: 'field', centerY: 0, width: 720, height: 1280, through: true }, several('roads', 3, road)),
    titleBar(),
    storyTitle({ text: '宝藏争夺', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnHelp', x: 640, y: 14 }),
    group(
      'downTimeBox',
      { x: 110, y: 118, width: 500, height: 116 },
      piece('common/toast.png', { width: 500, height: 116 }),
      mark({ name: 'stateFont', ...at(20, 8, 460, 44), ...middle, fontSize: 28 }),
      mark({ name: 'downTime', ...at(20, 52, 460, 52), ...middle, fontSize: 38, color: '#fff283' }),
    ),
    group(
      'bothUnionDataBox',
      { y: 98, width: 720, height: 176 },
      bothGuilds('guilds', { y: 0, width: 720 }),
      mark({ name: 'txtRoads', ...at(290, 22, 140, 70), ...middle, fontSize: 50, stroke: 7 }),
      piece('common/toast.png', at(180, 122, 360, 42)),
      mark({ name: 'txttime2', ...at(216, 122, 288, 42), ...middle, fontSize: 24, color: '#fff283' }),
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
      signButton('back', { name: 'btnClose', x: 24, y: 34 }),
      entryButton('btnUnionTeam', 'team', '公会队伍', { x: 138, y: 24 }),
      plate({ name: 'txtUnionTeamCnt', tone: 'jade', ...at(138, 2, 84, 30) }),
      entryButton('btnClock', 'notice', '邀请', { x: 246, y: 24 }),
      entryButton('btn_Imformation', 'report', '战况', { x: 354, y: 24 }),
      button({ name: 'btnMyTeam', label: '我的队伍', ...at(474, 34, 226, 80) }),
    ),
  ),
);
