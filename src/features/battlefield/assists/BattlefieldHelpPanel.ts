/*
 * Lets the player lend one hero to his friends and hire theirs, on two tabs. The wanted tab
 * decides which query is sent; its reply is stored in fields, and onShow() draws the shown tab
 * from those fields alone. A reply for the tab that is not wanted is stored too, but does not
 * count as the answer. Both tabs fill their rows through showHero() and then add what is their
 * own.
 */
import type { Button } from '../../../engine/controls/Button';
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import type { Grid } from '../../../gamekit/cells/Grid';
import { DataHero } from '../../../gamekit/cells/GridData';
import type { BattlefieldHelperInfo } from '../../../net/records';
import { ifSure } from '../../../uikit/ifSure';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { BattlefieldHelpPanelScene } from './BattlefieldHelpPanel.scene';

/**
 * These two are positions in the tab row of the scene and must keep its order.
 */
const OWN = 0;
const FRIENDS = 1;
/** Any other state is hired for good. */
const Hire = { FREE: 0, HIRED: 1 } as const;
const full = '#ff0000';
const someLeft = '#449b15';

/**
 * The parts that the item of the lent hero and the rows of both lists have in common, named as in
 * the scene.
 */
interface Row {
  hero: Grid;
  imgJob: Image;
  txtName: Label;
  txtPower: Label;
  txtFrom: Label;
  btnDo: Button;
  stamp: Node;
}

/** Friends lend each other a hero for the battlefield. */
export class BattlefieldHelpPanel extends BasePanel<typeof BattlefieldHelpPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattlefieldHelpPanelScene;
  /**
   * Queries and replies go by its wanted value, drawing by its shown value, as the two may differ
   * while an answer is under way.
   */
  private readonly nowIndex = this.subject(OWN);
  private needLv = 0;
  /** The hero whom the player lends. */
  private sent?: DataHero;
  private helpers: readonly BattlefieldHelperInfo[] = [];
  private maxCnt = 0;

  protected override query() {
    return this.nowIndex.wanted === OWN
      ? Msg.CG_GARDEN_BATTLE_HELP_SEND_QUERY()
      : Msg.CG_GARDEN_BATTLE_HELP_USE_QUERY();
  }
  GC_GARDEN_BATTLE_HELP_SEND_QUERY({ minLv, heros }: ReceivedFields['GC_GARDEN_BATTLE_HELP_SEND_QUERY']) {
    this.needLv = minLv;
    // At most one hero is lent, so only the first counts; an empty list means that none is.
    this.sent = heros.length ? new DataHero(heros[0]) : undefined;
    if (this.nowIndex.wanted === OWN) this.answered();
  }
  GC_GARDEN_BATTLE_HELP_USE_QUERY({ maxCnt, helpers }: ReceivedFields['GC_GARDEN_BATTLE_HELP_USE_QUERY']) {
    this.maxCnt = maxCnt;
    // The strongest come first, and equals go by id: powers 500, 900, 900 with ids 3, 8, 5 give
    // the order 5, 8, 3. The received array itself keeps its order.
    this.helpers = helpers.toSorted(({ hisHero: a }, { hisHero: b }) => b.zhandouli - a.zhandouli || a.id - b.id);
    if (this.nowIndex.wanted === FRIENDS) this.answered();
  }

  protected override onFirst() {
    this.askByTab(this.ui.tabs, this.nowIndex);
  }

  override onShow() {
    const { ui, nowIndex } = this;
    const tab = nowIndex.shown;
    ui.tabs.selected = tab;
    ui.boxOwn.visible = tab === OWN;
    ui.boxHired.visible = tab === FRIENDS;
    if (tab === OWN) this.showOwn();
    else this.showFriends();
  }

  private showOwn() {
    const { own, noOwn, myItem, nobody } = this.ui;
    const { sent } = this;
    const heroes = HeroBag.getActiveHerosInHeroBag().filter(({ lv }) => lv >= this.needLv);
    myItem.visible = !!sent;
    nobody.visible = !sent;
    if (sent) this.showHero(myItem, sent, true);
    noOwn.visible = !heroes.length;
    own.show(heroes, (row, hero) => {
      // The lent hero was built anew from the reply, so it is recognised by uuid and not as the
      // same object.
      this.showHero(row, hero, hero.uuid === sent?.uuid);
      row.btnDo.label = '派遣';
      this.press(row.btnDo, () => this.lend(hero));
    });
  }

  private lend({ index, id }: DataHero) {
    if (this.sent) Toast.show('已派遣武将，无法再次派遣');
    else {
      // Lending cannot be undone, hence the question. The panel is renewed only if the message
      // call returns something truthy.
      ifSure(['是否派遣该武将，选择后将无法取消'], () => {
        if (Msg.CG_GARDEN_BATTLE_HELP_SEND_DO(index, id)) this.renew();
      });
    }
  }

  private showFriends() {
    const { friends, noFriends, txtHired } = this.ui;
    const { helpers, maxCnt } = this;
    // Whoever is hired for good counts too: states 0, 1 and 2 make 2 hired, which with a maxCnt of
    // 2 turns the text red.
    const hired = helpers.filter(({ isUsingHero }) => isUsingHero !== Hire.FREE).length;
    txtHired.rawText = `${Lang.getLang('已雇佣：')}${hired}/${maxCnt}`;
    txtHired.color = hired >= maxCnt ? full : someLeft;
    noFriends.visible = !helpers.length;
    friends.show(helpers, (row, { hisHero, friendName, friendUuid, isUsingHero }) => {
      // This has to come first, since it empties txtFrom and resets the button, which the lines
      // below then set for a friend's hero.
      this.showHero(row, new DataHero(hisHero), false);
      row.txtFrom.rawText = Lang.fill('来自好友：{1}', [friendName]);
      const isHired = isUsingHero === Hire.HIRED;
      row.btnDo.label = isUsingHero === Hire.FREE ? '雇佣' : isHired ? '取消雇佣' : '已雇佣';
      row.btnDo.skin = `common/btn_${isHired ? 'red' : 'gold'}_small.png`;
      row.btnDo.disabled = isUsingHero !== Hire.FREE && !isHired;
      this.askAnew(row.btnDo, () => Msg.CG_GARDEN_BATTLE_HELP_USE_DO(friendUuid));
    });
  }

  /**
   * Sets the button's skin and both its flags anew, so that nothing remains from what the row
   * showed before. Button and stamp overlap in the scene, and isSent leaves just one of them
   * visible.
   */
  private showHero(row: Row, hero: DataHero, isSent: boolean) {
    row.hero.setData(hero);
    row.imgJob.skin = `grid/icon_zhiye${hero.job}.png`;
    row.txtName.text = hero.name;
    row.txtPower.rawText = numberFix(hero.zhandouli);
    row.txtFrom.rawText = '';
    row.btnDo.skin = 'common/btn_gold_small.png';
    row.btnDo.disabled = false;
    row.btnDo.visible = !isSent;
    row.stamp.visible = isSent;
  }
}
