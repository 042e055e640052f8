import type { Button } from '../../engine/controls/Button';
import type { ScrollPanel } from '../../engine/controls/ScrollPanel';
import type { RichText } from '../../engine/text/RichText';
import { BR, logLine, replaceColor, whoOf } from '../../uikit/markup';
import { type AbsActRecordInfo, RoleData } from '../../uikit/panel';

interface View {
  records: ScrollPanel;
  lines: RichText;
  btnWhose: Button;
}

const NAME = '#8a655f';

/** Fills a `winsBoard` with what everybody has won, or the player alone: `this.wins = new WinsLog(ui.wins)` */
export class WinsLog {
  private records: readonly AbsActRecordInfo[] = [];
  private isMine = false;

  /** `times` stands between a thing and how many of it. */
  constructor(
    private readonly view: View,
    private readonly times = 'x',
  ) {
    view.btnWhose.on('tap', this, () => {
      this.isMine = !this.isMine;
      this.fill();
    });
  }

  show(records: readonly AbsActRecordInfo[]) {
    this.records = records;
    this.fill();
  }

  /** It begins with everybody. */
  reset() {
    this.isMine = false;
    this.fill();
  }

  private fill() {
    const { records, lines, btnWhose } = this.view;
    const told = this.records.map(({ desc }) => desc);
    const shown = this.isMine ? told.filter((line) => whoOf(line) === RoleData.roleBase.name) : told;
    btnWhose.label = this.isMine ? '我的记录' : '全部记录';
    // Whoever scrolls down sees by an empty line that this is the end.
    lines.text = shown.map((line) => replaceColor(logLine(line, this.isMine ? '' : NAME, this.times)) + BR).join('');
    records.toTop();
  }
}
