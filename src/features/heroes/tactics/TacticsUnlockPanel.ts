import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { MaterialSlots } from '../../../gamekit/growth/MaterialSlots';
import { Materials } from '../../../gamekit/growth/materialRules';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { TacticsDialog } from './TacticsDialog';
import { TacticsUnlockPanelScene } from './TacticsUnlockPanel.scene';

type Told = ReceivedFields['GC_ZHANFA_LOCK_QUERY'];
const MOST_BONUSES = 4;

/** Opens a slot for a tactic, and others are given for that. */
export class TacticsUnlockPanel extends TacticsDialog<typeof TacticsUnlockPanelScene, Told> {
  static get instance() {
    return only(this);
  }
  readonly scene = TacticsUnlockPanelScene;
  private readonly materials = new MaterialSlots(Materials.TACTICS, () => [this.ui.material]);
  private conditions: Told['material'][] = [];

  protected override onTold() {
    this.conditions = [this.told.material];
  }

  protected override onFirst() {
    this.ask('btnUnlock', () => {
      const { heroIndex, pos } = this.told;
      return Msg.CG_ZHANFA_LOCK_DO(heroIndex, pos, this.materials.ids, this.materials.indexes);
    });
  }

  override onShow() {
    const { heroIndex, attrs } = this.told;
    showGrowth(this.ui.growth, attributeGrowth(attrs.slice(0, MOST_BONUSES)));
    this.materials.show(this.conditions, HeroBag.getGridDataByIndex(heroIndex));
  }
}
