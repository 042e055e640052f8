// Toasts, panels opened by the server, guide steps and the opening of systems.
import { int8, int16, int32, list, received, record, sent, text } from './schema';

export const GC_BROADCAST = received(644, { unused: int32, unused2: int32, content: text });

export const GuideStepInfo = record({
  id: int32,
  conditions: text, // JSON
  behavior: text, // JSON
  sound: int32,
  dialog: int8,
  content: text,
  handid: int32,
});
/** An empty list ends the running guide. */
export const GC_GUIDE_STEP = received(373, { steps: list('GuideStepInfo') });

export const CG_GUIDE_STEP_FINISH = sent(372, { stepId: int32 });
export const GC_PANEL_OPEN = received(28, { panelId: int32, args: text });
export const GC_ROLEFUNC_QUERY = received(1303, { closedIds: list(int16) });

export const CG_ROLESYSTEM_IS_OPEN = sent(468, { systemId: int32 });
export const GC_ROLESYSTEM_IS_OPEN = received(484, { systemId: int16, isOpen: int8 });

export const RoleSystemInfo = record({
  id: int16,
  isOpen: int8,
  lv: int32,
  dot: int8,
  openSvrDay: int8, // 0 for no such condition
});
export const CG_ROLESYSTEM_QUERY = sent(396);
export const GC_ROLESYSTEM_QUERY = received(949, { systems: list('RoleSystemInfo') });

export const CG_TIPS_SEND = sent(455);
export const GC_TIPS_SEND = received(1006, { unused: text });
