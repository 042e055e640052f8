import { ResLoader } from '../../base/ResLoader';
import { SkeletonCache } from '../../base/SkeletonCache';
import { CityState } from '../../boot/cityEntry';
import { clock } from '../../engine/clock';
import { reportFailure } from '../../engine/errors';
import type { Wanted } from '../../engine/loader';
import { BattleTime } from '../../gamekit/fighters/BattleTime';
import { DisplayScripts } from '../../gamekit/fighters/DisplayScripts';
import { barFiles, closeUpPicture, effectFiles, heroFiles, soundFiles } from '../../gamekit/fighters/files';
import { PET_POS_ATTACK } from '../../gamekit/fighters/slots';
import type { Script } from '../../gamekit/fighters/Timeline';
import { Armies } from '../../gamekit/fights/Armies';
import { Fighting } from '../../gamekit/fights/askFight';
import { Match } from '../../gamekit/fights/Match';
import { showResultOf } from '../../gamekit/fights/results';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import type { CombatPetInfo, CombatUnitInfo } from '../../net/records';
import { Curtain } from '../../uikit/Curtain';
import { Global, Panel, PanelManager, type ReceivedFields } from '../../uikit/panel';
import { battlePicture, headPicture } from '../../uikit/pictures';
import { CityScene } from '../city/CityScene';
import { BattlePlayer } from './BattlePlayer';
import { BattleRt } from './BattleRt';
import { BattleTop } from './BattleTop';
import { frameFiles } from './frameFiles';
import { leaderOf } from './leaderOf';

/** After this time the battle begins, whatever is still on its way. */
const SAFETY_TIME = 15_000;
/** The armies march up for at least that long. */
const SHORTEST_TIME = 1200;
/** Between the teams of a match there is a rest. */
const BETWEEN_TEAMS = 2200;
const MARCH = 300;
/** Effects of the first frames are loaded before the battle, all others while it goes on. */
const FIRST_FRAMES = 2;

/** Whether what was begun is there: `const bar = coming((done) => panel.fetch(done))`, and later `bar.isDone`. */
function coming(begin: (done: () => void) => void) {
  const one = { isDone: false };
  begin(() => {
    one.isDone = true;
  });
  return one;
}

/** The server's messages about battles. */
export const CombatHandler = {
  GC_COMBAT_BEGIN(begin: ReceivedFields['GC_COMBAT_BEGIN']) {
    const { units, pets, mapId, skills, cmds, buffers, skinSkills, speed, shenbings } = begin;
    BattlePlayer.begin();
    SkeletonCache.clearAll();
    const armies = new Armies(([1, -1] as const).map((side) => leaderOf(units, side)?.name ?? ''));
    Curtain.instance.fall(armies);
    // Nobody sees the city any more, and its life would hold up the load.
    CityScene.showMapLayer(false);
    CityState.isInCity = false;
    DisplayScripts.fill(skills, buffers, cmds, skinSkills, pets, shenbings);
    BattleRt.instance.petHead = pets[0]?.pos === PET_POS_ATTACK ? pets[0].head : -1;
    BattleRt.instance.setSpeed(speed, false);
    BattleTime.run(enterBattle(armies, units, pets, mapId));
  },

  GC_COMBAT_FRAME({ isStart, frames }: ReceivedFields['GC_COMBAT_FRAME']) {
    if (BattlePlayer.state === BattlePlayer.STATE_STOP) return;
    BattlePlayer.frames.push(...frames);
    if (isStart) BattlePlayer.state = BattlePlayer.STATE_PLAYING;
  },

  GC_COMBAT_FINISH({ result }: ReceivedFields['GC_COMBAT_FINISH']) {
    const isUnseen = BattlePlayer.state === BattlePlayer.STATE_STOP;
    // Whoever asks for a record wants to see it.
    const isQuick = !result.isVideo && (Global.IsQuickBattle || (isUnseen && Fighting.isAwaited));
    const isLate = BattlePlayer.owesResult;
    if (isUnseen && !isQuick && !isLate) return;
    Fighting.arrives();
    SceneSwitcher.leadBack(result);
    if (isLate) BattlePlayer.showLateResult(result);
    if (isLate || !isQuick) return;
    // Nobody wants to see the fight itself.
    Curtain.instance.rise();
    if (isUnseen) showResultOf(result.type, result);
    else BattlePlayer.endBattle();
  },
};

/** What goes wrong on the way leads back to the city, not to a loading screen without an end. */
function* enterBattle(...battle: Parameters<typeof loadBattle>): Script {
  try {
    yield* loadBattle(...battle);
  } catch (error) {
    reportFailure(error);
    Curtain.instance.rise();
    BattlePlayer.endBattle();
  }
}

function* loadBattle(
  armies: Armies,
  units: readonly CombatUnitInfo[],
  pets: readonly CombatPetInfo[],
  mapId: number,
): Script {
  const begun = clock.time;
  const isPast = (ms: number) => clock.time - begun >= ms;
  const shortest = Match.isSeries ? BETWEEN_TEAMS : SHORTEST_TIME;
  const background: Wanted = { url: battlePicture(mapId) };
  const bodies = [...units, ...pets].map(({ body }) => body);
  const progress = (share: number) => {
    armies.share = share;
  };
  const { petHead } = BattleRt.instance;
  const heads = petHead < 0 ? [] : [headPicture(petHead)];
  const army = coming((done) => {
    const files = [background, ...barFiles(units), ...heads, ...heroFiles(bodies)];
    ResLoader.load(files, { priority: 0, progress, done });
  });
  const panels = [BattleTop.instance, BattleRt.instance];
  const bars = panels.map((panel) => coming((done) => panel.fetch(done)));

  yield () => BattlePlayer.frames.length > 0 || BattlePlayer.isPlaying || isPast(SAFETY_TIME);
  // Sounds come soon enough while the armies march in.
  const isSeen = (file: string | Wanted) => typeof file !== 'string' || !file.startsWith('res/sound/');
  const early = frameFiles(BattlePlayer.frames.slice(0, FIRST_FRAMES), units).filter(isSeen);
  const effectsOfStart = coming((done) => ResLoader.load(early, { priority: 0, done }));
  yield () => army.isDone || isPast(SAFETY_TIME);
  BattlePlayer.initBattleHero(units, pets);

  const isThere = () => effectsOfStart.isDone && bars.every(({ isDone }) => isDone);
  yield () => (isThere() && isPast(shortest)) || isPast(SAFETY_TIME);
  const effects = effectFiles([...DisplayScripts.skills.values()]);
  SkeletonCache.setOutCaches(effects.filter(({ type }) => type === 'bytes').map(({ url }) => url));
  BattlePlayer.battleRes = [background.url, ...units.map(({ body }) => closeUpPicture(body))];

  SceneSwitcher.enterBattle();
  CityScene.enterBattle(mapId);
  yield () => panels.every((panel) => panel.inStage()) || isPast(SAFETY_TIME);
  Curtain.instance.rise();
  yield () => !Curtain.instance.isDown;
  BattlePlayer.enterBattle();
  // While the armies march in, all else comes in the order in which it will be needed, as far as that is known.
  yield MARCH;
  ResLoader.preLoad([...frameFiles(BattlePlayer.frames, units), ...soundFiles(['fall']), ...effects]);
  PanelManager.getPanel(Panel.BATTLE_END)?.fetch();
}
