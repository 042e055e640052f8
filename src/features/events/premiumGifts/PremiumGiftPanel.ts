import { type EventTab, endIn } from '../../../gamekit/events/EventGroups';
import { EventPage } from '../../../gamekit/events/EventPage';
import { showDailyGift } from '../../../gamekit/events/showDailyGift';
import { showPack } from '../../../gamekit/widgets/showPack';
import { numberFix } from '../../../uikit/numbers';
import { only, Panel, type ReceivedFields, Toast } from '../../../uikit/panel';
import { resourceOf } from '../../../uikit/panelFiles';
import { itemPicture } from '../../../uikit/pictures';
import { PremiumGiftPanelScene } from './PremiumGiftPanel.scene';

const READY = 1;

/** The great events of the season bring pictures of their own each time. */
const seasonal: readonly number[] = [Panel.PREMIUM_GIFTS_5002, Panel.PREMIUM_GIFTS_5052];
const nightly: readonly number[] = [Panel.PREMIUM_GIFTS_3082, Panel.PREMIUM_GIFTS_4303];

export function picturesOf({ panelID, icon }: Pick<EventTab, 'panelID' | 'icon'>) {
  const own = seasonal.includes(panelID) ? `${panelID}_${icon}` : '';
  const ground = own || `shangcheng_bg${nightly.includes(panelID) ? '1' : ''}`;
  return [`res/image/com/limitHero/${ground}.jpg`, `res/image/cn/yunying/shangCheng/${own || panelID}.png`];
}

/** Packs for money while an event runs, and a box that is free each day. */
export class PremiumGiftPanel extends EventPage<typeof PremiumGiftPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PremiumGiftPanelScene;
  private shop?: ReceivedFields['GC_ABS_ACT_PREMIUM_GIFT_QUERY'];
  private end = 0;

  GC_ABS_ACT_PREMIUM_GIFT_QUERY(shop: ReceivedFields['GC_ABS_ACT_PREMIUM_GIFT_QUERY']) {
    this.shop = shop;
    this.end = endIn(shop.leftTime);
    this.answered();
  }

  /** The page comes whole. */
  protected override onInit() {
    if (this.tab) this.res = picturesOf(this.tab);
  }

  protected override onFirst() {
    this.ask('daily', () => this.takeDaily());
  }

  override onShow() {
    const { shop, tab, ui } = this;
    if (!shop || !tab) return;
    [ui.ground.skin, ui.imgTitle.skin] = picturesOf(tab).map((path) => resourceOf(path).url);
    this.showEnd(ui.txtEnd, this.end);
    this.showDaily();
    const marks = new Map(shop.cornerMarks.map(({ id, jiaoBiao }) => [id, jiaoBiao]));
    ui.gifts.show(
      shop.gifts.toSorted((a, b) => a.id - b.id),
      (row, { id, item, cnt, buyMsg }) => {
        row.items.setLRIcons(marks.get(id) ?? [], true);
        showPack(row, { items: item, left: cnt, product: buyMsg });
        // What was in it once.
        for (const [i, { cnt }] of item.entries()) row.items.getItemListByIndex(i)[2]?.setChoose(!cnt);
      },
    );
  }

  protected override onAppear() {
    this.ui.gifts.toTop();
  }

  private showDaily() {
    const { daily, dailyIcon, dailyCount } = this.ui;
    const [reward] = this.shop?.dailyItems ?? [];
    daily.visible = dailyIcon.visible = dailyCount.visible = !!reward;
    if (!reward) return;
    dailyIcon.skin = itemPicture(reward.icon);
    dailyCount.rawText = numberFix(reward.cnt);
    showDailyGift(daily, this.shop?.dailyStatus === READY);
  }

  private takeDaily() {
    if (this.shop?.dailyStatus === READY) return this.claim(0);
    Toast.show('该奖励已领取');
    return false;
  }
}
