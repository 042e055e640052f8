/*
 * Asks the server about one envelope and draws the answer. show() keeps the id and presents the
 * panel, query() sends the request, and a check answer with the same id fills told before
 * answered() lets onShow() draw it. A GC_UNION_REDBAG_GET for that id marks the share as freshly
 * grabbed, so it has to come before the drawing that is to play the effect.
 */
import { SoundManager } from '../../../base/SoundManager';
import { HeroInfoDialog } from '../../../gamekit/dialogs/HeroInfoDialog';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { turnForever } from '../../../uikit/motion';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type RoleBaseInfo } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { bestOf } from './envelopeRules';
import { RedEnvelopeDescPanelScene } from './RedEnvelopeDescPanel.scene';

const ARRIVAL = 10210;

/** What is in an envelope, and who has got it. Whoever looks for the first time grabs a share. */
export class RedEnvelopeDescPanel extends BasePanel<typeof RedEnvelopeDescPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = RedEnvelopeDescPanelScene;
  /** The envelope that was asked for. */
  private id = 0;
  /**
   * Has no value until the first matching answer, so onShow() must not run before that.
   */
  private told!: ReceivedFields['GC_UNION_REDBAG_CHECK'];
  private isNew = false;

  show(id: number) {
    this.id = id;
    this.present();
  }

  protected override query() {
    return Msg.CG_UNION_REDBAG_CHECK(this.id);
  }

  GC_UNION_REDBAG_GET({ redbagId }: ReceivedFields['GC_UNION_REDBAG_GET']) {
    this.isNew = redbagId === this.id;
  }
  GC_UNION_REDBAG_CHECK(told: ReceivedFields['GC_UNION_REDBAG_CHECK']) {
    // Drops a late answer about an envelope asked for earlier, which would otherwise replace the
    // present one.
    if (told.redbag.id !== this.id) return;
    // Earliest first, because bestOf() takes the first of equal shares: 3, 9, 9, 1 in order of
    // time makes row 1 the best.
    this.told = { ...told, getters: told.getters.toSorted((a, b) => a.time - b.time) };
    this.answered();
  }

  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
  }

  override onShow() {
    const { ui } = this;
    const { redbag, counts, getters } = this.told;
    const { roleBase, redBagItem } = redbag;
    const picture = itemPicture(redBagItem.id);
    ui.head.setRoleBase(roleBase);
    ui.head.setLv(-1);
    this.press(ui.head, () => this.meet(roleBase));
    ui.txtFrom.rawText = Lang.fill('{1}的红包', [roleBase.name]);
    ui.imgItem.skin = picture;
    ui.txtAmount.rawText = redBagItem.cnt;
    ui.txtTaken.rawText = Lang.fill('{1}/{2}个', [counts.isGetRedCnt, counts.totalRedCnt]);
    ui.txtOwn.rawText = `${numberFix(counts.getItemCnt)}/${numberFix(counts.totalItemCnt)}`;
    const best = bestOf(getters);
    ui.list.show(getters, (row, { roleBase: getter, getItemCnt }, i) => {
      row.head.setRoleBase(getter);
      row.head.setTopLeftLv(getter.lv);
      this.press(row.head, () => this.meet(getter));
      row.txtName.rawText = getter.name;
      // The name is 40 high in a row of 96. Shifted by -18 it spans 10 to 50, which leaves the
      // ribbon its place from 50 on.
      row.txtName.centerY = i === best ? -18 : 0;
      row.imgItem.skin = picture;
      row.txtShare.rawText = numberFix(getItemCnt);
      row.best.visible = row.luck.visible = i === best;
    });
    if (this.isNew) playMagicOnce(ui.box, 320, 226, ARRIVAL);
    // Cleared after use, so that drawing the same envelope again does not repeat the effect.
    this.isNew = false;
  }

  private meet(role: RoleBaseInfo) {
    SoundManager.playOnClickSound();
    HeroInfoDialog.instance.show(role);
  }
}
