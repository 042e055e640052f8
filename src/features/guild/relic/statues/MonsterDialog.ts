/*
 * Shows the enemies on a touched cell, with their rewards, and starts the fight or leads to the
 * choice of a member who helps. The server's message opens it, but the cell comes from the touch
 * remembered in `Relic.turned`. Both are stored before presenting, because `onShow` and the
 * buttons work from them.
 */
import { Combat } from '../../../../data/Combat';
import { askFight } from '../../../../gamekit/fights/askFight';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../../../uikit/panel';

import { FamilyMjMemberAssist } from '../help/FamilyMjMemberAssist';
import { isOnFloor, Relic } from '../Relic';
import { MonsterDialogScene } from './MonsterDialog.scene';

/** Who bars the way: the player's heroes fight them alone, or with a member of the guild. */
export class MonsterDialog extends BasePanel<typeof MonsterDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = MonsterDialogScene;
  private gridId = 0;
  private told!: ReceivedFields['GC_UNION_TERR_RELIC_MONSTER'];

  /** It does not say where they stand: it is where the player has touched the floor. */
  GC_UNION_TERR_RELIC_MONSTER(told: ReceivedFields['GC_UNION_TERR_RELIC_MONSTER']) {
    // Read before any return, so the touch is settled even when the floor has been left. Without a
    // touch there is no cell to fight on, and the message is dropped.
    const cell = Relic.turned.answered();
    if (!cell || !isOnFloor()) return;
    this.gridId = cell.id;
    this.told = told;
    this.present();
  }

  protected override onFirst() {
    const { monsters } = this.ui;
    monsters.setExpSkin('common/progress_red.png', 'common/progress.png');
    this.press('btnHelp', () => FamilyMjMemberAssist.instance.show(this.gridId));
    this.press('btnFight', () => {
      // With state 1 the player has no hero left to fight with, so he is told so and no request
      // goes out.
      if (this.told.state === 1) Toast.show('您的所有武将已被击杀,不能继续战斗');
      else askFight(() => Msg.CG_COMBAT_BEGIN(String(this.gridId), Combat.RELIC_TREASURE));
    });
  }

  override onShow() {
    const { monsters, rewards, box } = this.ui;
    const { heros, rewards: items } = this.told;
    // Centres both rows on the box, which needs its width and so happens here and not in the
    // scene.
    for (const row of [monsters, rewards]) row.setCenterX(box.width / 2);
    monsters.setDatas(heros);
    // Greys every part of an enemy's grid when his `hp` is 0. The value is set for the living too,
    // so a grid that was grey for an earlier enemy gets its colour back.
    for (const [i, { hp }] of heros.entries()) for (const part of monsters.getItemListByIndex(i)) part.setGray(!hp);
    rewards.setDatas(items);
  }
}
