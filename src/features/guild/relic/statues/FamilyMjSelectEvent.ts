/*
 * Offers the ways past a statue: fight its guards or send heroes, whichever it wants, or pay
 * tokens. The server's message opens the dialog and is kept in `told`, from which the buttons take
 * the cell they act on. The number of tokens lives apart in `cnt`, since purchases change it while
 * the dialog is open. It closes when the cell of the statue changes.
 */
import { ItemConst } from '../../../../data/ItemConst';
import { askFight } from '../../../../gamekit/fights/askFight';
import { ifSure } from '../../../../uikit/ifSure';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../../uikit/panel';
import { itemPicture } from '../../../../uikit/pictures';

import { FamilyMjHeroCollect } from '../help/FamilyMjHeroCollect';
import { isOnFloor, Relic } from '../Relic';
import { FamilyMjMonsterInfo } from './FamilyMjMonsterInfo';
import { FamilyMjSelectEventScene } from './FamilyMjSelectEvent.scene';

const { ITEM_DIAOXIANGZHILING } = ItemConst;
/** What can be bought here; all else is stamina. */
export const TOKENS = 2;
/** Of a statue that wants to see heroes. */
const HEROES = 2;

/** A statue that lets nobody pass: the player does what it wants, or pays. */
export class FamilyMjSelectEvent extends BasePanel<typeof FamilyMjSelectEventScene> {
  /**
   * Goes as the second argument of `CG_UNION_TERR_RELIC_BOSS_FIGHT_INFO`. Paying sends 2, while
   * `FamilyMjMonsterInfo` sends a 1 of its own with the same message to ask about the guards.
   */
  static readonly BOOS_GRID_OPER_1 = 1;
  static readonly BOOS_GRID_OPER_2 = 2;
  static readonly BOOS_GRID_OPER_3 = 3;

  static get instance() {
    return only(this);
  }
  readonly scene = FamilyMjSelectEventScene;
  private told!: ReceivedFields['GC_UNION_TERR_RELIC_BOSS_INFO'];
  /** So many tokens the player has. */
  cnt = 0;

  GC_UNION_TERR_RELIC_BOSS_INFO(told: ReceivedFields['GC_UNION_TERR_RELIC_BOSS_INFO']) {
    // Comes before the check of the floor, so the touch counts as answered even if the player has
    // left in the meantime.
    Relic.turned.answered();
    if (!isOnFloor()) return;
    this.told = told;
    this.cnt = told.cnt;
    this.present();
  }

  /** Tokens were bought. */
  GC_UNION_TERR_BUY_TICKET({ cnt }: ReceivedFields['GC_UNION_TERR_BUY_TICKET']) {
    // Kept even while the dialog is away; `onShow` writes the count into the view the next time.
    this.cnt = cnt;
    if (this.inStage()) this.ui.tokens.updateMoney(cnt);
  }

  /** The statue is not there any more. */
  GC_UNION_TERR_RELIC_QUERY() {
    // `told` is unset until the first message, so `isOpened` has to be asked first.
    if (this.isOpened && Relic.changed.has(this.told.gridId)) this.close();
  }

  protected override onFirst() {
    const { tokens, skip } = this.ui;
    const icon = itemPicture(ITEM_DIAOXIANGZHILING);
    tokens.init(undefined, () => Msg.CG_UNION_TERR_BUY_TICKET_QUERY(TOKENS), icon);
    skip.Itemicon.skin = icon;
    // The handlers read `told` when they are pressed and not here, so they act on the statue shown
    // at that time.
    this.press('btnFight', () => FamilyMjMonsterInfo.instance.show(this.told.gridId));
    this.press('btnCallHero', () => FamilyMjHeroCollect.instance.show(this.told.gridId));
    this.press(skip.btnSkip, () => this.skip());
  }

  override onShow() {
    const { ui, told } = this;
    const wantsHeroes = told.way === HEROES;
    // One of each overlapping pair is visible; showing both would put the buttons on top of each
    // other.
    ui.img1.visible = ui.btnFight.visible = !wantsHeroes;
    ui.img2.visible = ui.btnCallHero.visible = wantsHeroes;
    ui.txtPoem.text = wantsHeroes ? '至今思项羽，不肯过江东' : '良玉须切磋，璵璠就其形';
    ui.skip.txtCost.rawText = told.needCnt;
    ui.tokens.updateMoney(this.cnt);
  }

  private skip() {
    // Taken out before the question is asked, so a message that arrives meanwhile can't change
    // which statue is paid for.
    const { gridId, needCnt, itemName } = this.told;
    // Having exactly enough will do: with a price of 3, two tokens end in the toast and three go
    // on to the question.
    if (this.cnt < needCnt) {
      Toast.show(`${Lang.getLang(itemName)}${Lang.getLang('不足')}`);
      return;
    }
    // Wrapped in a function, so nothing is sent until the player has agreed.
    const pay = () => Msg.CG_UNION_TERR_RELIC_BOSS_FIGHT_INFO(gridId, FamilyMjSelectEvent.BOOS_GRID_OPER_2);
    ifSure(['消耗道具直接战胜守卫雕像，是否确定？'], () => askFight(pay, { isQuick: true, orElse: () => {} }));
  }
}
