import { gain } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { showCamp } from '../../../uikit/rewards';
import { BattleRestrainDialogScene } from './BattleRestrainDialog.scene';

const SIZE = 24;

/** Which camp is strong against which, and how much that helps. */
export class BattleRestrainDialog extends BasePanel<typeof BattleRestrainDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattleRestrainDialogScene;

  protected override onFirst() {
    const { ui } = this;
    ui.camps.forEach(({ sign }, i) => {
      showCamp(sign, i + 1);
    });
    ui.txtRule.text = Lang.fill('阵营克制将造成额外的{1}伤害和增加{2}精准', [
      font('30%', gain, SIZE),
      font('15%', gain, SIZE),
    ]);
  }
}
