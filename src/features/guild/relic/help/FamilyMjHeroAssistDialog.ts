/*
 * Lets the player pick one hero and lend him to a guild member whose statue asks for him. show
 * stores the request as wanted and query asks about it; the answer is kept in told, which onShow,
 * isLent and lend read. A touch only changes chosen and draws the list again, and the hero is not
 * submitted before btnSure is pressed and the question put by ifSure is confirmed.
 */
import { HeroBag } from '../../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../../gamekit/cells/GridData';
import { ifSure } from '../../../../uikit/ifSure';
import { ink } from '../../../../uikit/kit/colours';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../../../uikit/panel';
import { Question } from '../../../../uikit/Question';
import { heroesToLend } from './conditions';
import { FamilyMjHeroAssistDialogScene } from './FamilyMjHeroAssistDialog.scene';

interface Request {
  /** Who asks. */
  uuid: string;
  gridId: number;
  slot: number;
}

const THANKS = 2;

/** Lends one of the player's heroes to somebody whose statue wants to see him. */
export class FamilyMjHeroAssistDialog extends BasePanel<typeof FamilyMjHeroAssistDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjHeroAssistDialogScene;
  private readonly request = this.subject<Request>();
  private readonly question = new Question(({ uuid, gridId, slot }: Request) =>
    Msg.CG_UNION_TERR_RELIC_HELP_SJ_QUERY(uuid, gridId, slot),
  );
  private told!: ReceivedFields['GC_UNION_TERR_RELIC_HELP_SJ_QUERY'];
  private chosen?: DataHero;

  show(request: Request) {
    this.request.wanted = request;
    this.present();
  }

  protected override query() {
    return this.question.ask(this.request.wanted);
  }
  GC_UNION_TERR_RELIC_HELP_SJ_QUERY(told: ReceivedFields['GC_UNION_TERR_RELIC_HELP_SJ_QUERY']) {
    // Drops an answer that belongs to an earlier request, or the heroes and rewards of one call
    // would appear under another. Requests are compared as objects, so a second show with equal
    // fields counts as a new one.
    if (this.question.answered() !== this.request.wanted) return;
    this.told = told;
    this.answered();
  }
  GC_UNION_TERR_RELIC_REWARD_TIPS({ kind }: ReceivedFields['GC_UNION_TERR_RELIC_REWARD_TIPS']) {
    if (kind === THANKS && this.isOpened) this.close();
  }

  protected override onFirst() {
    this.ask('btnSure', () => this.lend());
  }
  protected override onLeft() {
    // Otherwise the next request would start with a hero chosen for this one, who may not even be
    // in its list.
    this.chosen = undefined;
  }

  override onShow() {
    const { rewards, list, empty, box } = this.ui;
    const heroes = heroesToLend(HeroBag.getActiveHeros(), this.told.condition);
    rewards.setCenterX(box.width / 2);
    rewards.setDatas(this.told.rewards);
    empty.visible = !heroes.length;
    list.show(heroes, ({ bg, info, label }, hero) => {
      label.setName(hero.name, ink);
      label.setTopText(hero.lv);
      info.setLock(this.isLent(hero));
      info.setChoose(hero.index === this.chosen?.index);
      bg.setClickCallFun(() => this.touch(hero));
    });
  }

  private isLent({ index, id }: DataHero) {
    // Both have to match: another hero in the same place of the bag does not count as lent.
    return this.told.submitted.some((one) => one.bagIndex === index && one.id === id);
  }

  /** With somebody chosen, any touch takes that back. */
  private touch(hero: DataHero) {
    // A lent hero is refused and the choice stays. With A chosen, a touch on B leaves nobody
    // chosen, and only a second touch takes B.
    if (this.isLent(hero)) Toast.show('该武将今日已被提交');
    else this.chosen = this.chosen ? undefined : hero;
    this.refresh();
  }

  private lend() {
    const { chosen } = this;
    // With nobody chosen the button just closes the panel.
    if (!chosen) {
      this.close();
      return;
    }
    const { uuid, gridId } = this.request.shown;
    const { index } = this.told.condition;
    ifSure(['每个武将每天只能提交一次，你确定支援该武将吗？'], () =>
      Msg.CG_UNION_TERR_RELIC_HELP_SJ_SUBMIT(uuid, gridId, index, chosen.index),
    );
  }
}
