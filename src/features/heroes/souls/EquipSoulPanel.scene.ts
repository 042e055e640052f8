import { GridPreset } from '../../../data/GridPreset';
import {
  box,
  button,
  dialog,
  grid,
  heading,
  heroHead,
  heroStand,
  image,
  inset,
  list,
  materialSlot,
  middle,
  note,
  piece,
  plate,
  scene,
  several,
  signButton,
  skillGrid,
  story,
  text,
} from '../../../gamekit/kit';

const LINE = 40;
const line = { height: LINE, valign: 'middle' } as const;

const place = (i: number) =>
  box(
    { x: i % 2 ? 536 : 44, y: i < 2 ? 150 : 328, width: 110, height: 148 },
    grid({ name: 'cell', type: GridPreset.ITEM2 }),
    plate({ name: 'level', y: 110, width: 110 }),
  );

export const EquipSoulPanelScene = scene(
  'heroSystem/EquipSoulPanel',
  dialog(
    '装备铸魂',
    690,
    1086,
    heroStand({ name: 'stand', x: 26, y: 52, width: 638, height: 446, headroom: 126 }),
    heroHead('head', { x: 105, y: 62 }),
    several('places', 4, place),
    signButton('search', { name: 'btnPreview', x: 190, y: 426 }),
    signButton('help', { name: 'btnHelp', x: 440, y: 426 }),
    box({ name: 'gains', x: 345, y: 330, width: 0, height: 0 }),
    // What the soul does now, and on its next level.
    inset(30, 506, 630, 236),
    story({ name: 'txtLv', x: 40, y: 514, width: 286, height: 40, ...middle, fontSize: 24 }),
    list(
      {
        name: 'attributes',
        x: 40,
        y: 560,
        width: 312,
        height: 4 * LINE,
        cellWidth: 312,
        cellHeight: LINE,
        pullsWhenFits: false,
      },
      image({ name: 'icon', y: 3, width: 34, height: 34 }),
      note({ name: 'txtKey', x: 40, width: 112, fontSize: 20, ...line }),
      text({ name: 'txtNow', x: 156, width: 74, ...line }),
      text({ name: 'txtRise', x: 240, width: 72, color: '#24774b', fontSize: 20, ...line }),
    ),
    box(
      { name: 'boxSkill', x: 344, y: 506, width: 316, height: 236, through: true },
      story({
        name: 'txtSkill',
        x: 12,
        y: 10,
        width: 292,
        height: 84,
        ...middle,
        overflow: 'shrink',
        fontSize: 21,
        leading: 4,
      }),
      skillGrid({ name: 'skillNow', x: 46, y: 100 }),
      piece('common/arrow_right.png', { name: 'arrow', x: 142, y: 128 }),
      skillGrid({ name: 'skillNext', x: 182, y: 100 }),
    ),
    text({
      name: 'txtHint',
      text: '需要穿戴红色装备才能铸魂',
      x: 60,
      y: 560,
      width: 570,
      height: 150,
      ...middle,
      wrap: true,
      fontSize: 26,
    }),
    // What that takes.
    box(
      { name: 'boxCost', y: 752, width: 690, height: 240, through: true },
      heading({ label: '铸魂材料', x: 105 }),
      several('materials', 3, (_, name) => materialSlot(name, { y: 56 })),
    ),
    text({
      name: 'txtFull',
      text: '已满级',
      x: 60,
      y: 800,
      width: 570,
      height: 140,
      ...middle,
      fontSize: 40,
      color: '#a35610',
    }),
    button({ name: 'btnReset', label: '重铸', tone: 'blue', bottom: 36 }),
    button({ name: 'btnUp', label: '升级', tone: 'jade', bottom: 36 }),
  ),
);
