import { Image } from '../../../engine/Image';
import { Label } from '../../../engine/text/Label';

/** Players of several servers meet here. */
export function contestBadge() {
  const badge = Object.assign(new Image(), { skin: 'common/sai.png' });
  const text = badge.add(new Label());
  Object.assign(text, { text: '赛', font: 'title', fontSize: 18, stroke: 2, strokeColor: '#c64632' });
  Object.assign(text, { width: 34, height: 34, align: 'center', valign: 'middle' });
  return badge;
}
