import { turn } from '../../../practice/frame';
import { clock } from '../../engine/clock';
import { stage } from '../../engine/stage';
import { Curtain } from '../../uikit/Curtain';
import { hold, shots, until } from '../../uikit/shots';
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

const FRAME = 20;
function run(ms: number) {
  for (let passed = 0; passed < ms; passed += FRAME) stage.tick(FRAME, clock.now + FRAME);
}

/** So many milliseconds after the first frame has begun, and not one more. */
async function moment(ms: number, frames: Parameters<typeof sendFrames>[0], index = 1) {
  begin(fight);
  sendFrames(frames);
  sendFinish();
  await until(() => BattlePlayer.nowFrameIndex >= index && !Curtain.instance.isDown);
  run(ms);
  hold();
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
  turn('fight.start', '');
  await until(() => BattlePlayer.state === BattlePlayer.STATE_PLAYING && BattlePlayer.nowFrameIndex >= index);
  hold();
}

shots({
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
