import { Global } from '../base/Global';

/** The dialog that lies above all others. */
export const topDialog = () =>
  Global.dialogLayer.children.findLast((view) => view.visible && Global.ui2panel.has(view));
