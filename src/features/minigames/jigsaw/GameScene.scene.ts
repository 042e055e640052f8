/*
 * Describes the puzzle page: purse and clock above, the field for the pieces in the middle, the
 * buttons below, and two boards for victory and defeat. GameScene adds the pieces to `map` while
 * it runs and fills in the skins, the time and the title. Both boards are visible as described
 * here, and its `begin` hides them before each round.
 */
import {
  at,
  backdrop,
  box,
  button,
  image,
  mark,
  middle,
  piece,
  progressBar,
  scene,
  signButton,
} from '../../../gamekit/kit';
import { skipButton } from '../skipButton';
import { MAP } from './puzzle';

/**
 * Stretches a part to all four edges of its parent, for the page itself and both boards.
 */
const cover = { left: 0, right: 0, top: 0, bottom: 0 } as const;
/**
 * Lies behind the defeat board only; the victory board has a thinner veil of its own.
 */
const dark = backdrop('#99000000');

/**
 * The faint `frame` stands before `map`, so the pieces are drawn over it. The boards come last and
 * so lie above everything else, the skip button included. Three texts repeat numbers that
 * GameScene.ts holds as constants and must change with them: 300 is `PRICE`, +50 is `REWARD`, and
 * the ten seconds on the button are `EXTRA`. `nextBtn` has no label because `win` gives it one
 * that depends on the level.
 */
export const GameSceneScene = scene(
  'MiniGame/ptyx/GameScene',
  box(
    { ...cover, solid: true },
    image({ name: 'bg', centerX: 0, centerY: 0 }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0 },
      box(
        { name: 'coinFrame', x: 24, y: 28, width: 190, height: 52 },
        piece('common/money.png', { width: 190, height: 52 }),
        image({ name: 'coin', x: 4, y: 2, width: 48, height: 48 }),
        mark({ name: 'txtCoins', ...at(58, 0, 122, 52), fontSize: 26, ...middle }),
      ),
      mark({ name: 'titleText', ...at(230, 22, 260, 64), ...middle, fontSize: 40 }),
      box(
        { name: 'timeFrame', x: 60, y: 116, width: 600, height: 60 },
        mark({ text: '剩余时间', ...at(0, 0, 150, 60), fontSize: 24, valign: 'middle' }),
        progressBar({
          name: 'timeBar',
          skin: 'common/progress.png',
          barSkin: 'common/progress_gold.png',
          x: 150,
          y: 17,
          width: 350,
          height: 26,
        }),
        mark({ name: 'timeText', ...at(506, 0, 94, 60), fontSize: 34, color: '#ffe08a', ...middle }),
      ),
      image({ name: 'frame', x: 60, y: 216, alpha: 0.3, ghost: true }),
      box({ name: 'map', x: 0, y: 200, ...MAP, clip: true }),
      signButton('back', { name: 'returnBtn', x: 30, y: 1158 }),
      button({ name: 'addTimeBtn', label: '加时10秒', tone: 'gold', x: 250, y: 1150, width: 220 }),
      box(
        { x: 490, y: 1162, width: 130, height: 52 },
        image({ name: 'price', width: 46, height: 46, y: 3 }),
        mark({ text: '300', ...at(54, 0, 76, 52), fontSize: 28, valign: 'middle' }),
      ),
    ),
    skipButton(),
    box(
      { name: 'winPop', ...cover, solid: true },
      // The picture is still to be seen.
      backdrop('#33000000'),
      box(
        { width: 720, height: 700, centerX: 0, centerY: 230 },
        box({ name: 'won', x: 360, y: 250 }),
        image({ name: 'gain', x: 286, y: 410, width: 64, height: 64 }),
        mark({ text: '+50', ...at(362, 410, 110, 64), fontSize: 44, color: '#ffe08a', valign: 'middle' }),
        button({ name: 'win_homeBtn', label: '返回', tone: 'blue', x: 100, y: 520, width: 240 }),
        button({ name: 'nextBtn', x: 380, y: 520, width: 240 }),
      ),
    ),
    box(
      { name: 'failPop', ...cover, solid: true },
      dark,
      box(
        { width: 720, height: 700, centerX: 0, centerY: 0 },
        box({ name: 'lost', x: 360, y: 250 }),
        mark({ text: '时间到了，画还没有拼好', ...at(60, 420, 600, 50), ...middle, fontSize: 28 }),
        button({ name: 'fail_homeBtn', label: '返回', tone: 'blue', x: 100, y: 520, width: 240 }),
        button({ name: 'againBtn', label: '再来一次', x: 380, y: 520, width: 240 }),
      ),
    ),
  ),
);
