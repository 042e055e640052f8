import {
  at,
  box,
  figure,
  footBar,
  freesPicture,
  group,
  image,
  MENU_ROOM,
  mark,
  middle,
  type Part,
  piece,
  press,
  progress,
  redDot,
  ribbon,
  scene,
  scrollPanel,
  several,
  signButton,
} from '../../../gamekit/kit';
import { GROUND, HALL_HEIGHT, HALL_WIDTH, HORIZON, places, SKY } from './sizes';

const SIGN = { width: 170, height: 50 };

/** A house with its sign, which opens what is in there. */
const house = <const N extends keyof typeof places, const C extends Part[]>(
  name: N,
  label: string,
  tone?: 'gold' | 'jade' | 'blue',
  ...more: C
) => {
  const { skin, x, foot, size } = places[name];
  const [width, height] = size;
  return group(
    name,
    { x: x - width / 2, y: foot + 22 - height, width, height: height + 26 },
    press(),
    image({ skin: `familyLingdi/${skin}.png`, width, height }),
    ribbon({ label, tone, ...SIGN, centerX: 0, y: height - 24, labelSize: 23 }),
    redDot({ name: 'dot', x: width / 2 + SIGN.width / 2 - 22, y: height - 34 }),
    ...more,
  );
};

/** What lives in front of everything, behind the houses, and in the sky. */
const life = (name: 'screen' | 'scene_tree' | 'far1' | 'bg_cloud') =>
  figure({ name, type: 1, body: `family/${name}`, action: 'animation' });

export const FamilyPanelScene = scene(
  'family/FamilyPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box(
      { centerY: 0, width: 720, height: HALL_HEIGHT, through: true },
      image(
        { name: 'sky', skin: 'familyLingdi/bg.jpg', width: SKY[0], height: SKY[1] },
        life('bg_cloud'),
        freesPicture(),
      ),
      scrollPanel(
        { name: 'scroll', direction: 'horizontal', width: 720, height: HALL_HEIGHT, elastic: 0, backTime: 100 },
        box(
          { width: HALL_WIDTH, height: HALL_HEIGHT, through: true },
          life('far1'),
          image({ skin: 'familyLingdi/Bg.png', y: HORIZON, width: GROUND[0], height: GROUND[1] }, freesPicture()),
          house('btnRelic', '秘境', 'jade'),
          house('btnHall', '公会大厅', 'gold', image({ name: 'flag', ...at(236, 250, 68, 80) })),
          house('btnTechnology', '科技馆', 'blue'),
          house('btnWorkshop', '工坊'),
          house('btnRedBag', '公会红包'),
          house('btnExchange', '兑换', 'jade'),
          house('btnBattle', '公会战'),
          house('btnEctype', '副本', 'blue'),
          group(
            'door',
            { ...at(places.btnRelic.x - 126, places.btnRelic.foot - 368, 252, 88), visible: false },
            piece('common/plate.png', { width: 252, height: 88 }),
            several('locks', 3, (i) => image({ skin: 'familyLingdi/lock.png', ...at(20 + 40 * i, 6, 34, 34) })),
            mark({ name: 'txtDoor', ...at(140, 6, 96, 34), ...middle, fontSize: 20 }),
            progress({ name: 'bar', x: 18, y: 50, width: 216, height: 24 }),
          ),
          signButton('help', { name: 'btnDoorHelp', x: places.btnRelic.x + 132, y: places.btnRelic.foot - 354 }),
          life('scene_tree'),
          life('screen'),
        ),
      ),
    ),
    footBar(0),
    signButton('back', { name: 'btnClose', x: 24, bottom: MENU_ROOM + 18 }),
  ),
);
