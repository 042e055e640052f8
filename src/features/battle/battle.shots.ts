import { LoadingScreen } from '../../boot/LoadingScreen';
import { clock } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { shots } from '../../uikit/shots';
import { battleShown } from '../city/SceneSwitcher';
import { BattlePlayer } from './BattlePlayer';
import { begin, blow, buffer, buffs, frame, general, pet, sendFinish, sendFrames, skill } from './handMade';

const fight = {
  units: [
    ...[general(1, 201001), general(2, 201003), general(3, 202001), general(4, 203001), general(5, 205002)],
    ...[general(6, 204001), general(7, 301002), general(8, 401001), general(9, 302001), general(10, 303001)],
    ...[general(11, 305002), general(12, 304002)],
  ],
  pets: [pet({ pos: 13, body: 90003, head: 201001 }), pet({ pos: 14, body: 90000 })],
  skills: [
    skill({ skillID: 1, fireType: 1, attackAction: 'attack1', hitEffect: 'slash_fire', hitBack: 1 }),
    skill({ skillID: 2, fireType: 8, attackAction: 'attack1', flyEffect: 'arrow_wind', hitEffect: 'burst_wind' }),
    skill({ skillID: 3, fireType: 21, attackAction: 'attack1', hitEffect: 'storm_ice' }),
    skill({
      skillID: 4,
      fireType: 1,
      attackAction: 'skill1',
      hitEffect: 'slash2_fire',
      name: '青龙偃月',
      quake: '4,8,120',
      screenCam: '2,1.3,1400,250',
      screenMask: '0,0,1300',
      attackEffect: 'aura_fire',
      hitBack: 1,
    }),
    skill({ skillID: 5, fireType: 21, attackAction: 'attack1', hitEffect: 'blessing_heal' }),
    skill({ skillID: 6, fireType: 51, attackEffect: 'storm_thunder,pillar_thunder', hitEffect: 'burst_thunder' }),
  ],
  buffers: [
    buffer({ bufferID: 1, icon: 'xuanyun', keepEffect: 'xuanyun' }),
    buffer({ bufferID: 2, icon: 'shihua', keepEffect: 'shihua' }),
    buffer({ bufferID: 3, icon: 'bingdong', keepEffect: 'bingdong' }),
    buffer({ bufferID: 4, icon: 'gongji', keepEffect: 'aura_heal' }),
  ],
};

let thaw = () => {};

/** Nothing moves from now on, and the stage counts as resting. */
function freeze() {
  const { time } = clock;
  const held = stage as { tick?: typeof stage.tick };
  held.tick = (ms) => {
    clock.time += ms;
  };
  thaw = () => {
    held.tick = undefined;
    delete held.tick;
    clock.time = time;
    thaw = () => {};
  };
}

const FRAME = 20;
function run(ms: number) {
  for (let passed = 0; passed < ms; passed += FRAME) stage.tick(FRAME, Date.now());
}

/** So many milliseconds after the first frame has begun, and not one more. */
async function moment(ms: number, frames: Parameters<typeof sendFrames>[0], index = 1) {
  thaw();
  begin(fight);
  sendFrames(frames);
  sendFinish();
  while (BattlePlayer.nowFrameIndex < index || LoadingScreen.instance.inStage())
    await new Promise(requestAnimationFrame);
  run(ms);
  freeze();
}

function next(ms: number) {
  thaw();
  battleShown.come();
  run(ms);
  freeze();
}

const melee = [frame({ round: 3, skillList: [blow(1, 1, [7, -128640, 300, 2])] })];
const great = [frame({ round: 3, skillList: [blow(1, 4, [7, -700, 300, 2], [8, -300, 300])] })];
const arrow = [frame({ round: 4, skillList: [blow(9, 2, [4, -310, 690])] })];
const storm = [frame({ round: 5, skillList: [blow(3, 3, [7, -150], [8, -160], [9, -170], [10, -180], [11, -190])] })];
const heal = [frame({ round: 6, skillList: [blow(5, 5, [1, 5200, 900], [4, 5100, 900])] })];
const beast = [frame({ round: 7, skillList: [blow(13, 6, [7, -150], [8, -160], [9, -170], [10, -180], [11, -190])] })];
const states = [
  frame({ round: 8, bufferList: [buffs(7, 1, 1), buffs(8, 1, 2), buffs(9, 1, 3), buffs(1, 1, 4, { cnt: 3 })] }),
];

/** A fight of the practice server, from that frame on. */
async function fought(index: number) {
  thaw();
  await fetch('/practice', { method: 'POST', body: 'name=fight.start' });
  while (BattlePlayer.state !== BattlePlayer.STATE_PLAYING || !BattlePlayer.nowFrameIndex)
    await new Promise(requestAnimationFrame);
  while (BattlePlayer.nowFrameIndex < index) run(FRAME);
  freeze();
}

shots({
  /** What comes a little later than the last picture. */
  battleNext: () => next(80),
  battleLater: () => next(400),
  battleFight: () => fought(2),
  battleFightLate: () => fought(24),
  battleEntrance: () => moment(0, melee, 0),
  battleBlow: () => moment(600, melee),
  battleCloseUp: () => moment(900, great),
  battleGreat: () => moment(1700, great),
  battleArrow: () => moment(200, arrow),
  battleStorm: () => moment(400, storm),
  battleHeal: () => moment(400, heal),
  battleBeast: () => moment(100, beast),
  battleStates: () => moment(250, states),
});
