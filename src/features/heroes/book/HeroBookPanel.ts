import { ActionName } from '../../../data/ActionName';
import { BookState, HeroBag } from '../../../gamekit/bags/HeroBag';
import type { DataHero } from '../../../gamekit/cells/GridData';
import {
  showHeroAttributes,
  showHeroGrades,
  showHeroHead,
  showHeroJob,
  showHeroSkills,
} from '../../../gamekit/heroes/showHero';
import type { HeroDynamicInfo, ItemInfo } from '../../../net/records';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BasePanel, entry, Global, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { HeroAttrInfoDialog } from '../tips/HeroAttrInfoDialog';
import { HeroBookPanelScene } from './HeroBookPanel.scene';

/** What players think of a hero. */
export const openComments = entry<[hero: DataHero]>();

const { READY, TAKEN } = BookState;
const SHINE = 10440;

/** What the server has told of the hero in sight. */
interface Told {
  heroId: number;
  dynamic: HeroDynamicInfo;
  isget: number;
  reward?: ItemInfo;
}

/**
 * What a hero is like whom the player may not have yet, and the reward for meeting him:
 * `HeroBookPanel.instance.show(hero, heroes)`
 */
export class HeroBookPanel extends BasePanel<typeof HeroBookPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroBookPanelScene;
  override res = ['grid'];
  protected override readonly showsAtOnce = true;
  private curData!: DataHero;
  private list: readonly DataHero[] = [];
  private showActReward = false;
  /** Heroes who help in the caves, by the numbers that they have there. */
  private caveIds: readonly number[] = [];
  private told?: Told;

  /** The arrows walk through the list. */
  show(hero: DataHero, list: readonly DataHero[] = [], showActReward = false, caveIds: readonly number[] = []) {
    this.list = [...list];
    this.showActReward = showActReward;
    this.caveIds = caveIds;
    this.look(hero);
  }

  private look(hero: DataHero) {
    this.curData = hero;
    this.told = undefined;
    this.present();
  }
  private get curIndex() {
    return this.list.findIndex(({ id }) => id === this.curData.id);
  }

  protected override query() {
    const { id } = this.curData;
    const caveId = this.caveIds[this.curIndex];
    if (caveId !== undefined) return Msg.CG_CAVE_HELP_HERO_CHECK(caveId);
    if (!this.fixed) Msg.CG_HERO_BAG_STATIC(id);
    return Msg.CG_HERO_BOOK_DYNAMIC_QUERY(id);
  }
  private get fixed() {
    return HeroBag.getHeroStaticDicDataById(this.curData.id)?.staticData;
  }

  GC_HERO_BOOK_DYNAMIC_QUERY({ heroId, dynamic, isGet: isget, reward }: ReceivedFields['GC_HERO_BOOK_DYNAMIC_QUERY']) {
    this.hear({ heroId, dynamic, isget, reward });
  }
  GC_CAVE_HELP_HERO_CHECK({ dynamic, fixed }: ReceivedFields['GC_CAVE_HELP_HERO_CHECK']) {
    this.hear({ heroId: fixed.id, dynamic, isget: TAKEN });
  }
  private hear(told: Told) {
    if (told.heroId !== this.curData?.id) return;
    this.told = told;
    this.answered();
  }
  GC_HERO_BAG_STATIC() {
    this.refresh();
  }
  GC_HERO_BOOK_GET_REWARD({ heroId }: ReceivedFields['GC_HERO_BOOK_GET_REWARD']) {
    if (this.told?.heroId === heroId) this.told.isget = TAKEN;
    this.refresh();
  }

  protected override onFirst() {
    const { boxReward } = this.ui;
    this.press('btnLeft', () => this.turn(-1));
    this.press('btnRight', () => this.turn(1));
    this.press('btnComment', () => openComments(this.curData));
    this.press('btnInfo', () => {
      if (this.told) HeroAttrInfoDialog.instance.show(this.told.dynamic);
    });
    this.ask(boxReward, () => this.takeReward());
  }

  override onShow() {
    const { stand, head, txtLv, pinjie, job, skills, attributes, btnLeft, btnRight } = this.ui;
    const { curData: hero, told, curIndex, list } = this;
    const { dynamic } = told ?? {};
    const { camp, star, body, isPuppet, maxQuality } = hero;
    stand.show({ body: this.fixed?.body || body || hero.id, camp, star, isPuppet: isPuppet > 0 }, ActionName.SHOW);
    showHeroHead(head, hero, dynamic?.zhandouli ?? hero.zhandouli);
    showHeroJob(job, hero.job);
    txtLv.rawText = dynamic ? `${dynamic.lv}/${dynamic.maxLv}` : '';
    showHeroGrades(pinjie, dynamic?.quality ?? 0, this.fixed?.maxQuality ?? maxQuality);
    showHeroSkills(skills, dynamic ? [dynamic.skillID, ...dynamic.beSkill] : []);
    showHeroAttributes(attributes, dynamic?.attrs);
    btnLeft.visible = btnRight.visible = list.length > 0;
    btnLeft.disabled = curIndex <= 0;
    btnRight.disabled = curIndex >= list.length - 1;
    this.showReward();
  }

  private showReward() {
    const { boxReward } = this.ui;
    const { isget = TAKEN, reward } = this.told ?? {};
    boxReward.visible = this.showActReward && isget !== TAKEN;
    boxReward.reward.setItemData(reward);
    boxReward.dot.visible = isget === READY;
    keepMagic(boxReward.light, 0, 0, boxReward.visible && isget === READY ? SHINE : 0);
  }

  private takeReward() {
    const { told } = this;
    if (told?.isget === READY) return Msg.CG_HERO_BOOK_GET_REWARD(told.heroId);
    if (told) Toast.show(Global.isFlindor() ? '未解锁该精灵' : '未解锁该武将');
    return false;
  }

  private turn(by: number) {
    const next = this.list[this.curIndex + by];
    if (next) this.look(next);
  }
}
