/*
 * Puts the lines for state and time on a strip below the title, and under it the box in which
 * KWDFMainPanel hosts the page of the chosen tab; the strip ends at HEAD, exactly where that box
 * begins.
 */
import { at, box, group, mark, middle, piece, signButton } from '../../../gamekit/kit';
import { FOOT, HEAD } from './sizes';
import { tournamentPage } from './tournamentPage';

export const KWDFMainPanelScene = tournamentPage(
  'jingji/kingWar/KWDFMainPanel',
  { title: '巅峰之战', tabs: ['我的比赛', '互动竞猜', '当前赛程'] },
  signButton('help', { name: 'btnTips', x: 18, y: 12 }),
  group(
    'titleBox',
    { y: 96, width: 720, height: HEAD - 96 },
    piece('common/toast.png', at(60, 0, 600, 76)),
    mark({ name: 'txtState', ...at(110, 2, 500, 40), ...middle, fontSize: 27 }),
    mark({ name: 'txtTime', ...at(110, 42, 500, 30), ...middle, fontSize: 20, color: '#fff283' }),
  ),
  box({ name: 'panel', left: 0, right: 0, top: HEAD, bottom: FOOT, through: true }),
);
