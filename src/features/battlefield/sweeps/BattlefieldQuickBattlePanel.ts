import type { BattlefieldSweepInfo } from '../../../net/records';
import { gain, ink, lack } from '../../../uikit/kit/colours';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { headPicture } from '../../../uikit/pictures';
import { BattlefieldMainPanel } from '../map/BattlefieldMainPanel';
import { BattlefieldQuickBattlePanelScene } from './BattlefieldQuickBattlePanel.scene';
import { canSweep, inOrder } from './batch';

/** Many enemies who were beaten before are swept at once. */
export class BattlefieldQuickBattlePanel extends BasePanel<typeof BattlefieldQuickBattlePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattlefieldQuickBattlePanelScene;
  private points: readonly BattlefieldSweepInfo[] = [];
  private readonly selectList = new Set<number>();

  GC_GARDEN_BATTLE_SAODANG_BATCH_QUERY({ points }: ReceivedFields['GC_GARDEN_BATTLE_SAODANG_BATCH_QUERY']) {
    if (!BattlefieldMainPanel.instance.inStage()) return;
    this.points = inOrder(points);
    this.selectList.clear();
    this.present();
  }

  protected override onFirst() {
    this.press('btnAll', () => {
      for (const point of this.points) if (canSweep(point)) this.selectList.add(point.battleID);
      this.refresh();
    });
    this.ask('btnQuick', () => this.sweep());
  }

  override onShow() {
    this.ui.list.show(this.points, ({ face, head: picture, mark, tick, txtLeft }, point) => {
      const { battleID, head, canSaodangCnt, isCanSaodang } = point;
      const isChosen = this.selectList.has(battleID);
      picture.skin = headPicture(head);
      picture.grey = !canSweep(point);
      mark.visible = tick.visible = isChosen;
      txtLeft.rawText = isCanSaodang ? timesText(canSaodangCnt) : Lang.getLang('未击败');
      txtLeft.color = !isCanSaodang ? ink : canSweep(point) ? gain : lack;
      this.press(face, () => this.toggle(point));
    });
  }

  private toggle(point: BattlefieldSweepInfo) {
    const { selectList } = this;
    if (!selectList.delete(point.battleID) && canSweep(point)) selectList.add(point.battleID);
    this.refresh();
  }

  /** From the last one to the first: those who are worth most come first, as long as the tokens last. */
  private sweep() {
    const chosen = [...this.selectList].sort((a, b) => b - a);
    if (!chosen.length) Toast.show('尚未选择速战对象');
    else if (Msg.CG_GARDEN_BATTLE_SAODANG_DO_BATCH(chosen)) this.close();
  }
}

const timesText = (count: number) => (count < 0 ? Lang.getLang('无限制') : Lang.fill('速战次数:{1}', [count]));
