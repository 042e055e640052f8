import { ItemConst } from '../../../data/ItemConst';
import { Panel } from '../../../data/Panel';
import { Shop } from '../../../data/Shop';
import { isPanelClosed } from '../../../uikit/panels/registry';

export interface Exchange {
  type: Shop;
  title: string;
  /** What is changed there. */
  money: number;
  /** What the player hears at the counter. */
  talk: string;
  /** It is there only as long as all of these are. */
  needs?: readonly Panel[];
}

/** In the order of their tabs. */
const all: readonly Exchange[] = [
  { type: Shop.DISCOUNT, title: '折扣兑换', money: ItemConst.ITEM_ZUANSHI, talk: '今日低价，手快有，手慢无！' },
  { type: Shop.HERO_SOULS, title: '将魂兑换', money: ItemConst.ITEM_PATH_105, talk: '将魂不灭，自有归处。' },
  { type: Shop.WISHING, title: '许愿兑换', money: ItemConst.ITEM_PATH_108, talk: '池中的铜钱，能换一个心愿。' },
  { type: Shop.ARENA, title: '竞技兑换', money: ItemConst.ITEM_PATH_106, talk: '擂台上的汗水，在这里都值钱！' },
  { type: Shop.DRILL, title: '斩将兑换', money: ItemConst.ITEM_PATH_107, talk: '过了几关？拿战利品来换！' },
  { type: Shop.GUILD, title: '公会兑换', money: ItemConst.ITEM_UNION_COIN, talk: '为公会出力的人，不会吃亏。' },
  { type: Shop.FOG_WAR, title: '点将兑换', money: ItemConst.ITEM_FOG, talk: '迷雾里的残图，我都收。' },
  {
    type: Shop.GRAIN,
    title: '漕运兑换',
    money: ItemConst.ITEM_YUSHI,
    talk: '船到了，货也到了！',
    needs: [Panel.GRAIN_TRANSPORT],
  },
  { type: Shop.TALLIES, title: '虎符兑换', money: ItemConst.ITEM_HUFU_COIN, talk: '持虎符者，可调兵符。' },
  {
    type: Shop.DRAGON_LAIR,
    title: '龙脉兑换',
    money: ItemConst.ITEM_LONGMAI,
    talk: '龙脉之地，遍地是宝。',
    needs: [Panel.DRAGON_LAIR],
  },
  {
    type: Shop.FISHING,
    title: '渔场兑换',
    money: ItemConst.ITEM_FISH_SHOP,
    talk: '今天的鱼，个个新鲜！',
    needs: [Panel.FOG_WAR, Panel.FISHING],
  },
];

/** Those that the player's channel has. */
export const exchanges = () => all.filter(({ needs = [] }) => !needs.some((panel) => isPanelClosed(panel)));
