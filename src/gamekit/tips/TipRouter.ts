import { SoundManager } from '../../base/SoundManager';
import { NOT_OPEN_YET } from '../../uikit/entry';
import { type BasePanel, HeroBriefInfo, ItemInfo, QiLingInfo, Toast } from '../../uikit/panel';
import { GridDataFactory } from '../cells/GridDataFactory';

/** How a skill stands with its hero. */
interface SkillState {
  isLock: boolean;
  /** A skill of a war soul. */
  isWuHun: boolean;
}

/** Shows what explains a thing, or gives the panel that does: it gets the thing as its tip and opens. */
type Explain<T> = (thing: T, skill: SkillState) => BasePanel | undefined;
type Kind<T> = abstract new (...args: never[]) => T;

interface Explainer {
  kind: Kind<object>;
  /** How special the kind is. */
  rank: number;
  isMeant: (thing: never) => boolean;
  explain: Explain<never>;
}

const explainers: Explainer[] = [];

/**
 * Says how things of a kind are explained: `explains(DataPet, () => PetTip.instance)`. The most special kind that fits is
 * taken, and one with a condition before one without.
 */
export function explains<T extends object>(kind: Kind<T>, explain: Explain<T>, only?: (thing: T) => boolean) {
  explainers.push({ kind, explain, isMeant: only ?? (() => true), rank: 2 * ancestors(kind) + Number(!!only) });
  explainers.sort((a, b) => b.rank - a.rank);
}

function ancestors({ prototype }: Kind<object>): number {
  const parent = Object.getPrototypeOf(prototype);
  return parent ? 1 + ancestors(parent.constructor) : 0;
}

/** Explains whatever a player has touched. Cells ask with the event "open_tip". */
export class TipRouter {
  /** A record or display data. Without a panel, its kind decides. */
  static show(thing: object, panel?: BasePanel, isLock = false, isWuHun = false) {
    const isItem = thing instanceof ItemInfo || thing instanceof QiLingInfo;
    const data = isItem ? GridDataFactory.getGridData(thing) : thing;
    const tip = panel ?? TipRouter.panelFor(data, { isLock, isWuHun });
    if (!tip) return;
    tip.setTip(data);
    tip.open();
    SoundManager.playUISound('tip');
  }

  private static panelFor(data: object, skill: SkillState) {
    const explainer = explainers.find(({ kind, isMeant }) => data instanceof kind && isMeant(data as never));
    if (!explainer && data instanceof HeroBriefInfo) Toast.show(NOT_OPEN_YET);
    return explainer?.explain(data as never, skill);
  }
}
