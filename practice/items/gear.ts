// What heroes wear: equipment, treasures, crystals, gems, runes and pendants.
import { type ItemKind, iconOf } from '../../art/items';
import { pendantIcon } from '../../art/jade';
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import type { AttrInfo } from '../../src/net/records';
import { pointsOf } from '../heroes/points';
import { dragonSkill, signSkill, signs, skillPoints, skills } from '../runes/skills';
import { filled, offers, type Template } from './template';

const { ATK, DEF, HP, SPEED, BAOJI, POJIA, GEDANG, JINGZHUN, MIANKONG_RATE } = AttrId;
const attr = (key: number, value: number): AttrInfo => ({ key, value: Math.round(value) });

/** By rarity, from 1. */
const makes = ['新兵', '精锐', '百炼', '名将', '霸王', '传世', '神铸'];
const suits = ['', '', '', '虎豹骑', '白马义从', '赤壁烈火', '真龙'];

const slots: { kind: ItemKind; names: string[]; main: number; other: number; about: string }[] = [
  {
    kind: 'weapon',
    names: ['长剑', '大刀', '方天戟', '宝弓', '羽扇', '法杖', '战斧', '铜锤'],
    main: ATK,
    other: BAOJI,
    about: '武器',
  },
  { kind: 'clothes', names: ['铠甲', '战袍', '重甲', '头盔'], main: HP, other: GEDANG, about: '衣甲' },
  { kind: 'shoes', names: ['战靴'], main: SPEED, other: DEF, about: '鞋履' },
  {
    kind: 'ornament',
    names: ['戒指', '发簪', '项链', '护腕', '头冠', '腰带'],
    main: DEF,
    other: JINGZHUN,
    about: '饰品',
  },
];
const strength: Record<number, number> = { [ATK]: 120, [DEF]: 60, [HP]: 900, [SPEED]: 8 };
/** Of an attribute on a piece of some rarity. */
export const worth = (key: number, rare: number) => (strength[key] ?? 150) * rare ** 1.6;

/** From this rarity on there is a piece of each kind for every job: at first one and the same. */
const JOBS_RARE = 5;
const SUITS = 4;
const JOBS = 5;

/**
 * Eight pieces for every rarity and slot. The rarer ones belong to a suit, or help heroes of one job or camp.
 */
const equipment = slots.flatMap(({ kind, names, main, other, about }, slot) =>
  makes.flatMap((make, tier) =>
    Array.from({ length: 8 }, (_, n): Template => {
      const rare = tier + 1;
      const number = tier * 8 + n;
      const firstJob = rare >= JOBS_RARE ? 8 - JOBS : 8;
      const job = n >= firstJob ? n - firstJob + 1 : 0;
      const hasSuit = rare >= 4 && n < SUITS && !job;
      const camp = rare >= 3 && n >= SUITS && !job ? 1 + ((tier + n) % 6) : 0;
      const look = job && rare === JOBS_RARE ? 0 : n;
      const level = rare >= 4 ? look % 4 : 0;
      /** Stars make it better, too. */
      const worthOf = (key: number) => attr(key, worth(key, rare) * (1 + level / 10));
      const own = [worthOf(main), worthOf(other)].slice(0, rare > 1 ? 2 : 1);
      return {
        id: iconOf(kind, number),
        icon: iconOf(kind, tier * 8 + look),
        mainType: ItemConst.MAINTYPE_EQUIP,
        subType: slot + 1,
        name: filled('{1}{2}', hasSuit ? suits[tier] : make, names[look % names.length]),
        rare,
        desc1: about,
        price: 200 * rare ** 2,
        sellType: 1,
        iconEffect: rare === 7 ? 10440 : 0,
        equip: [
          {
            rare,
            level,
            attr: own,
            suit: hasSuit
              ? [
                  {
                    id: rare,
                    name: suits[tier],
                    num: 4,
                    attr: [ATK, HP, MIANKONG_RATE].map((key) => attr(key, worth(key, rare))),
                  },
                ]
              : [],
            job,
            jobAttr: job ? [attr(ATK, worth(ATK, rare)), attr(POJIA, 300 * rare)] : [],
            camp,
            campAttr: camp ? [attr(HP, worth(HP, rare)), attr(GEDANG, 250 * rare)] : [],
            args: rare >= 6 && n % 2 ? [0, 12, 0, 0, 80, 40, 0, 0] : [],
            zhanli: String(pointsOf(own)),
            qilings: rare >= 5 ? [0, -1, -1] : [],
          },
        ],
      };
    }),
  ),
);

/** The same piece for another job, by its place on a hero. */
export const pieceFor = (place: number, job: number) =>
  equipment.find(({ subType, equip }) => subType === place && equip?.[0]?.job === job);

const relics = ['金钟', '葫芦', '宝珠', '战鼓', '宫灯', '鬼面', '玉笛', '宝盾'];
const treasures = makes.slice(0, 6).flatMap((_, tier) =>
  relics.map((relic, n): Template => {
    const rare = tier + 1;
    const id = iconOf('treasure', tier * 8 + n);
    const kinds = [ATK, HP, BAOJI].slice(0, 1 + Math.ceil(rare / 3));
    const own = kinds.map((key) => attr(key, (worth(key, rare) * (1 + n / 10)) / 2));
    return {
      id,
      icon: id,
      mainType: ItemConst.MAINTYPE_EQUIP,
      subType: ItemConst.EQUIP_SUBTYPE_SHENQI,
      name: filled('{1}{2}', ['粗陶', '青铜', '白银', '鎏金', '翡翠', '上古'][tier], relic),
      rare,
      desc1: '宝物',
      iconEffect: rare === 6 ? 10441 : 0,
      equip: [
        {
          rare,
          level: n % (rare + 1),
          exp: 20 * n,
          zhanli: String(pointsOf(own)),
          // The last ones can rise no further.
          args: [Number(tier === 5)],
          attr: own,
        },
      ],
    };
  }),
);

const crystals = makes.slice(1, 6).map((_, tier): Template => {
  const rare = tier + 2;
  const id = iconOf('crystal', tier);
  const own = [ATK, HP].map((key) => attr(key, worth(key, rare)));
  return {
    id,
    icon: id,
    mainType: ItemConst.MAINTYPE_EQUIP,
    subType: ItemConst.EQUIP_SUBTYPE_SHUIJIN,
    name: filled('{1}级水晶', rare),
    rare,
    desc1: '水晶',
    equip: [{ rare, attr: own, zhanli: String(pointsOf(own)) }],
  };
});

/** Two kinds of each shape: triangles, squares, circles. */
const stones: [name: string, key: number][] = [
  ['猛虎石', ATK],
  ['磐石', DEF],
  ['灵泉石', HP],
  ['鹰眼石', BAOJI],
  ['玄甲石', GEDANG],
  ['疾风石', SPEED],
];
const SHAPES = 3;
const LEAST_GEM = 2;
/** The same gem, so much rarer. */
export const gemAbove = (gem: number) => gem + stones.length;
const gems = [2, 3, 4, 5, 6].flatMap((rare) =>
  stones.map(([name, key], n): Template => {
    const id = iconOf('gem', (rare - LEAST_GEM) * stones.length + n);
    return {
      id,
      icon: id,
      mainType: ItemConst.MAINTYPE_GEM,
      subType: (n % SHAPES) + 1,
      rare,
      name: filled('{1}级{2}', rare - 1, name),
      desc1: '宝石',
      desc2: '炼宝时镶嵌在宝物四周，提升武将属性。',
      gem: [{ gemType: (n % SHAPES) + 1, attrType: n + 1, attrs: [attr(key, worth(key, rare) / 2)] }],
    };
  }),
);

const COMBINATIONS = '一个高级技能，或两个中级技能';
/** What rare runes can do besides. */
const moreSkills = skills.filter(({ lv }) => lv === 2);
const runes = signs.flatMap((sign, n) =>
  [2, 3, 4, 5, 6].map((rare): Template => {
    const id = iconOf('rune', (rare - 2) * signs.length + n);
    const learned = rare >= 4 ? [signSkill(n, rare), ...moreSkills.slice(0, rare - 4)] : [];
    const attrs = [
      attr(ATK, worth(ATK, rare)),
      ...(rare > 4 ? [attr(HP, worth(HP, rare))] : []),
      attr(POJIA, 200 * rare),
    ];
    return {
      id,
      icon: id,
      mainType: ItemConst.MAINTYPE_FUWEN,
      subType: n + 1,
      rare,
      name: filled('{1}兵符', sign),
      desc1: '兵符',
      desc2: rare > 4 ? COMBINATIONS : '',
      iconEffect: rare === 6 ? 10440 : 0,
      fuwen: [
        {
          id,
          lv: rare * 2,
          fenjieGet: 10 * rare,
          zhanli: String(pointsOf(attrs) + skillPoints(learned)),
          attrs,
          skills: learned,
        },
      ],
    };
  }),
);

/** One and the same rune, as it is refined step by step. */
export const dragonRunes = [0, 1, 2, 3].map((step): Template => {
  const id = ItemConst.ITEM_DRAGON_RUNE + step;
  const attrs = [ATK, HP].map((key) => attr(key, worth(key, 6)));
  return {
    id,
    icon: id,
    mainType: ItemConst.MAINTYPE_FUWEN,
    subType: signs.length + 1,
    rare: 6,
    name: step ? filled('天龙符+{1}', step) : '天龙符',
    desc1: '兵符',
    desc2: COMBINATIONS,
    iconEffect: 10441,
    fuwen: [
      {
        id,
        lv: 10,
        fenjieGet: 120,
        zhanli: String(pointsOf(attrs)),
        attrs,
        skills: [dragonSkill()],
      },
    ],
  };
});

const beasts = ['青龙佩', '白虎佩', '朱雀佩', '玄武佩', '麒麟佩'];
const pendantsOf = (...rarities: number[]) =>
  beasts.flatMap((name, n) =>
    rarities.map((rare): Template => {
      const id = pendantIcon(n, rare);
      return {
        id,
        icon: id,
        mainType: ItemConst.MAINTYPE_YUPEI,
        subType: n + 1,
        rare,
        name,
        desc1: '玉佩',
        yupei: [
          {
            yupeiType: n + 1,
            job: n + 1,
            attrs: [attr(HP, worth(HP, rare)), attr(DEF, worth(DEF, rare))],
            jobAttrs: rare > 3 ? [attr(ATK, worth(ATK, rare))] : [],
          },
        ],
      };
    }),
  );
const pendants = pendantsOf(3, 5, 6);
export const otherPendants = pendantsOf(2, 4);

export const gear: readonly Template[] = [
  ...[equipment, treasures, crystals, gems, runes, pendants].flat(),
  {
    id: iconOf('rune', 900),
    icon: iconOf('rune', 900),
    name: '自选兵符',
    rare: 6,
    desc1: '兵符',
    mainType: ItemConst.MAINTYPE_ITEM,
    subType: ItemConst.ITEM_SUBTYPE_COMMON,
    desc2: '自己选定属性与技能的兵符。',
    opflag: offers(ItemConst.ITEM_OP_FUWEN_SELECT),
  },
];
