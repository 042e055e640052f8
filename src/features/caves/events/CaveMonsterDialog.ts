/*
 * Shows who bars the way and starts the fight, either through the lineup panel or at once. The
 * server's offer is stored and opens the dialog, and onShow fills the parts from it. fight() then
 * weighs the offer's flags and the checkbox to pick one of the two ways.
 */
import { Combat } from '../../../data/Combat';
import { askFight } from '../../../gamekit/fights/askFight';
import { ifSure } from '../../../uikit/ifSure';
import { numberFix } from '../../../uikit/numbers';
import { Global, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { LineupPanel } from '../../lineup/LineupPanel';
import { CaveMonsterDialogScene } from './CaveMonsterDialog.scene';
import { PartyDialog } from './PartyDialog';

/**
 * The offer's type counts from 1, so type 2 finds the entry at index 1. A type outside 1 to 3 gets
 * the words and colour of the first entry.
 */
const grades = [
  { word: '普通', outline: '#2e8b5b', title: '敌军小兵' },
  { word: '精英', outline: '#7c29be', title: '敌军精英' },
  { word: '首领', outline: '#af1741', title: '敌军首领' },
];

/** Who bars the way. The player chooses who fights, or has it fought at once where he may. */
export class CaveMonsterDialog extends PartyDialog<typeof CaveMonsterDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveMonsterDialogScene;
  private offer!: ReceivedFields['GC_CAVE_MONSTER_LIST'];

  GC_CAVE_MONSTER_LIST(offer: ReceivedFields['GC_CAVE_MONSTER_LIST']) {
    this.offer = offer;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.offer;
  }

  protected override onFirst() {
    const { btnQuick } = this.ui;
    this.press('btnFight', () => this.fight());
    this.press('btnQuick', () => {
      // Unticking the box also turns the global quick battle off; ticking it does not turn that
      // on.
      if (!btnQuick.selected) Global.IsQuickBattle = false;
    });
  }

  override onShow() {
    const { ui } = this;
    const { heros, zhandouli, type, desc, isQuick } = this.offer;
    const { word, outline, title } = grades[type - 1] ?? grades[0];
    ui.txtTitle.text = title;
    ui.txtType.text = word;
    ui.txtType.strokeColor = outline;
    ui.txtPower.rawText = numberFix(zhandouli);
    ui.txtDesc.text = desc;
    ui.ground.skin = `caves/foes${type}.jpg`;
    ui.leader.greet(heros[0]?.body ?? '');
    ui.enemies.setCenterX(ui.box.width / 2);
    ui.enemies.setDatas(heros);
    // Where a quick fight is allowed the box starts out ticked on each show, so an untick does not
    // last until the next enemy.
    ui.boxQuick.visible = ui.btnQuick.selected = isQuick === 1;
  }

  private fight() {
    const { isQuick, lineupTip, toLineup } = this.offer;
    // The quick way needs three things: the offer allows it, the box is still ticked, and toLineup
    // is not set. If one is missing, the player goes to the lineup. On the quick way, lineupTip
    // adds the question about a party of fewer than six; without it the list of questions is
    // empty.
    if (!isQuick || !this.ui.btnQuick.selected || toLineup) this.chooseHeroes();
    else ifSure(lineupTip ? ['当前参战阵容不足6人，是否继续战斗？'] : [], () => this.fightQuickly());
  }

  private chooseHeroes() {
    LineupPanel.instance.show(Combat.CAVE_MONSTER, String(this.offer.monsterId));
  }

  private fightQuickly() {
    const { monsterId } = this.offer;
    // The order matters: combat begins only if the quick request reports success. The result is
    // falsy as soon as one of the two fails.
    const send = () =>
      Msg.CG_CAVE_BATTLE_QUICK(monsterId, 1) && Msg.CG_COMBAT_BEGIN(String(monsterId), Combat.CAVE_MONSTER);
    askFight(send, { isQuick: true });
  }
}
