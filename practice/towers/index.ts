// The hall from which all towers are entered.
import { Panel } from '../../src/data/Panel';
import { System } from '../../src/data/System';
import type { CampTowerEntryInfo } from '../../src/net/records';
import { answer, type Given, type Player } from '../kit';
import { dotAt } from '../notices';
import { areCampsOpen } from './camps';
import { campTowers, floorOf, hasReward, sky, type Tower } from './climb';
import { hasTrialReward } from './trial';

/**
 * Tells the hall which towers there are, how far the player has come in each and where a reward
 * waits. The list and the dot share `isWorthALook`, so they agree about the sky tower and the
 * camps.
 */
const OPEN = 1;

/**
 * Compares the object itself, so callers must pass `sky` and no copy of it.
 */
const isOpen = (player: Player, tower: Tower) => tower === sky || areCampsOpen(player);
const isWorthALook = (player: Player, tower: Tower) => isOpen(player, tower) && hasReward(player, tower);

/**
 * After floor 100 of a camp is won, `floorOf` says 101; `nowLv` is held at the top, 100.
 */
const entryOf = (player: Player, tower: Tower): Given<CampTowerEntryInfo> => ({
  copyID: tower.id,
  camp: tower.camp,
  name: tower.name,
  desc: '尚未开放',
  isRed: Number(isWorthALook(player, tower)),
  nowLv: Math.min(floorOf(player, tower), tower.top),
  isOpen: Number(isOpen(player, tower)),
  panelID: tower.panel,
});

answer({
  CG_CAMPTOWER_LIST(player) {
    const trial = { panelID: Panel.TRIAL_TOWER, isOpen: OPEN, isRed: Number(hasTrialReward(player)) };
    player.send.GC_CAMPTOWER_LIST({
      towers: [...[...campTowers, sky].map((tower) => entryOf(player, tower)), trial],
      isOpen: OPEN,
    });
  },
});

// The trial tower is not asked here, as it sets a dot of its own.
dotAt(System.TOWERS, (player) => [sky, ...campTowers].some((tower) => isWorthALook(player, tower)));
