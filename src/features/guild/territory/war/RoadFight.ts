import { ActionName } from '../../../../data/ActionName';
import { clock } from '../../../../engine/clock';
import type { Node } from '../../../../engine/Node';
import type { Owner } from '../../../../engine/owner';
import type { ViewOf } from '../../../../engine/scene';
import { after, isRunning } from '../../../../engine/timers';
import { stopTweens, tween } from '../../../../engine/tweens';
import type { UnionTerrWarLiveInfo, UnionTerrWarTroopCountInfo } from '../../../../net/records';
import { endIn } from '../../../../uikit/countdown';
import { keepMagic, playMagicOnce } from '../../../../uikit/figures/playMagic';
import type { SkeletonSprite } from '../../../../uikit/figures/SkeletonSprite';
import type { FamilyMjTreasureFightScene } from './FamilyMjTreasureFight.scene';

type Road = ViewOf<typeof FamilyMjTreasureFightScene>['roads'][number];

const FIGHT = 'mijingtiaozhan_tx';
const DEFEAT = 'mijingshibai_tx';
const VICTORY = 'mijingshengli_tx';
const LOST = 2;
/** Whoever has lost lies there as long. */
const FALL = 1000;
/** From the town to the enemy. */
const RUN = 700;
const FAR = 190;

interface Seen {
  live: UnionTerrWarLiveInfo | undefined;
  troops: UnionTerrWarTroopCountInfo;
}

/** One road, on which two fight at a time: who falls, and who comes next. */
export class RoadFight {
  /** When the server knows more, by the game's clock; 0 while nobody fights. */
  ends = 0;
  private shown?: Seen;
  private readonly homes: readonly [number, number];

  constructor(
    private readonly ui: Road,
    private readonly owner: Owner,
    private readonly name: string,
  ) {
    this.homes = [ui.leftHero.x, ui.rightHero.x];
  }

  get isDue() {
    return this.ends > 0 && clock.now >= this.ends;
  }

  show(live: UnionTerrWarLiveInfo | undefined, troops: UnionTerrWarTroopCountInfo) {
    const before = this.shown;
    this.shown = { live, troops };
    this.ends = live ? endIn(live.leftTime) : 0;
    // Somebody still lies there; what comes next is told when he has gone.
    if (isRunning(this.owner, this.name)) return;
    if (before?.live && hasFallen(before.troops, troops)) this.tellOutcome(before.live);
    else this.meet();
  }

  private tellOutcome({ result, honor }: UnionTerrWarLiveInfo) {
    const { leftHero: left, rightHero: right, leftMagic, rightMagic, clash } = this.ui;
    const [loser, place, other] = result === LOST ? [left, leftMagic, rightMagic] : [right, rightMagic, leftMagic];
    if (!left.visible || !right.visible) {
      this.meet();
      return;
    }
    keepMagic(clash, 0, 0, 0);
    loser.play(ActionName.DEAD, false);
    playMagicOnce(place, 0, 0, DEFEAT);
    if (honor === 1) playMagicOnce(other, 0, 0, VICTORY);
    const winner = loser === left ? right : left;
    winner.play(ActionName.IDLE);
    after(this.owner, this.name, FALL, () => this.meet());
  }

  /** Those who fight now. Whoever was there already has stayed. */
  private meet() {
    const { ourBody = 0, enemyBody = 0 } = this.shown?.live?.fightBody ?? {};
    const { leftHero: left, rightHero: right, clash } = this.ui;
    const hasCome = [this.enter(left, ourBody, -1), this.enter(right, enemyBody, 1)].includes(true);
    const begin = () => {
      for (const fighter of [left, right]) if (fighter.action !== ActionName.ATTACT1) fighter.play(ActionName.ATTACT1);
      keepMagic(clash, 0, 0, this.ends ? FIGHT : 0);
    };
    if (!ourBody || !enemyBody) {
      keepMagic(clash, 0, 0, 0);
      for (const fighter of [left, right]) fighter.play(ActionName.IDLE);
    } else if (hasCome) after(this.owner, this.name, RUN, begin);
    else begin();
  }

  /** True for somebody new, who comes running. */
  private enter(fighter: SkeletonSprite, body: number, side: 1 | -1) {
    const isNew =
      body > 0 && (!fighter.visible || fighter.bodyID !== String(body) || fighter.action === ActionName.DEAD);
    fighter.visible = body > 0;
    if (!isNew) return false;
    const home = this.homes[side < 0 ? 0 : 1];
    fighter.body = body;
    fighter.play(ActionName.RUN);
    fighter.x = home + side * FAR;
    tween<Node>(this.owner, fighter, { x: home }, RUN);
    return true;
  }

  /** Nobody is there any more. */
  clear() {
    const { leftHero: left, rightHero: right, clash } = this.ui;
    this.shown = undefined;
    this.ends = 0;
    keepMagic(clash, 0, 0, 0);
    for (const fighter of [left, right]) {
      stopTweens(fighter);
      fighter.visible = false;
    }
  }
}

const hasFallen = (before: UnionTerrWarTroopCountInfo, now: UnionTerrWarTroopCountInfo) =>
  before.ourNowCnt !== now.ourNowCnt || before.enemyNowCnt !== now.enemyNowCnt;
