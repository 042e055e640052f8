// The campaign: one stage after another, each held by somebody stronger.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { battles } from '../fight/kinds';
import { rivals } from '../fight/rivals';
import { filled } from '../items/template';
import { answer, give, type Player, reward, state } from '../kit';
import { listOf } from '../role';

const STAGES = 10;
const CHAPTER_DONE = '2';
const GOES_ON = '0';

/** `stage` is the one to be fought next, `taken` are those whose rewards the player has claimed. */
export const campaign = state('campaign', () => ({ stage: 1, taken: [] as number[] }));

const REWARDED = [1, 3, 6, 10, 15, 20, 30, 40];
const gainsOf = (stage: number) => ({ [ItemConst.ITEM_ZUANSHI]: 20 + stage, [ItemConst.ITEM_JINJIEGUO]: stage });
const READY = 1;
const AHEAD = 2;

function sendRewards(player: Player) {
  const { stage, taken } = campaign(player);
  const rewards = REWARDED.filter((index) => !taken.includes(index)).map((index) => ({
    index,
    levelName: String(index),
    reward: listOf(gainsOf(index)),
    status: index < stage ? READY : AHEAD,
  }));
  player.send.GC_BATTLE_TONGGUAN_REWARD_QUERY({ rewards, battleId: stage });
}

answer({
  CG_BATTLE_TONGGUAN_REWARD_QUERY: sendRewards,
  CG_BATTLE_TONGGUAN_REWARD_GET(player, index) {
    const { stage, taken } = campaign(player);
    if (!REWARDED.includes(index) || taken.includes(index) || index >= stage) {
      player.refuse('还不能领取');
      return;
    }
    taken.push(index);
    reward(player, gainsOf(index));
    sendRewards(player);
  },
});

battles({
  [Combat.CAMPAIGN]: {
    about: (player) => ({ combatName: filled('第{1}关', campaign(player).stage) }),
    opponent(player) {
      const { stage } = campaign(player);
      return rivals('黄巾渠帅', stage, { lv: 10 + 2 * stage, star: 3 + Math.floor(stage / STAGES) });
    },
    fought(player, { isWon }) {
      if (!isWon) return {};
      const gains = { [ItemConst.ITEM_GOLD]: 2000, [ItemConst.ITEM_YINGHUN]: 300 };
      give(player, gains);
      return {
        items: listOf(gains),
        param: campaign(player).stage++ % STAGES ? GOES_ON : CHAPTER_DONE,
      };
    },
  },
});
