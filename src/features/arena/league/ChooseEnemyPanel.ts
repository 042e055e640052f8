import { AttrId } from '../../../data/attributes';
import { Combat } from '../../../data/Combat';
import { clock } from '../../../engine/clock';
import type { JjcRankInfo } from '../../../net/records';
import { EventBus, Lang, Msg, only, type ReceivedFields, RoleData, Toast } from '../../../uikit/panel';
import { RivalsPanel } from '../duels/RivalsPanel';
import { ChooseEnemyPanelScene } from './ChooseEnemyPanel.scene';

/** The server looks for others no more often. */
const PAUSE = 5000;
const SORTED_FROM = 3;

/** The league's opponents, whom the server picks. */
export class ChooseEnemyPanel extends RivalsPanel<JjcRankInfo> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChooseEnemyPanelScene;
  protected readonly price = 1;
  protected readonly refusal = '挑战书不足';
  protected readonly combatType = Combat.LEAGUE;
  protected shownList: readonly JjcRankInfo[] = [];
  private askedAt = 0;

  protected override query() {
    this.askedAt = clock.time;
    return Msg.CG_JJC_TARGET_FIND();
  }

  GC_JJC_TARGET_FIND({ targets, freeCnt }: ReceivedFields['GC_JJC_TARGET_FIND']) {
    this.leftFreeCnt = freeCnt;
    this.shownList = targets.length < SORTED_FROM ? targets : targets.toSorted((a, b) => b.jifen - a.jifen);
    this.answered();
  }

  protected override onFirst() {
    super.onFirst();
    EventBus.on('close_ChooseEnemyPanel', this, () => this.close());
  }

  protected get power() {
    return RoleData.getAttr(AttrId.ZHANDOULI);
  }

  protected refreshList() {
    const wait = this.askedAt + PAUSE - clock.time;
    if (wait > 0) Toast.show(Lang.getLangArg('{1}秒后刷新', [Math.ceil(wait / 1000)]));
    else this.renew();
  }
}
