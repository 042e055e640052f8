import { ActionName } from '../../../data/ActionName';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { owns } from '../../../gamekit/bags/owns';
import { DrawRequest } from '../../../gamekit/draws/DrawRequest';
import { Pool } from '../../../gamekit/draws/drawSources';
import { showDrawPrice, showFreeDraw } from '../../../gamekit/draws/showDrawPrice';
import { TakenApart } from '../../../gamekit/draws/TakenApart';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { EventPage } from '../../../gamekit/events/EventPage';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { countdown, momentIn } from '../../../uikit/countdown';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { font } from '../../../uikit/markup';
import { turnForever } from '../../../uikit/motion';
import { Global, type ItemInfo, Lang, Msg, only, Panel, type ReceivedFields, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { showCamp } from '../../../uikit/rewards';
import { toClockHMS } from '../../../uikit/times';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { AbsHeroDetailPanel } from './AbsHeroDetailPanel';
import { LimitHeroPanelScene } from './LimitHeroPanel.scene';
import { Trial } from './Trial';

const ONE = 1;
const TEN = 2;
const LIGHT = 10214;
const STATURE = 1.43;

/** These are seen by night. */
const nightly: readonly number[] = [Panel.LIMITED_HERO_3081, Panel.LIMITED_HERO_4302];

/** A draw that was asked for. The player may look at another event by the time its heroes come. */
interface Drawing {
  event: EventTab;
  kind: number;
  /** Of one draw, and of ten. */
  costs: readonly ItemInfo[];
}

/** For some days a great hero can be drawn here, and is sure to come after so many draws. */
export class LimitHeroPanel extends EventPage<typeof LimitHeroPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LimitHeroPanelScene;
  private summon?: ReceivedFields['GC_ABS_ACT_SUMMON_ELITE_QUERY'];
  private freeAt = 0;
  private drawing?: Drawing;
  /** What has brought the cards that the player sees, which another draw may have been refused over. */
  private drawn?: Drawing;
  private buyAgain = false;
  private readonly request = new DrawRequest();

  GC_ABS_ACT_SUMMON_ELITE_QUERY(summon: ReceivedFields['GC_ABS_ACT_SUMMON_ELITE_QUERY']) {
    this.summon = summon;
    this.freeAt = momentIn(summon.freeTime);
    this.answered(summon.leftTime);
  }

  protected override picturesOf({ panelID }: EventTab) {
    const variant = nightly.includes(panelID) ? '2' : '';
    return {
      ground: `limitHero/xssjl_bg${variant}.jpg`,
      frame: `limitHero/zj_frame_ggdi${variant}.png`,
    };
  }

  protected override onFirst() {
    const { one, ten, tokens } = this.ui;
    const showWays = () => ItemConst.CG_ITEM_PATH(this.costs[0]?.id ?? 0);
    tokens.init(showWays, showWays);
    this.press(one.press, () => this.draw(ONE));
    this.press(ten.press, () => this.draw(TEN));
    this.press('btnChance', () =>
      CommonHelpPanel.instance.show(this.summon?.heros.length === 1 ? Help.LIMITED_HERO : Help.LIMITED_HEROES),
    );
    this.press('btnRule', () => AbsHeroDetailPanel.instance.showOver(this));
    this.ask('btnTry', () => this.try());
  }

  private get costs() {
    return this.summon?.costs ?? [];
  }
  private get held() {
    return ItemBag.getCountByID(this.costs[0]?.id ?? 0);
  }

  override onShow() {
    const { summon, ui } = this;
    const [hero] = summon?.heros ?? [];
    const [one, ten] = this.costs;
    if (!summon || !hero || !one || !ten) return;
    this.showPictures();
    turnForever(this.shown, ui.rays, 60_000);
    ui.hero.setScale(STATURE);
    ui.hero.play(ActionName.STAND);
    ui.hero.body = hero.body;
    ui.imgName.skin = Lang.getPath(`nicehero/name3/${hero.id}.png`);
    showCamp(ui.camp, hero.camp);
    ui.txtLeft.text = Lang.fill('再招{1}次必得活动神将', [font(summon.leftCnt, '#ffe07a', 36)]);
    ui.tokens.setIcon(itemPicture(one.id));
    ui.tokens.showHeld(one.id);
    showDrawPrice(ui.ten, itemPicture(ten.id), 10);
    this.showEnd(ui.txtEnd);
    countdown(this.shown, 'free', this.freeAt, (left) => {
      ui.txtFree.rawText = left ? Lang.fill('免费{1}', [toClockHMS(left)]) : '';
      if (left) showDrawPrice(ui.one, itemPicture(one.id), 1);
      else showFreeDraw(ui.one, '免费招将');
    });
  }

  private try() {
    const { tab, summon } = this;
    const [hero] = summon?.heros ?? [];
    if (!tab || !hero || !Msg.CG_FIRST_CHARGE_REPEAT_VIDEO(tab.id, hero.id)) return false;
    Trial.panel = tab.panelID;
    Trial.body = hero.body;
    return true;
  }

  // Drawing

  private draw(kind: number) {
    const { tab: event, costs } = this;
    const isFree = kind === ONE && this.freeAt <= Global.now;
    if (!event || !costs.length) return;
    if (!isFree && this.held < (kind === ONE ? 1 : 10)) this.lacks(costs);
    else if (this.send({ event, kind, costs })) this.buyAgain = false;
  }

  private lacks([{ name }]: readonly ItemInfo[]) {
    Toast.show(Lang.getLangArg('您的{1}不足', [name]));
  }

  private send(drawing: Drawing) {
    const { event, kind } = drawing;
    if (!this.request.send(() => Msg.CG_ABS_ACT_SUMMON_ELITE_DRAW(event.id, kind))) return false;
    this.drawing = drawing;
    if (this.inStage()) playMagicOnce(this.ui.light, 0, 0, LIGHT, { scale: 1.5 });
    return true;
  }

  /** The same again, for whoever looks at the cards. */
  onBuyAgain() {
    const { drawn: drawing } = this;
    const price = drawing?.costs[drawing.kind - 1];
    if (!drawing || !price) return false;
    const isShort = (price.cnt === 1 || price.cnt === 10) && !owns(price.id, price.cnt);
    if (isShort && Global.GORV !== 1) {
      this.lacks(drawing.costs);
      return false;
    }
    this.buyAgain = this.send(drawing);
    return this.buyAgain;
  }

  GC_DRAWCARD_OP({ result: { id, heros, items } }: ReceivedFields['GC_DRAWCARD_OP']) {
    if (id !== Pool.LIMITED) return;
    const { drawing, buyAgain } = this;
    this.drawn = drawing;
    this.request.answered();
    this.refresh();
    TakenApart.add(items);
    const cards = RewardSuccessPanel.instance;
    const panel = drawing?.event.panelID ?? Panel.LIMITED_HERO;
    const [one] = drawing?.costs ?? [];
    const price = drawing?.costs[drawing.kind - 1];
    if (!drawing || !price) cards.show(panel, heros, 0, 0);
    else if (owns(price.id, price.cnt)) cards.show(panel, heros, price.id, price.cnt, buyAgain ? '' : 'begin');
    else cards.show(panel, heros, one.id, drawing.kind === ONE ? 1 : 10);
  }
}
