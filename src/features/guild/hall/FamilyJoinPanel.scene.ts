/*
 * Lays out the dialog for players without a guild, with three tabs over two boxes of the same
 * size. listBox serves both recommending and searching, with findBox added for the search, and
 * createBox holds the form for founding. The panel shows one of the two at a time. ground and list
 * have no y or height here, because the panel sets them to make room for the search field.
 */
import {
  at,
  box,
  button,
  costLine,
  dialog,
  emptyState,
  field,
  heading,
  image,
  inset,
  note,
  piece,
  rows,
  scene,
  smallButton,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { Longest } from '../sizes';
import { DEFAULT_NOTICE, LIST } from './founding';

/**
 * Shared by the dialog and its boxes, so that positions inside a box count from the same left edge
 * as those outside.
 */
const WIDTH = 660;
/**
 * Serves the search field and the name field alike, though their length limits differ.
 */
const NAME_PROMPT = '请输入公会名字';

/**
 * txtName is both the guild's name in a row and the input field of createBox. The notice is
 * limited in bytes, the other two fields in length. Its prompt is also the text that is sent when
 * the player leaves it empty.
 */
export const FamilyJoinPanelScene = scene(
  'family/FamilyJoinPanel',
  dialog(
    '推荐公会',
    WIDTH,
    1000,
    tabRow('tabs', { x: 34, y: 66, width: 592 }, '推荐公会', '建立公会', '查找公会'),
    box(
      { name: 'listBox', width: WIDTH, height: 1000, through: true },
      box(
        { name: 'findBox', y: 140, width: WIDTH, height: 70, through: true },
        field({ name: 'txtSearch', x: 44, width: 420, prompt: NAME_PROMPT, maxLength: Longest.SEARCH }),
        smallButton({ name: 'btnFind', label: '查找', x: 482 }),
      ),
      piece('common/inset.png', { name: 'ground', x: 36, width: 588 }),
      rows(
        'list',
        { x: 46, width: 568, rowHeight: 122 },
        image({ name: 'flag', x: 18, y: 12, width: 84, height: 98 }),
        text({ name: 'txtName', ...at(122, 18, 280, 40), valign: 'middle', fontSize: 26 }),
        note({ name: 'txtLv', ...at(122, 66, 110, 32), valign: 'middle', fontSize: 22 }),
        image({ skin: 'common/icon_team.png', ...at(240, 64, 34, 34) }),
        note({ name: 'txtCount', ...at(282, 66, 110, 32), valign: 'middle', fontSize: 22 }),
        smallButton({ name: 'btnApply', label: '申请', x: 418, y: 30 }),
      ),
      emptyState('empty', '没有找到公会', { centerX: 0, y: 440 }),
      button({ name: 'btnRefresh', label: '刷新', tone: 'blue', x: 230, y: LIST.bottom + 14 }),
    ),
    box(
      { name: 'createBox', width: WIDTH, height: 1000, through: true },
      inset(36, 148, 588, 700),
      image({ name: 'imgFlag', ...at(250, 172, 160, 188) }),
      smallButton({ name: 'btnFlag', label: '更换', tone: 'blue', x: 430, y: 296 }),
      heading({ label: '公会名称', x: 90, y: 384 }),
      field({ name: 'txtName', x: 80, y: 436, width: 500, prompt: NAME_PROMPT, maxLength: Longest.NAME }),
      heading({ label: '公会公告', x: 90, y: 526 }),
      field({
        name: 'txtNotice',
        x: 60,
        y: 578,
        width: 540,
        height: 170,
        multiline: true,
        prompt: DEFAULT_NOTICE,
        maxBytes: Longest.NOTICE,
      }),
      costLine({ name: 'price', x: 280, y: 784 }),
      button({ name: 'btnCreate', label: '创建', x: 230, y: LIST.bottom + 14 }),
    ),
  ),
);
