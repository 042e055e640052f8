import { CAMPS } from '../../../data/camps';
import { System } from '../../../data/System';
import { after } from '../../../engine/timers';
import { BookState, HeroBag } from '../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { HeroTab } from '../../../gamekit/heroes/heroWindow';
import { recommendLineups } from '../../../gamekit/heroes/recommendLineups';
import { CELLS, playEntrance } from '../../../uikit/effects/playEntrance';
import { ink } from '../../../uikit/kit/colours';
import { Alert, BasePanel, EventBus, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { MenuTab } from '../../../uikit/panels/menuTabs';
import { SystemOpen } from '../../../uikit/panels/SystemOpen';
import { setDot } from '../../../uikit/rewards';
import { HeroBookPanel } from '../book/HeroBookPanel';
import { HeroMainPanel } from '../window/HeroMainPanel';
import { BOOK_LINE, BOOK_ROW, type BookRow, bookRows } from './bookRows';
import { HeroBagPanelScene } from './HeroBagPanel.scene';

const NONE = -1;
/** The list is seen before what comes over it. */
const SOON = 100;
const NO_MORE_ROOM = -1;

/** All heroes of the player, and the book of all there are. */
export class HeroBagPanel extends BasePanel<typeof HeroBagPanelScene> {
  static readonly HERO = 0;
  static readonly BOOK = 1;

  static get instance() {
    return only(this);
  }
  readonly scene = HeroBagPanelScene;
  private readonly tab = this.subject<number>(HeroBagPanel.HERO);
  /** The tab whose list has come in. */
  private entered = NONE;
  /** The chosen camp's button; none shows everybody. */
  private subIndex = NONE;
  private cap = 0;
  private buyZuanshi = NO_MORE_ROOM;
  private next?: () => void;

  /** `next` opens what the player wants to see over the list. */
  show(tab: number = HeroBagPanel.HERO, next?: () => void) {
    this.tab.wanted = tab;
    this.subIndex = this.entered = NONE;
    this.next = next;
    this.present();
  }

  /** The list comes with the red dots of those who fight, and the book before them. The server also tells them unasked. */
  protected override query() {
    const isBook = this.tab.wanted === HeroBagPanel.BOOK;
    if (isBook) Msg.CG_HERO_BOOK_QUERY(0);
    const isAsked = Msg.CG_HERO_BAG_DOTS();
    // The heroes themselves are known.
    return isBook || !this.inStage() ? isAsked : undefined;
  }
  GC_HERO_BAG_DOTS() {
    this.answered();
  }

  protected override onFirst() {
    const { tabs, camps, btnAll } = this.ui;
    this.press(tabs, () => {
      if (tabs.selected === this.tab.wanted) return;
      this.tab.wanted = tabs.selected;
      this.present();
    });
    this.press(camps, () => {
      const isAgain = camps.selected === this.subIndex;
      this.subIndex = isAgain && !this.isBook ? NONE : camps.selected;
      this.showFromTop();
    });
    this.press(btnAll, () => {
      this.subIndex = NONE;
      this.showFromTop();
    });
    this.ask('boxCap', () => this.buyRoom());
    this.press('btnRecommend', () => recommendLineups());
    this.ask('btnGetAll', () => this.takeAll());
  }

  protected override onAppear() {
    EventBus.event('open_head', this);
    EventBus.event('open_menu', this, MenuTab.HERO);
  }
  protected override onOpened() {
    this.letIn();
  }

  override onShow() {
    const { next, isBook } = this;
    const { shown } = this.tab;
    this.next = undefined;
    this.ui.tabs.selected = shown;
    if (this.entered === shown) this.fill();
    else {
      this.entered = shown;
      this.subIndex = isBook ? Math.max(0, this.subIndex) : NONE;
      this.showFromTop();
    }
    if (next) after(this.shown, 'next', SOON, next);
  }

  private get isBook() {
    return this.tab.shown === HeroBagPanel.BOOK;
  }
  private get camp() {
    return CAMPS[this.subIndex] ?? 0;
  }

  private showFromTop() {
    this.fill('top');
    this.letIn();
  }
  private letIn() {
    playEntrance(this.isBook ? this.ui.book : this.ui.box, CELLS);
  }

  private fill(from?: 'top') {
    const { tabs, camps, btnAll, box, book, boxCap, btnRecommend, btnGetAll } = this.ui;
    const { isBook } = this;
    camps.selected = this.subIndex;
    btnAll.selected = this.subIndex === NONE;
    btnAll.visible = box.visible = boxCap.visible = btnRecommend.visible = !isBook;
    book.visible = btnGetAll.visible = isBook;
    setDot(
      tabs.item(HeroBagPanel.HERO)!,
      [...HeroBag.fightList.values()].some(({ isDot }) => isDot === 1),
    );
    setDot(tabs.item(HeroBagPanel.BOOK)!, SystemOpen.isRed(System.HERO_BOOK) || this.hasRewards());
    setDot(btnRecommend, SystemOpen.isRed(System.CARD_DRAWS));
    CAMPS.forEach((camp, i) => {
      setDot(camps.item(i)!, isBook && this.hasRewards(camp));
    });
    if (isBook) this.showBook(from);
    else this.showHeroes(from);
  }

  // The player's heroes

  private showHeroes(from?: 'top') {
    const { box, boxCap, empty } = this.ui;
    const all = HeroBag.getActiveHerosInHeroBag();
    const shown = this.camp ? all.filter(({ camp }) => camp === this.camp) : all;
    boxCap.txtCnt.rawText = this.camp ? `${shown.length}/${all.length}` : `${all.length}/${this.cap}`;
    empty.visible = !shown.length;
    box.show(
      shown,
      ({ bg, info, label }, hero) => {
        label.setName(hero.name, ink);
        info.showRedPoint(HeroBag.fightList.get(hero.index)?.isDot === 1);
        bg.setClickCallFun(() => HeroMainPanel.instance.show(hero, shown, HeroTab.TRAIN, this.camp));
      },
      from,
    );
  }

  GC_HERO_CAP_QUERY({ capacity, price }: ReceivedFields['GC_HERO_CAP_QUERY']) {
    this.cap = capacity;
    this.buyZuanshi = price;
    this.refresh();
  }

  private buyRoom() {
    if (this.buyZuanshi === NO_MORE_ROOM) {
      Toast.show('兑换次数达到上限');
      return;
    }
    const question = Lang.getLangArg('花费{1}元宝兑换5个武将携带数量上限？', [this.buyZuanshi]);
    Alert.show(question, (answer) => {
      if (answer === Alert.CONFIRM) Msg.CG_HERO_CAP_BUY();
    });
  }

  // The book

  private showBook(from?: 'top') {
    const { book, empty } = this.ui;
    const rows = bookRows(HeroBag.getBooKHerosByCamp(this.camp));
    const entries = rows.flatMap(({ heroes }) => heroes);
    empty.visible = !rows.length;
    book.sizeOf = (i) => (rows[i].grade ? BOOK_LINE : BOOK_ROW);
    book.show(
      rows,
      (row, { grade, heroes }: BookRow<DataHero>) => {
        row.imgGrade.visible = row.ornament.visible = !!grade;
        if (grade) row.imgGrade.skin = `grid/${grade}.png`;
        row.heroes.forEach((cell, i) => {
          const hero = heroes[i];
          cell.visible = !!hero;
          if (!hero) return;
          cell.setData(hero);
          cell.setGray(hero.isget === BookState.MISSING);
          cell.showRedPoint(hero.isget === BookState.READY);
          cell.setClick(() => HeroBookPanel.instance.show(hero, entries, true));
        });
      },
      from,
    );
  }

  private hasRewards(camp?: number) {
    const camps = camp ? [camp] : CAMPS;
    return camps.some((one) => HeroBag.getBooKHerosByCamp(one).some(({ isget }) => isget === BookState.READY));
  }

  private takeAll() {
    if (this.hasRewards()) return Msg.CG_HERO_BOOK_GET_ALL_REWARD();
    Toast.show('暂无奖励可领取');
    return false;
  }

  GC_HERO_BOOK_GET_ALL_REWARD() {
    if (this.inStage()) Msg.CG_HERO_BOOK_QUERY(0);
  }
}
