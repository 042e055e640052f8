/*
 * Takes the shared layout for lists of past matches.
 */
import { recordsScene } from '../../../gamekit/contests/recordsScene';

export const JJTeamFightLastPanelScene = recordsScene('jingji/team/JJTeamFightLastPanel', 3);
