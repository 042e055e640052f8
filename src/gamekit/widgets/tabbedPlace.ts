import { box, image } from '../../engine/parts';
import type { Part } from '../../engine/scene';
import { signButton, tabRow } from '../../uikit/kit/buttons';
import { backdrop, footBar } from '../../uikit/kit/frames';
import { freesPicture } from '../../uikit/kit/living';
import { HEAD_ROOM, MENU_ROOM } from '../../uikit/kit/room';
import { at, middle } from '../../uikit/kit/sizes';
import { storyTitle } from '../../uikit/kit/texts';
import { moneyBar } from './moneyParts';

/** The beam with the tabs. */
const BEAM = 96;

/**
 * A place of its own light with several pages: its name above, the tabs and the way back on a beam below.
 * `this.hostPages(ui.boxPanel, ui.btnTab, [...])`. A page may bring its own light: `ui.imgBg.skin = ...`
 */
export const tabbedPlace = <const C extends Part[]>(
  { title, skin, tabs }: { title: string; skin: string; tabs: readonly string[] },
  ...more: C
) =>
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    // Until its picture has come.
    backdrop('#1f0d08'),
    image({ name: 'imgBg', skin, centerY: 0, width: 720, height: 1575 }, freesPicture()),
    storyTitle({ name: 'txtTitle', text: title, fontSize: 38, ...at(160, HEAD_ROOM + 6, 400, 54), ...middle }),
    box({ name: 'boxPanel', left: 0, right: 0, top: HEAD_ROOM + 62, bottom: MENU_ROOM + BEAM, through: true }),
    footBar(MENU_ROOM + BEAM),
    tabRow('btnTab', { x: 128, bottom: MENU_ROOM + 20, width: 568 }, ...tabs),
    signButton('back', { name: 'btnReturn', x: 24, bottom: MENU_ROOM + 18 }),
    moneyBar({ name: 'moneyBar' }),
    ...more,
  );
