import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { DrillBuffInfo } from '../../../net/records';

/** A blessing's picture with its level; nothing where there is none. */
export function showBlessing(view: Node & { icon: Image; txtLevel: Label }, buff: DrillBuffInfo | undefined) {
  view.visible = !!buff;
  if (!buff) return;
  view.icon.skin = `guoguan/${buff.type}.png`;
  view.icon.grey = !buff.lv;
  view.txtLevel.rawText = buff.lv;
}
