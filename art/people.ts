// The heroes by camp and job. Their place in the list is their number: the second Shu warrior has the body 201002.
import type { Look } from './looks';

/**
 * An entry holds neither camp nor job nor number, because all three come from where it stands in
 * the table. So a new person belongs at the end of a list: put one before 甘宁 and his body turns
 * from 101002 into 101003, and everybody after him in that list moves up as well.
 */
interface Person {
  /**
   * What heroNamed and bodyNamed search by, compared as a whole: 司马懿 doesn't find 魔化司马懿. It has to
   * be unique across all camps, since the search stops at the first match. drawName shows it for
   * cn and tw.
   */
  name: string;
  /**
   * What drawName writes in languages other than cn and tw, in smaller letters if it would get too
   * wide. No search goes by it: heroNamed('Guan Yu') throws.
   */
  english: string;
  /** What everybody knows about the looks of this one. */
  look?: Partial<Look>;
}

/**
 * The given look is spread last, so it wins over the two defaults: tails and a lute are added to a
 * woman without a beard, while a beard in the look would replace 'none'. This helper and the two
 * constants after it must stand before the table, which uses them while the module loads; a const
 * can't be read before its own line has run.
 */
const woman = (look: Partial<Look> = {}): Partial<Look> => ({ woman: true, beard: 'none', ...look });
/**
 * Lets the table name its people by position instead of by key. Without a look the key is still
 * there and holds undefined, so test its value, not whether the key exists.
 */
const p = (name: string, english: string, look?: Partial<Look>): Person => ({ name, english, look });
/**
 * The hair of eight people in four camps and the underworld of gods alike, from 黄盖 to 南华老仙: a
 * change here recolours them all.
 */
const snow = '#e4e1da';

/** people[camp][job] */
const people: Record<number, Record<number, readonly Person[]>> = {
  1: {
    1: [
      p('孙坚', 'Sun Jian', { head: 'turban', beard: 'full' }),
      p('甘宁', 'Gan Ning', { head: 'band', beard: 'goatee', weapon: 'hammer' }),
      p('太史慈', 'Taishi Ci', { head: 'helmet', weapon: 'halberd' }),
      p('周泰', 'Zhou Tai', { head: 'band', beard: 'none' }),
      p('黄盖', 'Huang Gai', { hair: snow, beard: 'full', weapon: 'hammer' }),
      p('孙尚香', 'Sun Shangxiang', woman({ head: 'feathers' })),
    ],
    2: [
      p('周瑜', 'Zhou Yu', { head: 'crown', beard: 'none', weapon: 'fan' }),
      p('陆逊', 'Lu Xun', { head: 'scholar', beard: 'none', weapon: 'fan' }),
      p('鲁肃', 'Lu Su', { head: 'scholar', beard: 'goatee', weapon: 'staff' }),
      p('张昭', 'Zhang Zhao', { head: 'scholar', beard: 'long', hair: snow }),
    ],
    3: [
      p('孙策', 'Sun Ce', { head: 'helmet', beard: 'none' }),
      p('凌统', 'Ling Tong', { head: 'band', beard: 'none' }),
      p('丁奉', 'Ding Feng', { head: 'helmet', beard: 'moustache' }),
    ],
    4: [
      p('吕蒙', 'Lü Meng', { head: 'hood' }),
      p('潘璋', 'Pan Zhang', { head: 'turban', beard: 'goatee' }),
      p('祖茂', 'Zu Mao', { head: 'band' }),
    ],
    5: [
      p('小乔', 'Xiao Qiao', woman({ head: 'tails', weapon: 'lute' })),
      p('大乔', 'Da Qiao', woman({ head: 'pins', weapon: 'lute' })),
      p('孙权', 'Sun Quan', { head: 'crown', beard: 'full', hair: '#6a3a2a', weapon: 'staff' }),
    ],
  },
  2: {
    1: [
      p('关羽', 'Guan Yu', {
        head: 'turban',
        beard: 'long',
        weapon: 'glaive',
        skin: '#e0906a',
        woman: false,
        main: '#2f7a4c',
      }),
      p('张飞', 'Zhang Fei', { head: 'helmet', beard: 'full', weapon: 'spear', skin: '#d8a078', main: '#3c4654' }),
      p('赵云', 'Zhao Yun', { head: 'winged', beard: 'none', weapon: 'spear', trim: '#dfe6ec', cape: '#f2f5f8' }),
      p('马超', 'Ma Chao', { head: 'feathers', beard: 'none', weapon: 'spear' }),
      p('魏延', 'Wei Yan', { head: 'helmet', beard: 'goatee', weapon: 'glaive' }),
      p('关平', 'Guan Ping', { head: 'band', beard: 'none', weapon: 'glaive' }),
    ],
    2: [
      p('诸葛亮', 'Zhuge Liang', { head: 'scholar', beard: 'goatee', weapon: 'fan', main: '#e6eef0', dark: '#5f8a96' }),
      p('庞统', 'Pang Tong', { head: 'turban', beard: 'moustache', weapon: 'staff' }),
      p('徐庶', 'Xu Shu', { head: 'bun', beard: 'none', weapon: 'fan' }),
      p('姜维', 'Jiang Wei', { head: 'crown', beard: 'none', weapon: 'staff' }),
    ],
    3: [
      p('黄忠', 'Huang Zhong', { head: 'helmet', beard: 'long', hair: snow }),
      p('马岱', 'Ma Dai', { head: 'band', beard: 'moustache' }),
      p('张星彩', 'Zhang Xingcai', woman({ head: 'feathers' })),
    ],
    4: [
      p('关银屏', 'Guan Yinping', woman({ head: 'tails', weapon: 'sword' })),
      p('王平', 'Wang Ping', { head: 'hood' }),
      p('廖化', 'Liao Hua', { head: 'turban', beard: 'moustache' }),
    ],
    5: [
      p('刘备', 'Liu Bei', { head: 'crown', beard: 'moustache', weapon: 'staff' }),
      p('黄月英', 'Huang Yueying', woman({ head: 'pins', weapon: 'staff', hair: '#6a4a2c' })),
      p('甘夫人', 'Lady Gan', woman({ head: 'pins', weapon: 'lute' })),
    ],
  },
  3: {
    1: [
      p('夏侯惇', 'Xiahou Dun', { head: 'helmet', beard: 'goatee', weapon: 'glaive' }),
      p('许褚', 'Xu Chu', { head: 'tiger', beard: 'full', weapon: 'hammer' }),
      p('典韦', 'Dian Wei', { head: 'band', beard: 'full', weapon: 'halberd' }),
      p('张辽', 'Zhang Liao', { head: 'winged', beard: 'moustache', weapon: 'halberd' }),
      p('曹仁', 'Cao Ren', { head: 'helmet', beard: 'none', weapon: 'spear' }),
      p('庞德', 'Pang De', { head: 'winged', beard: 'full', weapon: 'spear' }),
    ],
    2: [
      p('司马懿', 'Sima Yi', { head: 'scholar', beard: 'goatee', weapon: 'fan' }),
      p('郭嘉', 'Guo Jia', { head: 'bun', beard: 'none', weapon: 'fan' }),
      p('荀彧', 'Xun Yu', { head: 'scholar', beard: 'moustache', weapon: 'staff' }),
      p('曹植', 'Cao Zhi', { head: 'crown', beard: 'none', weapon: 'fan' }),
    ],
    3: [
      p('夏侯渊', 'Xiahou Yuan', { head: 'helmet', beard: 'moustache' }),
      p('曹休', 'Cao Xiu', { head: 'band', beard: 'none' }),
      p('徐晃', 'Xu Huang', { head: 'helmet', beard: 'goatee' }),
    ],
    4: [
      p('张郃', 'Zhang He', { head: 'band', beard: 'none', weapon: 'daggers' }),
      p('王异', 'Wang Yi', woman({ head: 'band', weapon: 'daggers' })),
      p('邓艾', 'Deng Ai', { head: 'hood' }),
    ],
    5: [
      p('曹操', 'Cao Cao', { head: 'crown', beard: 'goatee', weapon: 'staff' }),
      p('甄姬', 'Lady Zhen', woman({ head: 'pins', weapon: 'lute' })),
      p('蔡文姬', 'Cai Wenji', woman({ head: 'tails', weapon: 'lute' })),
    ],
  },
  4: {
    1: [
      p('吕布', 'Lü Bu', {
        head: 'feathers',
        beard: 'none',
        weapon: 'halberd',
        main: '#5a2f6e',
        dark: '#341a42',
        cape: '#c8402f',
      }),
      p('颜良', 'Yan Liang', { head: 'helmet', beard: 'moustache', weapon: 'glaive' }),
      p('文丑', 'Wen Chou', { head: 'winged', beard: 'full', weapon: 'spear' }),
      p('华雄', 'Hua Xiong', { head: 'tiger', beard: 'full', weapon: 'glaive' }),
      p('董卓', 'Dong Zhuo', { head: 'crown', beard: 'full', weapon: 'hammer' }),
    ],
    2: [
      p('贾诩', 'Jia Xu', { head: 'scholar', beard: 'goatee', weapon: 'fan' }),
      p('张角', 'Zhang Jiao', {
        head: 'turban',
        beard: 'long',
        weapon: 'staff',
        main: '#c79a2c',
        dark: '#7a5a1c',
        trim: '#ffd76c',
      }),
      p('陈宫', 'Chen Gong', { head: 'bun', beard: 'moustache', weapon: 'fan' }),
      p('袁绍', 'Yuan Shao', { head: 'crown', beard: 'moustache', weapon: 'staff' }),
    ],
    3: [
      p('公孙瓒', 'Gongsun Zan', { head: 'winged', beard: 'none' }),
      p('孟获', 'Meng Huo', { head: 'tiger', beard: 'full' }),
      p('吕玲绮', 'Lü Lingqi', woman({ head: 'feathers' })),
    ],
    4: [
      p('祝融', 'Zhurong', woman({ head: 'feathers', weapon: 'daggers' })),
      p('李儒', 'Li Ru', { head: 'hood' }),
      p('高顺', 'Gao Shun', { head: 'helmet', weapon: 'sword' }),
    ],
    5: [
      p('貂蝉', 'Diaochan', woman({ head: 'pins', weapon: 'lute', cape: '#f09ab8' })),
      p('华佗', 'Hua Tuo', { head: 'bun', beard: 'long', hair: snow, weapon: 'staff' }),
      p('汉献帝', 'Emperor Xian', { head: 'crown', beard: 'none', weapon: 'staff' }),
    ],
  },
  5: {
    1: [
      p('蚩尤', 'Chi You', { head: 'horns', beard: 'full', weapon: 'hammer' }),
      p('刑天', 'Xing Tian', { head: 'horns', beard: 'none', weapon: 'halberd' }),
      p('共工', 'Gonggong', { head: 'horns', beard: 'long', weapon: 'spear' }),
    ],
    2: [
      p('妲己', 'Daji', woman({ head: 'horns', weapon: 'fan' })),
      p('九婴', 'Jiuying', { head: 'horns', beard: 'none', weapon: 'staff' }),
      p('魔化司马懿', 'Dark Sima Yi', { head: 'horns', beard: 'goatee', weapon: 'fan' }),
    ],
    3: [p('罗刹', 'Rakshasa', woman({ head: 'horns' })), p('夜叉', 'Yaksha', { head: 'horns', beard: 'none' })],
    4: [
      p('修罗', 'Asura', { head: 'horns', beard: 'none', weapon: 'daggers' }),
      p('魅影', 'Phantom', woman({ head: 'hood', weapon: 'daggers' })),
    ],
    5: [
      p('孟婆', 'Meng Po', woman({ head: 'pins', weapon: 'staff', hair: snow })),
      p('幽姬', 'Youji', woman({ head: 'horns', weapon: 'lute' })),
    ],
  },
  6: {
    1: [
      p('二郎神', 'Erlang', { head: 'lotus', beard: 'none', weapon: 'spear' }),
      p('雷震子', 'Leizhenzi', { head: 'winged', beard: 'none', weapon: 'hammer' }),
      p('哪吒', 'Nezha', { head: 'tails', beard: 'none', weapon: 'spear' }),
    ],
    2: [
      p('左慈', 'Zuo Ci', { head: 'lotus', beard: 'long', hair: snow, weapon: 'staff' }),
      p('于吉', 'Yu Ji', { head: 'bun', beard: 'long', hair: snow, weapon: 'fan' }),
      p('南华老仙', 'Nanhua', { head: 'lotus', beard: 'long', hair: snow, weapon: 'staff' }),
    ],
    3: [p('后羿', 'Hou Yi', { head: 'band', beard: 'none' }), p('玄女', 'Xuannü', woman({ head: 'lotus' }))],
    4: [
      p('红拂', 'Hongfu', woman({ head: 'band', weapon: 'sword' })),
      p('剑仙', 'Sword Sage', { head: 'lotus', beard: 'goatee', weapon: 'sword' }),
    ],
    5: [
      p('嫦娥', "Chang'e", woman({ head: 'pins', weapon: 'lute' })),
      p('女娲', 'Nüwa', woman({ head: 'lotus', weapon: 'staff' })),
    ],
  },
  7: {
    1: [
      p('盘古', 'Pangu', { head: 'band', beard: 'full', weapon: 'hammer' }),
      p('帝江', 'Dijiang', { head: 'tiger', beard: 'full' }),
    ],
    2: [
      p('烛龙', 'Zhulong', { head: 'horns', beard: 'long', weapon: 'staff' }),
      p('伏羲', 'Fuxi', { head: 'lotus', beard: 'long', weapon: 'fan' }),
    ],
    3: [p('鲲鹏', 'Kunpeng', { head: 'feathers', beard: 'none' })],
    4: [p('混沌', 'Hundun', { head: 'hood', weapon: 'daggers' })],
    5: [p('西王母', 'Xiwangmu', woman({ head: 'crown', weapon: 'staff' }))],
  },
};

/**
 * A person together with the place worked out from the table. The look stays behind: whoever needs
 * it asks personOf, with body % 1000 as the number. The list is made once, when the module loads,
 * and runs by rising camp and then rising job, since whole-number keys of an object come in that
 * order however they are written.
 */
export interface Hero {
  /**
   * Camp times 100000, plus job times 1000, plus the place counted from one. 张星彩 is third among
   * the archers' row of camp 2, job 3: 200000 + 3000 + 2 + 1 = 203003. A list has room for 999
   * people; number 1001 of job 1 would get the body of the first one in job 2.
   */
  body: number;
  name: string;
  english: string;
  /**
   * From 1 to 7, the outer key of the table. Object.entries hands out keys as text, so it is
   * turned into a number first; otherwise a comparison such as camp === 2 would fail.
   */
  camp: number;
  /**
   * From 1 to 5 in every camp, the inner key of the table, and turned into a number for the same
   * reason.
   */
  job: number;
}

/** Everybody who has a name. */
export const heroes: readonly Hero[] = Object.entries(people).flatMap(([camp, jobs]) =>
  Object.entries(jobs).flatMap(([job, list]) =>
    list.map(({ name, english }, i) => ({
      body: Number(camp) * 100000 + Number(job) * 1000 + i + 1,
      name,
      english,
      camp: Number(camp),
      job: Number(job),
    })),
  ),
);

/** Nobody can call them: she who shows new players around, two who bring presents, and a god. */
const strangers = { 引路人: 405010, 送宝仙翁: 605004, 送礼婆婆: 405011, 财神: 605005 };
/**
 * These bodies are built like those of heroes, but no list holds them: 405010 would be the tenth
 * of camp 4, job 5, which has three people. So personOf finds nobody there, and drawName draws an
 * emblem instead of a name. The lists mustn't grow into them: camp 6, job 5 has two people and
 * room for one more before 605004 is taken.
 */
export const strangerBodies: readonly number[] = Object.values(strangers);
/** The people of the campaigns of old. Soldiers among them fight, as heroes do. */
export const commoners: readonly number[] = [104016, ...Array.from({ length: 9 }, (_, i) => 910001 + i)];

/**
 * Takes the three parts of a body in their order and gives the whole entry with its look. The
 * number counts from one, the list from zero: personOf(2, 1, 2) reads index 1 and finds 张飞. An
 * unknown camp or job, a number past the end or a number of 0 gives undefined instead of an error,
 * so callers have to deal with that.
 */
export const personOf = (camp: number, job: number, number: number): Person | undefined =>
  people[camp]?.[job]?.[number - 1];

/**
 * For callers that can't go on without the hero: the result is never undefined. bodyNamed looks
 * among the strangers first and comes here only for other names, so 财神 gives 605005 there but
 * throws here.
 */
export function heroNamed(name: string): Hero {
  const hero = heroes.find((one) => one.name === name);
  // Names the missing hero, so that a misspelt name shows up at once and not later as a wrong
  // body. bodyNamed passes this error on to its own caller.
  if (!hero) throw new Error(`There is no hero ${name}`);
  return hero;
}

/** Also of those whom nobody can call. */
export const bodyNamed = (name: string): number => new Map(Object.entries(strangers)).get(name) ?? heroNamed(name).body;
