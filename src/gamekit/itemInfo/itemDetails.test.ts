/*
 * Checks what `detailsOf` tells about equipment, pendants, weapon spirits and plain items. Records
 * are built with just the fields that matter and go through `GridDataFactory`, so its choice of
 * data class is tested along with the texts. `read` then turns the resulting lines into short
 * strings to compare.
 */
import { expect, test } from 'vitest';
import { AttrId } from '../../data/attributes';
import { set } from '../../engine/set';
import { EquipSuitInfo, ItemEquipInfo, ItemInfo, ItemQiLingInfo, YupeiInfo } from '../../net/records';
import { GridDataFactory } from '../cells/GridDataFactory';
import { detailsOf, type Lines } from './itemDetails';

const { ATK, HP, BAOJI, STATUS_MIANYI_RATE1 } = AttrId;
const attr = (key: number, value: number) => ({ key, value });
const item = (fields: Partial<ItemInfo>) => GridDataFactory.getGridData(set(new ItemInfo(), fields));
/**
 * A `subType` of 1 is a piece that soul casting can improve; the test below passes 6 for a
 * treasure.
 */
const equip = (fields: Partial<ItemEquipInfo>, subType = 1) =>
  item({ mainType: 2, subType, equip: [set(new ItemEquipInfo(), fields)] });
const suit = set(new EquipSuitInfo(), {
  id: 4,
  name: '虎豹骑',
  num: 4,
  attr: [attr(ATK, 100), attr(HP, 900), attr(BAOJI, 500)],
});

/** As it is read: "攻击 100 (2件激活)", in brackets while it is not in effect. */
const read = (content?: Lines) =>
  content && [
    content.title,
    ...content.lines.map(({ name, value, extra, condition, isOff }) => {
      // Empty parts drop out, so an attribute without a value reads as its name alone.
      const line = [name, value, extra.trim(), condition].filter(Boolean).join(' ');
      return isOff ? `[${line}]` : line;
    }),
  ];

test('a suit tells what each number of pieces brings, and on a hero what is in effect', () => {
  const sword = equip({ suit: [suit], jobAttr: [attr(ATK, 1)] });
  expect(read(detailsOf(sword).bonus)).toEqual(['虎豹骑（4件）', '攻击 100', '血量 900', '暴击 5%']);
  // With two pieces worn, only the first line is in effect, as the lines need 2, 3 and 4 pieces.
  expect(read(detailsOf(sword, 2).bonus)).toEqual([
    '虎豹骑（2/4）',
    '攻击 100 (2件激活)',
    '[血量 900 (3件激活)]',
    '[暴击 5% (4件激活)]',
  ]);
});

test('soul casting adds to the attributes, and to what a job gets', () => {
  // The gains start at index 4: 80 for the first attribute, and 40, read as 0.4%, for the second.
  // The 12 at index 1 is for the job: 12% of 10.01% is 1.2012%.
  const cast = {
    args: [0, 12, 0, 0, 80, 40],
    attr: [attr(ATK, 700), attr(BAOJI, 0)],
    job: 2,
    jobAttr: [attr(BAOJI, 1001)],
  };
  const { attributes, bonus } = detailsOf(equip(cast));
  expect(read(attributes)).toEqual(['装备属性', '攻击 700 +80(铸魂)', '暴击 0 +0.4%(铸魂)']);
  expect(read(bonus)).toEqual(['属性限定激活：法师', '暴击 10.01% +1.2012%(铸魂)']);
  // The same `args` on a treasure add nothing to its attributes.
  expect(read(detailsOf(equip(cast, 6)).attributes)).toEqual(['宝物属性', '攻击 700', '暴击 0']);
});

test('the bonus of a camp, of a pendant, and immunities without a number', () => {
  const { bonus } = detailsOf(equip({ camp: 3, campAttr: [attr(HP, 5)] }));
  expect(read(bonus)).toEqual(['阵营限定激活：魏', '血量 5']);
  const attrs = [attr(STATUS_MIANYI_RATE1, 5000)];
  const pendant = item({
    mainType: 7,
    yupei: [set(new YupeiInfo(), { lv: 3, attrs, job: 1, jobAttrs: attrs })],
  });
  const { level, attributes, bonus: ofJob } = detailsOf(pendant);
  expect([level, read(attributes), read(ofJob)]).toEqual([
    3,
    ['装备属性', '眩晕免疫'],
    ['职业限定激活：战士', '眩晕免疫'],
  ]);
});

test('a weapon spirit among the items shows its attributes and level, a plain item its description', () => {
  const spirit = set(new ItemQiLingInfo(), { lv: 9, attrs: [attr(ATK, 5)] });
  const details = detailsOf(item({ mainType: 4, desc2: 'spirit', qilingItem: [spirit] }));
  // The item's own `desc2` is dropped in favour of the spirit inside it.
  expect([details.level, details.description, read(details.attributes)]).toEqual([9, '', ['器灵属性', '攻击 5']]);
  expect(detailsOf(item({ mainType: 1, desc2: 'tea' }))).toEqual({
    description: 'tea',
    level: 0,
    power: '',
    skills: [],
  });
});
