import { SoundManager } from '../../../base/SoundManager';
import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { every } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { Lang, set } from '../../../uikit/panel';
import { ParkourConfig } from './ParkourConfig';
import type { ParkourControls, World } from './pages';
import type { Run } from './run';

/** How a fight has ended, and why. */
export class FightPopWindow {
  constructor(
    private readonly ui: ParkourControls,
    private readonly world: World,
  ) {}

  show({ isWon, stoppedBy }: Run, back: () => void) {
    const { FightPopWindow: page, FightPopVictory, FightPopDefeat, FightTipsText1, FightTipsText2, imgWho } = this.ui;
    set<Node>(page, { visible: true, alpha: 0 });
    tween<Node>(this, page, { alpha: 1 }, 200);
    FightPopVictory.visible = !!isWon;
    FightPopDefeat.visible = !isWon;
    imgWho.skin = `MiniGame/${this.world}/${stoppedBy ? `Enemy_${stoppedBy.look + 1}` : 'Role_1'}.png`;
    FightTipsText1.text = stoppedBy
      ? Lang.getLangArg('他还剩{1}点血，打不倒就换道', [stoppedBy.hp])
      : '已满足增益目标，可进入主城';
    let left: number = ParkourConfig.resultTime;
    const tell = () => {
      FightTipsText2.text = Lang.getLangArg('{1}s后进入主城', [left]);
    };
    tell();
    SoundManager.playUISound(isWon ? 'victory' : 'fail');
    every(this, 'time', 1000, () => {
      left--;
      tell();
      if (!left) back();
    });
  }

  close() {
    end(this);
    this.ui.FightPopWindow.visible = false;
  }
}
