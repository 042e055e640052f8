// Everything that is not needed for the login. Each feature registers itself in its index.ts.
import { publish } from './boot/publish';
import { MsgHandler } from './net/msgHandler';
import { PanelManager } from './uikit/panels/panelManager';
import { Utils } from './uikit/utils';

import.meta.glob(
  './{module/**,city,city/*,guide,chat,mail,tasks,forge,runes,pets,lair,fogWar,trialTower,draws}/index.ts',
  {
    eager: true,
  },
);

publish({ MsgHandler, PanelManager, Utils });
MsgHandler.start();
