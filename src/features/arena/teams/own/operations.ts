import { Msg, RoleData } from '../../../../uikit/panel';

/** What a player does about his team, or its leader about somebody in it. */
const TeamOper = {
  KICK_OUT: 1,
  TRANSFER: 2,
  DISS: 3,
  LIVE: 4,
  SUBMIT: 5,
  DEL_QUEST: 9,
} as const;

const operate = (operation: keyof typeof TeamOper, uuid = RoleData.uuid) =>
  Msg.CG_JJC_CORSS_OPER_TEAM(uuid, TeamOper[operation]);

export const expel = (uuid: string) => operate('KICK_OUT', uuid);
export const handOver = (uuid: string) => operate('TRANSFER', uuid);
export const dissolve = () => operate('DISS');
export const leave = () => operate('LIVE');
export const handIn = () => operate('SUBMIT');
export const refuseAll = () => operate('DEL_QUEST');
