import { ItemConst } from '../../../src/data/ItemConst';
import { siege as plan } from '../../../src/features/caves/maps/plans';
import { Field } from '../../fight/fields';
import { people } from '../people';
import type { Story } from '../story';
import { things } from '../things';

const { ITEM_GOLD, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZUANSHI, ITEM_ZHAOJINLIN } = ItemConst;
const { liuBei, guanYu, zhangFei, smith, sunJian, diaoChan, luBu, guard, officer } = people;

const soldiers = [401004, 404003, 402003, 304001, 401002];
const patrol = { body: guard.body, way: 1 } as const;

/** Lü Bu turns back twice, and each time waits farther on. The gate between them yields only to a ram. */
export const siege: Story = {
  id: 3,
  name: '三英战吕布',
  about:
    '虎牢关前，吕布一人一骑，无人能挡。<br/>关门紧闭，非撞车不能破。<br/><br/>铁匠缺三样东西：撞木、铁索、车轮，都散落在战场上。养足精神再去会吕布——他会退，也会再来。',
  plan,
  start: 'S',
  way: -1,
  field: Field.BURNT_LAND,
  last: 'Z',
  soldier: guard.body,
  opening: [
    { look: 'L' },
    { say: [[luBu, '吾乃九原吕奉先！十八路诸侯，就没一个敢上前的吗？']] },
    { back: true },
    {
      say: [
        [zhangFei, '三姓家奴休走！燕人张飞在此！'],
        [guanYu, '三弟莫急，先破了关门，断他退路。'],
      ],
    },
  ],
  beings: {
    A: {
      body: smith.body,
      badge: 1,
      stays: true,
      events: [
        { talk: [[smith, '要破关门，得有撞车。料都散在战场上了，帮我找回来，我来造！']] },
        { wants: things.beam, about: '先要一根包铁的撞木。<br/>东边的西凉兵拿它当柴，正要烧呢。' },
        { wants: things.chain, about: '再要一条吊撞木的铁索。<br/>北边烧毁的粮车旁好像有一条，小心脚下。' },
        { wants: things.wheel, about: '最后是一只车轮。<br/>西边山脚的哨兵占了一辆破车。' },
      ],
      scene: [
        { say: [[smith, '撞车成了！弟兄们，推！']] },
        { look: 'G' },
        { act: 'G', does: 'die' },
        { back: true },
        { say: [[zhangFei, '门破了！俺先进去！']] },
      ],
    },
    G: {
      body: 30_006,
      stays: true,
      until: ['A'],
      events: [{ talk: [[liuBei, '关门是铁木所造，刀劈不动。去问问营里的铁匠。']] }],
    },
    B: {
      ...patrol,
      events: [
        {
          fight: 1,
          strength: 0.56,
          leader: '西凉兵',
          about: '他们正要把撞木劈了生火。',
          team: soldiers.slice(0, 3),
        },
      ],
    },
    I: { body: 30_011, events: [{ finds: things.beam, about: '好一根撞木！' }] },
    D: {
      ...patrol,
      way: -1,
      events: [{ fight: 1, strength: 0.62, leader: '西凉兵', about: '山脚下的哨兵。', team: soldiers.slice(1, 5) }],
    },
    K: { body: 30_010, events: [{ finds: things.wheel, about: '车轮还结实着呢！' }] },
    N: { events: [{ trap: 0.12, about: '粮车突然塌了下来！全队受了伤' }] },
    J: { body: 30_012, events: [{ finds: things.chain, about: '烧得发黑的铁索，正合用！' }] },
    H: {
      body: sunJian.body,
      badge: 1,
      stays: true,
      events: [
        { talk: [[sunJian, '我江东儿郎也不是来看热闹的。挑一位，随你去会吕布！']] },
        { companions: [101002, 103001, 102001, 105001] },
      ],
    },
    O: {
      body: 30_005,
      events: [{ meal: 0.7, about: '营火上烤着一只全羊。<br/>活着的武将恢复七成血量。' }],
    },
    R: {
      body: diaoChan.body,
      badge: 1,
      stays: true,
      events: [
        { talk: [[diaoChan, '将军要去会温侯？先让我看看，你对他知道多少。']] },
        {
          riddle: '吕布的坐骑叫什么？',
          answers: ['赤兔', '的卢', '绝影', '爪黄飞电'],
          wrong: '貂蝉掩口一笑：“将军还是先去打听打听吧。”',
        },
        { strategies: 5 },
      ],
    },
    U: { body: 30_001, way: -1, events: [{ chest: 1, goods: { [ITEM_GOLD]: 120_000, [ITEM_YINGHUN]: 4000 } }] },
    L: {
      body: luBu.body,
      badge: 2,
      events: [
        { talk: [[luBu, '又来三个？一起上吧，省得我费事。']] },
        {
          fight: 2,
          strength: 0.79,
          leader: '吕布',
          about: '关前的吕布，身边只有几名亲兵。',
          team: [401001, ...soldiers.slice(0, 3)],
        },
        { talk: [[luBu, '有点意思。有胆就进关来！']] },
      ],
      scene: [{ jump: 'L', to: 'M' }],
    },
    E: {
      body: officer.body,
      way: 1,
      events: [{ fight: 2, strength: 0.81, leader: '西凉校尉', about: '守着关内粮草的校尉。', team: soldiers }],
    },
    P: {
      body: 30_004,
      way: -1,
      events: [{ nectar: true, about: '守军藏起来的杨枝甘露。<br/>所有武将恢复全部血量，阵亡的也能复活。' }],
    },
    Q: { body: 30_007, events: [{ talk: [[guanYu, '虎牢关的布防图。原来如此。']] }, { strategies: 5 }] },
    F: {
      ...patrol,
      events: [
        {
          fight: 2,
          strength: 0.84,
          leader: '西凉校尉',
          about: '关墙的角落里，他们守着一只大箱子。',
          team: soldiers,
        },
      ],
    },
    V: { body: 30_002, way: 1, events: [{ chest: 2, goods: { [ITEM_ZUANSHI]: 150, [ITEM_JINJIEGUO]: 120 } }] },
    M: {
      body: luBu.body,
      badge: 2,
      after: ['L'],
      events: [
        { talk: [[luBu, '竟然破了关门？好，这回我认真些。']] },
        {
          fight: 2,
          strength: 0.93,
          leader: '吕布',
          about: '护城河前的吕布。',
          team: [401001, ...soldiers.slice(0, 4)],
        },
        { talk: [[luBu, '过河来，决一死战！']] },
      ],
      scene: [{ jump: 'M', to: 'Z' }],
    },
    Z: {
      body: luBu.body,
      badge: 2,
      after: ['M'],
      events: [
        {
          talk: [
            [luBu, '方天画戟，久未如此痛快！'],
            [liuBei, '二弟、三弟，一起上！'],
          ],
        },
        {
          fight: 3,
          strength: 1.05,
          leader: '吕布',
          about: '人中吕布，马中赤兔。',
          officers: 4,
          team: [401001, 403003, 402003, 404003, 401004, 304001],
        },
      ],
      scene: [{ say: [[zhangFei, '哈哈！吕布也有跑的时候！痛快，痛快！']] }],
    },
    '1': {
      body: 30_002,
      way: 1,
      after: ['Z'],
      events: [{ chest: 2, goods: { [ITEM_ZUANSHI]: 250, [ITEM_GOLD]: 400_000 } }],
    },
    '2': {
      body: 30_002,
      after: ['Z'],
      events: [{ chest: 2, goods: { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 5 } }],
    },
  },
};
