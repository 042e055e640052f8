import type { ScrollPanel } from '../../engine/controls/ScrollPanel';
import type { Node } from '../../engine/Node';
import type { RichText } from '../../engine/text/RichText';
import type { Wording } from '../../engine/text/written';

interface Detail extends Node {
  btnDetailTitle: { txtTargetTitle: RichText };
  scroll: ScrollPanel;
  txtContent: RichText;
}

/** The chosen article instead of the titles. */
export function showArticle(list: Node, detail: Detail, title: Wording, content: Wording) {
  list.visible = false;
  detail.visible = true;
  detail.btnDetailTitle.txtTargetTitle.text = title;
  detail.txtContent.text = content;
  detail.scroll.toTop();
}

export function showTitles(list: Node, detail: Node) {
  list.visible = true;
  detail.visible = false;
}
