import { BillboardType } from '../../data/billboard';
import { BillboardData } from '../../gamekit/bags/BillboardData';
import { showRanking } from '../../gamekit/widgets/showRanking';
import { BillboardEntryInfo, type FriendBossBoardInfo } from '../../net/records';
import { numberFix } from '../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData } from '../../uikit/panel';
import { FriendDamageRankDialogScene } from './FriendDamageRankDialog.scene';

const { ROLE_FRIEND_BOSS } = BillboardType;
const RANKING = 0;
const DAMAGE = 1;
const pages = ['排行榜', '伤害统计'];

/** Who has earned the most points with bosses, and who has done what to the player's own. */
export class FriendDamageRankDialog extends BasePanel<typeof FriendDamageRankDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FriendDamageRankDialogScene;
  private readonly page = this.subject(RANKING);
  private own = new BillboardEntryInfo();
  private hurts: readonly FriendBossBoardInfo[] = [];

  /** 0 for the ranking, 1 for the damage. */
  show(page: number) {
    this.page.wanted = page;
    this.present();
  }

  protected override query() {
    return this.page.wanted === RANKING
      ? Msg.CG_BILLBOARD_QUERY(ROLE_FRIEND_BOSS)
      : Msg.CG_FRIEND_BOSS_BOARD(RoleData.uuid);
  }

  GC_BILLBOARD_QUERY({ type, ownRank, isEnd }: ReceivedFields['GC_BILLBOARD_QUERY']) {
    if (type !== ROLE_FRIEND_BOSS || !isEnd) return;
    this.own = ownRank.group[0] ?? new BillboardEntryInfo();
    if (this.page.wanted === RANKING) this.answered();
  }

  GC_FRIEND_BOSS_BOARD({ ranks }: ReceivedFields['GC_FRIEND_BOSS_BOARD']) {
    this.hurts = ranks;
    if (this.page.wanted === DAMAGE) this.answered();
  }

  protected override onFirst() {
    this.press('btnMainType', () => this.show(this.ui.btnMainType.selected));
  }

  override onShow() {
    const { ui } = this;
    const { shown } = this.page;
    ui.btnMainType.selected = shown;
    ui.txtTitle.text = pages[shown];
    if (shown === RANKING) this.showPoints();
    else this.showHurts();
    ui.empty.visible = !ui.ranks.list.items.length;
  }

  private showPoints() {
    const { ranks } = this.ui;
    const all = BillboardData.getBillboardDataByType(ROLE_FRIEND_BOSS).map(({ group }) => group[0]);
    showRanking(ranks, all, this.own, { value: ({ arg }) => Lang.fill('积分：{1}', [arg]) });
    ranks.own.txtName.text = '我';
  }

  private showHurts() {
    const all = this.hurts.map((one, i) => ({ ...one, rank: i + 1 }));
    showRanking(this.ui.ranks, all, undefined, { value: ({ hurt }) => Lang.fill('伤害：{1}', [numberFix(hurt)]) });
  }
}
