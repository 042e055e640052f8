/*
 * Shows one city of a zone and lets the player take, attack or harvest its seats. show notes the
 * wanted place, query asks for its detail, and the answer is kept with the time of its arrival
 * before onShow draws it. From that time a timer counts up what the own seat has gathered. A
 * change in the same city renews the detail. A tap on a seat goes through choose, which decides
 * between collecting, refusing, asking first and sending the order.
 */
import { skeletonFiles } from '../../../base/SkeletonResource';
import { clock } from '../../../engine/clock';
import type { ViewOf } from '../../../engine/scene';
import { every, stop } from '../../../engine/timers';
import { CommonTipPanel } from '../../../gamekit/tips/CommonTipPanel';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { ifSure } from '../../../uikit/ifSure';
import { numberFix, shareOf } from '../../../uikit/numbers';
import { BasePanel, DragonLairSeatDetailInfo, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { flagPicture, itemPicture } from '../../../uikit/pictures';
import { toClockHMS } from '../../../uikit/times';
import { isGuildMate, titleOf } from '../cities';
import { DragonLairData } from '../DragonLairData';
import { gathered, showable } from '../output';
import { BONUS_TIP, GIVE_UP, OVER } from '../words';
import { DragonLairListPanelScene } from './DragonLairListPanel.scene';
import { DragonLairTeamPanel } from './DragonLairTeamPanel';
import { seatText, TAKES } from './seatText';
import { HEIGHT } from './sizes';

/**
 * As many as the scene has views; showSeats pairs the two by index.
 */
const SEATS = 9;
const { TYPE1, TYPE2, TYPE3, TYPE4, TYPE5 } = DragonLairData;
/** What stands behind the holders. */
const crystals: Readonly<Record<number, string>> = {
  [TYPE2]: 'kuangchang_lan',
  [TYPE3]: 'kuangchang_zi',
  [TYPE4]: 'kuangchang_hong',
};

type SeatView = ViewOf<typeof DragonLairListPanelScene>['seats'][number];

/** One city of a zone: what it yields, and who digs there. */
export class DragonLairListPanel extends BasePanel<typeof DragonLairListPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DragonLairListPanelScene;
  /**
   * Follows from crystals, so a figure added there has its files listed here as well.
   */
  override res = Object.values(crystals).flatMap((body) => skeletonFiles(`res/spine/${body}`).map(({ url }) => url));
  private readonly place = this.subject<{ zone: number; cityId: number }>();
  private detail!: ReceivedFields['GC_LONGXUE_DETAIL'];
  /** When it was told. */
  private toldAt = 0;

  show(zone: number, cityId: number) {
    if (!DragonLairData.isOpen) return;
    this.place.wanted = { zone, cityId };
    this.present();
  }

  private isWanted(zone: number, cityId: number) {
    const { wanted } = this.place;
    return wanted?.zone === zone && wanted.cityId === cityId;
  }

  protected override query() {
    const { zone, cityId } = this.place.wanted;
    return Msg.CG_LONGXUE_DETAIL(zone, cityId);
  }
  /**
   * An answer for a city that is no longer wanted is dropped. The time is noted along with the
   * detail, because rewardTime is true for that moment.
   */
  GC_LONGXUE_DETAIL(detail: ReceivedFields['GC_LONGXUE_DETAIL']) {
    if (!this.isWanted(detail.zone, detail.cityId)) return;
    this.detail = detail;
    this.toldAt = clock.now;
    this.answered();
  }
  /**
   * The change tells who sits where but not names or strength, so the detail is renewed instead of
   * patched.
   */
  GC_LONGXUE_CITY_CHANGE({ zone, city }: ReceivedFields['GC_LONGXUE_CITY_CHANGE']) {
    if (this.isWanted(zone, city.id)) this.renew();
  }
  GC_LONGXUE_CLOSE_DETAIL() {
    this.close();
  }
  /** Whoever was driven out can do nothing there any more. */
  GC_LONGXUE_MOVE() {
    this.close();
  }

  protected override onFirst() {
    this.press('btnTip', () => CommonTipPanel.instance.show('公会增益', BONUS_TIP));
  }

  override onShow() {
    const { ui, detail } = this;
    const city = DragonLairData.baseListDatas.get(detail.cityId);
    if (!city) return;
    const isTown = city.type === TYPE1;
    ui.txtTitle.text = titleOf(city);
    ui.box.height = isTown ? HEIGHT.town : HEIGHT.vein;
    // A town has no seats to take, so both the bonus and the grid go.
    ui.boxExtra.visible = ui.listPanel.visible = !isTown;
    ui.outputs.forEach((line, i) => {
      const output = detail.outputs[i];
      line.visible = !!output;
      if (!output) return;
      line.imgReward.skin = itemPicture(output.item.icon);
      line.txtReward.rawText = `${output.item.cnt}/${output.sec}s`;
    });
    ui.imgFlag.skin = flagPicture(DragonLairData.bannerID);
    // Told in hundredths of a percent: 1250 reads 12.5%.
    ui.txtUnionCnt.rawText = `${detail.unionBonus / 100}%`;
    // Has to come before showSeats, which may start it anew. Otherwise the old timer would go on
    // writing into a seat that the player has left, or behind a town.
    stop(this.shown, 'output');
    if (!isTown) this.showSeats(city.type);
  }

  private showSeats(type: number) {
    // Starts with nine blank seats, so that those nobody told of are drawn as free.
    const seats = Array.from({ length: SEATS }, () => new DragonLairSeatDetailInfo());
    // subID counts from 1: subID 4 fills index 3. Numbers outside 1 to 9 are skipped, as they have
    // no view.
    for (const seat of this.detail.seats) if (seat.subID >= 1 && seat.subID <= SEATS) seats[seat.subID - 1] = seat;
    seats.forEach((seat, i) => {
      const view = this.ui.seats[i];
      view.ground.skin = `dragonlair/${type === TYPE5 ? 'palace' : 'seat'}.png`;
      keepMagic(view.magicBox, 0, 0, crystals[type] ?? 0, { scale: 1.5 });
      showHolder(view, seat);
      // The index is sent rather than subID, since a blank seat was never given one.
      this.ask(view, () => this.choose(seat, i + 1));
      // Ends the turn of this seat alone; the loop goes on with the next.
      if (seat.uuid !== DragonLairData.uuid) return;
      const tick = () => this.showOutput(view, seat);
      every(this.shown, 'output', 1000, tick);
      // Once by hand, so the time shows without counting on the timer's first beat.
      tick();
    });
  }

  private showOutput({ own, bar, txtTime, lblFull }: SeatView, { rewardTime }: DragonLairSeatDetailInfo) {
    const { rewardMaxTime, isOpen } = DragonLairData;
    // With a rewardTime of 3590 told 10 seconds ago it shows 3600. Past the cap the seconds stand
    // still and the seat counts as full.
    const { seconds, isFull } = showable(gathered(rewardTime, this.toldAt, clock.now), rewardMaxTime);
    own.visible = isOpen;
    bar.value = shareOf(seconds, rewardMaxTime);
    lblFull.visible = isFull;
    txtTime.rawText = toClockHMS(seconds);
  }

  /** Says whether the server was asked. */
  private choose(seat: DragonLairSeatDetailInfo, index: number): boolean {
    const { zone, cityId, seats } = this.detail;
    const { uuid } = DragonLairData;
    // The lair may have closed while the panel was open, so this is checked again at each tap.
    if (!DragonLairData.isOpen) {
      Toast.show(OVER);
      this.close();
      return false;
    }
    // The second test keeps an empty own id from matching a free seat, whose uuid is empty too. A
    // tap on the own seat collects.
    if (seat.uuid === uuid && uuid) return Msg.CG_LONGXUE_GET_REWARD();
    if (seat.uuid && isGuildMate(seat)) {
      Toast.show('同公会无法进行抢夺龙脉');
      return false;
    }
    // A held seat leads to the team panel first, a free one is ordered at once.
    const go = () =>
      seat.uuid
        ? DragonLairTeamPanel.instance.show(zone, cityId, index, seat.uuid)
        : Msg.CG_LONGXUE_TARGET(TAKES, seatText(zone, cityId, index));
    // Looks at the seats of this city, as the detail knows no others.
    const holdsOne = seats.some((other) => other.uuid === uuid);
    // What go sends from here is not reported: choose still returns false. Just the direct order
    // for a free seat passes on whether it was sent.
    if (holdsOne) ifSure([GIVE_UP], go);
    else if (!seat.uuid) return Msg.CG_LONGXUE_TARGET(TAKES, seatText(zone, cityId, index));
    else go();
    return false;
  }
}

function showHolder(view: SeatView, seat: DragonLairSeatDetailInfo) {
  const isTaken = seat.uuid !== '';
  const isOwn = isTaken && seat.uuid === DragonLairData.uuid;
  // The own seat is left out, so that it gets its own label and the red plate rather than those of
  // a mate.
  const isMate = isTaken && !isOwn && isGuildMate(seat);
  view.free.visible = !isTaken;
  view.taken.visible = isTaken;
  view.own.visible = isOwn;
  view.lblSelf.visible = isOwn || isMate;
  view.lblSelf.label = isOwn ? '我' : '公';
  view.lblSelf.skin = `common/plate_${isOwn ? 'red' : 'jade'}.png`;
  view.imgFlag.skin = isTaken ? flagPicture(seat.bannerID) : '';
  view.lblSvr.rawText = isTaken ? seat.svrName : '';
  view.txtName.rawText = seat.name;
  view.txtGuild.rawText = seat.unionName;
  view.txtZdl.rawText = Lang.fill('战力:{1}', [numberFix(seat.zhandouli)]);
}
