import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { Label } from '../../../engine/text/Label';
import { stop } from '../../../engine/timers';
import { countdown } from '../../../uikit/countdown';
import { cream, strokeDark } from '../../../uikit/kit/colours';
import { Msg, set } from '../../../uikit/panel';
import { ScaleButton } from '../../../uikit/scripts/ScaleButton';
import { toDateTwo } from '../../../uikit/times';
import { contestBadge } from '../view/contestBadge';
import { ActivityIcons, showIconNews } from './ActivityIcons';
import type { ActivityIcon } from './activityList';

const SIZE = 90;
/** Icons stand 105 apart, and their names keep away from each other. */
const line = { width: SIZE + 4, x: -2, height: 26, align: 'center', valign: 'middle' } as const;

/** The way to an event, with its name and the time that is left. */
export class YunyingIcon extends Node {
  private readonly time = new Label();
  /** In minutes, as long as they are hours. */
  private told = -1;

  constructor(readonly icon: ActivityIcon) {
    super();
    const { icon: picture, name, panelID } = icon;
    set<YunyingIcon>(this, { name: `activity${panelID}`, width: SIZE, height: SIZE + 16 });
    const image = set(new Image(), { skin: `yunying/main/${picture}.png` });
    const label = set(new Label(), { ...line, text: name, y: SIZE - 26, fontSize: 20, color: cream, even: true });
    const dot = set(new Image(), { name: 'dot', x: SIZE - 26, y: 2 });
    set(this.time, { ...line, y: SIZE - 4, fontSize: 18, color: '#7dffb0' });
    for (const text of [label, this.time]) set(text, { stroke: 5, strokeColor: strokeDark });
    showIconNews(dot, [icon]);
    set(image, { width: SIZE, height: SIZE });
    for (const part of [image, label, this.time, dot]) this.add(part);
    if (ActivityIcons.isContest(icon)) this.add(contestBadge());
    this.attach(new ScaleButton());
    this.on('tap', this, () => ActivityIcons.open(icon));
  }

  protected override onEnable() {
    const { id, end } = this.icon;
    // The server says what becomes of it.
    if (end)
      countdown(
        this,
        'time',
        end,
        (left) => this.showTime(left),
        () => Msg.CG_YUNYING_UPDATE(id),
      );
  }
  protected override onDisable() {
    stop(this, 'time');
  }

  private showTime(left: number) {
    const now = left >= 3600 ? Math.floor(left / 60) : left;
    if (now !== this.told) this.time.rawText = left > 0 ? toDateTwo(left) : '';
    this.told = now;
  }
}
