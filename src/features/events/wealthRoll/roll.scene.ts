import {
  at,
  box,
  drawButton,
  eventGround,
  figure,
  image,
  mark,
  middle,
  piece,
  plate,
  scene,
  several,
  signButton,
  smallButton,
  winsBoard,
} from '../../../gamekit/kit';
import { COLUMNS } from './digits';
import { FONT } from './Reel';
import { MACHINE, WINDOW } from './sizes';

interface Look {
  ground: string;
  title: string;
  cat: string;
  machine: string;
  digits: string;
  stroke: string;
}

/** A cat that waves to fortune, on a machine with five windows. The units stand at the right. */
const rollPage = ({ ground, title, cat, machine, digits, stroke }: Look) =>
  eventGround(
    { ground, title: `cn/${title}`, isEmpty: true },
    signButton('help', { name: 'btnTip', x: 640, y: 20 }),
    box(
      { left: 0, right: 0, top: 176, bottom: 270, through: true },
      box(
        { ...MACHINE, centerX: 0, centerY: 0, through: true },
        figure({ name: 'cat', type: 1, action: 'idle', body: cat, x: 440, y: 236 }),
        image({ skin: machine, ...MACHINE }),
        several('columns', COLUMNS, (i) =>
          box(
            { ...WINDOW.size, x: WINDOW.x + (COLUMNS - 1 - i) * WINDOW.step, y: WINDOW.y, clip: true },
            box(
              { name: 'strip', ...WINDOW.size },
              several('glyphs', 2, (row) =>
                mark({
                  text: '0',
                  ...WINDOW.size,
                  y: row * WINDOW.size.height,
                  ...middle,
                  fontSize: FONT,
                  color: digits,
                  stroke: 8,
                  strokeColor: stroke,
                  overflow: 'visible',
                }),
              ),
            ),
            image({ skin: 'merge/glass.png', ...WINDOW.size }),
          ),
        ),
        box({ name: 'shine', x: MACHINE.width / 2, y: WINDOW.y + WINDOW.size.height / 2 }),
        box(
          { name: 'boxGet', ...at(110, 398, 420, 48) },
          mark({ name: 'htmlGet', ...at(0, 0, 240, 48), align: 'right', valign: 'middle' }),
          image({ skin: 'equipment/102.png', ...at(246, 0, 46, 46) }),
          mark({ name: 'txtGet', ...at(296, 0, 130, 48), valign: 'middle', fontSize: 28, color: '#ffe07a' }),
        ),
        mark({ name: 'txtMax', ...at(110, 398, 420, 48), ...middle, color: '#ffe07a' }),
      ),
    ),
    box(
      { name: 'boxCharge', left: 0, right: 0, bottom: 250, height: 60, through: true },
      piece('common/toast.png', at(10, 4, 700, 52)),
      mark({ name: 'txtNeed', ...at(60, 4, 440, 52), ...middle, fontSize: 20, color: '#ffef91' }),
      smallButton({ name: 'btnCharge', label: '去充值', tone: 'gold', x: 514 }),
    ),
    drawButton('btnPlay', { label: '招财进宝', tone: 'red', x: 210, bottom: 144 }),
    plate({ name: 'txtCnt', x: 16, bottom: 172, width: 184, height: 42 }),
    winsBoard('wins', 660, { x: 30, bottom: 14 }),
  );

export const ZSCatPanelScene = scene(
  'yuying/mergeAct/zscat/ZSCatPanel',
  rollPage({
    ground: 'merge/roll.jpg',
    title: 'merge/roll.png',
    cat: 'zscat/cat',
    machine: 'merge/machine.png',
    digits: '#a46139',
    stroke: '#fffaf0',
  }),
);

export const ChristmasZSCatPanelScene = scene(
  'yuying/christmas/zscat/ChristmasZSCatPanel',
  rollPage({
    ground: 'christmas/roll.jpg',
    title: 'christmas/roll.png',
    cat: 'zscat/snowcat',
    machine: 'christmas/machine.png',
    digits: '#b8301f',
    stroke: '#fffaf0',
  }),
);
