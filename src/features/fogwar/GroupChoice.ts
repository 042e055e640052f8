import type { Button } from '../../engine/controls/Button';
import { onLongPress } from '../../engine/controls/gestures';
import type { Image } from '../../engine/Image';
import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { Grid } from '../../gamekit/cells/Grid';
import { getJobStr } from '../../uikit/names';
import { type HeroBriefInfo, Msg, PetInfo, set } from '../../uikit/panel';
import type { ScrollViewRoll } from '../../uikit/scroll/ScrollViewRoll';
import { FogInfoPanel } from './FogInfoPanel';

const HOLD = 800;
/** Behind the sign of a job, or alone. */
const JOB = { x: 150, width: 100 };
const SKILL = { x: 112, width: 138 };

export type Candidate = HeroBriefInfo | PetInfo;
export const isPet = (one: Candidate): one is PetInfo => one instanceof PetInfo;

type Card = Node & { card: Image; cell: Grid; txtName: Label; imgJob: Image; txtJob: Label; btnLook: Button };

interface Rules {
  /** Somebody else was marked. */
  marked?(): void;
  /** This one or a namesake is there already. */
  isTaken?(hero: HeroBriefInfo): boolean;
}

/** Fills `candidates`. Of each new group nobody is marked. */
export class GroupChoice<T extends Candidate> {
  marked?: T;
  private group: readonly T[] = [];

  constructor(
    private readonly list: ScrollViewRoll<Card>,
    private readonly rules: Rules = {},
  ) {}

  show(group: readonly T[]) {
    if (group !== this.group) this.marked = undefined;
    this.group = group;
    this.list.show(group, (card, one) => this.fill(card, one));
  }

  private fill(row: Card, one: T) {
    const { card, cell, txtName, imgJob, txtJob, btnLook } = row;
    card.skin = `common/row${one === this.marked ? '_on' : ''}.png`;
    cell.setItemData(one);
    cell.setLock(!isPet(one) && !!this.rules.isTaken?.(one));
    txtName.rawText = one.name;
    imgJob.visible = !isPet(one);
    set(txtJob, isPet(one) ? SKILL : JOB);
    if (isPet(one)) txtJob.text = one.skill.name;
    else {
      txtJob.rawText = getJobStr(one.job);
      imgJob.skin = `grid/icon_zhiye${one.job}.png`;
    }
    row.on('tap', row, () => {
      this.marked = one;
      this.show(this.group);
      this.rules.marked?.();
    });
    btnLook.on('tap', row, (touch) => {
      touch.stop();
      look(one);
    });
    onLongPress(row, HOLD, () => look(one));
  }
}

/** All that there is to know of somebody. */
function look(one: Candidate) {
  if (isPet(one)) FogInfoPanel.instance.show(one);
  else Msg.CG_HEROWAR_HEROS_DYNAMIC_QUERY(one.id);
}
