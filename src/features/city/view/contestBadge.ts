import { Image } from '../../../engine/Image';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';

/** Players of several servers meet here. */
export function contestBadge() {
  const badge = set(new Image(), { skin: 'common/sai.png' });
  const text = badge.add(new Label());
  set(text, { text: '赛', font: 'title', fontSize: 18, stroke: 2, strokeColor: '#c64632' });
  set(text, { width: 34, height: 34, align: 'center', valign: 'middle' });
  return badge;
}
