/*
 * Shows the levels of the camps' patterns and what their master gives. Two server answers feed it:
 * the one with the list opens or closes the panel, the one about the master only refreshes it.
 * onShow therefore has to cope with a master that is not there yet. A tap on a camp leads on to
 * its detail dialog.
 */
import { attributeGrowth, type Growth, showGrowth } from '../../../gamekit/growth/showGrowth';
import type { ValhallaLingwenInfo } from '../../../net/records';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Global, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { ValhallaLingwenDetailDialog } from './ValhallaLingwenDetailDialog';
import { ValhallaLingwenPanelScene } from './ValhallaLingwenPanel.scene';

/** One full turn of the ring, and of the light within. */
const SLOWLY = 180_000;
const SHOWN_BONUSES = 2;

/** The patterns of the six camps around their master. */
export class ValhallaLingwenPanel extends BasePanel<typeof ValhallaLingwenPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaLingwenPanelScene;
  private list: readonly ValhallaLingwenInfo[] = [];
  private master?: ReceivedFields['GC_VALHALLA_LINGWEN_MASTER_QUERY'];

  protected override query() {
    // The list is asked for only if the question about the master has gone out.
    return Msg.CG_VALHALLA_LINGWEN_MASTER_QUERY() && Msg.CG_VALHALLA_LINGWEN_BASE_QUERY();
  }

  /** As long as they are closed, the player stays where he is. */
  GC_VALHALLA_LINGWEN_BASE_QUERY({ lingwens, isOpen }: ReceivedFields['GC_VALHALLA_LINGWEN_BASE_QUERY']) {
    this.list = lingwens;
    if (isOpen) this.answered();
    else this.close();
  }
  GC_VALHALLA_LINGWEN_MASTER_QUERY(master: ReceivedFields['GC_VALHALLA_LINGWEN_MASTER_QUERY']) {
    this.master = master;
    this.refresh();
  }

  protected override onFirst() {
    this.ui.camps.forEach((camp, i) => {
      this.press(camp, () => {
        // Read at the tap, since each answer replaces the list. Before the first answer the tap
        // does nothing.
        const one = this.list[i];
        if (one) ValhallaLingwenDetailDialog.instance.show(one.campID);
      });
    });
  }

  protected override onAppear() {
    // The light gets a third of the ring's time, so it goes round three times while the ring does
    // once.
    turnForever(this.shown, this.ui.rays, 60_000);
    turnForever(this.shown, this.ui.ring, SLOWLY);
  }

  override onShow() {
    const { ui, list, master } = this;
    for (const { campID, lv } of list) {
      // Camps count from 1 and the seals from 0: campID 3 writes to the seal with index 2. An id
      // without a seal is skipped.
      const camp = ui.camps[campID - 1];
      if (camp) camp.txtLv.label = Lang.getLangArg('{1}级', [lv]);
    }
    if (!master) return;
    const { lv, isMax, needLv, attrs, nextAttrs } = master;
    ui.txtMaster.text = Lang.getLangArg(Global.isFlindor() ? '起源大师{1}级' : '{1}级', [lv]);
    // At the highest level there is nothing to compare with, so an empty list stands for the next
    // one.
    showGrowth(ui.growth, masterGrowth(attrs, isMax ? [] : nextAttrs));
    const needed = isMax ? Lang.getLang('已满级') : Lang.getLangArg('{1}级', [needLv]);
    ui.txtNeed.rawText = `${Lang.getLang('下一阶段大师需要等级:')} ${needed}`;
  }
}

/** At most two lines. What the master does not give yet grows from nothing. */
const masterGrowth = (...lists: Parameters<typeof attributeGrowth>): Growth[] =>
  attributeGrowth(...lists).slice(0, SHOWN_BONUSES);
