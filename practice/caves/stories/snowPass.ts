import { ItemConst } from '../../../src/data/ItemConst';
import { snowPass as plan } from '../../../src/features/caves/maps/plans';
import { Field } from '../../fight/fields';
import { people } from '../people';
import type { Step, Story } from '../story';
import { things } from '../things';

const { ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZUANSHI, ITEM_ZHAOJINLIN } = ItemConst;
const { caoCao, yuanShao, gongsunZan, guanYu, woodcutter, guard, officer, huaXiong, pangDe } = people;

const soldiers = [404003, 401004, 303002, 402003, 304001];
const patrol = { body: guard.body, way: 1 } as const;
const late: readonly Step[] = [{ hint: '耽搁了一阵，酒又凉了一分，华雄的士气更盛了' }];

/** Guan Yu wants to be back before his wine is cold. Whoever fights on his way without need meets a stronger general. */
export const snowPass: Story = {
  id: 2,
  name: '温酒斩华雄',
  about:
    '汜水关大雪，华雄连斩联军数将。<br/>关羽请战，曹操亲手斟上一杯热酒。<br/><br/>每多打一场不必要的仗，酒就凉一分，华雄也更难对付。那杯酒，得胜归来再喝吧。',
  plan,
  start: 'S',
  way: -1,
  field: Field.SNOW,
  last: 'Z',
  soldier: guard.body,
  opening: [
    { look: 'Z' },
    { say: [[huaXiong, '联军无人了吗？谁敢出来与我一战！']] },
    { back: true },
    {
      say: [
        [guanYu, '关某愿往，斩华雄之首献于帐下。'],
        [caoCao, '好！将军先饮了这杯热酒再上马。'],
        [guanYu, '酒且斟下，某去便来。'],
      ],
    },
  ],
  beings: {
    C: {
      body: caoCao.body,
      badge: 1,
      stays: true,
      way: -1,
      events: [
        { talk: [[caoCao, '将军此去要快。酒若还热着，曹某另有重赏！这三条计策，将军挑一条带上。']] },
        { strategies: 4 },
      ],
    },
    Q: {
      body: 30_009,
      events: [{ meal: 0.6, about: '刚温好的酒，现在喝下能恢复六成血量。<br/>要是留到得胜归来，曹操另有重赏。' }],
    },
    Y: {
      body: yuanShao.body,
      badge: 1,
      stays: true,
      way: -1,
      events: [{ talk: [[yuanShao, '可惜我的上将颜良、文丑不在！罢了，你且拿这个去试试。']] }, { strategies: 3 }],
    },
    G: {
      body: gongsunZan.body,
      badge: 2,
      stays: true,
      events: [
        { talk: [[gongsunZan, '云长，关前雪深路险，从我营中挑一位同去吧。']] },
        { companions: [201003, 101001, 303001, 405002] },
      ],
    },
    E: { events: [{ trap: 0.1, about: '雪下面是个捕兽夹！全队受了伤' }] },
    F: { body: 30_013, events: [{ finds: things.pass, about: '信使把出关令箭丢在了这里！' }] },
    B: {
      body: officer.body,
      badge: 1,
      events: [
        { talk: [[officer, '站住！没有令箭，谁也别想过关！']] },
        { wants: things.pass, about: '守关校尉只认令箭。<br/>昨夜有个信使在西边雪地里迷了路……' },
      ],
      scene: [{ say: [[officer, '原来是自己人。弟兄们，开门！']] }],
    },
    A: {
      ...patrol,
      badge: 2,
      until: ['B'],
      events: [
        {
          fight: 2,
          strength: 0.81,
          leader: '西凉兵',
          about: '守着第一道关门的精兵。<br/>也许用不着硬闯……',
          team: soldiers.slice(0, 4),
        },
      ],
      scene: late,
    },
    L: {
      body: woodcutter.body,
      badge: 1,
      stays: true,
      way: -1,
      events: [
        { talk: [[woodcutter, '这么大的雪还赶路？猜中我的谜，就告诉你们山里人的法子。']] },
        {
          riddle: '小小白花天上栽，一夜北风花盛开。打一物？',
          answers: ['雪', '梨花', '柳絮', '盐'],
          wrong: '樵夫哈哈大笑，背起柴走远了',
        },
        { strategies: 5 },
      ],
    },
    N: { events: [{ trap: 0.1, about: '脚下的冰裂开了！全队受了伤' }] },
    O: { events: [{ trap: 0.1, about: '山上滚下一个大雪球！全队受了伤' }] },
    I: {
      ...patrol,
      events: [
        {
          fight: 1,
          strength: 0.56,
          leader: '西凉兵',
          about: '几个偷懒的哨兵，怀里藏着好东西。',
          team: soldiers.slice(0, 3),
        },
      ],
      scene: late,
    },
    J: {
      body: 30_004,
      events: [{ nectar: true, about: '雪里埋着一瓶杨枝甘露。<br/>所有武将恢复全部血量，阵亡的也能复活。' }],
    },
    H: {
      ...patrol,
      events: [
        {
          fight: 1,
          strength: 0.62,
          leader: '西凉兵',
          about: '他们围着火堆，火光照着一只箱子。',
          team: soldiers.slice(1, 5),
        },
      ],
      scene: late,
    },
    K: { body: 30_001, way: 1, events: [{ chest: 1, goods: { [ITEM_GOLD]: 100_000, [ITEM_YINGHUN]: 3000 } }] },
    R: {
      body: officer.body,
      badge: 2,
      way: 1,
      events: [
        { talk: [[officer, '又来一个送死的！报上名来！']] },
        { fight: 2, strength: 0.81, leader: '西凉校尉', about: '第二道关门的守将。', team: soldiers },
      ],
      scene: [{ look: 'Z' }, { say: [[huaXiong, '外面吵什么？备马！']] }, { back: true }],
    },
    X: {
      body: pangDe.body,
      badge: 1,
      events: [
        { talk: [[pangDe, '我本西凉马家旧部，看不惯董卓所为。营里还有几位弟兄，将军带一位走吧！']] },
        { companions: [201004, 203002, 402001, 305003] },
      ],
    },
    W: { body: 30_007, events: [{ talk: [[guanYu, '华雄的布阵图，来得正好。']] }, { strategies: 5 }] },
    U: {
      body: officer.body,
      way: -1,
      events: [
        {
          fight: 2,
          strength: 0.85,
          leader: '西凉校尉',
          about: '他看守着华雄的战利品。',
          team: [...soldiers, 401003],
        },
      ],
      scene: late,
    },
    V: { body: 30_002, events: [{ chest: 2, goods: { [ITEM_ZUANSHI]: 120, [ITEM_JINJIEGUO]: 100 } }] },
    Z: {
      body: huaXiong.body,
      way: 1,
      badge: 2,
      events: [
        {
          talk: [
            [huaXiong, '来者何人？我刀下不斩无名之辈！'],
            [guanYu, '河东关羽。温酒尚在帐中，不必多言！'],
          ],
        },
        {
          fight: 3,
          strength: 1.12,
          grows: { by: 0.05, with: ['A', 'I', 'H', 'U'] },
          leader: '华雄',
          about: '董卓帐下骁将，连斩联军数员大将。<br/>酒越凉，他的士气越盛。',
          team: [401004, 404003, 401003, 304001, 402001, 303002],
        },
      ],
      scene: [{ say: [[guanYu, '华雄已斩。回营，酒还温着。']] }],
    },
    '1': {
      body: 30_002,
      way: 1,
      after: ['Z'],
      events: [{ chest: 2, goods: { [ITEM_ZUANSHI]: 200, [ITEM_GOLD]: 300_000 } }],
    },
    '2': {
      body: 30_002,
      after: ['Z'],
      until: ['Q'],
      events: [
        { talk: [[caoCao, '酒尚温时斩华雄！将军真神人也，这是曹某的谢礼。']] },
        { chest: 2, goods: { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 5, [ITEM_JINJIEGUO]: 100 } },
      ],
    },
  },
};
