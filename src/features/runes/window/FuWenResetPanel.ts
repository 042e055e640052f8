import { SoundManager } from '../../../base/SoundManager';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import type { Node } from '../../../engine/Node';
import { burst } from '../../../gamekit/growth/celebrate';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { Money } from '../../../gamekit/widgets/moneySources';
import { Alert, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { RuneWatch } from '../RuneWatch';
import { learnOf, named, type RunePlace } from '../runePlace';
import { showRuneLines, showRuneSkills } from '../showRuneParts';
import { FuwenSkillPanel } from '../skills/FuwenSkillPanel';
import { hasHighSkill, luckOf } from './castRules';
import { FuWenPanel } from './FuWenPanel';
import { FuWenResetPanelScene } from './FuWenResetPanel.scene';
import { RunePage } from './RunePage';

type Told = ReceivedFields['GC_FUWEN_REFRESH_QUERY'];
interface Asked {
  place: RunePlace;
  send(place: RunePlace): boolean;
}

const { ITEM_GOLD, ITEM_JINGHUA } = ItemConst;

const look = (place: RunePlace) => Msg.CG_FUWEN_REFRESH_QUERY(...named(place));
const save = (place: RunePlace) => Msg.CG_FUWEN_REFRESH_SAVE(...named(place));
const cast = ({ id, index, slot, hero }: RunePlace) =>
  Msg.CG_FUWEN_REFRESH_DO(id, index, hero?.id ?? 0, hero?.index ?? 0, slot);

/** Casts a rune anew. What comes of it waits beside the old attributes and skills until the player saves it. */
export class FuWenResetPanel extends RunePage<Told, typeof FuWenResetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuWenResetPanelScene;
  /** Whatever is asked has the same answer, which does not say where the rune is. */
  private readonly question = new Question(({ place, send }: Asked) => send(place));
  /** Asks before a high skill is lost. */
  private alert = true;

  protected override query() {
    const { place } = RuneWatch;
    return !!place && this.question.ask({ place, send: look });
  }
  GC_FUWEN_REFRESH_QUERY(told: Told) {
    const asked = this.question.answered();
    if (!asked || told.fuwen.index !== asked.place.index) {
      // About which rune it was nobody knows.
      if (!this.question.open) this.renew();
      return;
    }
    const { attrs, skills, lv, zhanli } = told.fuwen;
    learnOf(asked.place, { attrs, skills, lv, zhanli });
    if (asked.place !== RuneWatch.place) return;
    this.learn(asked.place, told);
    if (asked.send === save) this.celebrate(this.ui.current, true);
  }
  /** What has come of it follows. */
  GC_FUWEN_REFRESH_DO() {
    const { open } = this.question;
    if (open?.send === cast && open.place === RuneWatch.place) this.celebrate(this.ui.pending);
  }

  private celebrate(side: Node, isGolden = false) {
    if (!this.inStage()) return;
    SoundManager.playUISound('heroUp');
    burst(side, { isGolden });
  }

  protected override onFirst() {
    const { item1, item2 } = this.ui;
    item1.setType(Money.JINBI);
    item2.setType(ITEM_JINGHUA);
    item2.bgClkFn = () => ItemConst.CG_ITEM_PATH(ITEM_JINGHUA);
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.RUNE_RESET));
    this.press('txtSkillPre', () => FuwenSkillPanel.instance.show(FuwenSkillPanel.FUWEN));
    this.press('btnRefresh', () => this.onRefresh());
    this.ask('btnSave', () => this.deed((place) => this.send({ place, send: save })));
  }

  override onShow() {
    const { ui, told } = this;
    const { rune } = RuneWatch;
    if (!rune) return;
    const { fuwenTemp: pending } = told ?? {};
    const hasPending = !!pending?.attrs.length;
    showRuneLines(ui.current.attributes, rune.attrs);
    showRuneSkills(ui.current.skills, rune.skills);
    ui.current.unknown.visible = ui.current.unknownSkills.visible = false;
    showRuneLines(ui.pending.attributes, pending?.attrs ?? []);
    showRuneSkills(ui.pending.skills, pending?.skills ?? []);
    ui.pending.unknown.visible = !hasPending;
    ui.pending.unknownSkills.visible = !pending?.skills.length;
    ui.btnSave.visible = hasPending;
    ui.btnRefresh.visible = ui.boxCost.visible = !!told;
    centerRow([ui.btnRefresh, ui.btnSave], ui.boxCost.width, 28);
    if (told) this.showTerms(told);
    else ui.isNeed.visible = false;
  }

  private showTerms({ costJinbi, costJinghua, refreshCnt, needCnt }: Told) {
    const { boxCost, isNeed, btnRefresh } = this.ui;
    const { share, isNext, hint } = luckOf(refreshCnt, needCnt);
    isNeed.visible = needCnt > 0;
    isNeed.imgBar.value = share;
    isNeed.txtJD.rawText = `${refreshCnt}/${needCnt}`;
    isNeed.txtCnt.rawText = hint;
    btnRefresh.label = isNext ? '幸运重铸' : '重铸';
    boxCost.gold.setCost(ITEM_GOLD, costJinbi);
    boxCost.essence.setCost(ITEM_JINGHUA, costJinghua);
    boxCost.label.width = boxCost.label.textWidth;
    centerRow([boxCost.label, boxCost.gold, boxCost.essence], boxCost.width, 18);
  }

  private onRefresh() {
    const { told } = this;
    if (!told || this.question.open) return;
    if (!this.alert || !hasHighSkill(told.fuwenTemp)) this.refreshRune(told);
    else {
      const answered = (answer: number, isTicked: boolean) => {
        this.alert = !isTicked;
        if (answer === Alert.CONFIRM) this.refreshRune(told);
      };
      Alert.show('当前存在高级技能，是否继续重铸？', answered, Alert.TWO, true);
    }
  }

  /** After the light has fallen on the rune that the player has seen. */
  private refreshRune(seen: Told) {
    FuWenPanel.instance.playReset(() => {
      if (this.told === seen) this.deed((place) => this.send({ place, send: cast }));
    });
  }

  /** Only what is known now can be changed: nothing waits for its turn. */
  private send(asked: Asked) {
    return !this.question.open && this.question.ask(asked);
  }
}
