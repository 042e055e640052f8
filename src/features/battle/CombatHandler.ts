import { Global } from '../../base/Global';
import { ResLoader } from '../../base/ResLoader';
import { SkeletonCache } from '../../base/SkeletonCache';
import { CityState } from '../../boot/cityEntry';
import { LoadingScreen } from '../../boot/LoadingScreen';
import { PopupQueue } from '../../data/PopupQueue';
import { clock } from '../../engine/clock';
import { reportFailure } from '../../engine/errors';
import type { Wanted } from '../../engine/loader';
import type { ReceivedFields } from '../../net/generated/received';
import type { CombatFrameInfo, CombatPetInfo, CombatUnitInfo } from '../../net/records';
import { CityScene } from '../city/CityScene';
import { SceneSwitcher } from '../city/SceneSwitcher';
import { battlePicture } from '../city/view/BattleLayer';
import { BattlePlayer } from './BattlePlayer';
import { BattleRt } from './BattleRt';
import { BattleTime } from './BattleTime';
import { BattleTop } from './BattleTop';
import { showResultOf } from './battleEnd';
import { DisplayScripts } from './DisplayScripts';
import { barFiles, closeUpPicture, effectFiles, heroFiles, skillFiles } from './files';
import { PET_POS_ATTACK } from './slots';
import type { Script } from './Timeline';

/** After this time the battle begins, whatever is still on its way. */
const SAFETY_TIME = 15_000;
/** The loading screen stays at least that long. */
const SHORTEST_TIME = 1200;
/** Effects of the first frames are loaded before the battle, all others while it goes on. */
const FIRST_FRAMES = 2;

/** Both loads fill one bar. */
interface Load {
  isDone: boolean;
}

function load(files: readonly (string | Wanted)[], progress: (share: number) => void): Load {
  const one = { isDone: false };
  const done = () => {
    one.isDone = true;
  };
  ResLoader.load(files, { priority: 0, progress, done });
  return one;
}

/** The server's messages about battles. */
export const CombatHandler = {
  GC_COMBAT_BEGIN(begin: ReceivedFields['GC_COMBAT_BEGIN']) {
    const { units, pets, mapId, skills, cmds, buffers, skinSkills, speed, shenbings } = begin;
    BattlePlayer.begin();
    SkeletonCache.clearAll();
    PopupQueue.handup(true);
    LoadingScreen.instance.open();
    CityState.isInCity = false;
    DisplayScripts.fill(skills, buffers, cmds, skinSkills, pets, shenbings);
    BattleRt.instance.petHead = pets[0]?.pos === PET_POS_ATTACK ? pets[0].head : -1;
    BattleRt.instance.setSpeed(speed, false);
    BattleTime.run(enterBattle(units, pets, mapId));
  },

  GC_COMBAT_FRAME({ isStart, frames }: ReceivedFields['GC_COMBAT_FRAME']) {
    if (BattlePlayer.state === BattlePlayer.STATE_STOP) return;
    BattlePlayer.frames.push(...frames);
    if (isStart) BattlePlayer.state = BattlePlayer.STATE_PLAYING;
  },

  GC_COMBAT_FINISH({ result }: ReceivedFields['GC_COMBAT_FINISH']) {
    // Whoever asks for a record wants to see it.
    const isQuick = Global.IsQuickBattle && !result.isVideo;
    const isLate = BattlePlayer.owesResult;
    if (BattlePlayer.state === BattlePlayer.STATE_STOP && !isQuick && !isLate) return;
    SceneSwitcher.combateEndData = result;
    SceneSwitcher.lastPanels = [...result.panelIDs];
    if (isLate) BattlePlayer.showLateResult(result);
    if (isLate || !isQuick) return;
    // Nobody wants to see the fight itself.
    LoadingScreen.instance.close();
    if (BattlePlayer.state === BattlePlayer.STATE_STOP) showResultOf(result.type, result);
    else BattlePlayer.endBattle();
  },
};

/** What goes wrong on the way leads back to the city, not to a loading screen without an end. */
function* enterBattle(...battle: Parameters<typeof loadBattle>): Script {
  try {
    yield* loadBattle(...battle);
  } catch (error) {
    reportFailure(error);
    LoadingScreen.instance.close();
    BattlePlayer.endBattle();
  }
}

function* loadBattle(units: readonly CombatUnitInfo[], pets: readonly CombatPetInfo[], mapId: number): Script {
  const begun = clock.time;
  const isPast = (ms: number) => clock.time - begun >= ms;
  const screen = LoadingScreen.instance;
  const show = (share: number) => {
    screen.progValue = Math.max(screen.progValue, share);
  };

  const bodies = [...units, ...pets].map(({ body }) => body);
  const first = load(heroFiles(bodies), (share) => show(share / 2));
  yield () => first.isDone || isPast(SAFETY_TIME);
  BattlePlayer.initBattleHero(units, pets);

  yield () => BattlePlayer.frames.length > 0 || BattlePlayer.isPlaying || isPast(SAFETY_TIME);
  const shown = (frames: readonly CombatFrameInfo[]) =>
    frames.flatMap(({ skillList }) =>
      skillList.flatMap((action) => {
        const skill = DisplayScripts.getSkillConfig(action);
        return skill ? skillFiles(skill, units.find(({ pos }) => pos === action.attackPos)?.body ?? '') : [];
      }),
    );
  const background: Wanted = { url: battlePicture(mapId) };
  const wanted = [...barFiles(units), background, ...shown(BattlePlayer.frames.slice(0, FIRST_FRAMES))];
  const second = load(wanted, (share) => show((1 + share) / 2));
  const bars = [BattleTop.instance, BattleRt.instance];
  let fetched = 0;
  for (const bar of bars) bar.fetch(() => fetched++);
  yield () => (second.isDone && fetched === bars.length && isPast(SHORTEST_TIME)) || isPast(SAFETY_TIME);
  // In the order in which it will be needed, as far as that is known.
  const effects = effectFiles([...DisplayScripts.skills.values()]);
  ResLoader.preLoad([...shown(BattlePlayer.frames), ...effects]);
  SkeletonCache.setOutCaches(effects.filter(({ type }) => type === 'bytes').map(({ url }) => url));
  BattlePlayer.battleRes = [background.url, ...units.map(({ body }) => closeUpPicture(body))];

  SceneSwitcher.enterBattle();
  CityScene.enterBattle(mapId);
  screen.close();
  BattlePlayer.enterBattle();
}
