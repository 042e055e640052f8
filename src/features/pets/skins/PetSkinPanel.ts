import { SoundManager } from '../../../base/SoundManager';
import { stop } from '../../../engine/timers';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { momentIn, showTimeLeft } from '../../../uikit/countdown';
import { ink, lack } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Msg, only, type PetInfo, type ReceivedFields } from '../../../uikit/panel';
import { canWake, isAwake } from '../roster';
import { showAttributes } from '../showAttributes';
import { inEditionColour } from './editionColour';
import { PetSkinPanelScene } from './PetSkinPanel.scene';

const FOR_GOOD = -1;
/** Beside what it costs, and alone in the middle. */
const BUTTON = { beside: 330, alone: 230 };

/** A skin, and the moment at which the player loses it. */
interface Skin {
  info: PetInfo;
  end: number;
}
const arrived = (info: PetInfo): Skin => ({ info, end: momentIn(info.endTime) });

/** Other looks for the beasts that fight. Each of them strengthens the whole team. */
export class PetSkinPanel extends BasePanel<typeof PetSkinPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PetSkinPanelScene;
  private skins: readonly Skin[] = [];
  /** Who is shown. */
  private skinID = 0;
  /** The one in use, 0 for none. */
  private nowHuanhuaID = 0;

  protected override query() {
    return Msg.CG_PET_HUANHUA_QUERY();
  }

  protected override onFirst() {
    followBag(this);
    this.ask('btnUse', () => this.use());
  }

  override onShow() {
    const { ui, skin } = this;
    ui.listPanel.show(this.skins, ({ cell, lock, inUse }, { info }) => {
      const isOwned = isAwake(info);
      cell.setItemData(info);
      cell.setGray(!isOwned);
      cell.setSelect(info.petID === this.skinID);
      cell.showRedPoint(!isOwned && canWake(info));
      cell.setClick(() => this.choose(info));
      lock.visible = !isOwned;
      inUse.visible = info.petID === this.nowHuanhuaID;
    });
    if (skin) this.showSkin(skin);
  }

  protected override onHide() {
    this.ui.role.clear();
  }
  protected override onLeft() {
    this.skinID = 0;
  }

  private get skin() {
    return this.skins.find(({ info }) => info.petID === this.skinID);
  }

  private choose({ petID }: PetInfo) {
    if (petID === this.skinID) return;
    SoundManager.playOnClickSound();
    this.skinID = petID;
    this.onShow();
  }

  private showSkin({ info, end }: Skin) {
    const { ui } = this;
    const { name, body, attrs, endTime } = info;
    const isOwned = isAwake(info);
    const isInUse = info.petID === this.nowHuanhuaID;
    ui.txtName.text = name;
    ui.role.show({ body, camp: 0, star: 0, isAsleep: !isOwned });
    showAttributes(ui.gifts, attrs, '+');
    inEditionColour(ui.txtName, ...ui.gifts.flatMap((row) => [row.ui.txtKey, row.ui.txtValue]));
    ui.btnUse.label = !isOwned ? '激活' : isInUse ? '还原' : '幻化';
    ui.btnUse.x = isOwned ? BUTTON.alone : BUTTON.beside;
    ui.boxCost.visible = !isOwned;
    stop(this.shown, ui.txtDesc.name);
    if (!isOwned) ui.txtDesc.text = '巅峰赛第一名奖励';
    else if (endTime === FOR_GOOD) ui.txtDesc.text = '剩余时间：永久';
    else if (endTime > 0) showTimeLeft(this.shown, ui.txtDesc, end, () => Msg.CG_PET_HUANHUA_QUERY());
    else ui.txtDesc.text = '';
    this.updateNeedNum();
  }

  /** The bag has changed. */
  updateNeedNum() {
    const { skin } = this;
    if (!skin) return;
    const { cost, txtCount } = this.ui;
    const { activeItem } = skin.info;
    cost.setItemData(activeItem);
    cost.setCount(0);
    txtCount.rawText = `${numberFix(ItemBag.getCountByID(activeItem.id))}/${activeItem.cnt}`;
    txtCount.color = canWake(skin.info) ? ink : lack;
  }

  private use() {
    const { skin } = this;
    if (!skin) return false;
    const { petID } = skin.info;
    if (!isAwake(skin.info)) return Msg.CG_PET_HUANHUA_ACTIVE(petID);
    return Msg.CG_PET_HUANHUA_SET(petID === this.nowHuanhuaID ? 0 : petID);
  }

  // What the server tells

  GC_PET_HUANHUA_QUERY({ skins, huanhuaId }: ReceivedFields['GC_PET_HUANHUA_QUERY']) {
    this.skins = skins.toSorted((a, b) => a.petID - b.petID).map(arrived);
    this.nowHuanhuaID = huanhuaId;
    if (!this.skin) this.skinID = this.skins[0]?.info.petID ?? 0;
    this.answered();
  }

  GC_PET_HUANHUA_ACTIVE({ skin }: ReceivedFields['GC_PET_HUANHUA_ACTIVE']) {
    if (!this.inStage()) return;
    this.skins = this.skins.map((one) => (one.info.petID === skin.petID ? arrived(skin) : one));
    this.refresh();
    if (skin.petID !== this.skinID) return;
    SoundManager.playUISound('breakout');
    this.ui.role.arrive();
  }

  GC_PET_HUANHUA_SET({ huanhuaId }: ReceivedFields['GC_PET_HUANHUA_SET']) {
    this.nowHuanhuaID = huanhuaId;
    this.refresh();
    if (this.inStage() && huanhuaId && huanhuaId === this.skinID) this.ui.role.triumph();
  }
}
