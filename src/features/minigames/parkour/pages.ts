/*
 * Lays out the page that both worlds use, with three full-size windows on top of each other:
 * chapters, fight and result. The code that runs the game reaches the parts by the names given
 * here and shows one window or another by its visibility. The world chooses the folders of the
 * pictures and the places of the chapter buttons, while everything else is common. The types at
 * the end are derived from the scene, so controls and layout cannot drift apart.
 */
import {
  at,
  box,
  button,
  image,
  mark,
  middle,
  plainButton,
  press,
  scene,
  several,
  signButton,
} from '../../../gamekit/kit';
import type { BasePanel } from '../../../uikit/panel';
import { skipButton } from '../skipButton';
import { CHAPTERS } from './ParkourConfig';
import { FINISH, HERO } from './run';

/** Two worlds share the rules, and nothing that one sees. */
export type World = 'Parkour' | 'Parkour2';

/**
 * Pinned to all four edges, so a window fills whatever screen it gets.
 */
const whole = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/**
 * Indexed by chapter, like the places below, so both need as many entries as CHAPTERS.
 */
const names = ['第一章', '第二章', '第三章', '第四章'];
/** Where the chapters stand: along a road that winds up the hill, or around the moon. */
const places = {
  Parkour: [at(370, 920, 300, 220), at(50, 740, 300, 220), at(370, 560, 300, 220), at(50, 380, 300, 220)],
  Parkour2: [at(30, 400, 300, 220), at(390, 480, 300, 220), at(30, 740, 300, 220), at(390, 820, 300, 220)],
};

/**
 * Order decides what covers what: the result comes after the fight and lies over it, and in the
 * fight the mist comes after road, enemies and hero but before the clock and the powers. Each
 * chapter button holds its own StartButtonLock, which StartWindow reaches through the button. The
 * four powers are 130 wide at steps of 140, so the last ends at 550 within a box of 560, and their
 * icons are numbered from 1.
 */
export const parkourScene = (world: World) => {
  // Pictures without writing. The folder must be among those that the page of this world lists in
  // res.
  const folder = `MiniGame/${world}`;
  // Pictures with writing on them, the title and the two result headings, kept apart by language.
  const words = `cn/${folder}`;
  return scene(
    `MiniGame/${world}/Main`,
    box(
      { ...whole, solid: true },
      box(
        { name: 'StartWindow', ...whole, solid: true },
        image({ skin: `${folder}/Chapter_Bg.jpg`, centerX: 0, centerY: 0 }),
        box(
          { width: 720, height: 1280, centerX: 0, centerY: 0 },
          image({ skin: `${words}/title.png`, x: 60, y: 150 }),
          several('StartButton', CHAPTERS, (i) =>
            plainButton(
              { ...places[world][i], skin: `${folder}/Chapter_Image_${i + 1}.png` },
              press(),
              mark({ ...at(50, 168, 200, 44), text: names[i], fontSize: 28, ...middle }),
              image({ name: 'StartButtonLock', skin: `${folder}/Chapter_Lock.png`, ghost: true }),
            ),
          ),
          mark({ name: 'txtStart', ...at(60, 1186, 600, 44), fontSize: 26, ...middle }),
        ),
      ),
      box(
        { name: 'FightWindow', ...whole, solid: true },
        image({ name: 'FightMap', skin: `${folder}/FightMap.jpg`, width: 720, pattern: true }),
        image({ name: 'FightRange', skin: `${folder}/Range.png`, x: 60, ghost: true }),
        image({ name: 'FightFinish', skin: `${folder}/Finish_1.png`, x: FINISH.x, ghost: true }),
        box({ name: 'FightEnemyContent', ghost: true }),
        box({ name: 'FightBulletContent', ghost: true }),
        box(
          { name: 'FightHeroItem', y: HERO.y, width: HERO.width, height: HERO.height, ghost: true },
          image({ name: 'imgHero', skin: `${folder}/Role_1.png`, x: -25, y: -34 }),
          box({ name: 'shine', x: HERO.width / 2, y: 50 }),
        ),
        mark({ name: 'txtGain', width: 300, height: 50, fontSize: 34, stroke: 7, color: '#ffe98a', ...middle }),
        mark({
          name: 'txtHow',
          ...at(40, 760, 640, 60),
          fontSize: 34,
          stroke: 7,
          text: '点左右两侧换道',
          ...middle,
        }),
        image({ skin: `${folder}/Mist.png`, y: -160, ghost: true }),
        box(
          { name: 'FightTopBg', y: 22, width: 170, height: 60, centerX: 0, ghost: true },
          image({ skin: `${folder}/Time.png` }),
          mark({ name: 'FightTopTimeText', ...at(54, 0, 100, 58), fontSize: 30, ...middle }),
        ),
        box(
          { name: 'powers', width: 560, height: 64, centerX: 0, bottom: 24, ghost: true },
          several('power', 4, (i) =>
            box(
              { x: i * 140, width: 130, height: 64 },
              image({ skin: `${folder}/Power.png` }),
              image({ skin: `${folder}/FightBuff_${i + 1}.png`, x: 4, y: 2, width: 60, height: 60 }),
              mark({ name: 'txtPower', ...at(60, 0, 64, 62), fontSize: 28, ...middle }),
            ),
          ),
        ),
        signButton('back', { name: 'FightBackButton', left: 16, top: 16 }),
      ),
      box(
        { name: 'FightPopWindow', ...whole, solid: true },
        box(
          { width: 600, height: 560, centerX: 0, centerY: -60 },
          image({ skin: `${folder}/FightPopBg.png` }),
          image({ name: 'FightPopVictory', skin: `${words}/ResultTitleWin.png`, x: 60, y: 26 }),
          image({ name: 'FightPopDefeat', skin: `${words}/ResultTitleLose.png`, x: 60, y: 26 }),
          image({ name: 'imgWho', x: 220, y: 168 }),
          mark({ name: 'FightTipsText1', ...at(40, 336, 520, 50), fontSize: 26, ...middle }),
          mark({ name: 'FightTipsText2', ...at(40, 384, 520, 40), fontSize: 22, color: '#ffe0a0', ...middle }),
          button({ name: 'FightRetryButton', label: '重新开始', x: 70, y: 446, width: 220, tone: 'gold' }),
          button({ name: 'FightPopBackButton', label: '进入主城', x: 310, y: 446, width: 220 }),
        ),
      ),
      skipButton(),
    ),
  );
};

/**
 * Taken from the builder itself, so a renamed control shows up as a type error where it is used.
 */
export type ParkourScene = ReturnType<typeof parkourScene>;
/**
 * The named controls as a panel hands them out, for windows that get only these and not the panel.
 */
export type ParkourControls = BasePanel<ParkourScene>['ui'];
