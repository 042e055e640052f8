import { Moment } from '../../base/moments';
import { Node } from '../../engine/Node';
import { store } from '../../engine/store';
import { after, stop } from '../../engine/timers';
import type { CombatFinishInfo } from '../../net/generated/records';
import { PanelStack } from '../../uikit/PanelStack';
import { entries, Global, Panel, PanelManager, set } from '../../uikit/panel';
import { StageMaskPanel } from '../dialogs/StageMaskPanel';

/** All panels are closed and the player stands in the city: the main screen opens first. */
export const cityShown = new Moment();
/** All panels are closed and a battle begins: its bars open. */
export const battleShown = new Moment();

/** One page may lead to the next one, and each asks the server. */
const COMING_BACK = 5000;

/** Where the battle was begun, by the `lookType` of its result. */
export const LookType = {
  PANELS: 0,
  CHAT: 1,
  /** The player's battle records. */
  RECORDS: 2,
} as const;

/** What opens there when the player is back in the city. */
export const returnTo = entries((_lookType: number) => {});

/** Takes the player from the city to a battle and back, to where the battle was begun. */
export const SceneSwitcher = store(
  class {
    /** Ids of the panels to open again after the battle. */
    lastPanels: readonly number[] = [];
    /** The result of the last battle, until the player is back in the city. */
    combateEndData?: CombatFinishInfo;

    /** From its result the player comes back to where the fight was begun. */
    leadBack(result: CombatFinishInfo) {
      this.combateEndData = result;
      this.lastPanels = [...result.panelIDs];
    }

    enterBattle() {
      this.closeAllPanel();
      battleShown.come();
    }

    enterCity() {
      this.closeAllPanel();
      cityShown.come();
      const finished = this.combateEndData;
      this.combateEndData = undefined;
      if (finished) returnTo(finished.lookType);
      after(this, 'back', COMING_BACK, () => PanelStack.leaveRest());
    }

    closeAllPanel() {
      stop(this, 'back');
      PanelStack.makeWay();
      StageMaskPanel.instance.close();
    }

    /** Nothing of the lost connection's battle is shown after the next login. */
    onDisconnect() {
      this.combateEndData = undefined;
    }

    /** Keeps every touch from the stage, however often it was asked for, until it is called with false. */
    showMaskClick(isOn: boolean) {
      const { maskLayer } = Global;
      maskLayer.removeChildren();
      if (isOn) maskLayer.add(set(new Node(), { ...EVERYWHERE, solid: true }));
    }
  },
);

const EVERYWHERE = { x: -1000, y: -1000, width: 9999, height: 9999 };

cityShown.add(() => PanelManager.getPanel(Panel.MAIN_SCREEN)?.open());
returnTo.fill({
  [LookType.PANELS]() {
    const ids = SceneSwitcher.lastPanels;
    SceneSwitcher.lastPanels = [];
    for (const id of ids) PanelManager.open(id);
  },
  [LookType.CHAT]: () => PanelManager.getPanel(Panel.CHAT)?.open(),
});
