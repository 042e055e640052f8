// The campaign: one stage after another, each held by somebody stronger.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { battles } from '../fight/kinds';
import { rivals } from '../fight/rivals';
import { state } from '../frame/state';
import { itemInfo } from '../items/catalogue';
import { filled } from '../items/template';
import { give } from '../role';

const STAGES = 10;
const CHAPTER_DONE = '2';
const GOES_ON = '0';

/** `stage` is the one to be fought next. */
export const campaign = state('campaign', () => ({ stage: 1 }));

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
        items: Object.entries(gains).map(([id, count]) => itemInfo(Number(id), count)),
        param: campaign(player).stage++ % STAGES ? GOES_ON : CHAPTER_DONE,
      };
    },
  },
});
