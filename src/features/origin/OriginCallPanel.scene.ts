import {
  at,
  box,
  button,
  campSign,
  drawButton,
  figure,
  footBar,
  freesPicture,
  image,
  mark,
  middle,
  moneyItem2,
  piece,
  poser,
  press,
  rays,
  scene,
  several,
  signButton,
  storyTitle,
} from '../../gamekit/kit';
import { placeOf, REST, STEP } from './CampStrip';
import { CHOICES } from './camps';
import { DOOR, GATE } from './sizes';

/** What stands below the gate: the way back, the prayers, and the camps. */
const BEAM = 116;
const PRAYERS = BEAM + 8;
const STRIP = PRAYERS + 108;
const CAMP = { width: 149, height: 216 };
const SHOWN = STEP * (CHOICES.length - 1);

export const OriginCallPanelScene = scene(
  'origin/OriginCallPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'origin/bg_di.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    box(
      { top: 84, bottom: STRIP + CAMP.height, width: 720, through: true },
      box(
        { name: 'boxGate', centerY: 20, width: GATE.width, height: GATE.height, solid: true },
        image({ skin: 'origin/bg_kaimenhou.jpg', ...at(DOOR.x, DOOR.y, 2 * DOOR.width, DOOR.height) }),
        box(
          { ...at(DOOR.x, DOOR.y, 2 * DOOR.width, DOOR.height), clip: true, through: true },
          rays(760, { name: 'rays', x: DOOR.width, y: 250, alpha: 0.8 }),
          poser({ name: 'hero', x: DOOR.width, y: DOOR.height - 36 }),
          image({ name: 'fragments', ...at(DOOR.width - 90, 170, 180, 180) }),
          image({ name: 'doorLeft', skin: 'origin/bg_menzuo.png', width: DOOR.width, height: DOOR.height }),
          image({
            name: 'doorRight',
            skin: 'origin/bg_menyou.png',
            x: 2 * DOOR.width,
            width: DOOR.width,
            height: DOOR.height,
            anchorX: 1,
          }),
          piece('common/glow.png', { name: 'crack', ...at(DOOR.width - 90, 0, 180, DOOR.height), alpha: 0 }),
        ),
        image({ skin: 'origin/menkuang.png' }),
        figure({ name: 'air', type: 1, x: GATE.width / 2, y: DOOR.y + DOOR.height }),
        box({ name: 'light', x: GATE.width / 2, y: DOOR.y + DOOR.height / 2 }),
        box(
          { name: 'plaque', y: DOOR.y + DOOR.height - 20, width: GATE.width, height: 96 },
          piece('common/toast.png', { x: 60, width: 600, height: 92 }),
          campSign('camp', { x: 180, y: 12 }),
          image({ name: 'imgName', x: 380, y: 46, anchorX: 0.5, anchorY: 0.5 }),
        ),
      ),
    ),
    storyTitle({ text: '登台拜将', fontSize: 36, ...at(160, 74, 400, 50), ...middle }),
    signButton('info', { name: 'btnChance', x: 16, top: 16 }),
    signButton('help', { name: 'btnHelp', x: 88, top: 16 }),
    moneyItem2({ name: 'prayers', x: 342, top: 16, width: 176 }),
    moneyItem2({ name: 'swaps', x: 528, top: 16, width: 176 }),
    box(
      {
        name: 'strip',
        x: (720 - SHOWN) / 2,
        bottom: STRIP,
        width: SHOWN,
        height: CAMP.height,
        clip: true,
        solid: true,
      },
      several('camps', CHOICES.length, (i) =>
        box(
          { x: placeOf(i, 0, CHOICES.length), width: STEP, height: CAMP.height, solid: true },
          press({ sound: 'page' }),
          box(
            { name: 'banner', x: 3, y: REST, width: CAMP.width, height: CAMP.height - REST, through: true },
            image({ skin: `origin/dtbj_zhengying${i + 1}.png` }),
            piece('common/cell_on.png', { name: 'chosen', x: -2, y: -2, width: CAMP.width + 4, height: 192 }),
            ...CHOICES[i].names.map((name, n, all) =>
              mark({
                text: name,
                ...at(all.length > 1 ? 18 + n * 62 : 46, 112, 56, 56),
                ...middle,
                fontSize: 42,
                font: 'title',
                stroke: 8,
                strokeColor: CHOICES[i].colour,
              }),
            ),
            signButton('search', { name: 'btnDetail', x: CAMP.width - 62, y: 2 }),
          ),
        ),
      ),
    ),
    drawButton('one', { x: 44, bottom: PRAYERS, label: '拜一次', tone: 'gold' }),
    drawButton('ten', { x: 376, bottom: PRAYERS, label: '拜十次', tone: 'red' }),
    footBar(BEAM),
    signButton('back', { name: 'btnBack', x: 24, bottom: 16 }),
    mark({
      text: '随机招募4-5星限定阵容武将',
      ...at(124, 0, 350, 60),
      bottom: 26,
      valign: 'middle',
      fontSize: 20,
      wrap: true,
    }),
    button({ name: 'btnSwap', label: '武将置换', tone: 'blue', right: 24, bottom: 18 }),
  ),
);
