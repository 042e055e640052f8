// Line-ups that the game recommends. Whoever has had all their heroes is rewarded, once.
import { iconOf } from '../../art/items';
import { heroes as everybody } from '../../art/people';
import { ItemConst } from '../../src/data/ItemConst';
import { answer, itemInfo, type Player, reward, state } from '../kit';
import { product } from '../purchases';
import { hasMet } from './book';
import { beginner, briefOf } from './heroes';

const { ITEM_ZUANSHI } = ItemConst;
const CHEST = iconOf('box', 6);
const CHEST_OFFER = 8801;
const CHEST_PRICE = 98;

interface Recommended {
  name: string;
  desc: string;
  members: readonly string[];
  diamonds: number;
  /** A chest with cards of heroes is on offer. */
  hasChest?: boolean;
}

const lineups: readonly Recommended[] = [
  {
    name: '桃园结义',
    desc: '刘备在后方支援，关羽与张飞冲锋陷阵。<br/>三人同心，适合刚刚踏上征途的主公。',
    members: ['刘备', '关羽', '张飞'],
    diamonds: 100,
  },
  {
    name: '五虎上将',
    desc: '五员猛将轮番进攻，速战速决。<br/>让防御最高的武将站在前排。',
    members: ['关羽', '张飞', '赵云', '马超', '黄忠'],
    diamonds: 300,
    hasChest: true,
  },
  {
    name: '江东水师',
    desc: '周瑜与陆逊以火攻削弱全场，孙策与甘宁收割残敌。',
    members: ['周瑜', '陆逊', '孙策', '甘宁', '小乔'],
    diamonds: 300,
  },
  {
    name: '曹魏铁骑',
    desc: '夏侯惇与典韦守住前排，司马懿控制战局。',
    members: ['曹操', '夏侯惇', '典韦', '司马懿', '张辽', '郭嘉'],
    diamonds: 400,
    hasChest: true,
  },
  {
    name: '乱世群雄',
    desc: '吕布一骑当千，貂蝉为他牵制敌人。',
    members: ['吕布', '貂蝉', '华佗'],
    diamonds: 200,
  },
];
const idOf = (name: string) => everybody.find((hero) => hero.name === name)!.body;

const taken = state('recommended', () => ({ ids: [] as number[] }));

const metOf = (player: Player, { members }: Recommended) => members.filter((name) => hasMet(player, idOf(name))).length;
const flagOf = (player: Player, id: number) =>
  taken(player).ids.includes(id) ? 2 : Number(metOf(player, lineups[id - 1]) === lineups[id - 1].members.length);

answer({
  CG_ZHENRONGTUIJIAN_QUERY(player) {
    player.send.GC_ZHENRONGTUIJIAN_QUERY({
      lineups: lineups.map((lineup, i) => ({
        id: i + 1,
        name: lineup.name,
        desc: lineup.desc,
        heroList: lineup.members.map((name) => {
          const id = idOf(name);
          return { ...briefOf(player, beginner(id)), uuid: '', index: 0, isget: Number(hasMet(player, id)) };
        }),
        curProcess: metOf(player, lineup),
        maxProcess: lineup.members.length,
        needItem: itemInfo(ITEM_ZUANSHI, lineup.diamonds),
        flag: flagOf(player, i + 1),
        item: itemInfo(CHEST, 1),
        buyItem: lineup.hasChest ? [product(CHEST_OFFER + i, CHEST_PRICE, '五星武将自选箱')] : [],
        limitCnt: 1,
      })),
    });
  },
  CG_ZHENRONGTUIJIAN_GET(player, id) {
    if (!lineups[id - 1] || flagOf(player, id) !== 1) {
      player.refuse('尚未集齐该阵容的武将');
      return;
    }
    taken(player).ids.push(id);
    reward(player, { [ITEM_ZUANSHI]: lineups[id - 1].diamonds });
    player.send.GC_ZHENRONGTUIJIAN_GET({ id });
  },
});
