import { ItemConst } from '../../../src/data/ItemConst';
import { valley as plan } from '../../../src/features/caves/maps/plans';
import { Field } from '../../fight/fields';
import { people } from '../people';
import type { Story } from '../story';
import { things } from '../things';

const { ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZUANSHI, ITEM_ZHAOJINLIN } = ItemConst;
const { elder, liuBei, guanYu, zhangFei, scholar, cook, innkeeper, prisoner, rebel, captain, zhangJiao } = people;

const chest = { body: 30_001, way: 1 } as const;
const soldiers = [401002, 401003, 403002, 402003, 404002];

/** Those who look for help in the village first have an easy war; those who cross the river at once have none. */
export const valley: Story = {
  id: 1,
  name: '大破黄巾',
  about:
    '黄巾贼占了北岸，村子夜夜火起。<br/>刘备三兄弟路过此地，村长前来求助。<br/><br/>北岸守备森严，先在南岸走走：有人会指点兵法，有人会加入队伍，饿了还有烤鸡。',
  plan,
  start: 'S',
  way: -1,
  field: Field.GREEN_WOOD,
  last: 'Z',
  soldier: rebel.body,
  opening: [
    { look: 'U' },
    { say: [[captain, '弟兄们，今晚再去南岸抢一回！']] },
    { back: true },
    {
      say: [
        [zhangFei, '大哥，北岸全是黄巾贼！俺这就杀过去！'],
        [liuBei, '三弟且慢，先听听村里人怎么说。'],
      ],
    },
  ],
  beings: {
    A: {
      body: elder.body,
      badge: 2,
      events: [
        {
          talk: [
            [elder, '壮士！黄巾贼抢了我们的粮食，渡口也被他们占了。'],
            [liuBei, '老人家放心，我们兄弟正是为此而来。'],
            [elder, '贼兵人多，硬拼不得。老朽年轻时也读过兵书，三条计策，壮士挑一条吧。'],
          ],
        },
        { strategies: 3 },
      ],
      scene: [
        { say: [[elder, '南边客栈里住着几位侠士，东边的老学究满腹韬略，都去见见吧。']] },
        { walk: 'A', to: 'T', speed: 320 },
        { back: true },
      ],
    },
    C: {
      body: cook.body,
      badge: 1,
      stays: true,
      events: [
        { talk: [[cook, '哎呀，我的母鸡跑丢了！准是往南边湖边去了。找回来，我给你们做大盘烤鸡！']] },
        { wants: things.hen, about: '厨娘的母鸡跑丢了。<br/>有人看见它往南边的湖边去了。' },
        { meal: 0.7, about: '香喷喷的大盘烤鸡！<br/>活着的武将恢复七成血量。' },
      ],
    },
    G: { body: 30_008, after: ['C1'], events: [{ finds: things.hen, about: '抓到了！快给厨娘送回去。' }] },
    D: {
      body: innkeeper.body,
      badge: 1,
      stays: true,
      events: [
        { talk: [[innkeeper, '客官来得巧，小店住着四位好汉，都恨透了黄巾贼。请一位同行吧！']] },
        { companions: [201003, 405002, 203001, 302002] },
      ],
    },
    E: {
      body: scholar.body,
      badge: 1,
      stays: true,
      way: -1,
      events: [
        { talk: [[scholar, '想学兵法？先答老夫一题。老夫只问一遍。']] },
        {
          riddle: '太平道起事时，喊的是哪一句？',
          answers: ['苍天已死，黄天当立', '王侯将相，宁有种乎', '宁教我负天下人', '既生瑜，何生亮'],
          wrong: '老学究连连摇头：“回去多读书！”',
        },
        { strategies: 4 },
      ],
    },
    H: {
      body: rebel.body,
      way: 1,
      events: [
        {
          fight: 1,
          strength: 0.45,
          leader: '山贼',
          about: '一伙山贼占了山洞，洞里好像藏着什么。',
          team: soldiers.slice(0, 3),
        },
      ],
    },
    J: { ...chest, events: [{ chest: 1, goods: { [ITEM_GOLD]: 60_000, [ITEM_YINGHUN]: 2000 } }] },
    Q: { ...chest, events: [{ chest: 1, goods: { [ITEM_JINJIEGUO]: 60 } }] },
    M: { events: [{ trap: 0.12, about: '桥板下藏着竹刺！全队受了伤' }] },
    B: {
      body: rebel.body,
      way: 1,
      events: [
        {
          fight: 1,
          strength: 0.55,
          leader: '黄巾兵',
          about: '守桥的黄巾兵。<br/>东边还有一座小桥，没有人看守……',
          team: soldiers.slice(0, 4),
        },
      ],
      scene: [
        { look: 'L' },
        { say: [[rebel, '桥丢了！快去报信！']] },
        { walk: 'L', to: 'U', speed: 320 },
        { back: true },
      ],
    },
    L: {
      body: rebel.body,
      way: 1,
      until: ['B'],
      events: [{ fight: 1, strength: 0.45, leader: '黄巾斥候', about: '落单的斥候。', team: soldiers.slice(0, 2) }],
    },
    K: {
      body: captain.body,
      way: -1,
      events: [
        {
          fight: 2,
          strength: 0.64,
          leader: '黄巾渠帅',
          about: '他背后的山坳里，箱子闪闪发光。',
          team: soldiers,
        },
      ],
    },
    N: { ...chest, body: 30_002, events: [{ chest: 2, goods: { [ITEM_ZUANSHI]: 100, [ITEM_ZHAOJINLIN]: 3 } }] },
    U: {
      body: captain.body,
      way: 1,
      events: [
        {
          fight: 2,
          strength: 0.77,
          leader: '黄巾渠帅',
          about: '营门紧闭，渠帅亲自把守。',
          team: soldiers,
        },
      ],
      scene: [{ say: [[captain, '快……快去禀报天公将军！']] }],
    },
    V: {
      body: 30_004,
      events: [{ nectar: true, about: '贼人抢来的杨枝甘露。<br/>所有武将恢复全部血量，阵亡的也能复活。' }],
    },
    W: {
      body: 30_007,
      events: [{ talk: [[guanYu, '这是他们的作战图。知己知彼，百战不殆。']] }, { strategies: 4 }],
    },
    O: {
      body: prisoner.body,
      badge: 1,
      way: -1,
      events: [
        { talk: [[prisoner, '我们是来剿匪的官军，中了妖术才被擒。放了我们，愿助将军一臂之力！']] },
        { companions: [304002, 303001, 103001, 405003] },
      ],
    },
    X: {
      body: captain.body,
      way: -1,
      events: [
        {
          fight: 2,
          strength: 0.8,
          leader: '黄巾力士',
          about: '坛前的力士，刀枪不入。',
          team: [...soldiers, 401005],
        },
      ],
    },
    Z: {
      body: zhangJiao.body,
      way: 1,
      badge: 2,
      events: [
        {
          talk: [
            [zhangJiao, '苍天已死，黄天当立！尔等凡人，也敢闯我法坛？'],
            [zhangFei, '少装神弄鬼！吃俺一矛！'],
          ],
        },
        {
          fight: 3,
          strength: 1.04,
          leader: '张角',
          about: '天公将军张角，能呼风唤雨。',
          team: [402002, 401002, 401003, 404002, 405002, 402001],
        },
      ],
      scene: [{ say: [[liuBei, '黄巾已破，乡亲们可以安心过冬了。']] }],
    },
    Y: {
      ...chest,
      body: 30_002,
      after: ['Z'],
      events: [{ chest: 2, goods: { [ITEM_ZUANSHI]: 200, [ITEM_GOLD]: 200_000 } }],
    },
  },
};
