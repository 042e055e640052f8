import { writeReply } from '../../practice/frame/wire';
import { connection } from './connection';
import { received } from './generated/received';
import { Msg } from './Msg';
import { MsgHandler } from './MsgHandler';
import { Reader } from './Reader';

const ITEMS = 1000;
const ROUNDS = 300;
const SENT = 10_000;

const attrs = (count: number) => Array.from({ length: count }, (_, key) => ({ key, value: 100 * key + 0.5 }));

/** Equipment as a strong player has it: every text set, attributes, a suit, sockets. */
const item = (_: unknown, i: number) => ({
  id: 10_000 + i,
  cnt: 1 + i,
  mainType: 2,
  subType: 1 + (i % 6),
  isHeroZX: 0,
  order: i,
  icon: 10_000 + i,
  iconEffect: 0,
  name: `赤炎战甲${i}`,
  rare: 5,
  desc1: '战士装备',
  desc2: `由${i}块玄铁打造，穿戴后提升攻击、防御与生命`,
  panelID: 12,
  getway: [1, 20, 300],
  price: 500,
  opflag: 3,
  equip: [
    {
      rare: 5,
      level: 3,
      exp: 1200,
      attr: attrs(3),
      suit: [{ id: 7, name: '赤炎套装', num: 4, attr: attrs(3) }],
      job: 1,
      jobAttr: attrs(1),
      camp: 2,
      campAttr: attrs(1),
      args: [1, 2],
      zhanli: String(10_000 + i),
      zhizun: [],
      qilings: [0, 0, -1],
    },
  ],
  suipian: [],
  fuwen: [],
  hangItem: [],
  gem: [],
  abbreviation: '战甲',
  help: 0,
  sellType: 1,
  qilingItem: [],
  yupei: [],
});

/** The best times of several ways, taken in turns, so that a busy machine is as unkind to each. */
function quickest(...ways: (() => void)[]) {
  const best = ways.map(() => Number.POSITIVE_INFINITY);
  for (let round = 0; round < ROUNDS; round++) {
    ways.forEach((run, way) => {
      const began = performance.now();
      run();
      best[way] = Math.min(best[way], performance.now() - began);
    });
  }
  return best;
}

/** What a message must not cost: a buffer of its own. */
function buffersOfSending() {
  connection.transport = () => ({ readyState: 1, send() {}, close() {} });
  connection.connect('ws://here/', '');
  connection.onOpen();
  const send = () => {
    for (let i = 0; i < SENT; i++) Msg.CG_SHOP_BUY(1, i, 2, 3);
  };
  send();
  const before = process.memoryUsage().arrayBuffers;
  send();
  return Math.max(0, process.memoryUsage().arrayBuffers - before);
}

export function benchWire() {
  const items = Array.from({ length: ITEMS }, item);
  const message = writeReply('GC_BAG_LIST', { items });
  const json = JSON.stringify(items);
  const readWith = (reader: Reader) => () => {
    reader.open(message).readInt();
    received.GC_BAG_LIST[1](reader);
  };
  const [raw, theirs] = quickest(readWith(new Reader()), () => JSON.parse(json));
  const [shown] = quickest(readWith(new Reader(MsgHandler.stringFormat)));
  return [
    { name: `Reading ${ITEMS} bag items, texts looked up`, value: shown, limit: 2, unit: 'ms' },
    { name: `Reading ${ITEMS} bag items, against JSON`, value: raw, limit: theirs, unit: 'ms' },
    { name: `Buffers for ${SENT} sent messages`, value: buffersOfSending(), limit: 0, unit: 'bytes' },
  ];
}
