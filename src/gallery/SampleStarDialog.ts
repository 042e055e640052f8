import { Attr } from '../data/Attr';
import { HeroBag } from '../gamekit/bags/HeroBag';
import { riseText } from '../gamekit/growth/gains';
import { MaterialSlots } from '../gamekit/growth/MaterialSlots';
import { Materials } from '../gamekit/growth/materialRules';
import { attributeGrowth, showGrowth } from '../gamekit/growth/showGrowth';
import { BasePanel, HeroMaterialInfo, only, set, Toast } from '../uikit/panel';
import { SampleStarDialogScene } from './SampleStarDialog.scene';
import { SampleTriumph } from './SampleTriumph';

const now = [
  { key: Attr.ATK, value: 3200 },
  { key: Attr.HP, value: 48_000 },
  { key: Attr.SPEED, value: 180 },
];
const next = now.map(({ key, value }) => ({ key, value: value * 1.2 }));

/** Growth that costs heroes: the player chooses them, and sees what has come of it. */
export class SampleStarDialog extends BasePanel<typeof SampleStarDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SampleStarDialogScene;
  private readonly materials = new MaterialSlots(Materials.STARS, () => this.ui.slots);
  private readonly conditions = [
    set(new HeroMaterialInfo(), { camp: 1, star: 5, cnt: 2 }),
    set(new HeroMaterialInfo(), { star: 9, cnt: 1 }),
  ];

  protected override onFirst() {
    this.press('btnUp', () => {
      if (!this.materials.isComplete) {
        Toast.show('材料不足');
        return;
      }
      riseText(this.ui.gains, next);
      SampleTriumph.instance.show(now, next);
    });
  }

  override onShow() {
    const [improved] = HeroBag.getActiveHeros();
    showGrowth(this.ui.growth, attributeGrowth(now, next));
    this.materials.show(this.conditions, improved);
  }
}
