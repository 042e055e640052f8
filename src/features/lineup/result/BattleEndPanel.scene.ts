import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  cells,
  grid,
  head,
  image,
  mark,
  middle,
  piece,
  plainButton,
  press,
  rect,
  scene,
  signButton,
} from '../../../gamekit/kit';

const WAYS = ['smith', 'hero', 'draw'] as const;

/** A way to grow stronger, with its picture. */
const way = <const N extends string>(name: N, label: string, i: number) =>
  plainButton(
    { name, skin: 'common/btn_round_jade.png', x: 126 + i * 184, y: 66, width: 100, height: 100 },
    press(),
    image({ skin: `common/icon_${WAYS[i]}.png`, x: 18, y: 16, width: 64, height: 64 }),
    mark({ text: label, ...at(-40, 100, 180, 34), ...middle }),
  );

const side = <const H extends string, const T extends string, const S extends string>(
  who: { head: H; name: T; score: S },
  x: number,
) =>
  [
    head({ name: who.head, x: x + 45, y: 20 }),
    mark({ name: who.name, ...at(x - 20, 138, 240, 34), ...middle, fontSize: 24 }),
    mark({ name: who.score, ...at(x - 20, 174, 240, 34), ...middle, fontSize: 24 }),
  ] as const;

export const BattleEndPanelScene = scene(
  'battle/BattleEnd',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    rect({ left: 0, right: 0, top: -140, bottom: -140, fill: '#160a06', alpha: 0.62 }),
    box(
      { name: 'box', width: 720, height: 900, centerX: 0, centerY: 0, through: true },
      box({ name: 'boxEff', x: 360, y: 190 }),
      piece('common/panel_dark.png', { name: 'imgXia', ...at(24, 330, 672, 300) }),
      box(
        { name: 'boxRewards', y: 330, width: 720, height: 300 },
        mark({ name: 'fontReward', text: '获得奖励', ...at(60, 20, 600, 40), ...middle, fontSize: 28 }),
        cells(
          'panel',
          {
            ...at(50, 96, 620, 130),
            cellWidth: 110,
            cellHeight: 110,
            spacingX: 16,
            direction: 'horizontal',
            elastic: 60,
          },
          grid({ name: 'grid', type: GridPreset.ITEM1 }),
        ),
      ),
      box(
        { name: 'team', y: 330, width: 720, height: 300 },
        ...side({ head: 'headMy', name: 'txtNameMy', score: 'txtScoreMy' }, 80),
        piece('common/vs.png', { ...at(285, 40, 150, 120) }),
        ...side({ head: 'headEn', name: 'txtNameEn', score: 'txtScoreEn' }, 440),
      ),
      box(
        { name: 'boxFail', y: 330, width: 720, height: 300 },
        mark({ text: '通过以下方式让自己变强', ...at(60, 20, 600, 40), ...middle, fontSize: 26 }),
        way('boxSmithy', '强化装备', 0),
        way('boxHero', '武将强化', 1),
        way('boxDraw', '招将', 2),
      ),
      box(
        { name: 'boxBtn', x: 40, y: 664, height: 68 },
        plainButton({ name: 'btnData', skin: 'common/btn_round_blue.png', width: 68, height: 68 }, press()),
        plainButton({ name: 'btnSave', skin: 'common/btn_round_blue.png', x: 80, width: 68, height: 68 }, press()),
        signButton('share', { name: 'btnShare', x: 164, y: 4 }),
      ),
      button({ name: 'btnOK', label: '确定', x: 260, y: 760 }),
      button({ name: 'btnNext', tone: 'red', x: 370, y: 760 }),
      button({ name: 'btnBack', label: '返回', tone: 'blue', x: 150, y: 760 }),
      mark({ text: '点击任意位置关闭', ...at(160, 850, 400, 34), ...middle, fontSize: 20 }),
    ),
  ),
);
