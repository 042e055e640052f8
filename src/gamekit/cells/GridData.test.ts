import { expect, test } from 'vitest';
import { set } from '../../engine/set';
import {
  HeroBriefInfo,
  HeroHeadInfo,
  ItemEquipInfo,
  ItemGemInfo,
  ItemInfo,
  ItemSuipianInfo,
  PetInfo,
  QiLingInfo,
  ShenbingInfo,
  SkillInfo,
  YupeiInfo,
} from '../../net/records';
import { DataSkill, type GridData } from './GridData';
import { GridDataFactory, type Thing } from './GridDataFactory';

const made = <T extends object>(type: new () => T, fields: Partial<T> = {}) => set(new type(), fields);
const item = (fields: Partial<ItemInfo>) => made(ItemInfo, { icon: 7, rare: 2, ...fields });
const fragment = (star: number) =>
  item({ mainType: 1, subType: 2, cnt: 12, suipian: [made(ItemSuipianInfo, { star, camp: 3, fullcnt: 50 })] });
const equip = made(ItemEquipInfo, { rare: 5, level: 3, job: 4 });
const activeItem = item({ rare: 5 });

const res = (path: string) => `${path}.png`;
const answers = (data: GridData) => ({
  icon: data.getIconUrl(),
  color: data.getColor(),
  left: data.getImage1(),
  right: data.getImage2(),
  stars: [data.getStars(), data.getVStars()],
  exp: [data.getExp(), data.getExpMax()],
});
const plain = { icon: res('equipment/7'), color: 2, left: '', right: '', stars: [0, 0], exp: [0, 0] };

test.each<[what: string, kind: string, thing: Thing, shown: Partial<ReturnType<typeof answers>>]>([
  ['an item without a picture', 'DataItem', item({ icon: 0, gem: [new ItemGemInfo()] }), { icon: '' }],
  [
    'equipment, whatever else it carries',
    'DataEquip',
    item({ equip: [equip], suipian: [new ItemSuipianInfo()] }),
    { right: res('grid/icon_zhiye4'), stars: [0, 3] },
  ],
  [
    'a fragment without stars',
    'DataSuiPian',
    fragment(0),
    { left: res('grid/camp3'), right: res('grid/image_suipian'), exp: [12, 50] },
  ],
  [
    'a fragment of a hero with seven stars',
    'DataSuiPian',
    fragment(7),
    { color: 5, left: res('grid/camp3'), right: res('grid/image_suipian'), stars: [7, 0], exp: [12, 50] },
  ],
  ['a pendant', 'DataYuPei', item({ yupei: [made(YupeiInfo, { lv: 4 })] }), {}],
  ['a weapon spirit', 'DataQiling', made(QiLingInfo, { icon: 7, rare: 2 }), {}],
  [
    'a hero',
    'DataHero',
    made(HeroBriefInfo, { icon: 8, star: 12, camp: 1, job: 2, hp: 30, hpMax: 90, cnt: 5 }),
    {
      icon: res('head/8'),
      color: 6,
      left: res('grid/camp1'),
      right: res('grid/icon_zhiye2'),
      stars: [12, 0],
      exp: [30, 90],
    },
  ],
  [
    'a monster',
    'DataMonsterSimple',
    made(HeroHeadInfo, { icon: 8, star: 4 }),
    { icon: res('head/8'), color: 4, stars: [4, 0] },
  ],
  ['a pet', 'DataPet', made(PetInfo, { head: 7, star: 3, activeItem }), { color: 5, stars: [3, 0] }],
  ['a divine weapon', 'DataShenbing', made(ShenbingInfo, { head: 7, rare: 1, activeItem }), { color: 5 }],
])('%s is shown as what it is', (_, kind, thing, shown) => {
  const data = GridDataFactory.getGridData(thing);
  expect(data.constructor.name).toBe(kind);
  expect(answers(data)).toEqual({ ...plain, ...shown });
  // A dialog may keep it while others are made.
  expect(GridDataFactory.getGridData(thing)).not.toBe(data);
});

test('a light plays over heroes from ten stars on', () => {
  const lights = [9, 10].map((star) => GridDataFactory.getGridData(made(HeroBriefInfo, { star })).iconEffect);
  expect(lights).toEqual([0, 10443]);
});

test('a skill has its picture under a number written as text', () => {
  const skill = new DataSkill(made(SkillInfo, { icon: '301', lv: 4, desc: 'burns' }));
  expect([skill.getIconUrl(), skill.lv, skill.rare, skill.desc1]).toEqual([res('skill/301'), 4, 0, 'burns']);
});
