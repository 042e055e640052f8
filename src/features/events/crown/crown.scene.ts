/*
 * Builds the scenes of the crown event: the host with its tabs, the contest page, the countdown
 * before it, two boards and two dialogs of racers. Parts that are alike come from shared builders:
 * contest serves the page and the countdown, board serves both boards. The panels find the parts
 * by name, so a name such as txtEnd or btnGo must change there too.
 */
import {
  at,
  backdrop,
  box,
  clockLine,
  footBar,
  freesPicture,
  image,
  insetDown,
  largeButton,
  MENU_ROOM,
  mark,
  middle,
  piece,
  podium,
  poser,
  raceBoard,
  racersDialog,
  scene,
  signButton,
  smallButton,
} from '../../../gamekit/kit';
import { eventHost } from '../host/EventHost.scene';

const GROUND = 'kfcrown/ground.jpg';
const TITLE = 'cn/kfcrown/title.png';

export const KFCrownEnterPanelScene = scene('kfcrown/KFCrownEnterPanel', eventHost());

/** When the contest is open, how long it takes until it begins or ends, and the way there. */
const contest = (y: number) =>
  box(
    { centerX: 0, centerY: y, width: 640, height: 760, through: true },
    image({ skin: TITLE, ...at(110, 0, 420, 110) }),
    piece('common/toast.png', at(0, 128, 640, 56)),
    mark({ name: 'txtOpen', ...at(20, 128, 600, 56), ...middle, fontSize: 24, color: '#ffef91' }),
    poser({ body: '201001', x: 196, y: 470, scale: 0.66 }),
    poser({ body: '401001', x: 444, y: 470, scale: 0.66, scaleX: -0.66 }),
    mark({ name: 'txtCaption', ...at(20, 512, 600, 40), ...middle, fontSize: 26 }),
    mark({ name: 'txtEnd', ...at(20, 552, 600, 66), ...middle, fontSize: 50, color: '#9dffc4' }),
    largeButton({ name: 'btnGo', label: '前往参赛', x: 170, y: 636 }),
  );

/**
 * The two figures stand at 196 and 444, which is 124 to either side of the middle of the 640 wide
 * box, and the negative scaleX mirrors the second one.
 */
export const KFCrownADFightPanelScene = scene(
  'kfcrown/KFCrownADFightPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    image({ skin: GROUND, y: -300, width: 720, height: 1575 }, freesPicture()),
    contest(0),
  ),
);

/**
 * The same contest block, shifted up by 40 and set over a darkened ground. MENU_ROOM and 20 more
 * keep btnClose clear of the menu at the bottom.
 */
export const KFCrownADPrePanelScene = scene(
  'kfcrown/KFCrownADPrePanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: GROUND, centerY: 0, width: 720, height: 1575 }, freesPicture()),
    backdrop('#1a0d14', { alpha: 0.5 }),
    contest(-40),
    signButton('back', { name: 'btnClose', x: 24, bottom: MENU_ROOM + 20 }),
  ),
);

/** The best of all servers on their steps, and below them what the places bring. */
const board = () =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    image({ skin: GROUND, y: -300, width: 720, height: 1575 }, freesPicture()),
    podium('podium', { x: 48, y: 14 }),
    footBar(0, { top: 290 }),
    mark({ text: '排名奖励活动结束后邮件发放', ...at(40, 304, 400, 30), valign: 'middle', fontSize: 20 }),
    clockLine({ name: 'txtEnd', ...at(40, 334, 400, 32), color: '#9dffc4' }),
    smallButton({ name: 'btnRank', label: '排行', tone: 'gold', x: 548, y: 306 }),
    insetDown(30, 376, 30, 20),
    raceBoard('race', 636, { left: 42, top: 386, bottom: 30 }),
  );

/**
 * Both boards need the same names in them, as CrownBoard fills either. The race board is 636 wide
 * and starts at 42, which leaves 42 on the right of a page 720 wide as well.
 */
export const KFCrownBoardPanelScene = scene('kfcrown/KFCrownBoardPanel', board());
export const KFCrownTopupBoardPanelScene = scene('kfcrown/KFCrownTopupBoardPanel', board());
/**
 * Both dialogs come from one builder, so that CrownRanks finds the same race part in either.
 */
export const OpenActRankRewardKFCrownPanelScene = scene('kfcrown/OpenActRankRewardKFCrownPanel', racersDialog());
export const OpenActRankRewardKFCrownTopupPanelScene = scene(
  'kfcrown/OpenActRankRewardKFCrownTopupPanel',
  racersDialog(),
);
