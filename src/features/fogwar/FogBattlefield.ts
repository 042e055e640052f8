import { SoundManager } from '../../base/SoundManager';
import { Help } from '../../data/Help';
import { Shop } from '../../data/Shop';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { placePictures } from '../../gamekit/fighters/Formation';
import { Fighting } from '../../gamekit/fights/askFight';
import { emptyTeam } from '../../gamekit/fights/teams';
import { openExchange } from '../../gamekit/shop/openExchange';
import { CommonHelpPanel } from '../../gamekit/tips/CommonHelpPanel';
import { showPointBoxes } from '../../gamekit/widgets/showPointBoxes';
import type { HeroBriefInfo, PetInfo } from '../../net/records';
import { ifSure } from '../../uikit/ifSure';
import { inkSoft, lack } from '../../uikit/kit/colours';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../uikit/panel';
import { setDot } from '../../uikit/rewards';
import { FieldView } from './FieldView';
import { FogBattlefieldScene } from './FogBattlefield.scene';
import { FogFailHeroPanel, NOBODY_MARKED } from './FogFailHeroPanel';
import { FogMatchingPanel } from './FogMatchingPanel';
import { FogRankPanel } from './FogRankPanel';
import { FogRecordPanel } from './FogRecordPanel';
import { type Candidate, GroupChoice, isPet } from './GroupChoice';
import { isWhole, phaseOf } from './phases';
import { closingLine, winRate } from './totals';

const HALL_RED = 2;
const PREPARED = '准备完毕';

const flagLooks = [
  { skin: 'fog/scdj_bai_an.png', color: inkSoft },
  { skin: 'fog/scdj_bai_liang.png', color: lack },
];

type Told = 'totals' | 'lineup';

/** Where a player drafts his line-up, and comes back to from each fight. */
export class FogBattlefield extends BasePanel<typeof FogBattlefieldScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FogBattlefieldScene;
  override res = [...placePictures];
  private pets: readonly PetInfo[] = [];
  private totals!: ReceivedFields['GC_HEROWAR_WINS_QUERY'];
  private offered: readonly Candidate[] = [];
  private dots = 0;
  /** Since the panel has asked last. It appears with both. */
  private readonly told = new Set<Told>();
  private field!: FieldView;
  private choice!: GroupChoice<Candidate>;

  protected override query() {
    this.told.clear();
    return Msg.CG_HEROWAR_WINS_QUERY();
  }

  private hear(what: Told) {
    this.told.add(what);
    if (this.told.size === 2) this.answered();
  }

  GC_HEROWAR_WINS_QUERY(totals: ReceivedFields['GC_HEROWAR_WINS_QUERY']) {
    this.totals = totals;
    this.hear('totals');
  }

  GC_HEROWAR_BUZHEN({ heros, benchHeros, pets }: ReceivedFields['GC_HEROWAR_BUZHEN']) {
    const joins = heros.length === HeroBag.fogBattleHero.length + 1;
    HeroBag.fogBattleHero = heros;
    HeroBag.benchHeros = benchHeros;
    this.pets = pets;
    this.offered = [];
    const wasSeen = this.inStage();
    this.hear('lineup');
    if (!wasSeen) return;
    this.askForMore();
    if (!joins) return;
    this.field.welcome(heros.length - 1);
    SoundManager.playCvSound(heros[heros.length - 1].body.split('|')[0]);
  }

  GC_HEROWAR_CHOOSE_HERO_QUERY({ heros, pets }: ReceivedFields['GC_HEROWAR_CHOOSE_HERO_QUERY']) {
    // A fight begins, or its result is read: the panel asks again when the player is back.
    if (!this.inStage() || Fighting.isOn || !(heros.length || pets.length)) return;
    if (heros.length && isWhole(this.standingOf())) FogFailHeroPanel.instance.show(heros);
    else {
      this.offered = heros.length ? heros : pets;
      this.refresh();
    }
  }

  GC_HEROWAR_BOX_GET({ box }: ReceivedFields['GC_HEROWAR_BOX_GET']) {
    const opened = this.totals?.boxes[box - 1];
    if (!this.inStage() || !opened) return;
    opened.state = 2;
    this.refresh();
  }

  GC_HEROWAR_REDS({ dots }: ReceivedFields['GC_HEROWAR_REDS']) {
    this.dots = dots;
    this.refresh();
  }

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    this.field = new FieldView(ui.field, ui.signs);
    this.choice = new GroupChoice<Candidate>(ui.spTeam.list, {
      marked: () => this.preview(),
      isTaken: ({ fatherID }) => HeroBag.fogBattleHero.some((hero) => hero.fatherID === fatherID),
    });
    this.ask('btnSelectHero', () => Msg.CG_HEROWAR_CHOOSE_HERO_QUERY());
    this.ask('btnGo', () => this.take());
    this.press('btnMatch', () => FogMatchingPanel.instance.show(this.pets));
    this.ask('btnReset', () => this.reset());
    this.press('btn1', () => FogRankPanel.instance.open());
    this.press('lblLog', () => FogRecordPanel.instance.open());
    this.press('btnShop', () => openExchange(Shop.FOG_WAR));
    this.press('btnWenhao', () => CommonHelpPanel.instance.show(Help.FOG_WAR));
  }

  protected override onAppear() {
    this.askForMore();
  }

  private standingOf() {
    const { pets, offered, totals } = this;
    return {
      heroes: HeroBag.fogBattleHero.length,
      pets: pets.length,
      isOffered: offered.length > 0,
      isOver: totals.state !== 0,
      canReset: totals.resetCost.length > 0,
    };
  }

  private askForMore() {
    if (phaseOf(this.standingOf()).asks) Msg.CG_HEROWAR_CHOOSE_HERO_QUERY();
  }

  override onShow() {
    const { ui } = this;
    const standing = this.standingOf();
    const phase = phaseOf(standing);
    ui.spTeam.visible = ui.btnGo.visible = phase.drafts;
    ui.spTotal.visible = phase.tellsTotals;
    ui.btnSelectHero.visible = phase.begins;
    ui.btnMatch.visible = phase.fights;
    ui.btnMatch.disabled = standing.isOver;
    ui.boxReset.visible = phase.resets;
    setDot(ui.btn1, (this.dots & HALL_RED) > 0);
    this.showGroup();
    this.showTotals();
    this.showField();
  }

  private showGroup() {
    const { spTeam, btnGo } = this.ui;
    const { offered, choice } = this;
    const arePets = offered.some(isPet);
    choice.show(offered);
    spTeam.title.label = arePets ? '选择神仙' : '选择武将';
    spTeam.txtHint.text = arePets ? '请从以上备选神仙中选择1位助战' : '请从以上备选武将中选择1个武将进入阵容';
    btnGo.label = arePets ? PREPARED : '下一组';
  }

  private showTotals() {
    const { spTotal: ui, iconResetCost, txtPrice } = this.ui;
    const { boxes, winCnt, loseCnt, resetCost } = this.totals;
    const { isOver, canReset } = this.standingOf();
    const fights = winCnt + loseCnt;
    ui.lblTotalCnt.rawText = fights;
    ui.lblCnt.rawText = winCnt;
    ui.lblTotalRare.rawText = winRate(winCnt, fights);
    const rewards = boxes.map(({ state, items }, i) => ({ need: i + 1, state, items }));
    showPointBoxes(this, ui.boxes, winCnt, rewards, (i) => Msg.CG_HEROWAR_BOX_GET(i + 1), true);
    ui.flags.forEach(({ flag, txtFlag }, i) => {
      const { skin, color } = flagLooks[Number(i < loseCnt)];
      flag.skin = skin;
      txtFlag.color = color;
    });
    ui.txtRule.visible = !isOver || canReset;
    ui.txtNoReset.visible = isOver && !canReset;
    ui.txtResetDesc.text = isOver ? closingLine(winCnt) : '';
    const [price] = resetCost;
    if (!price) return;
    iconResetCost.skin = `equipment/${price.icon}.png`;
    txtPrice.rawText = price.cnt;
  }

  /** The marked one tries his place, and those of his camp cheer. */
  private preview() {
    this.showField();
    const { marked } = this.choice;
    HeroBag.fogBattleHero.forEach(({ camp }, i) => {
      if (marked && !isPet(marked) && marked.camp === camp) this.field.cheer(i);
    });
  }

  /** What the server has told, and whoever is marked in the place that he would take. */
  private showField() {
    const { marked } = this.choice;
    const { fogBattleHero: fielded, benchHeros: bench } = HeroBag;
    const heroes = emptyTeam.map((_, i): HeroBriefInfo | undefined => fielded[i]);
    if (marked && !isPet(marked)) heroes[fielded.length] = marked;
    const [beast] = marked && isPet(marked) ? [marked] : this.pets;
    this.field.show([...heroes, ...bench], beast?.body ?? 0);
  }

  protected override onHide() {
    this.field.clear();
    // Nobody is to be met over another page.
    if (!FogMatchingPanel.instance.inStage()) FogMatchingPanel.instance.withdraw();
  }

  /** Whoever is marked joins the player. */
  private take() {
    const { marked } = this.choice;
    if (!marked) {
      Toast.show(this.offered.some(isPet) ? '请先选择一个上阵的神仙' : NOBODY_MARKED);
      return false;
    }
    return isPet(marked) ? Msg.CG_HEROWAR_CHOOSE_HERO_DO(0, marked.petID) : Msg.CG_HEROWAR_CHOOSE_HERO_DO(marked.id, 0);
  }

  private reset() {
    const { boxes, resetCost } = this.totals;
    const [price] = resetCost;
    if (boxes.some(({ state }) => state === 1)) Toast.show('请领取完奖励再进行重置');
    else {
      const question = Lang.getLangArg('是否要消耗 {1} x{2} 进行重置？', [price.name, price.cnt]);
      ifSure([question], () => Msg.CG_HEROWAR_WINS_REVIVE_DO());
    }
  }
}
