// Currencies and materials that the game knows by number.
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import type { Template } from './template';

/** Left of gems, and needed for whatever is done with them. */
export const GEM_DUST = iconOf('box', 32);

/** Divine weapons are refined with hammers. */
export const WEAPON_HAMMER = 311;

/** Fireworks are made of it. */
export const FIREWORK_POWDER = 537;
/** Opens the tiers of the storm pass. */
export const STORM_TOKEN = 538;

/** Opens the doors of the divine palace. */
export const PALACE_KEY = 2003;

/** Buys what the god of wealth gives away. */
export const LUCKY_HAMMER = 535;

/** Let off at the national day. */
export const ROCKET = 2104;
/** What presents of the holidays are made of: in the snow, under the moon, and for the nation. */
export const [SNOWBALL, MOON_FILLING, LANTERN_PAPER] = [2105, 2106, 2107];

/** Earned in the king war, and spent in its shop. */
export const PEAK_COIN = 500;
/** Every fight on the battlefield costs one. */
export const BATTLE_TOKEN = 560;
/** Bet on the matches of its tournament. */
export const GUESS_COIN = 499;

type Known = [id: number, name: string, rare: number, about: string];
const known: readonly Known[] = [
  [101, '银两', 2, '天下通用的钱财，练兵、锻造、买卖都用得上。'],
  [102, '元宝', 5, '珍贵的钱财，可以买到集市上买不到的东西。'],
  [103, '经验', 2, '提升主公等级。'],
  [105, '将魂', 4, '放下兵器的武将所留，可以换取新的武将。'],
  [106, '竞技币', 3, '竞技场的赏赐，用于竞技兑换。'],
  [107, '斩将币', 3, '过关斩将所得，用于斩将兑换。'],
  [108, '许愿币', 3, '许愿池里捞起的铜钱，用于许愿兑换。'],
  [109, '公会币', 3, '为公会出力的报酬。'],
  [110, '虎符币', 4, '可以在虎符商店换取兵符。'],
  [111, '英魂', 3, '武将升级所需。'],
  [112, '进阶果', 4, '武将突破品阶所需的仙果。'],
  [113, '水晶原石', 4, '用于提升水晶。'],
  [116, '兽灵丹', 4, '神兽爱吃的丹药。'],
  [118, '招将令', 4, '凭此令可以招募一名武将。'],
  [119, '友情莲', 2, '好友所赠，可以招募武将。'],
  [120, '许愿券', 3, '在许愿池许愿一次。'],
  [121, '高级许愿券', 5, '在高级许愿池许愿一次。'],
  [124, '登台拜将令', 5, '用于登台拜将。'],
  [125, '圣灵符', 5, '用于武将置换。'],
  [126, '重生丹', 5, '使武将回到最初，返还所有材料。'],
  [127, '红泥', 3, '修筑封地所需。'],
  [128, '时空碎片', 4, '进入修罗战场的凭证。'],
  [129, '挑战书', 3, '挑战竞技场的对手。'],
  [133, '军令', 4, '封地出征的凭证，每次战斗消耗一枚。'],
  [163, '过关令', 3, '过关斩将的令牌。'],
  [164, '上品灵珠', 5, '宝物吸收后获得100点经验。'],
  [165, '下品灵珠', 3, '宝物吸收后获得10点经验。'],
  [174, '神将令', 6, '招募神将的令牌。'],
  [183, '兵符残片', 4, '分解兵符所得，可以重铸兵符。'],
  [184, '体力', 3, '热腾腾的包子，吃了才有力气出征。'],
  [185, '石像令', 4, '唤醒公会遗迹的石像。'],
  [186, '龙珠', 5, '用于寻宝。'],
  [187, '龙玉', 4, '寻宝所得，可以置换职业装备。'],
  [188, '沧海龙珠', 5, '用于沧海寻宝。'],
  [260, '铸符精铁', 3, '兵符升级所需。'],
  [261, '铸符玄铁', 5, '兵符升阶所需。'],
  [286, '赤色悬赏令', 4, '发布悬赏所需。'],
  [287, '青色悬赏令', 3, '发布悬赏所需。'],
  [299, '全战币', 3, '全民战役所得，可以在集市使用。'],
  [311, '神铁锤', 5, '锻造神兵所需。'],
  [380, '温玉膏', 4, '用于温养玉佩。'],
  [512, '迷雾残图', 4, '探索迷雾所得，可以换取珍宝。'],
  [534, '龙脉币', 4, '龙脉争夺的奖赏。'],
  [540, '漕粮', 3, '护送漕船所得。'],
  [830, '代金券', 6, '购买礼包时抵用现钱。'],
  [845, '鱼鳞币', 3, '渔场里的钱币。'],
  [GEM_DUST, '宝石粉', 4, '分解宝石所得，合成宝石与炼宝所需。'],
  [2002, '幸运石', 5, '神工锻造时带来好运，转动神奇转盘所需。'],
  [2020, '沧海币', 4, '沧海寻宝所得。'],
];

const asMoney = ([id, name, rare, desc2]: Known): Template => ({
  id,
  icon: id,
  name,
  rare,
  desc2,
  desc1: '货币',
  mainType: ItemConst.MAINTYPE_ITEM,
  subType: ItemConst.ITEM_SUBTYPE_COMMON,
});
export const money = known.map(asMoney);
/** What events and towers pay with. */
export const tokens = [
  asMoney([LUCKY_HAMMER, '幸运锤', 5, '财神所赐，可以换取财神大奖。']),
  asMoney([134, '塔钥', 3, '推开通天塔的一扇塔门。']),
  asMoney([BATTLE_TOKEN, '战场令', 4, '在烽火战场上取胜或速战，每次消耗一枚。']),
  asMoney([135, '试炼币', 4, '试炼塔的赏赐，可以在宝库里换取珍宝。']),
  asMoney([PEAK_COIN, '巅峰币', 4, '登上巅峰之路所得，可以在巅峰商店换取珍宝。']),
  asMoney([ROCKET, '冲天礼花', 5, '制作烟花时所得，燃放后照亮夜空。']),
  asMoney([SNOWBALL, '雪球', 4, '堆雪人所需，完成佳节任务可以得到。']),
  asMoney([MOON_FILLING, '月饼馅', 4, '制作月饼所需，完成佳节任务可以得到。']),
  asMoney([LANTERN_PAPER, '彩灯纸', 4, '制作彩灯所需，完成佳节任务可以得到。']),
  asMoney([PALACE_KEY, '神宫钥匙', 5, '打开神宫里的一扇门。']),
  asMoney([FIREWORK_POWDER, '烟花火药', 4, '制作烟花的材料，国庆期间征战与扫荡时都能找到。']),
  asMoney([STORM_TOKEN, '风云令', 5, '完成风云盛典的任务所得，用于解锁盛典奖励。']),
  asMoney([GUESS_COIN, '竞猜币', 3, '在巅峰赛中为看好的选手下注。']),
];
