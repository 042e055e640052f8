import type { Label } from '../../../engine/text/Label';
import { Global } from '../../../uikit/panel';

/** One edition writes names and attributes in blue. */
export function inEditionColour(...labels: readonly Label[]) {
  if (Global.isFlindor()) for (const label of labels) label.color = '#6080b4';
}
