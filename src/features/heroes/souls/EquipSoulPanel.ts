import { Attr } from '../../../data/Attr';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { HeroBag } from '../../../gamekit/bags/HeroBag';
import { HeroGear } from '../../../gamekit/bags/HeroGear';
import type { DataHero } from '../../../gamekit/cells/GridData';
import { showWornPiece } from '../../../gamekit/cells/gearSlots';
import { changesOf, riseText } from '../../../gamekit/growth/gains';
import { MaterialSlots } from '../../../gamekit/growth/MaterialSlots';
import { Materials } from '../../../gamekit/growth/materialRules';
import { HeroResetPanel } from '../../../gamekit/growth/reset/HeroResetPanel';
import { showHeroHead } from '../../../gamekit/heroes/showHero';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { EquipSoulInfo, HeroDynamicInfo } from '../../../net/records';
import { gain, gold, ink, inkSoft, lack } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { attributePicture } from '../../../uikit/pictures';
import { centerRow } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { setDot } from '../../../uikit/rewards';
import { EquipSoulPanelScene } from './EquipSoulPanel.scene';
import { EquipSoulPreviewPanel } from './EquipSoulPreviewPanel';
import { EquipSoulSuccess } from './EquipSoulSuccess';
import { Soul, soulLines } from './soulLines';

type Told = ReceivedFields['GC_HERO_EQUIP_ZHUHUN_QUERY'];

/** A piece of equipment that a hero wears, by its place from 1 to 4. */
export interface WornPlace {
  hero: DataHero;
  place: number;
}

/** Beside a skill, or alone. */
const HINT = { narrow: 250, wide: 570 };

/** Casts souls into the equipment of a hero, piece by piece. */
export class EquipSoulPanel extends BasePanel<typeof EquipSoulPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = EquipSoulPanelScene;
  private readonly worn = this.subject<WornPlace>();
  private told!: Told;
  /** The answer tells the place, but not the hero. */
  private readonly question = new Question(({ hero: { id, index }, place }: WornPlace) =>
    Msg.CG_HERO_EQUIP_ZHUHUN_QUERY(id, index, place),
  );
  private readonly materials = new MaterialSlots(
    Materials.SOUL_CASTING,
    () => this.ui.materials,
    () => this.refresh(),
  );

  show(hero: DataHero, place = ItemConst.EQUIP_SUBTYPE_WEAPON as number) {
    this.worn.wanted = { hero, place };
    this.present();
  }
  protected override query() {
    return this.question.ask(this.worn.wanted);
  }

  GC_HERO_EQUIP_ZHUHUN_QUERY(told: Told) {
    const { wanted } = this.worn;
    if (!wanted || this.question.answered() !== wanted || told.soul.pos !== wanted.place) return;
    this.told = told;
    this.answered();
  }

  GC_HERO_EQUIP_ZHUHUN_UP({ newSkills: [skill] }: ReceivedFields['GC_HERO_EQUIP_ZHUHUN_UP']) {
    if (this.inStage() && skill) EquipSoulSuccess.instance.show(skill);
  }

  protected override onFirst() {
    this.ui.places.forEach(({ cell }, i) => {
      cell.setClick(() => this.show(this.worn.shown.hero, i + 1));
    });
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.GEAR_SOULS));
    this.press('btnPreview', () => EquipSoulPreviewPanel.instance.show(this.worn.shown));
    this.press('btnReset', () => {
      const { hero, place } = this.worn.shown;
      HeroResetPanel.instance.showSoul(hero, place);
    });
    this.ask('btnUp', () => this.levelUp());
  }

  override onShow() {
    const { ui } = this;
    const { soul } = this.told;
    this.showHero();
    this.showPlaces();
    this.showSoul(soul);
    this.showSkill(soul);
    const isFull = soul.state === Soul.FULL;
    ui.boxSkill.visible = (!!soul.canDo || isFull) && soul.nowSkill.length > 0;
    ui.txtHint.visible = !soul.canDo;
    ui.txtHint.width = ui.boxSkill.visible ? HINT.narrow : HINT.wide;
    ui.boxCost.visible = ui.btnUp.visible = !isFull;
    ui.txtFull.visible = isFull;
    ui.btnUp.disabled = !soul.canDo;
    ui.btnUp.label = soul.state === Soul.ASLEEP ? '激活' : '升级';
    ui.btnReset.visible = soul.canReset === 1;
    centerRow([ui.btnReset, ui.btnUp], ui.box.width, 40);
    this.materials.show(soul.cost.length ? [] : soul.needHero, this.worn.shown.hero, soul.cost);
    centerRow(ui.materials, ui.boxCost.width, 30);
    setDot(ui.btnUp, !isFull && !!soul.canDo && this.materials.isComplete);
  }

  /** Only him: the button waits for what has become of the soul. */
  showHero() {
    if (!this.inStage()) return;
    const { hero } = this.worn.shown;
    const now = HeroBag.getDynamicData(hero);
    const { camp, star, isPuppet } = hero;
    showHeroHead(this.ui.head, hero, now?.zhandouli ?? hero.zhandouli);
    this.ui.stand.show({ body: now?.skin[0]?.body || hero.body || hero.id, camp, star, isPuppet: isPuppet > 0 });
  }

  private showPlaces() {
    const { hero, place } = this.worn.shown;
    const gear = HeroGear.of(hero);
    this.ui.places.forEach(({ cell, level }, i) => {
      const slot = this.told.slots[i];
      showWornPiece(cell, i + 1, gear?.equips.get(i + 1));
      cell.setSelect(i + 1 === place);
      cell.showRedPoint(slot?.isRed === 1);
      level.visible = !!gear?.equips.has(i + 1);
      level.label = slot?.lv ? `+${slot.lv}` : Lang.getLang('未激活');
      level.grey = !slot?.lv;
    });
  }

  private showSoul(soul: EquipSoulInfo) {
    const { txtLv, attributes } = this.ui;
    const { hero, place } = this.worn.shown;
    const piece = HeroGear.of(hero)?.equips.get(place);
    const isAwake = soul.state !== Soul.ASLEEP;
    const level = isAwake ? Lang.getLangArg('{1}级', [soul.lv]) : Lang.getLang('未激活');
    txtLv.text = Lang.getLang('铸魂等级：') + font(level, isAwake ? gold : lack, 24);
    attributes.about = this.worn.shown;
    attributes.show(soul.canDo ? soulLines(soul, piece, hero.job) : [], (row, { key, now, rise, isIdle }) => {
      row.icon.skin = attributePicture(key);
      row.txtKey.rawText = Attr.getAttrNameByKey(key);
      row.txtNow.rawText = now;
      row.txtRise.rawText = rise;
      // Pieces for another job do nothing for this hero.
      row.icon.grey = isIdle;
      row.txtNow.color = isIdle ? inkSoft : ink;
      row.txtRise.color = isIdle ? inkSoft : gain;
    });
  }

  /** The skill of the piece now, and when it gets better. */
  private showSkill({ nowSkill: [now, next], nextUpLV, state }: EquipSoulInfo) {
    const { txtSkill, skillNow, skillNext, arrow, boxSkill } = this.ui;
    if (!now) return;
    const rises = state !== Soul.FULL && !!next;
    const words = [font(nextUpLV, gain, 24), font(Lang.getLang(now.name), gain, 24)];
    txtSkill.text = rises
      ? Lang.getLangArg('升到{1}级，{2}等级提升1级', words)
      : font(Lang.getLang(now.name), gain, 24);
    skillNow.setSource(now);
    if (next) skillNext.setSource(next);
    arrow.visible = skillNext.visible = rises;
    centerRow([skillNow, arrow, skillNext], boxSkill.width, 16);
  }

  private levelUp() {
    const { hero, place } = this.worn.shown;
    const { materials } = this;
    if (!materials.isComplete) {
      Toast.show('材料不足');
      return false;
    }
    // One hero at most goes with it: that of the first slot.
    const [given] = materials.heroes;
    return Msg.CG_HERO_EQUIP_ZHUHUN_UP(hero.id, hero.index, place, given?.id ?? 0, given?.index ?? 0);
  }

  /** Before the hero bag takes the new record. */
  showLvUpEffect(index: number, { id, attrs }: HeroDynamicInfo) {
    const { hero } = this.worn.shown ?? {};
    const before = this.inStage() && hero?.index === index ? HeroBag.getDynamicData(hero) : undefined;
    if (before?.id === id) riseText(this.ui.gains, changesOf(before.attrs, attrs));
  }
}
