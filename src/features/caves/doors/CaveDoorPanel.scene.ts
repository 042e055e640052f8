/*
 * Lays out the page of campaigns as one column of cards, with room left for the head and the menu.
 * A card carries all its marks at once: the ribbon for the running campaign, the stamp for a
 * passed one and the dark cover with a lock. The panel's code decides which of them are visible.
 */
import {
  at,
  box,
  cells,
  group,
  HEAD_ROOM,
  image,
  MENU_ROOM,
  mark,
  page,
  piece,
  press,
  rect,
  ribbon,
  scene,
  stamp,
  storyTitle,
} from '../../../gamekit/kit';
import { CARD } from './sizes';

/**
 * The panel works out its scroll offset from the same CARD, so the size is changed there and not
 * here; otherwise the list would stop at the wrong row.
 */
const { width, height, gap } = CARD;

/** One campaign: where it takes place, its name, and how far the player has come. */
const card = group(
  'card',
  { width, height },
  press(),
  image({ name: 'bg', width, height }),
  storyTitle({ name: 'txtName', ...at(34, 28, 330, 60), valign: 'middle', fontSize: 42 }),
  ribbon({ name: 'playing', tone: 'jade', label: '冒险中…', x: 22, y: 142 }),
  stamp({ name: 'passed', label: '已通关', x: 300, y: 164, scale: 1.2 }),
  box(
    { name: 'cover', width, height },
    rect({ x: 8, y: 8, width: width - 16, height: height - 16, fill: '#1f120d', alpha: 0.66 }),
    piece('common/lock.png', { x: width / 2 - 22, y: 44 }),
    mark({ name: 'txtDesc', ...at(40, 108, width - 80, 60), align: 'center', valign: 'middle', fontSize: 24 }),
  ),
);

export const CaveDoorPanelScene = scene(
  'cave/CaveDoorPanel',
  page(
    '经典战役',
    { top: HEAD_ROOM, bottom: MENU_ROOM },
    cells(
      'list',
      { left: 36, right: 36, top: 106, bottom: 114, cellWidth: width, cellHeight: height, columns: 1, spacingY: gap },
      card,
    ),
  ),
);
