/*
 * Lists the war ships of one lord and leads on to FiefBattlePanel for the one that is pressed. The
 * lord comes in through show(), his ships with the answer to query(), and onShow() then fits the
 * fixed cards of the scene to the ships that came.
 */
import { ItemConst } from '../../../data/ItemConst';
import { Money } from '../../../gamekit/widgets/moneySources';
import type { FiefExpeditionTargetInfo, RoleBaseInfo } from '../../../net/records';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { stack } from '../../../uikit/places';
import { showPrice } from '../../../uikit/rewards';
import { showHull, WARSHIP } from '../sea/showBoat';
import { showLord } from '../showLord';
import { FiefBattlePanel } from './FiefBattlePanel';
import { FiefChallengePanelScene } from './FiefChallengePanel.scene';
import { showOwner } from './showOwner';

const HELD = 1;
/** Military orders. */
const PRICE = 1;
/**
 * TOP and GAP are the numbers by which the scene places its cards, so they change together.
 */
const TOP = 72;
const GAP = 12;
const EDGE = 30;

/** The war ships of another lord. */
export class FiefChallengePanel extends BasePanel<typeof FiefChallengePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefChallengePanelScene;
  private readonly target = this.subject<RoleBaseInfo>();
  private ships: readonly FiefExpeditionTargetInfo[] = [];

  show(role: RoleBaseInfo) {
    this.target.wanted = role;
    this.present();
  }

  protected override query() {
    return Msg.CG_GARDEN_TREASURE_TARGET_ONE(this.target.wanted.uuid);
  }
  GC_GARDEN_TREASURE_TARGET_ONE({ ships, role }: ReceivedFields['GC_GARDEN_TREASURE_TARGET_ONE']) {
    // An answer about another lord than the one wanted last would put the wrong ships under his
    // name.
    if (role.uuid !== this.target.wanted?.uuid) return;
    this.ships = ships;
    this.answered();
  }

  protected override onFirst() {
    this.ui.orders.setType(Money.ZILUOLAN);
  }

  override onShow() {
    const { box, items, orders, txtTitle } = this.ui;
    const { uuid, name } = this.target.shown;
    showOwner(txtTitle, name);
    items.forEach((item, i) => {
      const ship = this.ships[i];
      item.visible = !!ship;
      // With fewer ships than cards the rest stay hidden, and there is no record to read for them.
      if (!ship) return;
      const isHeld = ship.state === HELD;
      item.txtIndex.label = Lang.getLangArg('战舫{1}', [ship.index]);
      showHull(item, WARSHIP, isHeld);
      item.holder.visible = isHeld;
      // Only a captured ship has a lord to show; the card around him is hidden otherwise.
      if (isHeld) showLord(item, ship.roleBase);
      showPrice(item.btnFight, PRICE, itemPicture(ItemConst.ITEM_ZILUOLAN));
      // Passes the index from the record, not the place in the list, and leaves out costsOrder,
      // which is then true.
      this.press(item.btnFight.press, () => FiefBattlePanel.instance.show(uuid, ship.index));
    });
    const end = stack([...items, orders], TOP, GAP);
    // The height follows from where the stack ends, so the 860 of the scene does not last.
    box.height = end + EDGE;
  }
}
