import { goalsOf, readGoals } from '../../../gamekit/fights/goals';
import { showStars } from '../../../gamekit/fights/showStars';
import { gain, ink, inkSoft } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { ShilianInfoPanelScene } from './ShilianInfoPanel.scene';
import { Trial } from './trialTower';

/** Where a button stands alone, and where two stand side by side. */
const ALONE = 230;
const BESIDE = [104, 356] as const;

/** So many stand side by side. */
const IN_LINE = 3;

interface Floor {
  lv: number;
  /** It was won before: it can be fought again, or swept. */
  canSD: boolean;
}

/** A floor of the trial tower: who holds it, what its stars want, and what it brings. */
export class ShilianInfoPanel extends BasePanel<typeof ShilianInfoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShilianInfoPanelScene;
  private readonly floor = this.subject<Floor>({ lv: 0, canSD: false });
  private details!: ReceivedFields['GC_SHILIAN_TOWER_DETAIL_QUERY'];

  show(lv: number, canSD: boolean) {
    this.floor.wanted = { lv, canSD };
    this.present();
  }

  protected override query() {
    return Msg.CG_SHILIAN_TOWER_DETAIL_QUERY(this.floor.wanted.lv);
  }

  GC_SHILIAN_TOWER_DETAIL_QUERY(details: ReceivedFields['GC_SHILIAN_TOWER_DETAIL_QUERY']) {
    if (details.lv !== this.floor.wanted.lv) return;
    this.details = details;
    this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    for (const grids of [ui.frontGrid, ui.behindGrid, ui.rewardGrid]) grids.setCenterX(ui.box.width / 2);
    this.press('btnTeam', () => this.showTeam(ui.btnTeam.selected));
    this.press('btnFight', () => this.fight());
    this.askAnew('btnSd', () => Msg.CG_SHILIAN_TOWER_SAODANG(this.floor.shown.lv));
  }

  override onShow() {
    const { ui, details } = this;
    const { lv, canSD } = this.floor.shown;
    const { teams, firstRewards, rewards, sweepCnt, stars } = details;
    ui.txtTitle.text = Lang.getLangArg('关卡{1}', [lv]);
    ui.btnTeam.visible = teams.length > 1;
    ui.foes.visible = !ui.btnTeam.visible;
    for (let i = 0; i < ui.btnTeam.count; i++) ui.btnTeam.item(i)!.visible = i < teams.length;
    this.showTeam(0);
    const goals = readGoals(stars);
    showStars(ui.goals, goals ? goalsOf(goals) : [], ({ isReached }) => (isReached ? ink : inkSoft));
    ui.rewardGrid.setDatas([...firstRewards, ...rewards]);
    firstRewards.forEach((_, i) => {
      const [, , info, label] = ui.rewardGrid.getItemListByIndex(i);
      info?.setLeftCorner(true);
      label?.setLeftCorner('首通');
    });
    ui.lblCntDesc.text = canSD
      ? Lang.getLang('今日再次挑战和速战剩余次数：') + font(sweepCnt, gain, 24)
      : '挑战成功后可进行速战';
    ui.btnSd.visible = canSD;
    ui.btnFight.label = canSD ? '再次挑战' : '开始挑战';
    ui.btnFight.x = canSD ? BESIDE[0] : ALONE;
    ui.btnSd.x = BESIDE[1];
  }

  private showTeam(team: number) {
    const { ui, details } = this;
    const { zhandouli = 0, monsterList = [] } = details.teams[team] ?? {};
    ui.btnTeam.selected = team;
    ui.txtZhandouli.rawText = numberFix(zhandouli);
    ui.frontGrid.setDatas(monsterList.slice(0, IN_LINE));
    ui.behindGrid.setDatas(monsterList.slice(IN_LINE));
  }

  private fight() {
    const { lv, canSD } = this.floor.shown;
    if (canSD && !this.details.sweepCnt) Toast.show('今日再次挑战次数已用完');
    else Trial.fight(lv);
  }
}
