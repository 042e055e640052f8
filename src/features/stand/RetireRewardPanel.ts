import { GridPreset } from '../../data/GridPreset';
import type { DataHero } from '../../gamekit/cells/GridData';
import { showRewards } from '../../gamekit/dialogs/reward';
import { BasePanel, Global, type ItemInfo, Lang, Msg, only } from '../../uikit/panel';
import { Question } from '../../uikit/Question';
import { RetireRewardPanelScene } from './RetireRewardPanel.scene';

const PREVIEW = 1;
const DO_IT = 2;
const MOST_ROWS = 3;

const send = (kind: number, heroes: readonly DataHero[]) =>
  Msg.CG_FENJIE(
    kind,
    heroes.map(({ id }) => id),
    heroes.map(({ index }) => index),
  );

/** What some heroes would leave behind. It comes with the server's answer, and lets go exactly those whom that was about. */
export class RetireRewardPanel extends BasePanel<typeof RetireRewardPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = RetireRewardPanelScene;
  private wanted: readonly DataHero[] = [];
  private heroes: readonly DataHero[] = [];
  private itemList: readonly ItemInfo[] = [];
  private readonly question = new Question((heroes: readonly DataHero[]) => send(PREVIEW, heroes));

  show(heroes: readonly DataHero[]) {
    this.wanted = [...heroes];
    this.present();
  }
  protected override query() {
    return this.question.ask(this.wanted);
  }

  told(items: readonly ItemInfo[]) {
    const heroes = this.question.answered();
    if (!heroes) return;
    this.heroes = heroes;
    this.itemList = items;
    this.answered();
  }

  protected override onFirst() {
    if (Global.isFlindor()) {
      this.ui.txtNote.text = '精灵培养材料100%返还';
      this.ui.txtNote.color = '#6080b4';
    }
    this.press('btnCancel', () => this.close());
    this.ask('btnSure', () => send(DO_IT, this.heroes));
  }

  override onShow() {
    const { ui, heroes } = this;
    ui.txtLeaving.rawText = Lang.getLangArg('遣散{1}名武将', [heroes.length]);
    const { width, cellWidth, spacingX } = ui.leaving;
    ui.leaving.paddingLeft = Math.max(0, (width - heroes.length * (cellWidth + spacingX) + spacingX) / 2);
    ui.leaving.show(
      heroes,
      ({ grid }, hero) => {
        grid.setType(GridPreset.HERO2);
        grid.setData(hero);
      },
      'top',
    );
    showRewards(ui.box, ui.items, this.itemList, MOST_ROWS);
  }
}
