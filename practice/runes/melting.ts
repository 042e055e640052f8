// Runes are melted into new ones, or broken up. What was melted adds up to a reward.
import { iconOf } from '../../art/items';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { answer, give, gives, isNewcomer, itemInfo, type Player, reward, state, take } from '../kit';
import { ordinary, putRune, removeRune, runeBag } from './bag';
import { rarityOf } from './rune';
import { skills, supreme } from './skills';

const { ITEM_GOLD, ITEM_JINGHUA, ITEM_DRAGON_RUNE } = ItemConst;
const [LEAST, MOST] = [2, 5];
const HIGHEST = 6;
const RATE = 20;
const REWARD_AT = 1000;
const REWARD = iconOf('rune', 27);

/** What the player has melted since the last reward. */
const melted = state('melted', (player) => ({ value: isNewcomer(player) ? 0 : 640 }));
const tellMelted = (player: Player) => player.send.GC_FUWEN_SMELT_VAL_QUERY({ smeltValue: melted(player).value });

const kindOf = (id: number) => ordinary.find((one) => one.id === id);
const priceOf = (id: number, count: number) => 3000 * count * (kindOf(id)?.rare ?? 1);
/** The same sign, one rarity higher. The highest ones make a dragon rune. */
function productOf(id: number) {
  const { rare = 0, subType } = kindOf(id) ?? {};
  if (rare >= HIGHEST) return ITEM_DRAGON_RUNE;
  return ordinary.find((one) => one.rare === rare + 1 && one.subType === subType)!.id;
}

answer({
  CG_FUWEN_HECHENG_QUERY(player, id, count) {
    if (!kindOf(id)) return;
    player.send.GC_FUWEN_HECHENG_QUERY({
      rate: RATE * count,
      price: priceOf(id, count),
      fuwen: itemInfo(productOf(id), 1),
    });
  },
  CG_FUWEN_HECHENG(player, indexes) {
    const runes = [...new Set(indexes)].flatMap((index) => runeBag(player).runes[index] ?? []);
    const [first] = runes;
    const areAlike = runes.every((rune) => kindOf(rune.id) && rarityOf(rune) === rarityOf(first));
    if (runes.length < LEAST || runes.length > MOST || runes.length < indexes.length || !areAlike) {
      player.refuse('这些兵符不能合成');
      return;
    }
    if (!take(player, { [ITEM_GOLD]: priceOf(first.id, runes.length) })) return;
    for (const index of indexes) removeRune(player, index);
    melted(player).value += 15 * runes.length * rarityOf(first);
    if (player.random() * 100 < RATE * runes.length) {
      player.send.GC_FUWEN_HECHENG_SUCCESS({ fuwen: putRune(player, { id: productOf(first.id) }) });
    } else player.send.GC_FUWEN_HECHENG_FAIL();
    tellMelted(player);
  },

  CG_FUWEN_SMELT_VAL_QUERY: tellMelted,
  CG_FUWEN_EXCHANGE_QUERY: (player) => player.send.GC_FUWEN_EXCHANGE_QUERY({ item: itemInfo(REWARD, 1) }),
  CG_FUWEN_EXCHANGE(player) {
    const mine = melted(player);
    if (mine.value < REWARD_AT) {
      player.refuse('熔炼值不足');
      return;
    }
    mine.value -= REWARD_AT;
    give(player, { [REWARD]: 1 });
    player.send.GC_FUWEN_EXCHANGE({ item: itemInfo(REWARD, 1) });
    tellMelted(player);
  },

  CG_FUWEN_FENJIE(player, id, index) {
    const rune = runeBag(player).runes[index];
    if (rune?.id !== id) return;
    const { fenjieGet = 0 } = itemInfo(id, 1).fuwen![0];
    removeRune(player, index);
    player.send.GC_FUWEN_FENJIE();
    reward(player, { [ITEM_JINGHUA]: fenjieGet });
  },
  CG_FUWEN_RARE_SKILL_QUERY: (player, rare) =>
    player.send.GC_FUWEN_RARE_SKILL_QUERY({ rare, skills: [...skills, ...supreme].filter(({ lv }) => lv === rare) }),
});

gives(Panel.RUNE_SYNTHESIS, () => ordinary.map(({ id }) => productOf(id)));
gives(Panel.BAG_RUNES, () => [ITEM_JINGHUA]);
