import {
  at,
  dialog,
  gold,
  note,
  type Part,
  piece,
  scene,
  several,
  signButton,
  TEAM_STEP,
  text,
} from '../../gamekit/kit';

const WIDTH = 700;
const TOP = 160;
const END = TOP + 3 * TEAM_STEP;

const swap = signButton('swap', { name: 'btnChange', x: 546, y: 68, width: 60, height: 60 });

/** Three who fight one after another, each with a button to change places with another one: see `FightOrder`. */
export const orderScene = <L, const C extends Part[]>(
  path: string,
  title: string,
  line: (name: string, place: { x: number; y: number }, button: typeof swap) => Part<unknown, L>,
  buttons: (y: number, width: number) => C,
) =>
  scene(
    path,
    dialog(
      title,
      WIDTH,
      END + 116,
      piece('common/icon_power.png', at(46, 72, 40, 40)),
      text({ name: 'txtZDL', ...at(94, 70, 300, 44), valign: 'middle', fontSize: 30, color: gold }),
      note({ text: '各队依次出战，可以交换顺序', ...at(46, 116, 600, 34), valign: 'middle', fontSize: 20 }),
      several('lines', 3, (i, name) => line(name, { x: 40, y: TOP + i * TEAM_STEP }, swap)),
      ...buttons(END + 10, WIDTH),
    ),
  );
