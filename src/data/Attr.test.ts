import { beforeEach, expect, test } from 'vitest';
import { Global } from '../base/Global';
import { resetStores } from '../engine/store';
import { Attr } from './Attr';

beforeEach(resetStores);

test.each([
  ['a plain number', Attr.ATK, 1200, '+攻击  1200', '攻击  +1200'],
  ['a percentage', Attr.BAOJI, 1550, '+暴击  15.5%', '暴击  +15.5%'],
  ['a small percentage', Attr.BAOJI, 5, '+暴击  0.05%', '暴击  +0.05%'],
  ['a loss', Attr.SPEED_RATE, -300, '-速度  3%', '速度  -3%'],
  ['nothing', Attr.BAOJI, 0, '-暴击  0', '暴击  -0'],
  ['a name that says it all', Attr.PHY_HURT_ADD_RATE, 500, '物理增伤  ', '物理增伤  '],
  ['an immunity', Attr.STATUS_MIANYI_RATE4, -1, '禁魔免疫  ', '禁魔免疫  '],
  ['a curio that counts things', Attr.QIWU_SPECIAL_ATTR_34, 20, '+增加武将背包容量  20', '增加武将背包容量  +20'],
  ['a value that only combat knows', Attr.HP_COMBAT, 30, '', ''],
  ['an unknown attribute', 999, 30, '', ''],
])('%s', (_, key, value, signFirst, signAtValue) => {
  expect(Attr.toString({ key, value })).toBe(signFirst);
  expect(Attr.toString2({ key, value })).toBe(signAtValue);
});

test('a panel may choose its own signs', () => {
  expect(Attr.toString2({ key: Attr.HP, value: 8 }, '↑', '↓')).toBe('血量  ↑8');
  expect(Attr.toString2({ key: Attr.HP, value: -8 }, '↑', '↓')).toBe('血量  ↓8');
});

test('the hit total of a fight shares its number with an attribute of heroes', () => {
  expect(Attr.HT_COUNT).toBe(Attr.JOB_HURTDEF_RATE3);
  expect(Attr.getKeyName(Attr.HT_COUNT)).toBe('游侠伤害减免');
});

test('edition 2 has names of its own', () => {
  const badge = { key: Attr.SHENBING_OWN_HP_RATE, value: 100 };
  expect(Attr.getAttrName(badge)).toBe('神兵基础血量');
  Global.EDITION = 2;
  expect(Attr.toString2(badge)).toBe('徽章基础血量  +1%');
  expect(Attr.getKeyName(badge.key)).toBe('神兵基础血量');
  Global.EDITION = 3;
  expect(Attr.getAttrName(badge)).toBe('神兵基础血量');
});
