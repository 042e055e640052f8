import { GridPreset, GridType } from '../../../data/GridPreset';
import {
  backdrop,
  box,
  entryButton,
  grid,
  group,
  HEAD_ROOM,
  heroHead,
  heroStand,
  image,
  MENU_ROOM,
  mark,
  middle,
  moneyBar,
  piece,
  plainButton,
  plate,
  press,
  scene,
  several,
  signButton,
  smallButton,
  tabRow,
} from '../../../gamekit/kit';
import { PAGE_HEIGHT } from './sizes';

const PAGE = MENU_ROOM + PAGE_HEIGHT;
/** What stands beside the hero stays there on taller screens. */
const BESIDE = PAGE + 190;
const CELL = 99;
const STEP = 112;
const THREE = 2 * STEP + CELL;

const slot = (i: number) =>
  grid({ type: GridPreset.ITEM2, scale: 0.9, x: i % 2 ? 696 - CELL : 0, y: Math.floor(i / 2) * STEP });

const sign = (name: 'lock' | 'unlock') => ({
  skin: `heroSystem/btn_${name}.png`,
  x: 14,
  y: HEAD_ROOM + 12,
  width: 64,
  height: 64,
});

export const HeroMainPanelScene = scene(
  'heroSystem/HeroMainPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#1f0d08'),
    heroStand({ name: 'imgTai', headroom: 244, left: 0, right: 0, top: 0, bottom: PAGE - 14 }),
    // Who it is.
    heroHead('headBox', { centerX: 0, y: HEAD_ROOM + 10 }),
    plate({ name: 'rankBox', tone: 'red', centerX: 0, y: HEAD_ROOM + 142, width: 150, visible: false }),
    box(
      { name: 'cornerBox', left: 0, right: 0, top: 0, height: HEAD_ROOM + 90, through: true },
      plainButton({ name: 'btnLock', ...sign('lock') }, press()),
      plainButton({ name: 'btnUnLock', ...sign('unlock') }, press()),
      signButton('share', { name: 'btnShare', right: 86, y: HEAD_ROOM + 14 }),
      signButton('chat', { name: 'btnCommen', right: 12, y: HEAD_ROOM + 10 }),
    ),
    // What the hero wears, and what else can be done with him.
    group(
      'equipBox',
      { x: 12, bottom: BESIDE, width: 696, height: THREE, through: true },
      several('slots', 6, slot),
      mark({
        name: 'txtLv',
        text: '达到6星解锁',
        x: -4,
        y: 2 * STEP + 66,
        width: 108,
        height: 26,
        ...middle,
        fontSize: 18,
      }),
    ),
    box(
      { name: 'aroundBox', x: 12, bottom: BESIDE, width: 696, height: THREE, through: true },
      entryButton('btnSoul', 'soul', '铸魂', { x: 106, y: 4 }),
      entryButton('btnTalent', 'skill', '天赋', { x: 106, y: 108 }),
      entryButton('btnReset', 'time', '重置', { x: 506, y: 4 }),
      entryButton('btnSkin', 'hero', '皮肤', { x: 506, y: 108 }),
      signButton('left', { name: 'btnLeft', x: 118, y: 2 * STEP + 10 }),
      signButton('right', { name: 'btnRight', x: 518, y: 2 * STEP + 10 }),
    ),
    box(
      { name: 'boxWeapon', x: 16, bottom: PAGE + 80, width: 94, height: 94, through: true },
      group(
        'btnShenBin',
        { width: 94, height: 94 },
        press(),
        image({ name: 'icon', x: 2, y: 2, width: 90, height: 90 }),
        grid({ name: 'boxShenb', x: 2, y: 2, scale: 0.82, type: GridType.GRID_TYPE2, through: true }),
        mark({ name: 'shenbingLvtxt', x: -8, y: 72, width: 110, height: 26, ...middle, fontSize: 18 }),
        piece('common/arrow_up.png', { name: 'redShenb', x: 70, y: -4 }),
      ),
    ),
    box(
      { name: 'boxPut', right: 12, bottom: PAGE + 96, width: 140, height: 60, through: true },
      smallButton({ name: 'btnPut', label: '一键穿戴', tone: 'gold', width: 140 }),
      smallButton({ name: 'btnOff', label: '一键卸下', tone: 'blue', width: 140 }),
    ),
    box({ name: 'updataBox', centerX: 0, bottom: PAGE + 240, width: 0, height: 0 }),
    // The pages.
    box(
      { name: 'paper', left: 0, right: 0, bottom: MENU_ROOM - 16, height: PAGE_HEIGHT + 16 },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: 0 }),
    ),
    box({ name: 'boxPanel', left: 0, right: 0, bottom: MENU_ROOM, height: PAGE_HEIGHT, through: true }),
    tabRow('tab', { x: 24, bottom: PAGE - 8, width: 672 }, '培养', '升星', '兵符', '武魂', '战法'),
    signButton('back', { name: 'btnBack', left: 24, bottom: MENU_ROOM + 22 }),
    moneyBar({ name: 'moneyBar' }),
  ),
);
