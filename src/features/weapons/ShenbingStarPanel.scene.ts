import {
  at,
  box,
  button,
  costs,
  dialog,
  freesPicture,
  group,
  growth,
  heading,
  image,
  mark,
  middle,
  note,
  piece,
  redDot,
  scene,
  skillGrid1,
  starRow,
  storyTitle,
} from '../../gamekit/kit';

const WIDTH = 680;
const skillAt = (n: number) => ({ x: 104 + n * 126, y: 0 });

export const ShenbingStarPanelScene = scene(
  'weapons/ShenbingStarPanel',
  dialog(
    '升星',
    WIDTH,
    1010,
    box(
      { ...at(36, 56, 608, 290), clip: true },
      image({ name: 'imgShenbing', x: -56, y: -190, width: 720, height: 1100 }, freesPicture()),
      box({ name: 'imgCenter', x: 304, y: 158, width: 0, height: 0 }),
    ),
    image({ skin: 'weapons/frame.png', ...at(32, 52, 616, 298), through: true }),
    storyTitle({ name: 'txtName', ...at(56, 66, 360, 50), valign: 'middle', fontSize: 38 }),
    mark({ name: 'txtLv', ...at(58, 114, 160, 34), valign: 'middle', fontSize: 24 }),
    note({ text: '神兵星级：', ...at(60, 352, 130, 50), valign: 'middle', fontSize: 22 }),
    box({ x: 276, y: 362, scale: 1.3 }, starRow({ name: 'starNow' })),
    piece('common/arrow_right.png', { name: 'arrow', x: 366, y: 360 }),
    box({ x: 502, y: 362, scale: 1.3 }, starRow({ name: 'starNext' })),
    growth('growth', 540, { x: 70, y: 404 }),
    group(
      'boxSkills',
      { y: 678, width: WIDTH, height: 130 },
      skillGrid1({ name: 'beSkill1', ...skillAt(0) }),
      skillGrid1({ name: 'beSkill2', ...skillAt(1) }),
      skillGrid1({ name: 'beSkill3', ...skillAt(2) }),
      skillGrid1({ name: 'beSkill4', ...skillAt(3) }),
    ),
    group(
      'boxCost',
      { y: 822, width: WIDTH, height: 150, through: true },
      note({ text: '升星材料', ...at(44, 26, 90, 60), ...middle }),
      costs('costs', { x: 140, y: 8 }),
      button({ name: 'btnStarUp', label: '升星', x: 444, y: 18, width: 190 }),
      redDot({ name: 'btnLvUpRed', x: 616, y: 12 }),
    ),
    heading({ name: 'fontMax', label: '恭喜您，毕业了', labelSize: 30, x: 100, y: 850 }),
  ),
);
