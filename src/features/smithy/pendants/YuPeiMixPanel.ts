import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import type { DataYuPei } from '../../../gamekit/cells/GridData';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { ifSure } from '../../../uikit/ifSure';
import { font } from '../../../uikit/markup';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { Question } from '../../../uikit/Question';
import { PendantBag } from './PendantBag';
import { type Choice, isPrecious, piecesOf, quickChoice, ROOM, totalOf, without } from './pendants';
import { YuPeiBackPanel } from './YuPeiBackPanel';
import { YuPeiMixPanelScene } from './YuPeiMixPanel.scene';
import { YuPeiNumSelect } from './YuPeiNumSelect';

const RARITIES = [6, 5, 4, 3, 2];
const ALL = -1;
const PREVIEW = 1;
const DEED = 0;
const NOTHING: Choice = new Map();

/** Melts up to ten pendants at a time into what others are strengthened with. */
export class YuPeiMixPanel extends BasePanel<typeof YuPeiMixPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = YuPeiMixPanelScene;
  private mixObj: Choice = NOTHING;
  private subIndex = ALL;
  /** The answer does not say which pendants it is about. */
  private readonly preview = new Question((pieces: readonly number[]) => Msg.CG_YUPEI_FENJIE(PREVIEW, [...pieces]));

  protected override onFirst() {
    followBag(this);
    const { btnSubTab } = this.ui;
    this.press(btnSubTab, () => {
      this.subIndex = btnSubTab.selected === this.subIndex ? ALL : btnSubTab.selected;
      this.refresh();
      this.ui.list.toTop();
    });
    this.ui.slots.forEach((cell, i) => {
      cell.setClick(() => this.choose(without(this.mixObj, piecesOf(this.mixObj)[i] ?? 0)));
    });
    this.press('btnCancle', () => this.choose(NOTHING));
    this.press('btnOneKey', () => this.choose(quickChoice(this.mixObj, this.listed())));
    this.ask('btnRetire', () => this.mixObj.size > 0 && this.preview.ask(piecesOf(this.mixObj)));
  }

  protected override onLeft() {
    this.subIndex = ALL;
    this.mixObj = NOTHING;
  }

  override onShow() {
    const { ui, mixObj } = this;
    ui.btnSubTab.selected = this.subIndex;
    this.updateNeedNum();
    const pieces = piecesOf(mixObj);
    ui.slots.forEach((cell, i) => {
      cell.setData(PendantBag.datas.get(pieces[i]));
      cell.setBottomText(i in pieces ? 1 : '');
    });
    ui.btnCancle.visible = mixObj.size > 0;
    const listed = this.listed();
    ui.empty.visible = !listed.length;
    ui.list.show(listed, ({ pendant: cell }, pendant) => {
      cell.setData(pendant);
      cell.setChoose(mixObj.has(pendant.index));
      cell.setClick(() => this.touch(pendant));
    });
  }

  /** What melting brings. */
  updateNeedNum() {
    const { retireIcon, txtRetire } = this.ui;
    retireIcon.skin = itemPicture(ItemConst.ITEM_PEIYU);
    txtRetire.rawText = numberFix(ItemBag.getCountByID(ItemConst.ITEM_PEIYU));
  }

  /** What nobody needs comes first. */
  private listed() {
    const rarity = RARITIES[this.subIndex];
    return PendantBag.getDatas()
      .reverse()
      .filter(({ rare }) => !rarity || rare === rarity);
  }

  private choose(choice: Choice) {
    this.mixObj = choice;
    this.refresh();
  }

  private touch(pendant: DataYuPei) {
    const { mixObj } = this;
    if (mixObj.has(pendant.index)) {
      this.choose(new Map([...mixObj].filter(([index]) => index !== pendant.index)));
      return;
    }
    if (totalOf(mixObj) >= ROOM) return;
    const what = font(Lang.getLang('紫色及以上品质/已强化'), '#ed1414', 22);
    const question = Lang.getLangArg('当前选中的是{1}佩玉，确定选中？', [what]);
    ifSure(isPrecious(pendant) ? [question] : [], () => this.add(pendant));
  }
  private add(pendant: DataYuPei) {
    const put = (count: number) => this.choose(new Map(this.mixObj).set(pendant.index, count));
    if (pendant.cnt > 1) YuPeiNumSelect.instance.show(pendant, ROOM - totalOf(this.mixObj), put);
    else put(1);
  }

  GC_YUPEI_FENJIE({ isPreview, items }: ReceivedFields['GC_YUPEI_FENJIE']) {
    if (isPreview) {
      const pieces = this.preview.answered();
      // The player may have chosen others meanwhile.
      const isMeant = this.inStage() && String(pieces) === String(piecesOf(this.mixObj));
      if (pieces && isMeant) YuPeiBackPanel.instance.show(items, () => Msg.CG_YUPEI_FENJIE(DEED, [...pieces]));
      this.refresh();
      return;
    }
    YuPeiBackPanel.instance.close();
    RewardCommonPanel.instance.show(items);
    this.choose(NOTHING);
  }
}
