import { CityState } from '../src/boot/cityEntry';
import { stage } from '../src/engine/stage';
import { BattleBoxRewardDialog } from '../src/features/lineup/result/BattleBoxRewardDialog';
import { Panel, PanelManager } from '../src/uikit/panel';
import { isHeard, tap, textsIn } from './screen';
import { step, until } from './time';

const results = [Panel.BATTLE_END, Panel.LORD_TRIAL_END, Panel.TEAM_ARENA_END];
/** The panel that tells what has come of a fight. */
const result = () => results.map((id) => PanelManager.getPanel(id)).find((panel) => panel?.inStage());

/** Until results hear a finger, and bring their boxes. */
const BOXES = 600;
const REST = 1000;

/** Skips the fight that was begun, takes a box, leaves the result, and all that follows in a match. Says what the last one told. */
export async function comeBack(): Promise<string> {
  let told = '';
  await until('a fight', () => !CityState.isInCity || result());
  while (!CityState.isInCity || result()) {
    const panel = result();
    await step(panel ? BOXES : REST);
    if (BattleBoxRewardDialog.instance.inStage()) {
      tap('chests1.box');
      await step(REST);
      tap('txtClose');
    } else if (panel) {
      told = textsIn(panel.ui).join('\n');
      // Where nothing else is, a touch leads on.
      stage.pointer.press(3, 200);
      stage.pointer.release(3, 200);
    } else if (isHeard('btnExit')) tap('btnExit');
    await step(REST);
  }
  return told;
}
