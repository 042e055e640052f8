import { ItemConst } from '../../../data/ItemConst';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { HeroWatch } from '../../../gamekit/bags/HeroWatch';
import { showSkills } from '../../../gamekit/cells/showSkills';
import { MaterialSlots } from '../../../gamekit/growth/MaterialSlots';
import { Materials } from '../../../gamekit/growth/materialRules';
import type { SkillInfo } from '../../../net/records';
import { BasePanel, Lang, Msg, only, Panel, PanelManager, type ReceivedFields, Toast } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { setDot } from '../../../uikit/rewards';
import { HeroStarPanelScene } from './HeroStarPanel.scene';
import { StarUps } from './starUps';

type Next = ReceivedFields['GC_HERO_JUEXING_QUERY'];

/** From here on each star brings an empowerment. */
const EMPOWERED = 10;
const LOCKS = ['11星解锁', '12星解锁', '13星解锁', '14星解锁', '15星解锁'];
const FRUIT_STARS = 6;
const UPGRADED = 1;

/** One star more: what it brings, and whom it costs. */
export class HeroStarPanel extends BasePanel<typeof HeroStarPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroStarPanelScene;
  private readonly materials = new MaterialSlots(Materials.STARS, () => this.ui.slots);

  protected override onFirst() {
    this.ask('btnUp', () => this.starUp());
    this.press('btnStand', () => PanelManager.open(Panel.HERO_PROMOTION));
  }

  /** The skills in sight, for their tips. */
  get skillList() {
    return this.inStage() ? StarUps.nextOf(HeroWatch.hero)?.skills : undefined;
  }

  override onShow() {
    const { hero } = HeroWatch;
    const next = StarUps.nextOf(hero);
    const last = StarUps.maxOf(hero);
    const { boxStar, boxMax } = this.ui;
    // He has just got a star, and the server is about to tell of the next one.
    if (!next && !last && boxStar.about === hero) return;
    boxStar.about = hero;
    // Until the server has told of this very hero there is nothing to see, and nothing to spend.
    boxStar.visible = !!next;
    boxMax.visible = !next && !!last;
    if (next) this.showNext(next);
    else if (last) this.showLast(last);
  }

  private showNext(next: Next) {
    const { ui } = this;
    const { hero, now } = HeroWatch;
    const { star } = hero!;
    const isEmpowered = star >= EMPOWERED;
    ui.starNow.setCount(star, true);
    ui.starNext.setCount(next.nextStar, true);
    const grows = (
      row: { txtNow: Label; arrow: Node; txtNext: Label },
      from: string | number,
      to?: string | number,
    ) => {
      row.txtNow.rawText = from;
      row.arrow.visible = row.txtNext.visible = to !== undefined;
      row.txtNext.rawText = to ?? '';
    };
    grows(ui.rowLv, now?.maxLv ?? '', next.maxLv);
    grows(ui.rowAttr, isEmpowered ? Lang.getLang('攻击+10%') : '+20%');
    ui.rowGrade.visible = isEmpowered || !next.needItemCnt;
    ui.rowGrade.txtName.visible = !isEmpowered;
    grows(ui.rowGrade, isEmpowered ? Lang.getLang('血量+14%') : Lang.getLangArg('{1}阶', [next.nextStar]));
    this.showSkills(next, star);

    ui.fruit.visible = star >= FRUIT_STARS && next.needItemCnt > 0;
    ui.fruit.setCost(ItemConst.ITEM_JINJIEGUO, next.needItemCnt);
    setDot(ui.btnUp, next.canUp === 1);
    this.materials.show(next.materials, hero);
  }

  /** One that gets stronger, several that are new, or the empowerments. */
  private showSkills({ skills, skillStatus, needItemCnt }: Next, star: number) {
    const { txtSkill, boxOne, boxSkills, boxEmpower } = this.ui;
    const isEmpowered = star >= EMPOWERED;
    txtSkill.text = isEmpowered ? '赋      能：' : '技      能：';
    boxOne.visible = !isEmpowered && needItemCnt > 0;
    boxSkills.visible = !isEmpowered && !needItemCnt;
    boxEmpower.visible = isEmpowered;
    if (isEmpowered) {
      showSkills(
        boxEmpower.places.map(({ skill }) => skill),
        skills,
      );
      boxEmpower.places.forEach(({ skill, txtLock }, i) => {
        skill.setGray(i > star - EMPOWERED);
        skill.setLv(0);
        txtLock.text = i >= star - EMPOWERED && i in skills ? (LOCKS[i] ?? '') : '';
      });
    } else if (needItemCnt) {
      showSkills([boxOne.before, boxOne.after], skills);
    } else {
      const { places } = boxSkills;
      places.forEach((place, i) => {
        place.visible = i in skills;
        if (!place.visible) return;
        place.skill.setSource(skills[i]);
        place.txtState.text = skillStatus[i]?.star === UPGRADED ? '升级' : '解锁';
      });
      centerRow(places, boxSkills.width, 6);
    }
  }

  private showLast(skills: readonly SkillInfo[]) {
    const { starMax, txtMax, boxLast } = this.ui;
    const { star } = HeroWatch.hero!;
    starMax.setCount(star, true);
    txtMax.visible = star < EMPOWERED;
    boxLast.visible = !txtMax.visible;
    showSkills(boxLast.cells, skills);
    centerRow(boxLast.cells, boxLast.width, 7);
  }

  private starUp() {
    const { hero } = HeroWatch;
    if (!hero || !StarUps.nextOf(hero)) return false;
    const { materials } = this;
    if (materials.isComplete) return Msg.CG_HERO_JUEXING_DO(hero.id, hero.index, materials.ids, materials.indexes);
    Toast.show('升星材料不足');
    return false;
  }
}
