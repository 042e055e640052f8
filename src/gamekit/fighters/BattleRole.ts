import { Global } from '../../base/Global';
import { type PooledRole, SkeletonCache } from '../../base/SkeletonCache';
import { SoundManager } from '../../base/SoundManager';
import { ActionName } from '../../data/ActionName';
import { shade } from '../../engine/filters';
import type { Node } from '../../engine/Node';
import { end } from '../../engine/owner';
import { set } from '../../engine/set';
import { after, eachFrame, stop } from '../../engine/timers';
import { stopTweens } from '../../engine/tweens';
import type { CombatUnitInfo, ShenbingLevelInfo } from '../../net/records';
import type { FlyTarget } from '../../uikit/figures/flyHit';
import { MagicEffect } from '../../uikit/figures/MagicEffect';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import { getSkeAniDuration } from '../../uikit/figures/skeletonUtil';
import { BattleTime } from './BattleTime';
import { DamageNumber, type Shown } from './DamageNumber';
import { DisplayScripts } from './DisplayScripts';
import { Look } from './firing';
import { hitActions } from './hits';
import { RoleHpBar } from './RoleHpBar';
import { isOuter, isPet } from './slots';
import { WeaponBanner } from './WeaponBanner';

type RoleState = 0 | 1 | 2 | 3;

/** Where an effect hangs on a figure. */
type MagicPlace = 'bottom' | 'middle' | 'top' | 'brow' | 'ground';

/** Until its armour is heard on the ground. */
const FALL_TIME = 350;

/** Stays when its figure dies. */
const TOTEM = 'buff_tuteng';

let hitLight: ReturnType<typeof shade> | undefined;

/**
 * A hero, monster or beast. Battles move it; panels show it standing:
 *
 *     const hero = box.add(BattleRole.getRole('201001'));
 *     hero.body = 201001;
 *     // and when the panel closes
 *     hero.dispose();
 *
 * The last two of a body wait with their skeletons for whoever shows that body next.
 */
export class BattleRole extends SkeletonSprite implements FlyTarget {
  static readonly STATE_NORMAL = 0;
  /** Turned to stone. */
  static readonly STATE_SHIHUA = 1;
  static readonly STATE_XUANYUN = 2;
  /** Frozen. */
  static readonly STATE_BINGDONG = 3;

  state: RoleState = BattleRole.STATE_NORMAL;
  /** The last number of a hit has been shown: whoever has no life left may die. */
  isNumEnd = true;
  isRevive = false;
  isDead = false;
  star = 0;
  lv = 0;
  camp = 0;
  hpMax = 0;
  mpMax = 0;
  initX = 0;
  initY = 0;
  /** How much of the present hit its numbers have shown. */
  showHp = 0;
  /** Units of a battle have one: it brings them a bar. Beasts have none. */
  unit?: CombatUnitInfo;
  reviveMagic?: MagicEffect;
  bloodBar?: RoleHpBar;
  private readonly magicList: MagicEffect[] = [];
  /** Losses and gains. */
  private readonly numbers: (DamageNumber | undefined)[] = [];
  private banner?: WeaponBanner;
  private endFunc?: () => void;
  private flyDataList?: readonly number[][];
  private flown = 0;
  private isWaiting = false;
  private _side = 1;
  private _hp = 0;
  private _mp = 0;

  constructor() {
    super(SkeletonSprite.TYPE_ROLE);
    this.showShadow();
  }

  static getRole(body: string | number = ''): BattleRole {
    const role = SkeletonCache.getCacheRole(String(body)) as BattleRole | undefined;
    if (!role) return new BattleRole();
    role.isWaiting = false;
    role._bodyID = '';
    role.action = ActionName.IDLE;
    role.actionLoop = true;
    return role;
  }

  /** 1 looks to the right, -1 to the left. Texts on it stay readable. */
  get side() {
    return this._side;
  }
  set side(side) {
    this._side = side;
    this.scaleX = side;
    if (this.bloodBar) this.bloodBar.scaleX = side;
  }

  get hp() {
    return this._hp;
  }
  set hp(hp) {
    this._hp = hp;
    this.bloodBar?.setHp(hp / this.hpMax);
  }
  get mp() {
    return this._mp;
  }
  set mp(mp) {
    this._mp = mp;
    this.bloodBar?.setMp(this.mpMax ? mp / this.mpMax : 0);
  }

  get isHome() {
    return this.x === this.initX && this.y === this.initY;
  }

  /** Becomes a unit of a battle. */
  setUnit(unit: CombatUnitInfo) {
    this.unit = unit;
    this.lv = unit.lv;
    this.camp = unit.camp;
    this.star = unit.star;
    this.name = unit.name;
    this.width = unit.width;
    this.height = unit.height;
    this.hpMax = unit.hpMax;
    this.mpMax = unit.mpMax;
    this.showBloodBar();
    this.hp = unit.hpNow;
    this.mp = unit.mpNow;
    this.shenbingshow(unit.shenBing);
  }

  /** The dead don't move. */
  override play(action: string, loop = true, speed = this.speed) {
    if (this.isDead || this.action === ActionName.DEAD) return;
    super.play(action, loop, speed);
  }

  /** Runs at each end of an animation that does not repeat, and when the figure is taken away: whoever waits goes on. */
  setEndFunc(run?: () => void) {
    this.endFunc = run;
  }

  dead(animation: string = ActionName.DEAD) {
    if (this.isDead) return;
    this.unfreeze();
    this.play(animation, false);
    this.isDead = true;
    if (this.unit) BattleTime.after(FALL_TIME, () => SoundManager.playSkillSound('fall', 0.5, Global.playSpeed));
    for (const effect of [...this.magicList]) if (effect.bodyID !== TOTEM) this.delMagic(effect);
    if (!this.bloodBar) return;
    this.bloodBar.visible = false;
    this.bloodBar.clearBuff();
  }

  revive() {
    this.isDead = this.isRevive = false;
    this.action = ActionName.IDLE;
    this.state = BattleRole.STATE_NORMAL;
    this.clearMagic();
    this.play(ActionName.IDLE);
    if (this.bloodBar) this.bloodBar.visible = true;
    this.alpha = 0;
    BattleTime.glide(this as BattleRole, { alpha: 1 }, 1000);
  }

  // States

  /** Stone and ice hold every movement. */
  freeze(isStone: boolean) {
    this.inner.grey = isStone;
    if (this.skeleton) this.skeleton.paused = true;
  }
  unfreeze() {
    this.inner.grey = false;
    if (this.skeleton) this.skeleton.paused = false;
  }

  /** Lights up for a moment. */
  flash(ms: number) {
    hitLight ??= shade(70);
    this.inner.filters = [hitLight];
    after(this, 'flash', ms / this.speed, () => this.onFlashBack());
  }
  onFlashBack() {
    this.inner.filters = [];
  }

  // Movements; they give back how long they take

  /** Runs there, unless it is only a step. */
  runTo(x: number, y: number, pace = 1): number {
    const isStep = Math.abs(x - this.x) <= Look.STEP && Math.abs(y - this.y) <= Look.STEP;
    this.play(isStep ? ActionName.IDLE : ActionName.RUN, !isStep);
    return this.moveTo(x, y, (Math.hypot(x - this.x, y - this.y) / Look.RUN_SPEED / pace) * 1000);
  }

  moveTo(x: number, y: number, ms: number): number {
    return BattleTime.glide(this as BattleRole, { x, y }, ms);
  }

  /** Back to its place, with that animation. */
  moveHome(animation: string, ms = getSkeAniDuration(this, animation)): number {
    this.play(animation, false);
    return this.moveTo(this.initX, this.initY, ms);
  }

  // Throws

  /** On its way through the air. */
  get isThrown() {
    return !!this.flyDataList;
  }

  setFlyData(frames: readonly number[][]) {
    if (!frames.length) return;
    this.flyDataList = frames;
    this.flown = 0;
    eachFrame(this, 'fly', (ms) => this.flyEffect(ms));
  }

  endFlyEffect() {
    this.flyDataList = undefined;
    stop(this, 'fly');
    this.px = this.py = 0;
  }

  private flyEffect(ms: number) {
    const { flyDataList: path, skeleton } = this;
    const frame = path?.[Math.floor(this.flown)];
    if (!frame || !skeleton) {
      this.endFlyEffect();
      return;
    }
    this.px = frame[4] * this.getScale();
    this.py = frame[5] * this.getScale();
    this.flown += (ms * this.speed * skeleton.template.frameRate) / 1000;
  }

  // What hangs on it

  addMagic(body: string, loop = false, place: MagicPlace = 'bottom', { scale = 1, x = 0, raise = 0 } = {}) {
    if (!body || this.getMagic(body)) return;
    const effect = MagicEffect.getMagic(body);
    effect.setScale(scale);
    effect.x = x;
    effect.y = this.heightOf(place) - raise;
    effect.onEnd = () => this.forget(effect);
    effect.play('animation', loop, this.speed);
    effect.body = body;
    this.magicList.push(effect);
    this.add(effect, place === 'ground' ? 0 : undefined);
  }

  getMagic(body: string) {
    return this.magicList.find(({ bodyID }) => bodyID === body);
  }

  delMagicByName(body: string) {
    const effect = this.getMagic(body);
    if (effect) this.delMagic(effect);
  }

  private delMagic(effect: MagicEffect) {
    this.forget(effect);
    effect.dispose();
  }
  private forget(effect: MagicEffect) {
    const index = this.magicList.indexOf(effect);
    if (index >= 0) this.magicList.splice(index, 1);
  }
  private clearMagic() {
    for (const effect of [...this.magicList]) this.delMagic(effect);
  }

  private heightOf(place: MagicPlace) {
    const { height } = this;
    return { bottom: 0, ground: 0, middle: -height / 2, top: -height - 20, brow: -height + 25 }[place];
  }

  showBar(isShown: boolean) {
    if (this.bloodBar) this.bloodBar.visible = isShown && !this.isDead;
  }

  /** A loss or a gain, above its head. */
  showNumber(shown: Shown) {
    const index = shown.value > 0 ? 1 : 0;
    const number = this.numbers[index] ?? new DamageNumber();
    this.numbers[index] = number;
    number.setValue(shown);
    const layer = Global.unitTopLayer;
    if (number.parent !== layer) layer.add(number);
    // Whoever loses and gains at once shows both, and so do neighbours.
    const above = this.toStage(0, -this.height - (index ? 116 : 72) - (isOuter(this.id) ? 34 : 0));
    const { x, y } = layer.fromStage(above.x, above.y);
    number.standAt(x, y);
  }

  /** The divine weapon that it carries. */
  shenbingshow(carried: readonly ShenbingLevelInfo[]) {
    const weapon = carried.length ? DisplayScripts.shenbings.get(carried[0].shenBingID) : undefined;
    if (weapon)
      this.addMagic(String(weapon.body), true, 'ground', { scale: 0.5, x: -70, raise: (this.height * 2) / 3 });
  }

  /** Calls out the skill of its weapon. */
  setShenbingName(text: string) {
    if (!text) return;
    this.banner ??= new WeaponBanner();
    this.banner.scaleX = this.side;
    this.banner.y = -this.height - 52;
    this.add(this.banner);
    this.banner.show(text);
  }

  private showBloodBar() {
    this.bloodBar ??= new RoleHpBar();
    const bar: Node = this.add(this.bloodBar);
    this.bloodBar.init(this.side > 0, this.lv, this.camp);
    bar.visible = true;
    bar.scaleX = this.side;
    bar.y = -this.height;
  }

  // Life

  /** Waits for the next battle or panel with its skeleton, if there is room and nothing else is asked. */
  override dispose(pooled = true) {
    if (this.isWaiting && pooled) return;
    const { endFunc } = this;
    this.free(pooled);
    endFunc?.();
  }

  private free(pooled: boolean) {
    const { bodyID, res } = this;
    this.clearMagic();
    this.endFlyEffect();
    this.onFlashBack();
    this.unfreeze();
    this.bloodBar?.destroy();
    this.banner?.destroy();
    for (const number of this.numbers) number?.destroy();
    this.numbers.length = 0;
    this.bloodBar = this.banner = this.unit = this.endFunc = this.reviveMagic = undefined;
    set<BattleRole>(this, { isDead: false, isRevive: false, isNumEnd: true, state: BattleRole.STATE_NORMAL, id: 0 });
    set<BattleRole>(this, { showHp: 0, alpha: 1, scale: 1, side: 1, rotation: 0, visible: true, zOrder: 0 });
    this.setScale(1);
    this.playSpeed = 1;
    this.isWaiting = pooled && !!bodyID && !!res && SkeletonCache.cacheRole(bodyID, this as PooledRole & this);
    if (!this.isWaiting) {
      super.dispose();
      return;
    }
    this.remove();
    this.silence();
    stopTweens(this);
    end(this);
  }

  private get speed() {
    return this.id ? BattleTime.speed : 1;
  }

  protected override onInitSkeleton() {
    const { STATE_SHIHUA, STATE_BINGDONG } = BattleRole;
    if (this.state === STATE_SHIHUA || this.state === STATE_BINGDONG) this.freeze(this.state === STATE_SHIHUA);
  }

  protected override onEndEvent() {
    this.endFunc?.();
    const { action } = this;
    if (action === ActionName.DEAD) return;
    if (hitActions.includes(action) && this.dieIfBeaten()) return;
    if (this.state === BattleRole.STATE_XUANYUN) this.play(ActionName.STUN);
    else if (this.state === BattleRole.STATE_NORMAL) this.play(this.flyDataList ? ActionName.HIT3 : ActionName.IDLE);
  }

  /** Units without life die as soon as their last number has been shown. */
  dieIfBeaten(): boolean {
    if (!this.unit || isPet(this.id) || this.hp > 0 || !this.isNumEnd || this.isRevive) return false;
    this.dead();
    return true;
  }
}
