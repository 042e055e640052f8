import { Combat } from '../../../data/Combat';
import { Panel } from '../../../data/Panel';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { Msg } from '../../../net/Msg';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { opened, passed, shots } from '../../../uikit/shots';
import { DiLaoPanel } from './DiLaoPanel';
import { DiLaoTeamPanel } from './DiLaoTeamPanel';
import { DilaoBoxPanel } from './DilaoBoxPanel';
import { DilaoMonsterPrePanel } from './DilaoMonsterPrePanel';
import { DilaoTipPanel } from './DilaoTipPanel';

const open = () => PanelManager.open(Panel.PRISON);

/** With the strongest of each name. */
async function run() {
  const five = new Map(
    HeroBag.getActiveHeros()
      .toReversed()
      .map((hero) => [hero.id, hero.index]),
  );
  Msg.CG_COMBAT_POS_UPDATE(Combat.PRISON, [...five.values()].slice(-5).join('|'), 0, '');
  await passed(300);
  await opened(DiLaoPanel.instance, open, 1200);
}

shots({
  prisonTeam: () => opened(DiLaoTeamPanel.instance, open, 800),
  prison: run,
  async prisonBoxes() {
    await run();
    await opened(DilaoBoxPanel.instance, (dialog) => dialog.show(DilaoBoxPanel.LOW), 500);
  },
  async prisonFoes() {
    await run();
    await opened(
      DilaoMonsterPrePanel.instance,
      () => DiLaoPanel.instance.ui.btnFoes.emit('tap', undefined as never),
      500,
    );
  },
  async prisonPotion() {
    await run();
    await opened(DilaoTipPanel.instance, () => DiLaoPanel.instance.ui.potions[0].emit('tap', undefined as never), 500);
  },
});
