import {
  box,
  button,
  figure,
  freesPicture,
  group,
  image,
  redDot,
  scene,
  scrollPanel,
  several,
  signButton,
} from '../../../gamekit/kit';
import { fiefPage } from '../pageScene';
import { PLOT } from './buildings';
import { ESTATE, fields, halls, office, plotAt } from './places';
import { plotParts } from './plotParts';

/** What is nearer stands before what is farther away. */
const placed = (spot: { x: number; y: number }) => ({ ...spot, ...PLOT, zOrder: spot.y, through: true });
const FIRST = 0;
const LAST = ESTATE.height;

export const FiefPanelScene = scene(
  'fief/FiefPanel',
  fiefPage(
    '封地',
    [
      scrollPanel(
        { name: 'panelbg', left: 0, right: 0, top: 0, bottom: 0, elastic: 50, backTime: 100 },
        box(
          { name: 'estate', ...ESTATE, through: true },
          image({ name: 'imgBg', skin: 'fief/bg_fengdichangjing.jpg', ...ESTATE, zOrder: FIRST }, freesPicture()),
          box({ name: 'spWater', zOrder: FIRST, ghost: true }),
          group('office', placed(office), ...plotParts()),
          several('halls', halls.length, (i) => box(placed(plotAt(halls[i])), ...plotParts())),
          several('fields', fields.length, (i) => box(placed(plotAt(fields[i])), ...plotParts())),
          figure({ name: 'spCloud', type: 1, body: 'fief/air', action: 'animation', zOrder: LAST, ghost: true }),
        ),
      ),
    ],
    signButton('info', { name: 'btnAttr', x: 24, y: 82 }),
    signButton('help', { name: 'ImgBtn_Help', x: 636, y: 82 }),
    button({ name: 'btnGet', label: '一键领取', tone: 'gold', x: 230, bottom: 10 }),
    button({ name: 'btnExpedition', label: '出征', x: 486, bottom: 10 }),
    redDot({ name: 'ImgDot', x: 664, bottom: 66 }),
  ),
);
