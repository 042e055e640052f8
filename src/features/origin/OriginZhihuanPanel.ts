import { Help } from '../../data/Help';
import { ItemConst } from '../../data/ItemConst';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { RewardPanel } from '../../gamekit/dialogs/RewardPanel';
import { CommonHelpPanel } from '../../gamekit/tips/CommonHelpPanel';
import { TipRouter } from '../../gamekit/tips/TipRouter';
import { heroWord } from '../../uikit/edition';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { ifSure } from '../../uikit/ifSure';
import { tweenObject } from '../../uikit/motion';
import { BasePanel, type HeroBriefInfo, Lang, Msg, only, type ReceivedFields, Toast } from '../../uikit/panel';
import { Question } from '../../uikit/Question';
import { showCamp } from '../../uikit/rewards';
import { awaitServer } from '../../uikit/waiting';
import { OriginZhihuanPanelScene } from './OriginZhihuanPanel.scene';

/** What the question about the price is about. */
const SWAP = 2;
const PRICES: Readonly<Record<number, number>> = { 4: 20, 5: 100 };
/** Those of the kingdoms and of the lords; all others stay. */
const CAMPS = [1, 2, 3, 4];
const APPEARS = 10160;

const canBeSwapped = ({ star, camp }: DataHero) => !!PRICES[star] && CAMPS.includes(camp);

/** Somebody was drawn for a hero, and waits to be kept or dropped. */
interface Drawn {
  hero: DataHero;
  other: HeroBriefInfo;
}

/** Swaps a hero for another one of the same camp and star. Whoever was drawn stays until he is kept or dropped. */
export class OriginZhihuanPanel extends BasePanel<typeof OriginZhihuanPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OriginZhihuanPanelScene;
  private token: number = ItemConst.ITEM_SHENGLINGTM;
  private chosen?: DataHero;
  private drawn?: Drawn;
  private readonly drawing = new Question(({ id, index }: DataHero) => Msg.CG_XIANZHI_ZHIHUAN_QUERY(id, index));
  private readonly keeping = new Question(({ hero }: Drawn) => Msg.CG_XIANZHI_ZHIHUAN_DO(hero.id, hero.index));
  private readonly previewing = new Question(({ camp, star }: DataHero) => Msg.CG_XIANZHI_ZHIHUAN_PREVIEW(camp, star));

  protected override onFirst() {
    const { ui } = this;
    const [, right] = ui.sides;
    this.press(right, () => this.preview());
    this.press(ui.btnAll, () => this.filter(-1));
    this.press(ui.camps, () => this.filter(ui.camps.selected));
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.ORIGIN_SWAP));
    this.press('btnAttributes', () => this.drawn && TipRouter.show(this.drawn.other));
    this.ask('btnZhihuan', () => this.draw());
    this.ask('btnSave', () => !!this.drawn && !this.keeping.open && this.keeping.ask(this.drawn));
    this.press('btnCancel', () => this.drop());
    tweenObject(right.unknown, right.unknown.y, 20, 900, 0);
  }

  protected override onAppear() {
    Msg.CG_XIANZHI_QUERY(SWAP);
    this.chosen ??= this.heroes.find(({ isLock }) => !isLock);
    this.filter(-1);
  }
  GC_XIANZHI_QUERY({ kind, itemId }: ReceivedFields['GC_XIANZHI_QUERY']) {
    if (kind !== SWAP) return;
    this.token = itemId;
    this.refresh();
  }

  /** Whoever leaves a hero who was drawn behind is asked first. */
  override close() {
    if (!this.drawn || !this.inStage()) super.close();
    else {
      ifSure(['离开将失去置换的武将，是否确定？'], () => {
        this.drawn = undefined;
        super.close();
      });
    }
  }
  protected override onLeft() {
    this.chosen = undefined;
  }

  // Who can be swapped

  private get heroes() {
    return HeroBag.getActiveHeros(false).filter(canBeSwapped);
  }
  /** From the request on, until he is kept or dropped, nobody else can be chosen. */
  private get isLocked() {
    return !!this.drawn || !!this.drawing.open || !!this.keeping.open;
  }

  private filter(camp: number) {
    this.ui.camps.selected = camp;
    this.refresh();
    this.ui.list.toTop();
  }

  choose(hero: DataHero) {
    if (this.isLocked) return;
    if (hero.isLock) Toast.show(Lang.getLangArg('该{1}已被锁定', [heroWord()]));
    else {
      this.chosen = hero;
      this.refresh();
    }
  }

  // What is shown

  override onShow() {
    const { drawn } = this;
    // He may have been given away elsewhere.
    if (drawn && !HeroBag.isStillHere(drawn.hero)) this.drawn = undefined;
    if (this.chosen && !HeroBag.isStillHere(this.chosen)) this.chosen = undefined;
    this.chosen = this.drawn?.hero ?? this.chosen;
    this.showList();
    this.showSides();
  }

  private showList() {
    const { list, empty, btnAll, camps } = this.ui;
    const camp = CAMPS[camps.selected];
    btnAll.selected = !camp;
    const heroes = this.heroes.filter((hero) => !camp || hero.camp === camp);
    empty.visible = !heroes.length;
    list.grey = this.isLocked;
    list.show(heroes, ({ bg, info }, hero) => {
      info.setLock(hero.isLock === 1);
      if (!hero.isLock) info.setChoose(hero.index === this.chosen?.index);
      bg.setClickCallFun(() => this.choose(hero));
    });
  }

  private showSides() {
    const { ui, chosen, drawn } = this;
    const [left, right] = ui.sides;
    left.visible = right.visible = !!chosen;
    ui.boxSwap.visible = !!chosen && !drawn;
    ui.boxKeep.visible = ui.btnAttributes.visible = !!drawn;
    if (!chosen) return;
    const { camp, star, lv, name, body, id } = chosen;
    const other = drawn?.other;
    left.unknown.visible = false;
    left.hero.body = body || id;
    left.txtName.text = name;
    right.unknown.visible = !other;
    right.hero.visible = !!other;
    if (other) right.hero.body = other.body || other.id;
    right.hero.scaleX = -1;
    right.txtName.text = other?.name ?? '???';
    for (const side of ui.sides) {
      side.hero.setScale(0.68);
      side.txtLv.rawText = `Lv.${lv}`;
      side.stars.setCount(star, true);
      showCamp(side.camp, camp);
    }
    ui.cost.setCost(this.token, PRICES[star] ?? 0);
  }

  // Another hero

  draw() {
    const { chosen } = this;
    if (!chosen || this.isLocked || !HeroBag.isStillHere(chosen)) return false;
    const isSent = this.drawing.ask(chosen);
    if (isSent) awaitServer(this.ui.list, () => this.refresh(), this.drawing);
    this.showList();
    return isSent;
  }

  /** What was paid for is kept for the player, wherever he is by now. */
  GC_XIANZHI_ZHIHUAN_QUERY({ hero: other }: ReceivedFields['GC_XIANZHI_ZHIHUAN_QUERY']) {
    const hero = this.drawing.answered();
    if (!hero) return;
    this.drawn = { hero, other };
    this.refresh();
    if (this.inStage()) playMagicOnce(this.ui.sides[1].light, 0, 0, APPEARS, { scale: 0.6 });
  }

  private drop() {
    if (this.keeping.open) return;
    this.drawn = undefined;
    this.refresh();
  }

  GC_XIANZHI_ZHIHUAN_DO({ hero }: ReceivedFields['GC_XIANZHI_ZHIHUAN_DO']) {
    this.keeping.answered();
    this.drawn = this.chosen = undefined;
    RewardCommonPanel.instance.show([hero]);
    this.refresh();
  }

  private preview() {
    if (this.chosen && !this.drawn) this.previewing.ask(this.chosen);
  }
  GC_XIANZHI_ZHIHUAN_PREVIEW({ heros }: ReceivedFields['GC_XIANZHI_ZHIHUAN_PREVIEW']) {
    if (this.inStage() && this.previewing.answered() === this.chosen) RewardPanel.instance.show(heros, '置换预览');
  }
}
