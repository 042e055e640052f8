/*
 * Lets the player choose one hero and pay to have them revived or healed, with one panel serving
 * both kinds of help. show() notes the kind and presents the panel, whose query asks for the
 * heroes; the message that carries redraw lets it appear. A click keeps a place in the list, and
 * the button sends the index of whoever stands there at that moment. Title, button, price and list
 * all follow the same kind of help.
 */
import { ItemConst } from '../../../data/ItemConst';
import { DataHero } from '../../../gamekit/cells/GridData';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { Aid, DrillData } from './DrillData';
import { GgLifePanelScene } from './GgLifePanel.scene';
import { holdTickets } from './tickets';

/**
 * No list has a place -1, so looking it up gives undefined and ends in the same toast as an empty
 * list.
 */
const NOBODY = -1;

const words = {
  [Aid.REVIVE]: { title: '复活女神', deed: '复活', missing: '请选择需要复活的武将' },
  [Aid.HEAL]: { title: '治愈女神', deed: '治愈', missing: '请选择需要治愈的武将' },
};

/** Brings the fallen back, or heals the wounded: `GgLifePanel.instance.show(Aid.HEAL)` */
export class GgLifePanel extends BasePanel<typeof GgLifePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GgLifePanelScene;
  private help: keyof typeof words = Aid.REVIVE;
  /** A place in the list, whoever stands there: so one after another can be helped. */
  private chosen = NOBODY;

  show(help: keyof typeof words) {
    this.help = help;
    this.present();
  }

  protected override query() {
    return Msg.CG_DRILL_HERO();
  }

  /** They come in several messages; the last one says so. */
  GC_DRILL_HERO({ redraw }: ReceivedFields['GC_DRILL_HERO']) {
    if (redraw) this.answered();
  }

  GC_DRILL_ATTR_INFO() {
    this.refresh();
  }

  protected override onFirst() {
    holdTickets(this, this.ui.tickets);
    this.ask('btnLife', () => {
      // Looked up at the press, not at the click on the cell: with A, B and C wounded and place 0
      // chosen, the next press after A is healed and gone from the list helps B. Without a hero
      // the handler returns false instead of a message.
      const hero = DrillData.getHeros(this.help)[this.chosen];
      if (!hero) Toast.show(words[this.help].missing);
      return !!hero && Msg.CG_DRILL_OPER_HP(this.help, hero.index);
    });
  }

  updateNeedNum() {
    this.ui.tickets.updateMoney(DrillData.tickets);
    this.ui.price.setCost(ItemConst.ITEM_GUOGUAN_ID, DrillData.getPrice(this.help));
  }

  override onShow() {
    const { ui, help, chosen } = this;
    const heroes = DrillData.getHeros(help);
    ui.txtTitle.text = words[help].title;
    ui.btnLife.label = words[help].deed;
    this.updateNeedNum();
    ui.empty.visible = !heroes.length;
    ui.heroPanel.show(
      heroes.map((hero) => new DataHero(hero)),
      ({ bg, icon, info, label, anim }, hero, i) => {
        for (const part of [bg, icon, info, label, anim]) part.setGray(hero.hp <= 0);
        info.setChoose(i === chosen);
        bg.setClickCallFun(() => {
          // A second click on the same cell takes the choice back. The mark is drawn from the
          // value read at the start of onShow, so it moves only with the refresh.
          this.chosen = i === this.chosen ? NOBODY : i;
          this.refresh();
        });
      },
    );
  }

  protected override onLeft() {
    // Otherwise the next visit, perhaps for the other kind of help, would begin with a place
    // already chosen.
    this.chosen = NOBODY;
  }
}
