import { ActionName } from '../../../data/ActionName';
import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { DrawRequest } from '../../../gamekit/draws/DrawRequest';
import { showDrawPrice, showFreeDraw } from '../../../gamekit/draws/showDrawPrice';
import { TakenApart } from '../../../gamekit/draws/TakenApart';
import { endIn } from '../../../gamekit/events/EventGroups';
import { EventPage } from '../../../gamekit/events/EventPage';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { DrawCardOpInfo } from '../../../net/records';
import { countdown, momentIn } from '../../../uikit/countdown';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { font } from '../../../uikit/markup';
import { turnForever } from '../../../uikit/motion';
import { Global, Lang, Msg, only, Panel, type ReceivedFields, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { showCamp } from '../../../uikit/rewards';
import { toClockHMS } from '../../../uikit/times';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { AbsHeroDetailPanel } from './AbsHeroDetailPanel';
import { LimitHeroPanelScene } from './LimitHeroPanel.scene';
import { Trial } from './Trial';

const ONE = 1;
const TEN = 2;
const HELP_ONE_HERO = 77;
const HELP_SOME_HEROES = 78;
const LIGHT = 10214;
const STATURE = 1.43;

/** These are seen by night. */
const nightly: readonly number[] = [Panel.LIMITED_HERO_3081, Panel.LIMITED_HERO_4302];

/** For some days a great hero can be drawn here, and is sure to come after so many draws. */
export class LimitHeroPanel extends EventPage<typeof LimitHeroPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LimitHeroPanelScene;
  private event?: ReceivedFields['GC_ABS_ACT_SUMMON_ELITE_QUERY'];
  private end = 0;
  private freeAt = 0;
  private callCnt = ONE;
  private buyAgain = false;
  private readonly request = new DrawRequest();

  GC_ABS_ACT_SUMMON_ELITE_QUERY(event: ReceivedFields['GC_ABS_ACT_SUMMON_ELITE_QUERY']) {
    this.event = event;
    this.end = endIn(event.leftTime);
    this.freeAt = momentIn(event.freeTime);
    this.answered();
  }

  /** The page comes whole. */
  protected override onInit() {
    this.res = this.pictures;
  }

  protected override onFirst() {
    const { one, ten, tokens } = this.ui;
    const showWays = () => ItemConst.CG_ITEM_PATH(this.costs[0]?.id ?? 0);
    tokens.init(showWays, showWays);
    this.press(one.press, () => this.draw(ONE));
    this.press(ten.press, () => this.draw(TEN));
    this.press('btnChance', () =>
      CommonHelpPanel.instance.show(this.event?.heros.length === 1 ? HELP_ONE_HERO : HELP_SOME_HEROES),
    );
    this.press('btnRule', () => this.tab && AbsHeroDetailPanel.instance.show(this.tab.id));
    this.ask('btnTry', () => this.try());
  }

  private get pictures() {
    const variant = nightly.includes(this.tab?.panelID ?? 0) ? '2' : '';
    return [`res/image/com/limitHero/xssjl_bg${variant}.jpg`, `res/image/com/limitHero/zj_frame_ggdi${variant}.png`];
  }
  private get costs() {
    return this.event?.costs ?? [];
  }
  private get held() {
    return ItemBag.getCountByID(this.costs[0]?.id ?? 0);
  }

  override onShow() {
    const { event, ui } = this;
    const [hero] = event?.heros ?? [];
    const [one, ten] = this.costs;
    if (!event || !hero || !one || !ten) return;
    [ui.ground.skin, ui.frame.skin] = this.pictures;
    turnForever(this.shown, ui.rays, 60_000);
    ui.hero.setScale(STATURE);
    ui.hero.play(ActionName.STAND);
    ui.hero.body = hero.body;
    ui.imgName.skin = Lang.getPath(`nicehero/name3/${hero.id}.png`);
    showCamp(ui.camp, hero.camp);
    ui.txtLeft.text = Lang.fill('再招{1}次必得活动神将', [font(event.leftCnt, '#ffe07a', 36)]);
    ui.tokens.setIcon(itemPicture(one.id));
    ui.tokens.updateMoney(this.held);
    showDrawPrice(ui.ten, itemPicture(ten.id), 10);
    this.showEnd(ui.txtEnd, this.end);
    countdown(this.shown, 'free', this.freeAt, (left) => {
      ui.txtFree.rawText = left ? Lang.fill('免费{1}', [toClockHMS(left)]) : '';
      if (left) showDrawPrice(ui.one, itemPicture(one.id), 1);
      else showFreeDraw(ui.one, '免费招将');
    });
  }

  private try() {
    const { tab, event } = this;
    const [hero] = event?.heros ?? [];
    if (!tab || !hero || !Msg.CG_FIRST_CHARGE_REPEAT_VIDEO(tab.id, hero.id)) return false;
    Trial.panel = tab.panelID;
    Trial.body = hero.body;
    return true;
  }

  // Drawing

  private draw(kind: number) {
    const isFree = kind === ONE && this.freeAt <= Global.now;
    if (!this.costs.length) return;
    if (!isFree && this.held < (kind === ONE ? 1 : 10)) this.lacks();
    else if (this.send(kind)) this.buyAgain = false;
  }

  private lacks() {
    Toast.show(Lang.getLangArg('您的{1}不足', [this.costs[0].name]));
  }

  private send(kind: number) {
    const { tab } = this;
    const isSent = !!tab && this.request.send(() => Msg.CG_ABS_ACT_SUMMON_ELITE_DRAW(tab.id, kind));
    if (!isSent) return false;
    this.callCnt = kind;
    if (this.inStage()) playMagicOnce(this.ui.light, 0, 0, LIGHT, { scale: 1.5 });
    return true;
  }

  /** The same again, for whoever looks at the cards. */
  onBuyAgain() {
    return this.alert2buy(this.callCnt);
  }

  private alert2buy(kind: number) {
    const price = this.costs[kind - 1];
    if (!price) return false;
    const isShort = (price.cnt === 1 || price.cnt === 10) && this.held < price.cnt;
    if (isShort && Global.GORV !== 1) {
      this.lacks();
      return false;
    }
    this.buyAgain = this.send(kind);
    return this.buyAgain;
  }

  /** Heroes who were paid for come wherever the player is by now. */
  GC_DRAWCARD_OP({ heros, items }: DrawCardOpInfo) {
    const { held, callCnt, buyAgain } = this;
    const [one, ten] = this.costs;
    this.request.answered();
    this.refresh();
    TakenApart.add(items);
    const cards = RewardSuccessPanel.instance;
    const panel = this.tab?.panelID ?? Panel.LIMITED_HERO;
    const price = callCnt === ONE ? one : ten;
    if (!price) cards.show(panel, heros, 0, 0);
    else if (held >= price.cnt) cards.show(panel, heros, price.id, price.cnt, buyAgain ? '' : 'begin');
    else cards.show(panel, heros, one.id, callCnt === ONE ? 1 : 10);
  }
}
