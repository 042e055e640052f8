/*
 * Lays out the whole game as one tree of named parts: the field with its pool, the two sheets that
 * explain, the page for the end of a level and the home page. It holds no behaviour; the page
 * classes reach the parts by name, fill in their texts and pictures and switch them on and off.
 * Heroes, prices and bonds come from the rules, so the sheets and the recruit button follow
 * changes there. Positions are partly counted on elsewhere, so moving a part can mean changing a
 * number in the class that uses it.
 */
import {
  at,
  backdrop,
  box,
  button,
  figure,
  footBar,
  gain,
  image,
  largeButton,
  mark,
  middle,
  type Part,
  piece,
  plainButton,
  press,
  redDot,
  scene,
  several,
  signButton,
  text,
} from '../../../gamekit/kit';
import { BEYOND } from '../../../uikit/kit/room';
import { skipButton } from '../skipButton';
import { FOLDER, foeSkin } from './files';
import { bonds, qualityColours, TowerDefenceHeroTable } from './rules/heroes';
import { POOL, PRICE } from './rules/siege';

/**
 * Holds all four edges, so a part takes its parent's size: the full screen for a page, but 660 by
 * the given height for the panel inside a sheet.
 */
const whole = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/** What every screen shows, and on which the places of a level are measured. */
const land = { width: 720, height: 1280, centerX: 0, centerY: 0, ghost: true } as const;
/**
 * The same part serves both sheets and the end of a level, so a change of colour here shows in all
 * three.
 */
const shade = backdrop('#a01c100c', { solid: true });

/** Explains something, over the game. */
const sheet = (title: string, height: number, ...content: Part[]) => [
  shade,
  box(
    { width: 660, height, centerX: 0, centerY: 0, solid: true },
    piece('common/panel.png', whole),
    piece('common/title.png', { centerX: 0, y: -34, width: 420 }),
    mark({ text: title, fontSize: 34, stroke: 6, centerX: 0, y: -26, width: 250, height: 50, ...middle }),
    ...content,
  ),
];

/**
 * The place in this list picks the picture, info_1 to info_4, so text and picture must change
 * places together. Rows are 166 apart: the fourth begins at 66 + 3 * 166 = 564 and ends at 712,
 * inside the sheet's 780, while a fifth would end at 878, below it. The five enemies of the last
 * rule are plain words, not read from the rules of the siege.
 */
const rules = [
  '铜币可以招募武将；已经在手或在场的武将会升级',
  '把武将拖到石台上，他就会出手；随时可以换位置',
  '有羁绊的武将一起上场，会更加厉害',
  '五个敌人进城就输了，打败所有敌人就赢了',
];

/**
 * A list of one or none, so that spreading it leaves out a gain that is missing or 0 without a
 * stray space in the joined text. Rounding is needed because 0.29 * 100 is a little less than 29
 * in floating point; it shows +29%.
 */
const percent = (words: string, share?: number) => (share ? [`${words}+${Math.round(share * 100)}%`] : []);
/**
 * One entry for each hero who gains from a bond, bond after bond, as the sheet's four cells take
 * them by index: 0 and 1 lie under the first bond, 2 and 3 under the second, so cell 2 is at x 50,
 * y 150 + 316 = 466. That holds while there are two bonds with two gains each; with fewer entries,
 * reading a cell's hero would fail, and a fifth would not be drawn. Ids count from 1, so id 3
 * takes row 2; with speed 0.1 and attack 0.2 his text is 攻击速度+10% 攻击力+20%.
 */
const friends = bonds.flatMap(({ gains }) =>
  gains.map(({ id, attack, speed }) => ({
    ...TowerDefenceHeroTable[id - 1],
    gain: [...percent('攻击速度', speed), ...percent('攻击力', attack)].join(' '),
  })),
);

/**
 * Order is depth: box_hands comes after the pool, so a carried hero passes over it. It shares its
 * measures with box_map, which lets LevelControl use one pair of coordinates in either layer. The
 * map picture reaches 240 beyond the 1280 of the land above and below, for taller screens. Pool
 * slots are 114 apart, the fourth at 354; a fifth at 468 would run into the coins at 492. The
 * close buttons sit 22 below the top of their sheets, 390 - 368 and 380 - 358, so they must move
 * when a sheet's height changes.
 */
export const TowerDefencePanelScene = scene(
  `${FOLDER}/GameUI`,
  box(
    { ...whole, solid: true },
    box(
      { name: 'GameUI', ...whole, solid: true },
      box(
        { name: 'box_map', ...land },
        image({ name: 'imgMap', width: 720, height: 1760, y: -240 }),
        several('birds', 3, () => image({ skin: `${FOLDER}/bird.png` })),
        several('here', 12, () => image({ skin: `${FOLDER}/here.png`, anchorX: 0.5, anchorY: 0.5, visible: false })),
        image({ name: 'imgSight', skin: `${FOLDER}/sight.png`, anchorX: 0.5, anchorY: 0.5, visible: false }),
        box({ name: 'box_objs' }),
        box(
          { name: 'defence', width: 96, height: 44, pivotX: 48 },
          piece('common/plate_red.png', { width: 96, height: 44 }),
          image({ skin: 'common/icon_life.png', x: 4, y: 2, width: 40, height: 40 }),
          mark({ name: 'playerHP', ...at(44, 0, 44, 42), fontSize: 28, ...middle }),
        ),
        several('clouds', 3, () => image({ skin: `${FOLDER}/cloud.png` })),
        box(
          { name: 'warning', pivotX: 60, pivotY: 60 },
          image({ skin: `${FOLDER}/warning.png` }),
          image({ name: 'imgComing', skin: foeSkin(1, 0), anchorX: 0.5, anchorY: 0.5, x: 60, y: 60 }),
        ),
      ),
      several('motes', 12, () => image({ skin: `${FOLDER}/petal.png`, ghost: true })),
      piece('common/bar_top.png', { left: 0, right: 0, top: -BEYOND, height: 94 + BEYOND, solid: true }),
      several('level_box', 3, (i) =>
        box(
          { x: [12, 62, 132][i], y: i === 1 ? 8 : 18, width: 48, height: 48 },
          image({
            skin: 'common/medal.png',
            width: i === 1 ? 68 : 48,
            height: i === 1 ? 68 : 48,
            alpha: i === 1 ? 1 : 0.6,
          }),
          mark({
            name: 'number',
            width: i === 1 ? 68 : 48,
            height: i === 1 ? 66 : 46,
            fontSize: i === 1 ? 30 : 20,
            ...middle,
          }),
        ),
      ),
      mark({ name: 'text_boci', ...at(192, 14, 194, 56), fontSize: 28, ...middle }),
      signButton('help', { name: 'btn_info', x: 396, y: 12 }),
      plainButton(
        { name: 'btn_buff', skin: 'common/btn_round_jade.png', x: 468, y: 10, width: 64, height: 64 },
        press(),
        image({ skin: 'common/icon_friend.png', x: 11, y: 10, width: 42, height: 42 }),
      ),
      box(
        { name: 'news', y: 106, width: 560, height: 62, centerX: 0, ghost: true },
        piece('common/toast.png', { width: 560, height: 62 }),
        mark({ name: 'txtNews', ...at(30, 0, 500, 60), fontSize: 24, ...middle }),
      ),
      box(
        { name: 'box_pool', left: 0, right: 0, bottom: 0, height: 194, solid: true },
        footBar(194),
        several('item', POOL, (i) => image({ skin: `${FOLDER}/slot.png`, x: 12 + i * 114, y: 20 })),
        box(
          { name: 'moneyBox', x: 492, y: 18, width: 204, height: 54 },
          piece('common/plate.png', { width: 204, height: 54 }),
          image({ skin: `${FOLDER}/copper.png`, x: 6, y: 3, width: 48, height: 48 }),
          mark({ name: 'moneyVal', ...at(58, 0, 130, 52), fontSize: 32, color: '#ffe07a', ...middle }),
        ),
        button({
          name: 'btn_recruit',
          tone: 'gold',
          x: 476,
          y: 82,
          width: 232,
          height: 90,
          label: '招募',
          labelX: -46,
          labelMargin: 62,
          labelSize: 32,
        }),
        box(
          { x: 598, y: 96, ghost: true },
          image({ skin: `${FOLDER}/copper.png`, y: 8, width: 42, height: 42 }),
          mark({ text: String(PRICE), ...at(46, 0, 50, 56), fontSize: 30, valign: 'middle' }),
        ),
        box(
          { name: 'hong_dian', x: 680, y: 70, width: 40, height: 40, ghost: true },
          redDot({ name: 'dot', width: 40, height: 40, visible: true }),
          mark({ name: 'hong_dian_val', width: 40, height: 38, fontSize: 20, stroke: 3, ...middle }),
        ),
      ),
      box({ name: 'box_hands', ...land }),
      box(
        { name: 'guide', width: 480, height: 66, centerX: 0, bottom: 208, ghost: true, visible: false },
        piece('common/plate_jade.png', { width: 480, height: 66 }),
        mark({ name: 'txtGuide', ...at(16, 0, 448, 64), fontSize: 26, ...middle }),
      ),
      box(
        { name: 'tip', width: 480, height: 48, centerX: 0, ghost: true, visible: false },
        piece('common/toast.png', { width: 480, height: 48 }),
        mark({ name: 'txtTip', ...at(20, 0, 440, 46), fontSize: 24, ...middle }),
      ),
      box({ name: 'hand', ghost: true }),
    ),
    box(
      { name: 'box_info', ...whole, solid: true },
      ...sheet(
        '玩法',
        780,
        ...rules.flatMap((rule, i) => [
          image({ skin: `${FOLDER}/info_${i + 1}.png`, x: 44, y: 66 + i * 166 }),
          text({ text: rule, ...at(256, 66 + i * 166, 362, 148), fontSize: 26, wrap: true, valign: 'middle' }),
        ]),
      ),
      signButton('close', { name: 'btn_info_close', centerX: 312, centerY: -368 }),
    ),
    box(
      { name: 'box_buff', ...whole, solid: true },
      ...sheet('羁绊', 760, text({ text: '两人同时在场才有效', ...at(60, 48, 540, 40), fontSize: 24, ...middle })),
      box(
        { width: 660, height: 760, centerX: 0, centerY: 0, ghost: true },
        ...bonds.flatMap(({ name }, i) => [
          piece('common/inset.png', { x: 40, y: 96 + i * 316, width: 580, height: 302 }),
          piece('common/ribbon_gold.png', { x: 210, y: 104 + i * 316, width: 240, height: 50 }),
          mark({ text: name, ...at(210, 102 + i * 316, 240, 50), fontSize: 28, ...middle }),
        ]),
        several('friends', 4, (i) =>
          box(
            { x: 50 + (i % 2) * 290, y: 150 + Math.floor(i / 2) * 316, width: 270, height: 240 },
            figure({ body: friends[i].spineName, x: 135, y: 142, scale: 0.42 }),
            mark({
              ...at(0, 146, 270, 34),
              text: friends[i].name,
              color: qualityColours[friends[i].quality],
              fontSize: 24,
              ...middle,
            }),
            text({ ...at(4, 180, 262, 62), text: friends[i].gain, color: gain, fontSize: 20, wrap: true, ...middle }),
          ),
        ),
      ),
      signButton('close', { name: 'btn_buff_close', centerX: 312, centerY: -358 }),
    ),
    box(
      { name: 'GameOverUI', ...whole, solid: true },
      shade,
      box(
        { name: 'verdict', width: 640, height: 640, centerX: 0, centerY: -20 },
        image({ name: 'bg_win', skin: `${FOLDER}/bg_win.png`, y: 90 }),
        image({ name: 'bg_err', skin: `${FOLDER}/bg_err.png`, y: 90 }),
        image({ name: 'title_win', skin: `cn/${FOLDER}/title_win.png`, x: 70 }),
        image({ name: 'title_err', skin: `cn/${FOLDER}/title_err.png`, x: 70 }),
        box(
          { name: 'all', x: 110, y: 486, ghost: true },
          piece('common/plate_jade.png', { width: 420, height: 56 }),
          mark({ ...at(16, 0, 388, 54), text: '所有关卡都守住了！', fontSize: 28, ...middle }),
        ),
        button({ name: 'btn_home', label: '返回', tone: 'blue', x: 90, y: 556, width: 220 }),
        button({ name: 'btn_next_level', label: '下一关', x: 330, y: 556, width: 220 }),
      ),
    ),
    box(
      { name: 'PlayListUI', ...whole, solid: true },
      image({ skin: `${FOLDER}/home.jpg`, centerX: 0, centerY: 0, solid: true }),
      box(
        { ...land, ghost: false, through: true },
        image({ skin: `cn/${FOLDER}/title.png`, x: 60, y: 150, ghost: true }),
        piece('common/plate.png', { ...at(230, 862, 260, 60), ghost: true }),
        mark({ name: 'txtLevel', ...at(230, 860, 260, 60), fontSize: 34, ...middle }),
        largeButton({ name: 'game_1', label: '开始', x: 210, y: 940 }),
      ),
    ),
    skipButton(),
  ),
);
