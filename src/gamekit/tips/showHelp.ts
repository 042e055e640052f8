import type { ViewOf } from '../../engine/scene';
import type { CommonHelpPanelScene } from './CommonHelpPanel.scene';

const HIGHEST = 780;
const LOWEST = 406;
/** Around the text, and around the panel that it scrolls in. */
const AROUND_TEXT = 210;
const AROUND_PANEL = 200;

/** The dialog is as high as its text, and a long one scrolls. */
export function showHelp(ui: ViewOf<typeof CommonHelpPanelScene>, title: string, content: string) {
  const { box, txtTitle, panel, txtHtml } = ui;
  txtTitle.text = title;
  txtHtml.text = content;
  const wanted = txtHtml.textHeight + AROUND_TEXT;
  box.height = Math.min(Math.max(wanted, LOWEST), HIGHEST);
  panel.height = box.height - AROUND_PANEL;
  panel.elastic = wanted > HIGHEST ? 100 : 0;
  panel.toTop();
}
