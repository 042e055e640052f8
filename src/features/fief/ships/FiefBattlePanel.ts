/*
 * Shows one war ship and lets the player fight for it, take it back or give it up. show() notes
 * which ship is wanted, query() asks for it, and the answer is stored before answered() is called,
 * because onShow() draws everything from it. A fight is not fought here: the panel closes and
 * hands owner and index to the line-up. What may be done depends on three flags of the answer,
 * read as 1 for yes.
 */
import { Combat } from '../../../data/Combat';
import { showDrops } from '../../../gamekit/widgets/showDrops';
import { countdown, momentIn, secondsTo } from '../../../uikit/countdown';
import { numberFix, subStr } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { flagPicture } from '../../../uikit/pictures';
import { centerRow } from '../../../uikit/places';
import { toClockHMS } from '../../../uikit/times';
import { LineupPanel } from '../../lineup/LineupPanel';
import { hasOrders } from '../orders';
import { Sea } from '../sea/Sea';
import { showHull, WARSHIP } from '../sea/showBoat';
import { showFoes } from '../showFoes';
import { FiefBattlePanelScene } from './FiefBattlePanel.scene';
import { showOwner } from './showOwner';

/** Of a name, at which Chinese characters count two. */
const NAME = 18;
const EDGE = 34;
const ATTACKED_LATER = '{1} 后可攻打';

interface Ship {
  /** Its owner, and its place there. */
  uuid: string;
  index: number;
  /** One's own ship is taken back for nothing. */
  costsOrder: boolean;
}

/** One war ship: whose it is, who has it, and who fights for it. */
export class FiefBattlePanel extends BasePanel<typeof FiefBattlePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FiefBattlePanelScene;
  /**
   * `wanted` is read while asking and while checking the answer, `shown` by what the player does
   * afterwards.
   */
  private readonly ship = this.subject<Ship>();
  private told!: ReceivedFields['GC_GARDEN_TREASURE_TARGET_COPY'];
  /**
   * Both times are kept as moments and not as remaining seconds, so that fight() can work out the
   * wait when the button is pressed.
   */
  private attackAt = 0;
  private end = 0;

  show(uuid: string, index: number, costsOrder = true) {
    this.ship.wanted = { uuid, index, costsOrder };
    this.present();
  }

  protected override query() {
    const { uuid, index } = this.ship.wanted;
    return Msg.CG_GARDEN_TREASURE_TARGET_COPY(uuid, index);
  }
  GC_GARDEN_TREASURE_TARGET_COPY(told: ReceivedFields['GC_GARDEN_TREASURE_TARGET_COPY']) {
    const { uuid, index } = this.ship.wanted ?? {};
    // Drops an answer about a ship that is no longer wanted. With nothing wanted both values are
    // undefined, and it is dropped as well.
    if (told.owner.uuid !== uuid || told.index !== index) return;
    this.told = told;
    this.attackAt = momentIn(told.attackTime);
    this.end = momentIn(told.leftTime);
    this.answered();
  }

  protected override onFirst() {
    const { btnGiveUp, btnFight } = this.ui;
    this.ask(btnGiveUp, () => {
      const slot = this.slot;
      // Closes only if there is a slot and the message call returned something truthy; otherwise
      // the panel stays.
      if (slot && Msg.CG_GARDEN_TREASURE_GIVEUP_COPY(slot.index)) this.close();
    });
    this.press(btnFight, () => this.fight());
  }

  /** In which the player keeps it. */
  private get slot() {
    const { uuid, index } = this.ship.shown;
    return Sea.slotOf(uuid, index);
  }
  private get isMine() {
    const { isHeld, isOwnShip, isOwnHold } = this.told;
    // Captured by the player: it is held, it belongs to someone else, and the hold is his. His own
    // ship in foreign hands does not count.
    return isHeld === 1 && isOwnShip !== 1 && isOwnHold === 1;
  }

  private fight() {
    const { owner, index } = this.told;
    // A wait of 0 is falsy and lets the fight go on; anything else only tells the remaining time.
    const wait = secondsTo(this.attackAt);
    if (wait) return Toast.show(Lang.getLangArg(ATTACKED_LATER, [toClockHMS(wait)]));
    // Orders are asked for only if the ship is not already the player's capture and the caller did
    // not pass costsOrder as false.
    if (!this.isMine && this.ship.shown.costsOrder && !hasOrders('fight', false)) return;
    this.close();
    LineupPanel.instance.show(Combat.FIEF_RIVAL, `${owner.uuid}|${index}`);
  }

  override onShow() {
    const { ui, told, isMine } = this;
    const isOwn = told.isOwnShip === 1;
    const isHeld = told.isHeld === 1;
    if (isOwn) ui.txtTitle.text = '我的战舫';
    else showOwner(ui.txtTitle, isMine ? subStr(told.owner.name, NAME, true) : told.owner.name);
    this.showLord();
    showHull(ui, WARSHIP, isHeld);
    ui.held.visible = isHeld;
    ui.held.label = isMine ? '已占领' : '被占领';
    showFoes(ui.foes, told.heros);
    showDrops(ui.rewards, told.rewards, told.probableRewards);
    this.showClocks();
    ui.btnGiveUp.visible = isMine;
    // Nobody fights for what is his.
    ui.btnFight.visible = isHeld || !isOwn;
    ui.btnFight.label = isOwn ? '夺回' : '战斗';
    // Following the fight button is enough for the row: giving up needs a held ship, and with a
    // held ship the fight button is visible too.
    ui.deeds.visible = ui.btnFight.visible;
    centerRow([ui.btnGiveUp, ui.btnFight], ui.deeds.width);
    // Without the row the box ends at its upper edge: 664 + 34 = 698, against 664 + 76 + 34 = 774
    // with it.
    ui.box.height = (ui.deeds.visible ? ui.deeds.y + ui.deeds.height : ui.deeds.y) + EDGE;
  }

  /** Of a captured ship, whom it belongs to; of all others, who has it. */
  private showLord() {
    const { ui, told, isMine } = this;
    // The holder is shown only if there is one and it is not the player himself; lord, banner and
    // union then all have to come from the same side.
    const isHolder = !isMine && !!told.holder.uuid;
    const lord = isHolder ? told.holder : told.owner;
    const banner = isHolder ? told.holderBannerId : told.ownerBannerId;
    ui.head.setRoleBase(lord);
    ui.txtName.rawText = subStr(lord.name, NAME, isMine);
    ui.txtPower.rawText = numberFix(lord.zhandouli);
    ui.flag.skin = flagPicture(banner);
    ui.txtUnion.rawText = isHolder ? told.holderUnionName : told.ownerUnionName;
  }

  private showClocks() {
    const { txtAttack, txtEnd } = this.ui;
    txtAttack.visible = txtEnd.visible = this.isMine;
    // For any other ship the lines are hidden and no countdown is started.
    if (!this.isMine) return;
    for (const [line, moment, text] of [
      [txtAttack, this.attackAt, ATTACKED_LATER],
      [txtEnd, this.end, '{1} 后占领结束'],
    ] as const) {
      // Each countdown runs under the name of its own line, which keeps the two apart.
      countdown(this.shown, line.name, moment, (left) => {
        line.text = Lang.getLangArg(text, [toClockHMS(left)]);
      });
    }
  }
}
