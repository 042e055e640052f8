import { Global } from '../../base/Global';
import { ResLoader } from '../../base/ResLoader';
import { SkeletonCache } from '../../base/SkeletonCache';
import { SoundManager } from '../../base/SoundManager';
import { SessionHandler } from '../../boot/SessionHandler';
import { ActionName } from '../../data/ActionName';
import { clock } from '../../engine/clock';
import { set } from '../../engine/set';
import { store } from '../../engine/store';
import { BattleRole } from '../../gamekit/fighters/BattleRole';
import { BattleTime } from '../../gamekit/fighters/BattleTime';
import { BattleUnitList } from '../../gamekit/fighters/BattleUnitList';
import { DisplayScripts } from '../../gamekit/fighters/DisplayScripts';
import { Look } from '../../gamekit/fighters/firing';
import { rehearse } from '../../gamekit/fighters/rehearse';
import { isPet, isPlace, PET_POS_ATTACK, placeOf, sideOf } from '../../gamekit/fighters/slots';
import type { Script } from '../../gamekit/fighters/Timeline';
import { Match } from '../../gamekit/fights/Match';
import { showResultOf } from '../../gamekit/fights/results';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import type {
  CombatFinishInfo,
  CombatFrameInfo,
  CombatPetInfo,
  CombatSkillActionInfo,
  CombatUnitInfo,
} from '../../net/records';
import { clareRoleFly } from '../../uikit/figures/flyHit';
import { getSkeAniDuration } from '../../uikit/figures/skeletonUtil';
import { Toast } from '../../uikit/Toast';
import { CityScene } from '../city/CityScene';
import { attack } from './attack';
import { BattleRt } from './BattleRt';
import { BattleTop } from './BattleTop';
import { buffStart } from './buffs';
import { cameraHome, initCam } from './camera';
import { SkillCloseUp } from './SkillCloseUp';
import { removeMask } from './screenEffects';

/** Of the skeletons, everywhere in a battle. */
const SIZE = 0.5;
/** The next frame or the result comes within this time, or never. */
const LONGEST_WAIT = 10_000;
/** Whoever has skipped a battle does not wait as long for its result. */
const PATIENCE = 3000;
/** Who has won is cheered. */
const CHEER = 1400;
const CHEER_CAMERA = '6,1.15,3000,500';
const { RUN, ATTACT1, HIT, JUMP2, SKILL1, HIT3, DEAD } = ActionName;
const MOVES = [RUN, ATTACT1, HIT, JUMP2, SKILL1, HIT3, DEAD];
/** The name of a divine weapon's skill is shown. */
const WEAPON_SKILL = 3;

/**
 * Replays a battle that the server has fought. The replay is one script: whatever a frame sets off has ended before the
 * next frame begins, and the battle ends by itself only when its result is there.
 */
export const BattlePlayer = store(
  class {
    readonly STATE_STOP = 0;
    readonly STATE_LOADING = 1;
    readonly STATE_PLAYING = 2;

    state = 0;
    /** Not yet shown. */
    frames: CombatFrameInfo[] = [];
    nowFrameIndex = 0;
    /** The last battle has ended without its result, which may still come. */
    owesResult = false;
    /** Pictures that only this battle needs. */
    battleRes: readonly string[] = [];

    /** The server says when the first frame may be shown. */
    get isPlaying() {
      return this.state === this.STATE_PLAYING;
    }

    get speed() {
      return Global.playSpeed;
    }
    set speed(speed) {
      BattleTime.setSpeed(speed);
    }

    /** Lets go of a battle that has not ended, and awaits another one. */
    begin() {
      this.enterCity();
      this.state = this.STATE_LOADING;
      this.nowFrameIndex = 0;
      this.owesResult = false;
      SceneSwitcher.combateEndData = undefined;
    }

    /** Puts everybody in their places, still unseen. Who has no place takes no part. */
    initBattleHero(units: readonly CombatUnitInfo[], pets: readonly CombatPetInfo[]) {
      for (const unit of units) {
        if (!isPlace(unit.pos)) continue;
        const role = this.addRole(unit.pos, unit.body);
        role.setUnit(unit);
      }
      for (const { pos, body, camp } of pets) {
        if (!isPlace(pos)) continue;
        const role = this.addRole(pos, body);
        role.camp = camp;
        role.x -= (role.side * Global.STAGE_WIGTH) / 2;
      }
      BattleUnitList.update();
      BattleTime.run(rehearse(BattleUnitList.sortList, MOVES));
    }

    /** The field is shown, and the battle goes by itself from here on. */
    enterBattle() {
      SoundManager.playUISound('start');
      SoundManager.playBattleMusic();
      CityScene.initCamera();
      BattleTime.run(this.replay());
    }

    /** The player has seen enough, or all of it: on to the result. */
    endBattle() {
      const result = SceneSwitcher.combateEndData;
      if (!result && this.owesResult) return;
      this.dispose();
      cameraHome();
      if (result) {
        showResultOf(result.type, result);
        return;
      }
      this.owesResult = true;
      BattleTime.run(this.awaitResult());
    }

    /** The result has come after the end of its battle. */
    showLateResult(result: CombatFinishInfo) {
      this.owesResult = false;
      BattleTime.clear();
      showResultOf(result.type, result);
    }

    /** Without one there is only the city. */
    private *awaitResult(): Script {
      for (const role of BattleUnitList.sortList) role.play(ActionName.IDLE);
      yield PATIENCE;
      Toast.show('没有收到战斗结果，已返回主城');
      Match.end();
      SessionHandler.GC_ENTER_CITY();
    }

    /** Nothing goes on; everybody stays where they are. */
    dispose() {
      this.state = this.STATE_STOP;
      this.frames = [];
      this.speed = 1;
      BattleTime.clear();
      clareRoleFly();
      removeMask();
      SkillCloseUp.instance.dispose();
      SoundManager.stopCvSound();
    }

    /** The player is in the city again. */
    enterCity() {
      this.dispose();
      BattleUnitList.dispose();
      SkeletonCache.setOutCaches();
      for (const path of this.battleRes) ResLoader.clearTextureRes(path);
      this.battleRes = [];
      Global.unitTopLayer.removeChildren();
      CityScene.resetCamera(true);
    }

    private addRole(pos: number, body: string | number) {
      const role = BattleRole.getRole(body);
      const { x, y } = placeOf(pos);
      role.id = pos;
      role.side = sideOf(pos);
      set(role, { initX: x, initY: y, x, y, alpha: 0 });
      role.setScale(SIZE);
      role.body = body;
      BattleUnitList.addUnit(role);
      return role;
    }

    private *replay(): Script {
      // What fails in here does not keep the battle from its end.
      yield this.entrance();
      for (;;) {
        const since = clock.time;
        const isLate = () => clock.time - since > LONGEST_WAIT;
        yield () => this.hasFrame || !!SceneSwitcher.combateEndData || isLate();
        const frame = this.frames.shift();
        if (!frame) break;
        yield this.showFrame(frame);
      }
      if (SceneSwitcher.combateEndData) yield this.cheer(SceneSwitcher.combateEndData.ret === 1);
      this.endBattle();
    }

    private get hasFrame() {
      return this.isPlaying && this.frames.length > 0;
    }

    private *entrance(): Script {
      let landed = 0;
      for (const role of BattleUnitList.sortList) {
        role.alpha = 1;
        if (isPet(role.id)) {
          role.play(ActionName.IDLE);
          role.moveTo(role.initX, role.initY, 1000);
        } else {
          role.play(ActionName.JUMP1, false);
          landed = Math.max(landed, getSkeAniDuration(role, ActionName.JUMP1));
        }
      }
      yield landed;
    }

    private *showFrame(frame: CombatFrameInfo): Script {
      this.nowFrameIndex++;
      BattleTop.instance.round = frame.round;
      for (const { pos, list } of frame.bufferList) {
        const role = BattleUnitList.find(pos);
        if (role?.unit) for (const change of list) buffStart(role, change, this.nowFrameIndex);
      }
      for (const { pos, skillID } of frame.sayList) {
        const skill = DisplayScripts.skills.get(skillID);
        if (skill?.contentType === WEAPON_SKILL) BattleUnitList.find(pos)?.setShenbingName(skill.content);
      }
      let isShown = false;
      for (const action of frame.skillList) {
        const attacker = BattleUnitList.find(action.attackPos);
        const skill = DisplayScripts.getSkillConfig(action);
        if (!attacker || !skill) continue;
        isShown = true;
        this.showPetEnergy(action);
        yield attack(attacker, skill, action, this.nowFrameIndex);
      }
      if (!isShown) yield Look.NOTHING;
    }

    /** The player's beast gathers strength from what its side does. */
    private showPetEnergy({ attackPos, mpNow, petList }: CombatSkillActionInfo) {
      const pet = petList.find(({ pos }) => pos === PET_POS_ATTACK);
      if (pet && (attackPos <= 6 || attackPos === PET_POS_ATTACK)) BattleRt.instance.showSpMiddleProgress(pet.mpNow);
      else if (attackPos === PET_POS_ATTACK) BattleRt.instance.showSpMiddleProgress(mpNow);
    }

    private *cheer(isWon: boolean): Script {
      const winners = BattleUnitList.sortList.filter((role) => !role.isDead && role.side > 0 === isWon);
      for (const role of winners) role.play(ActionName.SHOW, false);
      if (winners.length) initCam(CHEER_CAMERA, winners[0], undefined);
      yield CHEER;
    }
  },
);
