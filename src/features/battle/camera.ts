import { Global } from '../../base/Global';
import { type EaseName, eases } from '../../engine/ease';
import type { Point } from '../../engine/Place';
import { stage } from '../../engine/stage';
import type { BattleRole } from '../../gamekit/fighters/BattleRole';
import { BattleTime } from '../../gamekit/fighters/BattleTime';
import { CityScene } from '../city/CityScene';
import { type CameraStep, cameraSteps, focusOf, type Seen, viewAt } from './cameraScript';

/** The picture of a battlefield is higher than every screen. */
const FIELD_HEIGHT = 1660;
const HOME_TIME = 300;

const middle = (): Point => ({ x: Global.STAGE_WIGTH / 2, y: Global.SIGHT_HEIGHT / 2 });

const seen = ({ x, y, width, height, side }: BattleRole): Seen => ({
  x,
  y: y + Global.unitLayer.y,
  width,
  height,
  side,
});

function look(step: CameraStep, attacker: BattleRole, target: BattleRole | undefined) {
  const centre = middle();
  const focus = focusOf(step, seen(attacker), target && seen(target), centre);
  CityScene.scaleCamera(step.zoom, { time: step.time });
  const top = centre.y - FIELD_HEIGHT / 2;
  const field = { top, bottom: top + FIELD_HEIGHT };
  // Tall phones show more than the part in which everything stands.
  const screen = { top: -stage.y, bottom: stage.height - stage.y };
  const { viewX, y } = viewAt(focus ?? centre, step.zoom, centre, field, screen);
  CityScene.moveCamera(viewX, { time: step.time, y, ease: step.ease in eases ? (step.ease as EaseName) : 'quadOut' });
}

/** The steps of an earlier skill that are still to come are forgotten. */
let current = {};

/** Lets the camera follow a skill. */
export function initCam(script: string, attacker: BattleRole, target: BattleRole | undefined) {
  const own = {};
  current = own;
  for (const step of cameraSteps(script)) {
    BattleTime.after(step.at, () => {
      if (current === own) look(step, attacker, target);
    });
  }
}

/** The whole field comes into sight again. */
export function cameraHome() {
  current = {};
  CityScene.scaleCamera(1, { time: HOME_TIME });
  CityScene.moveCamera(0, { time: HOME_TIME, y: 0 });
}
