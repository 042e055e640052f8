/*
 * Lays out the page of the beasts from two ends: the list, the name and the side buttons hang from
 * the top, the paper with its pages and tabs from the bottom, and the island spans the room
 * between. The names given here are what PetMainPanel reaches through `ui`. A `group` opens a
 * level of its own, as in `ui.lv.upLv.btnUpLv`, while things in a `box` are reached without it,
 * like `ui.txtName` inside `boxName`. Renaming or regrouping a piece therefore changes the paths
 * that the panel uses.
 */
import { GridPreset, GridType } from '../../data/GridPreset';
import { cellLayers } from '../../gamekit/cells/layers';
import {
  at,
  attrItem,
  backdrop,
  box,
  button,
  cells,
  costs,
  entryButton,
  grid,
  group,
  growth,
  HEAD_ROOM,
  heading,
  heroStand,
  image,
  MENU_ROOM,
  mark,
  middle,
  moneyBar,
  note,
  piece,
  plate,
  press,
  redDot,
  scene,
  several,
  signButton,
  skillGrid1,
  starRow,
  tabRow,
  text,
} from '../../gamekit/kit';
import { meals } from './devouring/meals';
import { passivePicture } from './fullGrown/fullPet';
import { title } from './title';

/**
 * Height of the paper above the menu's room. `content` is 16 higher and begins 16 lower, so its
 * lower edge lies within that room; `pages`, with y 134 and height 296, ends exactly at 430,
 * before that strip.
 */
const PAPER = 430;
/**
 * The upper edge of the paper, measured from the bottom: MENU_ROOM - 16 plus PAPER + 16. Island,
 * stars, arrows, tabs and their dots are placed from it, so they move along when the paper grows.
 */
const PAGE = MENU_ROOM + PAPER;
/**
 * Height of the dark strip behind the list; the cells of 110 with 8 above them take 118 of it.
 */
const LIST = 122;
/** The player's head reaches down a little. */
const TOP = HEAD_ROOM + 10;
/**
 * Where the things under the strip begin, 6 below it. The name starts at BESIDE - 6, right at the
 * strip's edge, and the headroom of the island is reckoned from here too.
 */
const BESIDE = TOP + LIST + 6;
/**
 * From one button beside the beast to the next: the third starts at 204, and their box is three
 * steps high. The passives use the same step but begin at STEP + 2, so the second in a column
 * starts at 206.
 */
const STEP = 102;

/** What a beast can do by itself, with the stars that it takes. */
const passive = (i: number) =>
  box(
    { x: i < 2 ? 18 : 626, y: (i % 2) * STEP, width: 76, height: 76 },
    image({ name: 'icon', skin: passivePicture(i), width: 76, height: 76 }, press()),
    mark({ name: 'words', ...at(-12, 70, 100, 26), ...middle, fontSize: 18 }),
  );

/**
 * In `pages` the parts for the tabs and for a sleeping beast share the same space, and
 * PetMainPanel calls `showParts` with the open tab and the beast's state. The labels of the tabs
 * must keep the order of PetTab, since the panel takes `tab.selected` as one. The dots of the tabs
 * have fixed places: 672 shared by four gives 168 each, so the second tab ends at 360 and its dot
 * stands at 338. Another tab or another width means moving them by hand.
 */
export const PetMainPanelScene = scene(
  'pet/PetMainPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#12202b'),
    // Who it is, on an island in the clouds.
    heroStand({
      name: 'imgTai',
      ground: 'moshou/lingshou_bg.jpg',
      headroom: BESIDE + 54,
      holds: 'beasts',
      left: 0,
      right: 0,
      top: 0,
      bottom: PAGE - 14,
    }),
    box({ name: 'imgEffect', centerX: 0, bottom: PAGE + 114, width: 0, height: 0 }),
    box({ name: 'updataBox', centerX: 0, bottom: PAGE + 260, width: 0, height: 0 }),
    box(
      { name: 'boxName', centerX: 0, y: BESIDE - 6, width: 480, height: 50, through: true },
      mark({ name: 'txtName', height: 50, valign: 'middle', fontSize: 38, stroke: 7 }),
      mark({ name: 'txtLv', y: 4, height: 46, valign: 'middle', fontSize: 28, color: '#ffe07a' }),
    ),
    plate({ name: 'txtHuanhuaImg', label: '幻化中...', tone: 'blue', centerX: 0, y: BESIDE + 48, width: 150 }),
    box(
      { y: BESIDE, width: 720, height: 3 * STEP, through: true },
      entryButton('btnSkin', 'hero', '幻化', { x: 14 }),
      entryButton('btnSoul', 'gem', '仙晶', { x: 14, y: STEP }),
      entryButton('btnFull', 'vip', 'MAX', { x: 622 }),
      entryButton('btnAll', 'stars', '总属性', { x: 622, y: STEP }),
      entryButton('btnRule', 'info', '规则', { x: 622, y: 2 * STEP }),
      redDot({ name: 'redSkin', x: 74, y: -2 }),
      redDot({ name: 'redSoul', x: 74, y: STEP - 2 }),
      group('passives', { y: STEP + 2, width: 720, height: 2 * STEP, through: true }, several('places', 4, passive)),
    ),
    box({ x: 360, bottom: PAGE + 78, height: 0, scale: 1.3 }, starRow({ name: 'starBox' })),
    signButton('left', { name: 'btnLeft', x: 112, bottom: PAGE + 74 }),
    signButton('right', { name: 'btnRight', x: 542, bottom: PAGE + 74 }),

    // All of them.
    piece('common/inset_dark.png', { left: 0, right: 0, y: TOP, height: LIST, alpha: 0.7 }),
    cells(
      'list',
      {
        direction: 'horizontal',
        ...at(4, TOP, 712, 118),
        paddingTop: 8,
        paddingLeft: 12,
        cellWidth: 110,
        cellHeight: 110,
        spacingX: 8,
      },
      ...cellLayers(GridType.GRID_TYPE2),
    ),

    // How it grows.
    box(
      { name: 'content', left: 0, right: 0, bottom: MENU_ROOM - 16, height: PAPER + 16, solid: true },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: 0 }),
      group(
        'bottomDesc',
        { x: 36, y: 24, width: 648, height: 92, through: true },
        skillGrid1({ name: 'skillGrid1', scale: 0.96 }),
        text({ name: 'txtSkillName', x: 102, height: 34, valign: 'middle', fontSize: 25 }),
        note({ name: 'txtSkillLv', height: 34, valign: 'middle', fontSize: 20 }),
        note({ name: 'txtSkillDesc', ...at(102, 36, 540, 54), wrap: true, fontSize: 21 }),
      ),
      piece('common/divider.png', { x: 60, y: 122, width: 600 }),
      box(
        { name: 'pages', y: 134, width: 720, height: 296, through: true },
        group(
          'attr',
          { width: 720, height: 290, through: true },
          heading({ label: '全队基础属性', x: 120 }),
          several('gifts', 6, (i) => attrItem({ x: 70 + (i % 2) * 310, y: 50 + Math.floor(i / 2) * 48 })),
          note({
            name: 'txtTip1',
            text: '神仙所有属性将直接作用于全队所有武将',
            ...at(40, 216, 640, 50),
            ...middle,
            fontSize: 20,
            wrap: true,
          }),
        ),
        group(
          'lv',
          { width: 720, height: 290, through: true },
          group(
            'upLv',
            { width: 720, height: 290, through: true },
            title('升级提升属性', 30, 0, 330),
            several('gains', 4, (i) => attrItem({ x: 40, y: 50 + i * 42 })),
            title('升级材料', 390, 0, 250),
            costs('costs', { x: 356, y: 48 }),
            group(
              'boxSkill1',
              { x: 40, y: 186, width: 260, height: 90, through: true },
              skillGrid1({ name: 'skill1' }),
              piece('common/arrow_right.png', { x: 106, y: 27 }),
              skillGrid1({ name: 'skill2', x: 166 }),
            ),
            button({ name: 'btnUpLv', label: '升级', x: 410, y: 172, width: 230 }),
            redDot({ name: 'redBtnUpLv', x: 618, y: 168 }),
          ),
          heading({ name: 'boxLvMax', label: '等级已达上限', x: 120, y: 110, labelSize: 30 }),
        ),
        group(
          'star',
          { width: 720, height: 290, through: true },
          group(
            'upStar',
            { width: 720, height: 290, through: true },
            group(
              'boxUpStar',
              { width: 720, height: 44, through: true },
              text({ text: '星级：', ...at(40, 0, 90, 44), valign: 'middle' }),
              box({ x: 250, y: 8 }, starRow({ name: 'oldStar' })),
              piece('common/arrow_right.png', { x: 388, y: 6, width: 40, height: 32 }),
              box({ x: 560, y: 8 }, starRow({ name: 'newStar' })),
            ),
            title('升星材料', 396, 48, 250),
            costs('starCosts', { x: 376, y: 94 }),
            button({ name: 'btnUpStar', label: '升星', x: 410, y: 204, width: 230 }),
            redDot({ name: 'redBtnUpStar', x: 618, y: 200 }),
          ),
          growth('starAttr', 338, { x: 32, y: 76 }),
          group(
            'boxStarMax',
            { y: 196, width: 720, height: 90, through: true },
            heading({ label: '恭喜您，毕业了！', x: 120, labelSize: 30 }),
            box({ x: 360, y: 50 }, starRow({ name: 'maxStar' })),
          ),
        ),
        meals,
        // Still asleep.
        group(
          'petNoActive',
          { x: 130, y: 50, width: 180, height: 180, through: true },
          piece('common/cell_on.png', { name: 'canActive', x: 27, y: -8 }),
          grid({ name: 'cost', type: GridPreset.ITEM1, x: 35 }),
          text({ name: 'txtHasCnt', ...at(0, 118, 180, 40), ...middle, fontSize: 26 }),
        ),
        heading({ name: 'boxNoActive', label: '神仙未激活', x: 330, y: 88, width: 320, labelSize: 28 }),
        button({ name: 'btnActive', label: '激活', x: 370, y: 72, width: 240 }),
      ),
    ),
    tabRow('tab', { x: 24, bottom: PAGE - 8, width: 672 }, '信息', '培养', '升星', '吞噬'),
    redDot({ name: 'redTabUpLv', x: 338, bottom: PAGE + 32 }),
    redDot({ name: 'redTabUpStar', x: 508, bottom: PAGE + 32 }),
    redDot({ name: 'redTabTunshi', x: 676, bottom: PAGE + 32 }),
    moneyBar({ name: 'barItem' }),
  ),
);
