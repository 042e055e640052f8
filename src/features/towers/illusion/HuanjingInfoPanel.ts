/*
 * Tells who guards a floor and what winning there brings, for the sky tower and the camps' towers
 * alike. `show` notes the wanted floor, and `query` picks the message for its kind of tower. Both
 * answers are brought to one form, and `take` checks them before `onShow` draws them.
 */
import type { Thing } from '../../../gamekit/cells/GridDataFactory';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, type ItemInfo, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { SKY, towerAt } from '../kinds';
import { HuanjingInfoPanelScene } from './HuanjingInfoPanel.scene';
import { HuanjingVideoPanel } from './HuanjingVideoPanel';

/** So many stand in front. */
const FRONT = 2;
/** Between their cells. */
const CLOSER = -10;

interface Floor {
  lv: number;
  camp: number;
}
/**
 * The common form of both answers, whose fields bear different names.
 */
interface Guards {
  power: number;
  monsters: readonly Thing[];
  rewards: readonly ItemInfo[];
}

/** Who holds a floor, and what it brings: `HuanjingInfoPanel.instance.show(12)`, with the number of a camp's tower behind it. */
export class HuanjingInfoPanel extends BasePanel<typeof HuanjingInfoPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HuanjingInfoPanelScene;
  private readonly floor = this.subject<Floor>({ lv: 0, camp: SKY });
  /**
   * Unset until the first fitting answer; `take` fills it before `answered`, and `onShow` relies
   * on that.
   */
  private guards!: Guards;

  show(lv: number, camp = SKY) {
    this.floor.wanted = { lv, camp };
    this.present();
  }

  protected override query() {
    const { lv, camp } = this.floor.wanted;
    return camp === SKY ? Msg.CG_HUANGJINGTOWER_FIGHT_QUERY(lv) : Msg.CG_CAMPTOWER_FIGHT_QUERY(camp, lv);
  }

  GC_HUANGJINGTOWER_FIGHT_QUERY(fight: ReceivedFields['GC_HUANGJINGTOWER_FIGHT_QUERY']) {
    const { lv, zhandouli: power, monsters, rewards } = fight;
    this.take({ lv, camp: SKY }, { power, monsters, rewards });
  }

  GC_CAMPTOWER_FIGHT_QUERY({ fight }: ReceivedFields['GC_CAMPTOWER_FIGHT_QUERY']) {
    const { lv, copyID: camp, zhandouli: power, monsterList: monsters, rewardList: rewards } = fight;
    this.take({ lv, camp }, { power, monsters, rewards });
  }

  private take({ lv, camp }: Floor, guards: Guards) {
    const { wanted } = this.floor;
    // Another floor may have been asked for in the meantime. Floor and camp are both compared,
    // since floor 12 exists in more than one tower.
    if (lv !== wanted.lv || camp !== wanted.camp) return;
    this.guards = guards;
    this.answered();
  }

  protected override onFirst() {
    const { box, frontGrid, behideGrid, rewardGrid } = this.ui;
    for (const grids of [frontGrid, behideGrid]) grids.setSpaceX(CLOSER);
    rewardGrid.setCenterX(box.width / 2);
    this.press('btnVideo', () => HuanjingVideoPanel.instance.show(this.floor.shown.lv));
    // Reads `shown` when pressed, not when set up, because the one panel serves one floor after
    // another.
    this.press('btnFight', () => {
      const { lv, camp } = this.floor.shown;
      const tower = towerAt(camp);
      LineupPanel.instance.show(tower.combat, String(lv), -1, tower.camp);
    });
  }

  override onShow() {
    const { ui, guards } = this;
    const { lv, camp } = this.floor.shown;
    ui.txtTitle.text = Lang.getLangArg('关卡{1}', [lv]);
    ui.txtZhandouli.rawText = numberFix(guards.power);
    // The order of the monsters decides their row: of five, the first two stand in front and three
    // behind. With two or fewer the back row gets an empty list.
    ui.frontGrid.setDatas(guards.monsters.slice(0, FRONT));
    ui.behideGrid.setDatas(guards.monsters.slice(FRONT));
    ui.rewardGrid.setDatas(guards.rewards);
    // `HuanjingVideoPanel` is told only a floor and no camp, so the button is kept to the sky
    // tower.
    ui.btnVideo.visible = camp === SKY;
  }
}
