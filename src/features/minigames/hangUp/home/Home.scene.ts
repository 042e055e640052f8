/*
 * Builds the node tree of the home page: purses, two offers and a troupe of figures, a row of
 * lamps, two dialogs, and the layer bg2 on which cards are turned. Node names are the link to the
 * code, which reaches them through ui, so a renamed node must be renamed in Home.ts or DrawBox.ts
 * too. heroCard serves both the single and the tenfold draw. The cards of the tenfold draw take
 * their centres from places: the row of three has x 186, 360 and 534 at y 330, the row of four
 * begins at x 99 and y 578.
 */
import {
  at,
  BEYOND,
  box,
  button,
  campSign,
  entryButton,
  figure,
  group,
  image,
  largeButton,
  mark,
  middle,
  press,
  rays,
  scene,
  several,
  text,
} from '../../../../gamekit/kit';
import type { IconName } from '../../../../uikit/kit/skins';
import { cover, ground, over, purse, sparks, starList, wayOut } from '../parts';
import { CARD } from '../sizes';
import { FOLDER } from '../tables';

/** Face down, and behind it whoever was drawn. */
const heroCard = (x: number, y: number) =>
  box(
    { x, y, ...CARD, pivotX: CARD.width / 2, pivotY: CARD.height / 2 },
    image({ name: 'shine', skin: 'common/glow.png', x: 82, y: 118, anchorX: 0.5, anchorY: 0.5, visible: false }),
    image({ name: 'cardNull', skin: `${FOLDER}/common/img_card_null.png` }),
    box(
      { name: 'cardBox', ...CARD, visible: false },
      image({ name: 'cardBg' }),
      image({ name: 'heroIcon', x: 12, y: 12 }),
      campSign('eleIcon', { x: 4, y: 4, scale: 0.74 }),
      mark({ name: 'heroName', ...at(10, 164, 144, 30), ...middle, fontSize: 22 }),
      starList(212, 32),
    ),
  );

/** Three, four, three. */
const places = [3, 4, 3].flatMap((count, row) =>
  Array.from({ length: count }, (_, i) => [360 + (i - (count - 1) / 2) * 174, 330 + row * 248] as const),
);

/**
 * One way to recruit, as a group that can be pressed. Its name also picks the picture, so oneBtn
 * needs home/oneBtn.png. The price is merely printed here: what the player pays is set by ONE and
 * TEN in Home.ts, and both places must change together. Coin and number are placed from the
 * middle: with a width of 290 the coin stands at 145 - 62 = 83 and the number begins at 133.
 */
const offer = <const N extends string>(name: N, label: string, price: number, x: number, width: number) =>
  group(
    name,
    { x, y: 400, width, height: 430 },
    press(),
    image({ skin: `${FOLDER}/home/${name}.png`, ghost: true }),
    mark({ text: label, ...at(0, 316, width, 44), ...middle, fontSize: 30 }),
    image({ skin: `${FOLDER}/common/img_gold.png`, x: width / 2 - 62, y: 364, width: 46, height: 46 }),
    mark({
      text: String(price),
      ...at(width / 2 - 12, 364, 100, 46),
      valign: 'middle',
      fontSize: 28,
      color: '#ffe07a',
    }),
  );

/**
 * A button to another page. The name picks the lamp's own picture and sign the icon on it. Four of
 * these, each 160 wide, share a width of 720: they start at 20, 193, 366 and 540, which leaves 13
 * or 14 between them and 20 at either side.
 */
const lamp = <const N extends string>(name: N, sign: IconName, label: string, x: number) =>
  group(
    name,
    { x, width: 160, height: 170 },
    press(),
    image({ skin: `${FOLDER}/home/${name}.png` }),
    image({ skin: `common/icon_${sign}.png`, x: 44, y: 36, width: 72, height: 72 }),
    mark({ text: label, ...at(0, 122, 160, 36), ...middle, fontSize: 24 }),
  );

/**
 * The rays and drawHint stand in bg2 but outside oneBox and tenBox, because both draws share them.
 * Each award box holds just the button that takes the heroes, so it can stay hidden until the last
 * card is turned. The amounts in libateBox are plain text and have to agree with GIFT in Home.ts.
 * tenBox gets one card for each entry of places, so another card needs nothing but another place.
 */
export const HomeScene = scene(
  `${FOLDER}/pages/Home`,
  box(
    { ...cover, solid: true },
    ground('home/m_bg.jpg'),
    sparks(),
    purse('copperNum', 'coin', 20),
    purse('ingotNum', 'gold', 214),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
      entryButton('libateBtn', 'gift', '每日礼包', { x: 60, y: 190 }),
      entryButton('helpBtn', 'info', '玩法', { x: 576, y: 190 }),
      offer('oneBtn', '招募一次', 220, 40, 290),
      offer('tenBtn', '招募十次', 2000, 340, 340),
      several('troupe', 4, () => figure({ ghost: true })),
    ),
    box(
      { width: 720, height: 190, centerX: 0, bottom: 0, through: true },
      lamp('bagBtn', 'hero', '英雄', 20),
      lamp('expeditionBtn', 'horse', '远征', 193),
      lamp('manorBtn', 'house', '封地', 366),
      lamp('chapterBtn', 'war', '战场', 540),
    ),
    over(
      'libateBox',
      { title: '每日礼包', width: 560, height: 460, closes: 'closeLibateBtn' },
      image({ skin: `${FOLDER}/common/img_gold.png`, x: 104, y: 128, width: 130, height: 130 }),
      text({ text: '元宝 x2000', ...at(70, 262, 200, 40), ...middle, fontSize: 24 }),
      image({ skin: `${FOLDER}/common/img_coin.png`, x: 326, y: 128, width: 130, height: 130 }),
      text({ text: '铜钱 x50000', ...at(292, 262, 200, 40), ...middle, fontSize: 24 }),
      button({ name: 'startLibateBtn', label: '领取', x: 180, y: 334 }),
    ),
    over(
      'helpBox',
      { title: '玩法', width: 640, height: 740, closes: 'closeBtn' },
      image({ skin: `${FOLDER}/home/img_help.png`, x: 60, y: 120 }),
      ...[
        '招募英雄，派他们出征，十分钟后带回元宝',
        '封地每分钟送来铜钱和元宝，升级后更多',
        '在战场上花最少的元宝击败所有敌人，得三颗星',
      ].map((line, i) =>
        text({
          text: line,
          ...at(226, 120 + i * 196, 350, 176),
          valign: 'middle',
          wrap: true,
          leading: 8,
          fontSize: 24,
        }),
      ),
    ),
    box(
      { name: 'bg2', left: 0, right: 0, top: -BEYOND, bottom: -BEYOND, solid: true },
      ground('home/img_award_bg.jpg'),
      rays(900, { name: 'rays', centerX: 0, centerY: 0, alpha: 0 }),
      box(
        { name: 'oneBox', width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
        box(
          { x: 360, y: 580, scale: 1.8 },
          several('oneItem', 1, () => heroCard(0, 0)),
        ),
        box(
          { name: 'awardBox', width: 720, height: 1280, through: true },
          largeButton({ name: 'oneOkBtn', label: '收下', x: 210, y: 1080 }),
        ),
      ),
      box(
        { name: 'tenBox', width: 720, height: 1280, centerX: 0, centerY: 0, through: true },
        several('heroBox', places.length, (i) => heroCard(...places[i])),
        box(
          { name: 'tenAwardBox', width: 720, height: 1280, through: true },
          largeButton({ name: 'tenOkBtn', label: '收下', x: 210, y: 1080 }),
        ),
      ),
      mark({
        name: 'drawHint',
        text: '点开卡牌',
        left: 60,
        right: 60,
        centerY: 470,
        height: 50,
        ...middle,
        fontSize: 30,
      }),
    ),
    wayOut(),
  ),
);
