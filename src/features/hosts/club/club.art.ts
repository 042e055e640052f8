/*
 * Draws the pictures of the club under the paths by which they are asked for. The first two are
 * skins of `GameClubPanelScene` and keep the sizes of its boxes.
 */
import { at, banner, bodyNamed, headOf, medallion, type Pictures, things } from '../../../../art/draw';

/**
 * What is drawn later lies on top, so the larger third head comes last.
 */
const friends = [
  at(2, 22, headOf(bodyNamed('甄姬'), 56)),
  at(42, 22, headOf(bodyNamed('孙策'), 56)),
  at(18, 36, headOf(bodyNamed('小乔'), 64)),
].join('');

export const pictures: Pictures = {
  'gameClub/bg.png': banner('market', { width: 548, height: 220, hero: '貂蝉', light: 'dusk' }),
  'gameClub/sign.png': medallion(friends, '#3f9c7f', 150),
  'yunying/main/1000002.png': medallion(things.lantern('#ff7a4a', '#ffc53a'), '#3f9c7f'),
};
