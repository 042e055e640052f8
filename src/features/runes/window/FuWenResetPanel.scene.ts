import {
  at,
  box,
  button,
  costLine,
  group,
  inset,
  mark,
  middle,
  moneyItem,
  note,
  plainButton,
  plate,
  press,
  progress,
  scene,
  signButton,
  text,
} from '../../../gamekit/kit';
import { runeLines, runeSkills } from '../runeParts';
import { ALTAR, PAGE } from '../sizes';

const FOOT = PAGE - 84;
const SIDE = 262;

/** What the rune has, or what it could have instead. */
const side = <const N extends string>(name: N, x: number, tone: 'blue' | 'red', attributes: string, skills: string) =>
  group(
    name,
    { x, y: ALTAR, width: SIDE, height: 380, through: true },
    inset(0, 20, SIDE, 362),
    plate({ label: attributes, tone, x: (SIDE - 170) / 2, width: 170 }),
    runeLines('attributes', SIDE - 12, { x: 12, y: 44 }),
    plate({ label: skills, tone, x: (SIDE - 170) / 2, y: 146, width: 170 }),
    runeSkills('skills', SIDE - 24, 1, { x: 14, y: 184 }),
    text({ name: 'unknown', text: '???', ...at(0, 60, SIDE, 60), ...middle, fontSize: 34 }),
    text({ name: 'unknownSkills', text: '???', ...at(0, 240, SIDE, 60), ...middle, fontSize: 34 }),
  );

export const FuWenResetPanelScene = scene(
  'fuwen/FuWenResetPanel',
  box(
    { width: 600, height: PAGE, through: true },
    side('current', 30, 'blue', '兵符属性', '兵符技能'),
    side('pending', 308, 'red', '重铸属性', '重铸技能'),
    plainButton(
      {
        name: 'txtSkillPre',
        label: '技能预览',
        labelSize: 20,
        labelColor: '#24774b',
        x: 400,
        y: ALTAR + 380,
        width: 130,
        height: 60,
      },
      press(),
    ),
    group(
      'isNeed',
      { x: 30, y: ALTAR + 390, width: 370, height: 60, through: true },
      progress({ name: 'imgBar', tone: 'gold', width: 360 }),
      mark({ name: 'txtJD', ...at(0, 0, 360, 26), ...middle, fontSize: 18, stroke: 4 }),
      note({ name: 'txtCnt', ...at(0, 28, 360, 28), ...middle, fontSize: 20 }),
    ),
    signButton('help', { name: 'btnRule', x: 528, y: ALTAR + 382, width: 56, height: 56 }),
    group(
      'boxCost',
      { y: ALTAR + 454, width: 600, height: 44, through: true },
      note({ name: 'label', text: '重铸材料：', height: 40, valign: 'middle', fontSize: 20 }),
      costLine({ name: 'gold' }),
      costLine({ name: 'essence' }),
    ),
    moneyItem({ name: 'item1', x: 110, y: ALTAR + 500 }),
    moneyItem({ name: 'item2', x: 320, y: ALTAR + 500 }),
    button({ name: 'btnRefresh', label: '重铸', tone: 'gold', x: 200, y: FOOT }),
    button({ name: 'btnSave', label: '保存', x: 314, y: FOOT }),
  ),
);
