import { gain, gold } from '../../../uikit/kit/colours';
import { numberFix, shareOf } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { stepAt } from './bar';
import { ShipAltarPanelScene } from './ShipAltarPanel.scene';
import { ShipAltarTip } from './ShipAltarTip';

/** By the altar: whom it honours, and what its three steps do for everybody on the river. */
const altars = [
  {
    kind: 1,
    title: '水神之祭',
    picture: 2,
    tips: ['运输船只玩家伤害减免30%', '运输获得额外奖励', '运输次数上限+1'],
  },
  {
    kind: 2,
    title: '河神之祭',
    picture: 1,
    tips: ['拦截玩家伤害增伤30%', '拦截获得额外奖励', '拦截次数+2'],
  },
];
const [first] = altars;

/** Everybody on the river makes offerings here, and together they reach blessings for all. */
export class ShipAltarPanel extends BasePanel<typeof ShipAltarPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipAltarPanelScene;
  private readonly altar = this.subject(first);
  private told!: ReceivedFields['GC_CAOYUN_JITAN_QUERY'];

  override open() {
    if (!this.inStage()) this.altar.wanted = first;
    super.open();
  }

  protected override query() {
    return Msg.CG_CAOYUN_JITAN_QUERY(this.altar.wanted.kind);
  }
  GC_CAOYUN_JITAN_QUERY(told: ReceivedFields['GC_CAOYUN_JITAN_QUERY']) {
    if (told.tab !== this.altar.wanted.kind) return;
    this.told = told;
    this.answered();
  }

  protected override onFirst() {
    const { tabs, offerings, buffs } = this.ui;
    this.press(tabs, () => {
      this.altar.wanted = altars[tabs.selected];
      this.present();
    });
    buffs.forEach((buff, i) => {
      this.press(buff, () => ShipAltarTip.instance.show(Lang.getLang(this.altar.shown.tips[i])));
    });
    offerings.forEach(({ btnOffer }, i) => {
      this.ask(btnOffer, () => Msg.CG_CAOYUN_JITAN_DO(this.told.tab, this.told.altars[i].id));
    });
  }

  override onShow() {
    const { ui, told } = this;
    const { title, picture, kind } = this.altar.shown;
    ui.tabs.selected = altars.indexOf(this.altar.shown);
    ui.txtTitle.text = title;
    ui.altar.skin = `ship/altar_${picture}.jpg`;
    ui.bar.value = shareOf(told.progress, told.maxProgress);
    ui.txtProgress.rawText = told.progress;
    ui.buffs.forEach((buff, i) => {
      const step = told.buffs[i];
      buff.visible = !!step;
      if (!step) return;
      const isReached = told.progress >= step.cnt;
      buff.x = stepAt(step.cnt, told.maxProgress);
      buff.icon.skin = `ship/blessing_${kind}_${i + 1}.png`;
      buff.icon.grey = !isReached;
      buff.txtName.text = step.name;
      buff.txtNeed.rawText = step.cnt;
      buff.txtName.color = buff.txtNeed.color = isReached ? gain : gold;
    });
    ui.offerings.forEach((card, i) => {
      const offering = told.altars[i];
      card.visible = !!offering;
      if (!offering) return;
      const { item, back } = offering;
      card.picture.skin = `ship/offering_${kind}_${i + 1}.png`;
      card.icon.skin = itemPicture(item.icon);
      card.txtCost.rawText = numberFix(item.cnt);
      card.backIcon.skin = itemPicture(back.icon);
      card.txtBack.rawText = `+${back.cnt}`;
      card.btnOffer.disabled = told.leftCnt <= 0;
    });
    ui.txtLeft.text = Lang.getLangArg('剩余次数：{1}', [told.leftCnt]);
  }
}
