import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { cream } from '../../../uikit/kit/colours';

interface Row {
  light: Node;
  icon: Image;
  txtName: Label;
  dot: Node;
}

interface Tab {
  picture: string;
  name: string;
  isChosen: boolean;
  isRed?: boolean;
}

/** Fills one of the tabs above the pages of events. */
export function showEventTab({ light, icon, txtName, dot }: Row, { picture, name, isChosen, isRed = false }: Tab) {
  light.visible = isChosen;
  icon.skin = picture;
  icon.scale = isChosen ? 1 : 0.86;
  icon.alpha = isChosen ? 1 : 0.82;
  txtName.text = name;
  txtName.color = isChosen ? '#ffe07a' : cream;
  dot.visible = isRed;
}
