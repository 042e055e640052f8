/*
 * Shows the towers that can be climbed and leads to their pages. `show` presents the panel,
 * `query` asks for the list, and `GC_CAMPTOWER_LIST` keeps the answer before `onShow` spreads it
 * over the scene. How high the player stands in the sky tower decides whether the camps' towers
 * are open at all.
 */
import { Help } from '../../../data/Help';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import type { CampTowerEntryInfo } from '../../../net/records';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { isHallPassed } from '../../../uikit/guided';
import { SLIDE } from '../../../uikit/openEffects';
import { BasePanel, Lang, Msg, only, Panel, PanelManager, type ReceivedFields, Toast } from '../../../uikit/panel';
import { isPanelClosed } from '../../../uikit/panels/registry';
import { isWaiting } from '../../../uikit/waiting';
import { HuanjingTowerPanel } from '../illusion/HuanjingTowerPanel';
import { CAMPS_FROM, SKY, towerAt } from '../kinds';
import { HuanjingMainPanelScene } from './HuanjingMainPanel.scene';

/** Around the tower of a camp that can be entered. */
const OPEN_LIGHT = 2017;

/** All towers that can be climbed, each with its door. */
export class HuanjingMainPanel extends BasePanel<typeof HuanjingMainPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HuanjingMainPanelScene;
  /**
   * In the order in which it was received; `onShow` relies on that order.
   */
  private list: readonly CampTowerEntryInfo[] = [];

  show() {
    if (isHallPassed()) HuanjingTowerPanel.instance.show(SKY);
    else this.present();
  }

  protected override query() {
    return Msg.CG_CAMPTOWER_LIST();
  }

  /**
   * The list is stored first, since `onShow` reads it. A panel in stage, or one that waits for a
   * list with `isOpen`, takes it as its answer; an unasked list with `isOpen` opens the panel; one
   * without it ends the waiting.
   */
  GC_CAMPTOWER_LIST({ towers, isOpen }: ReceivedFields['GC_CAMPTOWER_LIST']) {
    this.list = towers;
    if (this.inStage() || (isOpen && isWaiting(this))) this.answered();
    else if (isOpen) this.open();
    else if (isWaiting(this)) this.close();
  }

  protected override onFirst() {
    this.setDialog(true, 0.8, SLIDE);
    this.press('imgTower', () => HuanjingTowerPanel.instance.show(SKY));
    this.press('btnShilian', () => PanelManager.open(Panel.TRIAL_TOWER));
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.CAMP_TOWERS));
  }

  override onShow() {
    const { ui } = this;
    // The camps come first, and the trial tower last.
    const trial = this.list.at(-1);
    const others = this.list.slice(0, -1);
    // The sky tower is the entry without a camp. If it is missing, the height counts as 0 and the
    // camps stay shut.
    const sky = others.find(({ camp }) => !camp);
    const height = sky?.nowLv ?? 0;
    ui.redTower.visible = sky?.isRed === 1;
    ui.txtTowerCnt.text = Lang.getLangArg('第{1}层', [height]);
    // The exact opposite of the test for the entrances below: were `CAMPS_FROM` 300, a `nowLv` of
    // 300 would still show this line, and 301 would open the camps.
    ui.txtDesc1.visible = height <= CAMPS_FROM;
    ui.btnShilian.visible = !isPanelClosed(Panel.TRIAL_TOWER);
    ui.redShilian.visible = trial?.isRed === 1;
    // Entry `i` goes to entrance `i`. An entrance stays hidden where the list has ended or the
    // entry has no camp.
    ui.entrances.forEach((entrance, i) => {
      const tower = others[i];
      entrance.visible = !!tower?.camp;
      if (entrance.visible) this.showEntrance(entrance, tower, height > CAMPS_FROM);
    });
  }

  private showEntrance(
    entrance: (typeof this.ui.entrances)[number],
    { copyID, isOpen, isRed, nowLv, desc, panelID }: CampTowerEntryInfo,
    areCampsOpen: boolean,
  ) {
    // Both must hold: the sky tower is climbed far enough, and this tower is open itself.
    const canEnter = areCampsOpen && isOpen === 1;
    entrance.title.text = towerAt(copyID).title;
    entrance.picture.skin = `huanjing/image_rukou${copyID}${canEnter ? '_1' : ''}.png`;
    entrance.lock.visible = !canEnter;
    entrance.red.visible = areCampsOpen && isRed === 1;
    // One of three: the floor reached, the tower's own condition, or nothing while `txtDesc1`
    // speaks for all camps.
    entrance.text.text = canEnter ? Lang.getLangArg('第{1}层', [nowLv]) : areCampsOpen ? desc : '';
    keepMagic(entrance.light, 0, 0, canEnter ? OPEN_LIGHT : 0);
    this.press(entrance, () => {
      if (areCampsOpen) PanelManager.open(panelID);
      else Toast.show('该塔尚未开放');
    });
  }
}
