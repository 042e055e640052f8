/*
 * Sets up the lair's screens for pictures, one function for each name. They build on each other:
 * the map comes first, a vein opens over it, and a seat with an hour's yield needs the map and
 * then a few messages to the practice server. Pauses between the steps leave time for the answers.
 */
import { setLineup } from '../../../practice/fight/lineups';
import { playersHere } from '../../../practice/frame/server';
import { turn } from '../../../practice/frame/switches';
import { become } from '../../../practice/guild/membership';
import { Combat } from '../../../src/data/Combat';
import { Msg } from '../../net/Msg';
import { opened, passed, shots, until } from '../../uikit/shots';
import { DragonLairData } from './DragonLairData';
import { DragonLairInfoPanel } from './log/DragonLairInfoPanel';
import { DragonLairMainPanel } from './map/DragonLairMainPanel';
import { DragonLairPreRewardPanel } from './ranks/DragonLairPreRewardPanel';
import { DragonLairRankPanel } from './ranks/DragonLairRankPanel';
import { DragonLairListPanel } from './seats/DragonLairListPanel';

/** Among his own people, who dig there already. */
async function map() {
  for (const player of playersHere()) {
    become(player, 1);
    // With a line-up in place the map opens directly instead of asking for one first.
    setLineup(player, Combat.DRAGON_LAIR, '1|2|3|0|0|0');
  }
  await opened(DragonLairMainPanel.instance, (panel) => panel.open(), 1500);
}

async function vein(cityId: number) {
  await map();
  await opened(DragonLairListPanel.instance, (panel) => panel.show(1, cityId), 600);
}
/** The player has a seat, and has dug for an hour. */
async function dug() {
  await map();
  // He has to be in city 6 before he asks for a seat there, since the server lets nobody sit down
  // from afar.
  Msg.CG_LONGXUE_MOVE(1, 6, 2);
  await passed(300);
  // The target reads zone, city and seat, so this is seat 2 of city 6.
  Msg.CG_LONGXUE_TARGET(Combat.DRAGON_LAIR_SEAT, '1|6|2');
  await passed(300);
  turn('lair.ripen', '');
  await passed(300);
}

shots({
  lairMap: map,
  lairVein: () => vein(6),
  lairBest: () => vein(13),
  lairTown: () => vein(1),
  async lairOwn() {
    await dug();
    await opened(DragonLairListPanel.instance, (panel) => panel.show(DragonLairData.zone, 6), 600);
  },
  async lairLog() {
    await dug();
    turn('lair.rob', '');
    await passed(600);
    DragonLairInfoPanel.instance.open();
    // The log asks the server before it shows, so the wait is for the panel itself and not for a
    // fixed time.
    await until(() => DragonLairInfoPanel.instance.inStage());
    await passed(600);
  },
  async lairRanks() {
    await map();
    await opened(DragonLairRankPanel.instance, (panel) => panel.open(), 600);
  },
  async lairTiers() {
    await map();
    await opened(DragonLairRankPanel.instance, (panel) => panel.open(), 600);
    // The tiers open on top of the ranks, which therefore have to be there first.
    await opened(DragonLairPreRewardPanel.instance, (panel) => panel.open(), 600);
  },
});
