import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  costs,
  gain,
  grid,
  group,
  growth,
  heading,
  mark,
  middle,
  note,
  piece,
  plate,
  press,
  rays,
  redDot,
  scene,
  several,
  signButton,
  smallButton,
  text,
} from '../../../gamekit/kit';
import { heroStrip } from '../heroStrip';

const PAPER = 388;
const CELL = 110;

const slot = (i: number) =>
  box(
    { x: i % 2 ? 574 : 36, y: i < 2 ? 0 : 158, width: CELL, height: CELL + 38 },
    grid({ name: 'cell', type: GridPreset.ITEM2 }),
    plate({ name: 'level', tone: 'jade', x: 5, y: CELL + 4, width: 100, height: 34 }),
  );

export const SQianghuaPanelScene = scene(
  'smithy/SQianghuaPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    ...heroStrip,

    // The piece on the anvil, and the others around it.
    box(
      { name: 'boxEquip', left: 0, right: 0, top: 136, bottom: PAPER, through: true },
      box(
        { width: 720, height: 310, centerY: 0, through: true },
        rays(440, { name: 'rays', x: 360, y: 118 }),
        grid({ name: 'piece', type: GridPreset.ITEM1, scale: 1.6, x: 272, y: 30 }),
        mark({ name: 'txtName', ...at(190, 212, 340, 40), ...middle, fontSize: 26 }),
        several('slots', 4, slot),
        group(
          'btnQianghua',
          { x: 235, y: 254, width: 250, height: 50 },
          press(),
          piece('common/ribbon_gold.png', { width: 250, height: 50 }),
          mark({ name: 'txtQianghuaLv', ...at(20, 2, 210, 40), ...middle, fontSize: 22 }),
        ),
        box({ name: 'boxEffectNode', x: 360, y: 118, width: 0, height: 0 }),
        box({ name: 'gains', x: 360, y: 118, width: 0, height: 0 }),
      ),
    ),

    box(
      { left: 0, right: 0, bottom: 0, height: PAPER, solid: true },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: -20 }),
      note({ text: '强化等级：', ...at(60, 34, 160, 44), valign: 'middle' }),
      text({ name: 'txtLv', ...at(160, 34, 70, 44), align: 'right', valign: 'middle', fontSize: 32, color: gain }),
      note({ name: 'txtMaxLv', ...at(236, 34, 100, 44), valign: 'middle' }),
      smallButton({ name: 'btnPutOn', label: '一键穿戴', tone: 'gold', x: 452, y: 28, width: 160 }),
      smallButton({ name: 'btnPutOff', label: '一键卸下', tone: 'blue', x: 452, y: 28, width: 160 }),
      signButton('help', { name: 'btnRule', x: 628, y: 28 }),
      growth('growth', 540, { x: 90, y: 88 }),
      heading({ name: 'txtMaxLvDesc', label: '恭喜您，毕业了！', x: 120, y: 210 }),
      box(
        { name: 'boxCost', y: 170, width: 720, height: 110, through: true },
        note({ text: '强化材料', ...at(120, 32, 130, 40), align: 'right', valign: 'middle' }),
        costs('costs', { x: 280 }),
      ),
      button({ name: 'btnAutoStrength', label: '一键强化', tone: 'gold', x: 110, y: 284, width: 230 }),
      button({ name: 'btnStrength', label: '强化', x: 380, y: 284, width: 230 }),
      redDot({ name: 'redBtnStrength', x: 590, y: 280 }),
    ),
  ),
);
