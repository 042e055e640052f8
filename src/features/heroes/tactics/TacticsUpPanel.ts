import { SoundManager } from '../../../base/SoundManager';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { burst } from '../../../gamekit/growth/celebrate';
import { HeroResetPanel } from '../../../gamekit/growth/reset/HeroResetPanel';
import { showSkillUp } from '../../../gamekit/growth/showSkillUp';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { TacticsDialog } from './TacticsDialog';
import { TacticsUpPanelScene } from './TacticsUpPanel.scene';
import type { Place } from './tactics';

type Told = ReceivedFields['GC_ZHANFA_UP_QUERY'];

/** The next level of a tactic, and the way to forget it. */
export class TacticsUpPanel extends TacticsDialog<typeof TacticsUpPanelScene, Told> {
  static get instance() {
    return only(this);
  }
  readonly scene = TacticsUpPanelScene;

  /** Its new level comes by itself. */
  rise(place: Place) {
    if (!this.isAbout(place)) return;
    SoundManager.playUISound('heroUp');
    burst(this.ui.now.skill);
  }

  protected override onFirst() {
    this.ask('btnUp', () => Msg.CG_ZHANFA_UP_DO(this.told.heroIndex, this.told.pos));
    this.press('btnMore', () => {
      const { heroIndex, pos } = this.told;
      const hero = HeroBag.getGridDataByIndex(heroIndex);
      this.close();
      if (hero) HeroResetPanel.instance.showTactic(hero, pos);
    });
  }

  override onShow() {
    showSkillUp(this.ui, this.told.skills, this.told.costs);
  }
}
