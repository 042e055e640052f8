import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  backdrop,
  box,
  button,
  cells,
  figure,
  grid,
  heading,
  image,
  mark,
  middle,
  piece,
  plainButton,
  plate,
  press,
  rays,
  ribbon,
  scene,
  several,
  story,
} from '../../../gamekit/kit';
import { sides } from './sides';

const WIDTH = 720;
const BEST = 346;
const REWARDS = 186;

/** A round button with a sign and its name. */
const sign = <const N extends string>(name: N, icon: 'rank' | 'video' | 'chat', label: string, i: number) =>
  plainButton(
    { name, skin: 'common/btn_round_blue.png', x: i * 110, width: 72, height: 72 },
    press(),
    image({ skin: `common/icon_${icon}.png`, x: 14, y: 12, width: 44, height: 44 }),
    mark({ text: label, ...at(-14, 60, 100, 28), ...middle, fontSize: 18 }),
  );

/** A way to grow stronger. */
const way = <const N extends string>(name: N, icon: 'smith' | 'hero' | 'draw', label: string, i: number) =>
  plainButton(
    { name, skin: 'common/btn_round_jade.png', x: 126 + i * 184, y: 50, width: 100, height: 100 },
    press(),
    image({ skin: `common/icon_${icon}.png`, x: 18, y: 16, width: 64, height: 64 }),
    mark({ text: label, ...at(-40, 98, 180, 34), ...middle }),
  );

export const BattleEndPanelScene = scene(
  'battle/BattleEnd',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#160a06', { alpha: 0.66 }),
    box(
      { name: 'column', width: WIDTH, centerX: 0, through: true },
      rays(760, { name: 'rays', x: 360, y: 130 }),
      box({ name: 'boxEff', width: WIDTH, height: 250 }),
      image({ name: 'imgResult', width: 420, height: 110, x: 150 }),
      piece('common/panel_dark.png', { name: 'imgXia', x: 20, width: 680 }),
      box(
        { name: 'boxFog', width: WIDTH, height: 66 },
        mark({ name: 'txtWins', ...at(60, 8, 600, 44), ...middle, fontSize: 28 }),
        box(
          { name: 'boxDefeats', width: WIDTH, height: 66 },
          several('defeats', 3, (i) => plate({ tone: 'red', label: '败', x: 188 + i * 66, y: 12, width: 58 })),
        ),
        mark({
          name: 'txtDefeats',
          text: '战败3次，挑战结束',
          ...at(400, 12, 290, 40),
          valign: 'middle',
          fontSize: 20,
        }),
      ),
      sides,
      box(
        { name: 'boxBest', width: WIDTH, height: BEST },
        piece('common/glow.png', { ...at(190, 10, 340, 340) }),
        figure({ name: 'hero', x: 360, y: 280 }),
        image({ name: 'imgBest', ...at(140, 266, 440, 96) }),
        heading({ name: 'txtBest', x: 90, y: 290, width: 540, height: 46, labelColor: '#fff6dc' }),
        mark({ name: 'txtHurt', ...at(470, 110, 230, 44), valign: 'middle', fontSize: 34, color: '#ffd76c' }),
        mark({ name: 'txtShare', ...at(470, 156, 230, 36), valign: 'middle', fontSize: 26 }),
      ),
      box(
        { name: 'boxLines', width: WIDTH },
        several('lines', 3, (i) => mark({ ...at(60, 40 * i, 600, 40), ...middle, fontSize: 26 })),
        ribbon({ name: 'fontNewRecord', tone: 'gold', label: '刷新记录', x: 524, y: 36, width: 170 }),
      ),
      box(
        { name: 'spStar', width: WIDTH, height: 138 },
        several('goals', 3, (i) =>
          box(
            { x: 110, y: i * 44, width: 520, height: 44 },
            image({ name: 'star', width: 36, height: 36, y: 2 }),
            mark({ name: 'text', ...at(48, 0, 470, 40), valign: 'middle' }),
          ),
        ),
      ),
      box(
        { name: 'boxRewards', width: WIDTH, height: REWARDS },
        mark({ name: 'fontReward', text: '获得奖励', ...at(60, 0, 600, 40), ...middle, fontSize: 28 }),
        cells(
          'panel',
          { ...at(50, 48, 620, 134), paddingTop: 12, cellWidth: 110, cellHeight: 110, direction: 'horizontal' },
          grid({ name: 'grid', type: GridPreset.ITEM1 }),
        ),
      ),
      box(
        { name: 'boxFail', width: WIDTH, height: REWARDS },
        mark({ text: '通过以下方式让自己变强', ...at(60, 0, 600, 40), ...middle, fontSize: 26 }),
        way('boxSmithy', 'smith', '强化装备', 0),
        way('boxHero', 'hero', '武将强化', 1),
        way('boxDraw', 'draw', '招将', 2),
      ),
      story({ name: 'txtTip', ...at(60, 0, 600, 40), align: 'center', color: '#ffe9a0' }),
      ribbon({ name: 'fontKill', label: 'BOSS已被击杀', width: 210 }),
      box(
        { name: 'boxButtons', width: WIDTH, height: 90 },
        button({ name: 'btnOK', label: '确定', x: 250, width: 220 }),
      ),
      box(
        { name: 'boxNext', width: WIDTH, height: 90 },
        button({ name: 'btnBack', label: '返回', tone: 'blue', x: 130, width: 200 }),
        button({ name: 'btnNext', x: 370, width: 220 }),
      ),
      box(
        { name: 'boxBtn', width: WIDTH, height: 96 },
        sign('btnData', 'rank', '数据', 0),
        sign('btnSave', 'video', '保存', 1),
        sign('btnShare', 'chat', '分享', 2),
      ),
      mark({ name: 'txtClose', text: '点击任意位置关闭', ...at(160, 0, 400, 34), ...middle, fontSize: 20 }),
    ),
  ),
);
