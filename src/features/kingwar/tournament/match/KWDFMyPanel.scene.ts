/*
 * Lays out the player's own match in two versions at the same place: the duel with a button to
 * watch it, and a board with two lines of text for when there is no match to show. The panel shows
 * one of them at a time.
 */
import { at, box, button, entryButton, group, middle, piece, scene, text } from '../../../../gamekit/kit';
import { duel } from './duel';

/**
 * The outer boxes let taps through, as the page lies over its host. `btnMy` has only a y; the
 * panel sets its x by the player's side.
 */
export const KWDFMyPanelScene = scene(
  'jingji/kingWar/KWDFMyPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    box(
      { centerY: 0, width: 720, height: 900, through: true },
      group(
        'boxMyBattle',
        { width: 720, height: 900, through: true },
        duel('duel', { y: 34 }),
        button({ name: 'btn_video', label: '观看比赛', tone: 'gold', x: 260, y: 776 }),
      ),
      group(
        'boxFail',
        { ...at(60, 250, 600, 330) },
        piece('common/panel_slim.png', { width: 600, height: 330 }),
        text({ name: 'txt1', ...at(30, 40, 540, 60), ...middle, fontSize: 38, font: 'title' }),
        text({ name: 'txt2', ...at(30, 106, 540, 50), ...middle, fontSize: 24 }),
        piece('common/divider.png', at(80, 176, 440, 20)),
        text({
          text: '可前往参与竞猜和助威玩法，赢得珍贵道具奖励',
          ...at(50, 210, 500, 80),
          ...middle,
          wrap: true,
          leading: 8,
        }),
      ),
      entryButton('btnMy', 'shield', '我的队伍', { y: 772 }),
    ),
  ),
);
