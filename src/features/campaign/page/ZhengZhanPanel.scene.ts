/*
 * Lays out the campaign page from back to front: the far picture, the wind, the fighters, the camp
 * with its torches, the spoils, and then signs and buttons. Later parts lie over earlier ones, so
 * moving a box in the list changes what covers what. Signs at the top hang from HEAD_ROOM, the
 * chest and the road stand on heights counted from MENU_ROOM, and the fight is placed from the
 * middle. ZhengZhanPanel fills the parts and listens to them by name.
 */
import {
  at,
  box,
  cream,
  entryButton,
  figure,
  HEAD_ROOM,
  image,
  largeButton,
  MENU_ROOM,
  mark,
  middle,
  pie,
  piece,
  press,
  progress,
  rect,
  redDot,
  scene,
  smallButton,
  storyTitle,
} from '../../../gamekit/kit';

/** Above the menu: the way to the boss, and what stands on both sides of it. */
const GATE = MENU_ROOM + 18;
/**
 * The road starts at GATE and is 100 high, which leaves 16 between it and the chest. The bounties
 * stand 30 higher than the chest and the promise 4 lower, so all three move together when this
 * changes.
 */
const CAMP = GATE + 116;
/** From the middle of the screen down to the line on which everybody fights. */
const FIELD = 44;
/** Above the torches of the camp. */
const FLAMES = 410;

/**
 * A layer without height, whose zero is the line of the fight. Both layers share the same origin,
 * so a position means the same in either, though boxRole lies behind the camp and boxRweard in
 * front of it.
 */
const field = (name: 'boxRole' | 'boxRweard') =>
  box({ name, left: 0, right: 0, centerY: FIELD, height: 0, through: true });

/**
 * Some parts share a place, and the panel decides which is seen. The three chests lie on one
 * another, and btnFightBoss and btnNextChapter both take the middle of the road. boxBar is as
 * large as the whole promise, 180 by 214, so a tap anywhere on it explains the promise; btnGet
 * comes after it and therefore lies on top. The pie is 112 wide and set in by 3, which leaves an
 * even rim on the round piece of 118.
 */
export const ZhengZhanPanelScene = scene(
  'zhengzhan/ZhengZhanPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    // Until the place is drawn again after it was freed.
    rect({ left: 0, right: 0, top: 0, bottom: 0, fill: '#9fc0a8' }),
    image({ name: 'imgFar', centerX: 0, centerY: 0, width: 1080, height: 1660 }),
    box({ name: 'wind', centerX: 0, centerY: 0, width: 720, height: 0, ghost: true }),
    field('boxRole'),
    image({ name: 'imgNear', skin: 'zhengzhan/camp.png', left: 0, bottom: 0, width: 720, height: 560 }),
    box({ name: 'fire1', x: 236, bottom: FLAMES, ghost: true }),
    box({ name: 'fire2', x: 484, bottom: FLAMES, ghost: true }),
    field('boxRweard'),

    // Where the player is. A tap tells what can be found there.
    box(
      { name: 'btnMap', centerX: 0, top: HEAD_ROOM + 4, width: 300, height: 116 },
      press(),
      image({ skin: 'zhengzhan/board.png', width: 300, height: 116 }),
      storyTitle({ name: 'txtStage', text: '第{1}章', ...at(30, 20, 240, 42), ...middle, fontSize: 30 }),
      mark({ name: 'txtMapName', ...at(30, 62, 240, 38), ...middle, fontSize: 26 }),
    ),
    entryButton('btnRank', 'rank', '排行', { x: 14, y: HEAD_ROOM + 18 }),
    entryButton('btnChat', 'chat', '聊天', { x: 14, y: HEAD_ROOM + 118 }),
    entryButton('btnCave', 'cave', '经典战役', { x: 622, y: HEAD_ROOM + 18 }),
    mark({ name: 'txtCave', ...at(540, HEAD_ROOM + 112, 166, 30), align: 'right', fontSize: 18 }),

    // What the fights bring.
    box(
      { name: 'baoxiangTx', centerX: 0, bottom: CAMP, width: 220, height: 220 },
      press(),
      box({ name: 'spGJ', x: 110, y: 100 }),
      image({ name: 'chestClosed', skin: 'zhengzhan/chest.png', ...at(0, 0, 220, 180) }),
      image({ name: 'chestOpen', skin: 'zhengzhan/chest_open.png', ...at(0, 0, 220, 180) }),
      image({ name: 'chestFull', skin: 'zhengzhan/chest_full.png', ...at(0, 0, 220, 180) }),
      progress({ name: 'imgProgBar', ...at(21, 184, 177, 32), tone: 'gold' }),
      mark({ name: 'txtTime', ...at(21, 183, 177, 32), ...middle, fontSize: 21 }),
      redDot({ name: 'boxRedPoint', x: 176, y: 30 }),
    ),

    // Bounties.
    box(
      { name: 'img_xuanshang', x: 24, bottom: CAMP + 30, width: 118, height: 140 },
      press(),
      piece('common/btn_round.png', { width: 118, height: 118 }),
      pie({ name: 'barBox', ...at(3, 3, 112, 112), fill: '#8fe060' }),
      image({ name: 'imgBar', skin: 'zhengzhan/bounty.png', ...at(3, 3, 112, 112) }),
      mark({ text: '悬赏', ...at(-8, 82, 134, 30), ...middle, fontSize: 22 }),
      mark({ name: 'txtLeftNum', ...at(-16, 112, 150, 28), ...middle, fontSize: 20 }),
      redDot({ name: 'imgXuanshangRed', x: 92, y: 0 }),
    ),

    // What is promised for the next stages.
    box(
      { name: 'boxExtra', right: 14, bottom: CAMP - 4, width: 180, height: 214 },
      piece('common/tip.png', { width: 180, height: 214 }),
      piece('common/glow.png', { ...at(10, 36, 160, 140) }),
      box({ name: 'boxHero', ...at(30, 56, 120, 104) }, figure({ name: 'hero', x: 60, y: 106 })),
      mark({ name: 'rewardDes', ...at(8, 10, 164, 50), ...middle, fontSize: 20, wrap: true, color: cream }),
      image({ name: 'imgIcon', ...at(46, 62, 88, 88) }),
      mark({ name: 'txtCnt', ...at(66, 124, 76, 28), align: 'right', fontSize: 20 }),
      box(
        { name: 'boxBar', width: 180, height: 214 },
        press({ downscale: 1.02 }),
        progress({ name: 'bar', ...at(15, 168, 150, 28), tone: 'jade' }),
        mark({ name: 'txtBar', ...at(15, 167, 150, 28), ...middle, fontSize: 19 }),
      ),
      smallButton({ name: 'btnGet', label: '领取', x: 24, y: 152 }),
    ),

    // Along the road.
    box(
      { left: 0, right: 0, bottom: GATE, height: 100, through: true },
      entryButton('btnSD', 'speed', '一键扫荡', { x: 62, y: -8 }),
      mark({ name: 'txtSDnum', ...at(54, 84, 100, 26), ...middle, fontSize: 18 }),
      largeButton({ name: 'btnFightBoss', centerX: 0 }),
      largeButton({ name: 'btnNextChapter', label: '进入下一章', tone: 'gold', centerX: 0 }),
      entryButton('btnReward', 'treasure', '奖励', { x: 574, y: -8 }),
    ),
  ),
);
