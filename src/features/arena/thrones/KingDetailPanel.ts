import { AttrId } from '../../../data/attributes';
import { Combat } from '../../../data/Combat';
import type { AttrItem } from '../../../gamekit/widgets/AttrItem';
import { TheStarsThroneInfo } from '../../../net/records';
import { roleName } from '../../../uikit/names';
import { BasePanel, Lang, Msg, only, type ReceivedFields, RoleData, Toast } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { LineupPanel } from '../../lineup/LineupPanel';
import { QunYingJJPanel } from '../league/QunYingJJPanel';
import { levelsAfter, steps } from './difficulties';
import { KingDetailPanelScene } from './KingDetailPanel.scene';
import { KingRecordPanel } from './KingRecordPanel';
import { showSeat } from './showSeat';

/** One throne: who holds it, what it gives, and who may challenge the holder. */
export class KingDetailPanel extends BasePanel<typeof KingDetailPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = KingDetailPanelScene;
  private readonly seat = this.subject(new TheStarsThroneInfo());
  private throne!: ReceivedFields['GC_THE_STARS_THRONE_QUERY'];
  /** Answers don't name their thrones. */
  private readonly question = new Question(({ id, vestId }: TheStarsThroneInfo) =>
    Msg.CG_THE_STARS_THRONE_QUERY(id, vestId),
  );
  /** How much harder the challenge shall be; kept from throne to throne. */
  private selectIndex = 1;

  show(seat: TheStarsThroneInfo) {
    this.seat.wanted = seat;
    this.present();
  }

  protected override query() {
    return this.question.ask(this.seat.wanted);
  }

  GC_THE_STARS_THRONE_QUERY(throne: ReceivedFields['GC_THE_STARS_THRONE_QUERY']) {
    if (this.question.answered() !== this.seat.wanted) return;
    this.throne = throne;
    this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    this.press('diffs', () => {
      this.selectIndex = ui.diffs.selected;
    });
    this.press('btnQunYing', () => {
      this.close();
      QunYingJJPanel.instance.show();
    });
    this.press('btnRecord', () => KingRecordPanel.instance.show(this.seat.shown.vestId));
    this.press('btnCombat', () => this.challenge());
  }

  override onShow() {
    const { ui } = this;
    const { body, chenghao, holder, seatLv, maxLv, attrs, ownRank, needRank } = this.throne;
    const name = roleName(holder);
    showSeat(ui.item, { body, title: chenghao, name });
    ui.txtName.rawText = name;
    ui.txtLv.rawText = Lang.fill('王座等级：{1}', [seatLv]);
    showBonus(ui.attr1, AttrId.ATK_RATE, attrs);
    showBonus(ui.attr2, AttrId.HP_RATE, attrs);
    levelsAfter(seatLv, maxLv).forEach((lv, i) => {
      ui.diffs.item(i)!.label = Lang.getLangArg('{1}级', [lv]);
    });
    ui.diffs.selected = this.selectIndex;
    ui.txtHtml.rawText = Lang.getLangArg('挑战条件：当前群英联赛处于前{1}名', [needRank]);
    ui.txtRank.rawText = Lang.getLang('我的排名：') + (ownRank > 0 ? ownRank : Lang.getLang('未上榜'));
  }

  private challenge() {
    const { holder, ownRank, needRank } = this.throne;
    if (ownRank <= 0 || ownRank > needRank) Toast.show('你的群英联赛排名不够');
    else if (holder.uuid === RoleData.uuid) Toast.show('无法继续挑战已经占领的王座');
    else {
      const { id, vestId } = this.seat.shown;
      LineupPanel.instance.show(Combat.THRONES, [id, steps[this.selectIndex], vestId].join('|'));
    }
  }
}

function showBonus(item: AttrItem, key: number, attrs: readonly { key: number; value: number }[]) {
  const bonus = attrs.find((one) => one.key === key);
  item.visible = !!bonus;
  if (bonus) item.setData(bonus);
}
