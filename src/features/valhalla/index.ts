/*
 * Connects the hall of heroes with the rest of the game as soon as the module is loaded. Panel ids
 * lead to the main panel, server answers to the panels and dialogs that handle them, and relic
 * items to their own tip. Nothing is exported; the calls themselves are the purpose.
 */
import { Help } from '../../data/Help';
import { ItemConst } from '../../data/ItemConst';
import { DataItem } from '../../gamekit/cells/GridData';
import { CommonHelpPanel } from '../../gamekit/tips/CommonHelpPanel';
import { explains } from '../../gamekit/tips/TipRouter';
import { Panel, panel, receive } from '../../uikit/panel';
import { QWZTip } from './curios/QWZTip';
import { QwzActivePanel } from './curios/QwzActivePanel';
import { QwzUpStar } from './curios/QwzUpStar';
import { ValhallaQWZ } from './curios/ValhallaQWZ';
import { ValhallaLingwenDetailDialog } from './patterns/ValhallaLingwenDetailDialog';
import { ValhallaLingwenLvupDialog } from './patterns/ValhallaLingwenLvupDialog';
import { ValhallaLingwenPanel } from './patterns/ValhallaLingwenPanel';
import { ValhallaGongmingPanel } from './resonance/ValhallaGongmingPanel';
import { ValhallaShengxiangPanel } from './statue/ValhallaShengxiangPanel';
import { HallTab, ValhallaMainPanel } from './ValhallaMainPanel';

panel(ValhallaMainPanel, {
  [Panel.HALL_OF_HEROES]: (hall) => hall.show(),
  // Both ids lead to the same panel, and this one names the tab to open.
  [Panel.CURIOS]: (hall) => hall.show(HallTab.ZHENQIGE),
});
receive(ValhallaShengxiangPanel);
receive(ValhallaGongmingPanel);
receive(ValhallaLingwenPanel);
receive(ValhallaLingwenDetailDialog);
receive(ValhallaLingwenLvupDialog);
receive(ValhallaQWZ);
receive(QwzUpStar);
receive(QWZTip);
receive(QwzActivePanel);

/** The rules of the curios, which a server may tell anew. */
const RULES = Help.CURIOS;
// The answer is reshaped into a help answer, so that the common help panel can show it like other
// rules.
receive({
  GC_VALHALLA_QIWU_TIPS_QUERY: ({ tips }) =>
    CommonHelpPanel.instance.GC_HELP_MISC_QUERY({ helpId: RULES, title: '帮助', content: tips }),
});

explains(
  DataItem,
  ({ id }) => {
    // The tip is opened here by the item's id, so nothing is returned.
    QWZTip.instance.show(id);
    return undefined;
  },
  ({ mainType, subType }) => mainType === ItemConst.MAINTYPE_ITEM && subType === ItemConst.ITEM_SUBTYPE_RELIC,
);
