/*
 * Lets the player choose a stake for one side of a match and sends it. show() receives the match
 * and the side, the stepper keeps the stake up to date, and confirming sends it with the uuid of
 * the chosen player and closes the panel. Two messages act on the panel meanwhile: one closes it
 * when the phase for bets has passed, the other renews the odds.
 */
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../../uikit/panel';
import { Phase } from '../stages';
import { GodsWarGuessBetPanelScene } from './GodsWarGuessBetPanel.scene';
import { oddsText, STEP, stepsFor } from './odds';

type Bets = ReceivedFields['GC_KINGWAR_GOD_JINGCAI'];

/**
 * Indexed by side: the left one is blue with an arrow up, the right one red with an arrow down.
 */
const looks = [
  { color: '#4867b8', arrow: 'common/arrow_up.png' },
  { color: '#c8402f', arrow: 'common/arrow_down.png' },
];

/** How much the player bets on one side of a match. */
export class GodsWarGuessBetPanel extends BasePanel<typeof GodsWarGuessBetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GodsWarGuessBetPanelScene;
  /**
   * Set by show() alone, and read without a check when drawing and confirming, so the panel has to
   * be opened through show().
   */
  private bets!: Bets;
  private side = 0;
  private betCoinCnt = 0;

  /** `side` is 0 for the left one, 1 for the right one. */
  show(bets: Bets, side: number) {
    Object.assign(this, { bets, side });
    this.present();
  }

  /** The time for bets is over. */
  GC_KINGWAR_GOD_JINGCAI({ phase }: Bets) {
    if (phase !== Phase.BETS) this.close();
  }
  GC_KINGWAR_GOD_JINGCAI_CHECK({ odds }: ReceivedFields['GC_KINGWAR_GOD_JINGCAI_CHECK']) {
    // The message carries the odds of both sides; just the chosen one is drawn, and not while the
    // panel is off the stage.
    if (this.inStage()) this.setPeiLv(odds[this.side]);
  }

  private setPeiLv(odds: number) {
    const { txtPei, imgJiantou } = this.ui;
    const { color, arrow } = looks[this.side];
    txtPei.rawText = Lang.getLangArg('赔率：{1}', [oddsText(odds)]);
    txtPei.color = color;
    imgJiantou.skin = arrow;
  }

  protected override onFirst() {
    const { numberStep1, txtCnt, btnConfirm } = this.ui;
    // The stepper counts steps, not coins: a count of 3 stakes 3 × STEP. The stake is kept here
    // because confirming sends it from the field.
    numberStep1.change = (count) => {
      this.betCoinCnt = STEP * count;
      numberStep1.ui.txtCnt.rawText = this.betCoinCnt;
      txtCnt.rawText = 2 * this.betCoinCnt;
    };
    this.ask(btnConfirm, () => {
      Msg.CG_KINGWAR_GOD_JINGCAI_DO(this.bets.teams[this.side].roleBase.roleBase.uuid, this.betCoinCnt);
      this.close();
    });
  }

  override onShow() {
    const { ui, bets, side } = this;
    const { roleBase: role, svrName } = bets.teams[side].roleBase;
    // With no full step to afford, the button is disabled and the hint about coins appears.
    const steps = stepsFor(bets.coins.cnt);
    ui.head.setRole(role);
    ui.txtName1.rawText = role.name;
    ui.srv.rawText = svrName;
    ui.numberStep1.setMaxCount(steps);
    ui.btnConfirm.disabled = !steps;
    ui.txtPoor.visible = !steps;
    this.setPeiLv(bets.odds[side]);
  }
}
