import { Lang } from '../base/Lang';
import type { CheckBox } from '../engine/controls/CheckBox';
import type { Node } from '../engine/Node';
import type { Label } from '../engine/text/Label';

const LETTERS = 'ABCD';

/** One of several answers: `answer = new Choice(ui.answers)`, `answer.show(texts)`, `answer.chosen`. A second tap takes it back. */
export class Choice {
  /** Its place, or -1. */
  chosen = -1;

  constructor(private readonly rows: readonly (Node & { tick: CheckBox; label: Label })[]) {
    rows.forEach((row, i) => {
      row.on('tap', this, () => this.choose(this.chosen === i ? -1 : i));
    });
  }

  /** Nothing is chosen yet. */
  show(texts: readonly string[]) {
    this.rows.forEach((row, i) => {
      row.visible = i in texts;
      row.label.rawText = row.visible ? Lang.fill('{1}：{2}', [LETTERS[i], Lang.getLang(texts[i])]) : '';
    });
    this.choose(-1);
  }

  private choose(place: number) {
    this.chosen = place;
    this.rows.forEach(({ tick }, i) => {
      tick.selected = i === place;
    });
  }
}
