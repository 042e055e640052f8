// The campaign: one stage after another, each held by somebody stronger.
import { HOUR } from '../../src/base/durations';
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import { isNewThere, lockOf } from '../caves/doors';
import { battles } from '../fight/kinds';
import { lineupOf } from '../fight/lineups';
import { couldGrow } from '../heroes';
import { answer, countOf, give, itemInfo, type Player } from '../kit';
import { dotAt, opensAt } from '../notices';
import { listOf } from '../role';
import { levelFor, ratesOf } from '../role/pace';
import { floorOf, sky } from '../towers/climb';
import { FIRST_GEAR, foesOf, spoilsOf } from './foes';
import { showIdleFight } from './idleFight';
import { freeSweepsOf, sweepsOf, sweptBy } from './income';
import { hasPromise, hasRewards, promised } from './rewards';
import {
  campaign,
  chapterOf,
  groundOf,
  hereOf,
  idleTime,
  LONGEST,
  MOST_BOUNTY,
  nameOf,
  STAGES_OF_CHAPTER,
} from './stages';

export { campaign, FIRST_GEAR, MOST_BOUNTY };

const CHAPTER_DONE = '2';
const GOES_ON = '0';
/** A lost fight leads to heroes who could be stronger. */
const HEROES_HELP = '1';
function showCampaign(player: Player) {
  const stage = hereOf(player);
  const hangTime = idleTime(player);
  player.send.GC_BATTLE_QUERY({
    battleId: stage,
    maxBattleId: campaign(player).stage,
    needLv: levelFor(stage),
    chapter: String(chapterOf(stage)),
    mapId: groundOf(stage),
    hangTime,
    hangLeftTime: LONGEST - hangTime,
    sweepCnt: sweptBy(player),
    sweepMaxCnt: sweepsOf(player),
    sweepRedCnt: freeSweepsOf(player),
    passRewardRed: Number(hasRewards(player)),
    extraRewards: promised(player),
    xushang: countOf(player, ItemConst.ITEM_XUANSHANGZHI),
    xushangMax: MOST_BOUNTY,
    classicLockText: lockOf(player),
    classicIsNew: Number(isNewThere(player)),
  });
  showIdleFight(player, stage);
}

/** The next stages bring more. */
function raiseIncome(player: Player, from: number) {
  const [before, after] = [from, from + 1].map(ratesOf);
  player.send.GC_BATTLE_REWARD_UP({
    exp: itemInfo(ItemConst.ITEM_EXP, 1),
    jinbi: itemInfo(ItemConst.ITEM_GOLD, 1),
    yinghun: itemInfo(ItemConst.ITEM_YINGHUN, 1),
    oldExpRate: before.exp,
    newExpRate: after.exp,
    oldJinbiRate: before.gold,
    newJinbiRate: after.gold,
    oldYinghunRate: before.souls,
    newYinghunRate: after.souls,
  });
}

answer({
  CG_BATTLE_QUERY: showCampaign,
  CG_BATTLE_NODE_SET(player, stage) {
    const mine = campaign(player);
    if (!mine.isAtGate || stage !== mine.stage) return;
    mine.isAtGate = false;
    player.send.GC_BATTLE_NODE_SET();
    showCampaign(player);
  },
  /** How players grow until something opens. */
  CG_WANFA_TUIJIAN_QUERY(player, system) {
    const opening = opensAt(player, system);
    player.send.GC_WANFA_TUIJIAN_QUERY({
      entries: [
        { wanFa: 1, value1: idleTime(player) },
        { wanFa: 2, value1: sweptBy(player), value2: sweepsOf(player) },
        { wanFa: 3, value1: floorOf(player, sky) },
      ],
      ...opening,
      ...(system === System.CAMPAIGN && { openLv: levelFor(hereOf(player)) }),
    });
  },
});

const WORTH_TAKING = HOUR;
dotAt(System.CAMPAIGN, (player) => idleTime(player) > WORTH_TAKING || hasRewards(player) || hasPromise(player));

battles({
  [Combat.CAMPAIGN]: {
    about: (player) => ({ combatName: nameOf(campaign(player).stage) }),
    field: (player) => groundOf(campaign(player).stage),
    opponent(player) {
      const { stage, lost: attacks } = campaign(player);
      const { zhandouli: power = 0 } = lineupOf(player, Combat.CAMPAIGN);
      return foesOf(stage, { attacks, power });
    },
    fought(player, { isWon }) {
      const panelIDs = [Panel.CAMPAIGN];
      const mine = campaign(player);
      if (!isWon) {
        mine.lost++;
        return { panelIDs, param: couldGrow(player) ? HEROES_HELP : '' };
      }
      const gains = spoilsOf(mine.stage);
      give(player, gains);
      mine.isAtGate = mine.stage % STAGES_OF_CHAPTER === 0;
      mine.lost = 0;
      raiseIncome(player, mine.stage++);
      return { panelIDs, items: listOf(gains), param: mine.isAtGate ? CHAPTER_DONE : GOES_ON };
    },
  },
});
