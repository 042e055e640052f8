/*
 * Registers the pictures to be taken of the war. Each begins by opening the land, and most then go
 * on to a dialog over it. Buildings are looked up by their names in the practice cities, and
 * visited as in play.
 */
import { playersHere } from '../../../practice/frame/server';
import { cities, cityIds } from '../../../practice/worldwar/cities';
import { advance } from '../../../practice/worldwar/land';
import type { BasePanel } from '../../uikit/BasePanel';
import { opened, passed, shots, until } from '../../uikit/shots';
import { BossTownPanel } from './buildings/BossTownPanel';
import { CommonTownPanel } from './buildings/CommonTownPanel';
import { ProblemPanel } from './buildings/ProblemPanel';
import { ProblemTownPanel } from './buildings/ProblemTownPanel';
import { WarLogPanel } from './log/WarLogPanel';
import { WorldWarPanel } from './map/WorldWarPanel';
import { WarMarketPanel } from './market/WarMarketPanel';
import { RewardTab, WarRewardPanel } from './rewards/WarRewardPanel';
import { WarBaoKuPanel } from './treasury/WarBaoKuPanel';
import { WorldWarData } from './WorldWarData';

const land = () => opened(WorldWarPanel.instance, (panel) => panel.open(), 1500);
/**
 * The name must stand in `cities` exactly as written; otherwise the id is undefined, which the `!`
 * hides from the compiler.
 */
const idOf = (name: string) => cityIds.find((id) => cities[id].name === name)!;

/** What opens over the land when a building is touched. */
const at = (name: string, dialog: { readonly instance: BasePanel }) => async () => {
  await land();
  // This asks for the visit and does not open the dialog itself, hence the wait until that is on
  // the stage.
  WorldWarData.visits.ask(idOf(name));
  await until(() => dialog.instance.inStage());
  await passed(500);
};
const pavilion = at('文心阁', ProblemTownPanel);

shots({
  warLand: land,
  warCity: at('长沙', CommonTownPanel),
  warBandits: at('黄巾大营', CommonTownPanel),
  warBoss: at('成都', CommonTownPanel),
  warPalace: at('皇城', BossTownPanel),
  warPavilion: pavilion,
  async warQuestion() {
    await pavilion();
    // The question is opened directly, over the pavilion that leads to it.
    await opened(ProblemPanel.instance, (panel) => panel.show(idOf('文心阁')), 500);
  },
  warMarket: at('集市', WarMarketPanel),
  async warLog() {
    await land();
    await opened(WarLogPanel.instance, (panel) => panel.open(), 500);
  },
  async warRewards() {
    await land();
    await opened(WarRewardPanel.instance, (panel) => panel.show(RewardTab.TYPE0), 700);
  },
  async warSieges() {
    await land();
    await opened(WarRewardPanel.instance, (panel) => panel.show(RewardTab.TYPE1), 700);
  },
  async warTreasury() {
    // Must be done for the players before the vault is visited. `at` returns a function, hence the
    // second pair of brackets below.
    for (const player of playersHere()) advance(player, idOf('文心阁'), 3);
    await at('宝库', WarBaoKuPanel)();
  },
});
