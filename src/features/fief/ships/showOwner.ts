import type { Label } from '../../../engine/text/Label';
import { Lang, type Written } from '../../../uikit/panel';

/** Whose ships they are. */
export function showOwner(title: Label, name: Written) {
  title.rawText = Lang.fill('{1}的战舫', [name]);
}
