import { HeroBag } from '../bags/HeroBag';
import type { DataHero } from '../cells/GridData';
import { type Condition, chooseMaterials, findMaterials, type MaterialRule } from './materialRules';

/**
 * The heroes that are given for something, slot by slot. Whoever has gone, was locked or does not fit any more has left the
 * choice by himself.
 */
export class MaterialChoice {
  private conditions: readonly Condition[] = [];
  private improved?: DataHero;
  private chosen: readonly (readonly DataHero[])[] = [];

  constructor(protected readonly rule: MaterialRule) {}

  /** With those whom the player need not choose. The same question again keeps what was chosen. */
  begin(conditions: readonly Condition[], improved?: DataHero) {
    if (conditions === this.conditions && improved === this.improved) return;
    this.conditions = conditions;
    this.improved = improved;
    this.chosen = chooseMaterials(this.rule, conditions, improved);
  }

  /** Everybody for a slot who is not in another one. */
  offered(slot: number): DataHero[] {
    const others = new Set(this.chosen.flatMap((heroes, i) => (i === slot ? [] : heroes.map(({ index }) => index))));
    return this.fitting(slot).filter(({ index }) => !others.has(index));
  }

  in(slot: number): DataHero[] {
    const fitting = new Map(this.fitting(slot).map((hero) => [hero.index, hero]));
    return (this.chosen[slot] ?? []).flatMap((hero) => {
      const now = HeroBag.isStillHere(hero) ? fitting.get(hero.index) : undefined;
      return now && !now.isLock ? [now] : [];
    });
  }

  choose(slot: number, heroes: readonly DataHero[]) {
    this.chosen = this.conditions.map((_, i) => (i === slot ? [...heroes] : (this.chosen[i] ?? [])));
  }

  isFull(slot: number) {
    return this.in(slot).length >= (this.conditions[slot]?.cnt ?? 0);
  }
  get isComplete() {
    return this.conditions.every((_, slot) => this.isFull(slot));
  }
  /** The player could put somebody in. */
  isWaiting(slot: number) {
    const { id = 0, cnt = 0 } = this.conditions[slot] ?? {};
    const free = this.offered(slot).filter(({ isLock }) => !isLock).length;
    return !this.isFull(slot) && (id ? free > this.in(slot).length : free >= cnt);
  }

  /** All of them, in the order of the slots. */
  get heroes() {
    return this.conditions.flatMap((_, slot) => this.in(slot));
  }
  /** As messages want them: who they are, and their places in the hero bag. */
  get ids() {
    return this.heroes.map(({ id }) => id);
  }
  get indexes() {
    return this.heroes.map(({ index }) => index);
  }

  private fitting(slot: number) {
    const condition = this.conditions[slot];
    return condition ? findMaterials(this.rule, condition, this.improved) : [];
  }
}
