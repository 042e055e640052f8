import { startGame } from '../../../test/game';
import { figuresOf } from '../../../test/memory';
import { Combat } from '../../data/Combat';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { Msg, Panel, PanelManager } from '../../uikit/panel';
import { GgSsPanel } from './drill/GgSsPanel';

const ARRIVAL = 3000;

const places: Readonly<Record<string, () => void>> = {
  'the fifteen gates': () => PanelManager.open(Panel.DRILL),
  'the three goddesses': () => GgSsPanel.instance.open(),
  'the prison'() {
    const [rider] = HeroBag.getActiveHeros();
    Msg.CG_COMBAT_POS_UPDATE(Combat.PRISON, String(rider.index), 0, '');
    PanelManager.open(Panel.PRISON);
  },
};

export async function benchDungeons() {
  const figures = [];
  for (const [name, open] of Object.entries(places)) {
    const game = await startGame();
    open();
    await game.step(ARRIVAL);
    figures.push(...(await figuresOf(name)));
  }
  return figures;
}
